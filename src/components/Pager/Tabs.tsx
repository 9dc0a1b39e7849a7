/*
 * Draws a scrolling row of titles and reports the place of the one pressed. It keeps no choice of
 * its own: the highlight moves when the parent hands back a new `index`, which also goes to the
 * hook that looks after the scrolling.
 */
import type {ReactNode} from 'react';
import {Pressable, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../createStyles';
import {shades} from '../shades';
import {useInSight} from './useInSight';

interface TabsProps {
  /**
   * They serve as keys too, so no two may be the same.
   */
  titles: readonly string[];
  index: number;
  onChange: (index: number) => void;
  /** Stands before the first title. */
  icon?: ReactNode;
}

/** The titles over a pager. More than fit can be scrolled, and the chosen one comes into view. */
export function Tabs({titles, index, onChange, icon}: TabsProps) {
  const styles = useStyles();
  // `strip` must sit on the scroll view, and `placeOf` makes the layout handler for the title at a
  // given place.
  const {strip, placeOf} = useInSight(index);
  return (
    <View style={styles.bar}>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row} role="tablist">
        {titles.map((title, place) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={place === index}
            style={styles.tab}
            onPress={() => onChange(place)}
            onLayout={placeOf(place)}
          >
            <View style={styles.label}>
              {place === 0 && icon}
              <Text style={place === index ? styles.chosen : styles.title}>{title}</Text>
            </View>
            <View style={[styles.mark, place === index && styles.chosenMark]} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` lets a few titles spread over the full width. Every title has a mark, coloured only
 * under the chosen one, so choosing doesn't change the height.
 */
const useStyles = createStyles({
  bar: {backgroundColor: shades.surface},
  row: {flexGrow: 1, justifyContent: 'space-around'},
  tab: {alignItems: 'center', paddingHorizontal: 14, paddingTop: 12},
  label: {flexDirection: 'row', alignItems: 'center', gap: 4},
  title: {fontSize: 15, lineHeight: 22, color: shades.quietText},
  chosen: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.strongText},
  mark: {width: 20, height: 3, marginTop: 6, borderRadius: 2},
  chosenMark: {backgroundColor: shades.accent},
});
