/*
 * Scrolls through months of one set height and reports the one nearest the top. The index prop
 * gives the starting place; later changes to it do not scroll the list.
 */
import type {ReactNode} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../createStyles';
import {shades} from '../shades';

interface Props {
  count: number;
  /** The month in view. */
  index: number;
  onChange: (index: number) => void;
  titleOf: (index: number) => string;
  renderMonth: (index: number) => ReactNode;
}

const TITLE = 34;
/** With room for six weeks: all are equally tall, so that the list finds one without measuring the others. */
const MONTH = 360;

/** Months one below the other. */
export function UprightMonths({count, index, onChange, titleOf, renderMonth}: Props) {
  const styles = useStyles();
  return (
    <FlatList
      style={StyleSheet.absoluteFill}
      data={Array.from({length: count}, (_, place) => place)}
      keyExtractor={String}
      getItemLayout={(_, place) => ({length: MONTH, offset: MONTH * place, index: place})}
      initialScrollIndex={index}
      initialNumToRender={3}
      windowSize={3}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({nativeEvent: {contentOffset}}) => {
        // Rounds to the nearest month: at 500 it is 1, from 540 on 2. A bounce above the top can
        // give -1, so the receiver has to keep the index in range.
        const next = Math.round(contentOffset.y / MONTH);
        if (next !== index) onChange(next);
      }}
      renderItem={({item}) => (
        <View style={styles.month}>
          <Text role="heading" style={styles.title}>
            {titleOf(item)}
          </Text>
          {renderMonth(item)}
        </View>
      )}
    />
  );
}

/**
 * getItemLayout counts on this exact height. The title's 34 leaves 326, about 54 a row for six
 * weeks.
 */
const useStyles = createStyles({
  month: {height: MONTH},
  title: {height: TITLE, fontSize: 15, lineHeight: TITLE, fontWeight: '600', textAlign: 'center', color: shades.onBand},
});
