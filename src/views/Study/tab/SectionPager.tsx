import {useState, type ReactNode} from 'react';
import {Pressable, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';

interface Props {
  labels: readonly string[];
  /** Room for each label. */
  width: number;
  index: number;
  onChange: (index: number) => void;
  /** Stands at the end of the labels. */
  more?: ReactNode;
  renderPage: (index: number) => ReactNode;
}

/** An empty page keeps so much room. */
const LOWEST = 320;

/** Sections side by side under their labels, inside a page that scrolls: the shown one gives the height. */
export function SectionPager({labels, width, index, onChange, more, renderPage}: Props) {
  const styles = useStyles();
  const [heights, setHeights] = useState<Record<string, number>>({});
  const shown = Math.min(index, labels.length - 1);
  const keep = (label: string, height: number) => {
    // A page that lies hidden has no height, and would lose its place.
    if (height && heights[label] !== height) setHeights((all) => ({...all, [label]: height}));
  };
  return (
    <View>
      <View style={styles.head}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist" style={styles.labels}>
          {labels.map((label, place) => (
            <Pressable key={label} role="tab" aria-selected={place === shown} style={[styles.label, {minWidth: width}]} onPress={() => onChange(place)}>
              <Text style={[styles.word, place === shown && styles.chosen]}>{label}</Text>
              <View style={[styles.mark, place === shown && styles.chosenMark]} />
            </Pressable>
          ))}
        </ScrollView>
        {more}
      </View>
      <View style={{height: Math.max(LOWEST, heights[labels[shown] ?? ''] ?? 0)}}>
        <Pager
          count={labels.length}
          index={shown}
          onChange={onChange}
          renderPage={(place) => (
            <View onLayout={({nativeEvent}) => keep(labels[place] ?? '', nativeEvent.layout.height)}>{renderPage(place)}</View>
          )}
        />
      </View>
    </View>
  );
}

const useStyles = createStyles({
  head: {flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 10, paddingRight: 9},
  labels: {flex: 1},
  label: {alignItems: 'center', justifyContent: 'center', height: 56},
  word: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: shades.text},
  chosen: {color: shades.accentText},
  mark: {width: 22, height: 3, marginTop: 5, borderRadius: 2},
  chosenMark: {backgroundColor: shades.accent},
});
