import {useEffect, useRef, type ComponentRef, type ReactNode} from 'react';
import {Pressable, ScrollView, Text, useWindowDimensions, View, type LayoutRectangle} from 'react-native';

import {createStyles} from '../createStyles';
import {shades} from '../shades';

interface TabsProps {
  titles: readonly string[];
  index: number;
  onChange: (index: number) => void;
  /** Stands before the first title. */
  icon?: ReactNode;
}

/** The titles over a pager. More than fit can be scrolled, and the chosen one comes into view. */
export function Tabs({titles, index, onChange, icon}: TabsProps) {
  const styles = useStyles();
  const {width} = useWindowDimensions();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef<LayoutRectangle[]>([]);

  useEffect(() => {
    const place = places.current[index];
    if (place) row.current?.scrollTo(inMiddle(place, width));
  }, [index, width]);

  return (
    <View style={styles.bar}>
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row} role="tablist">
        {titles.map((title, place) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={place === index}
            style={styles.tab}
            onPress={() => onChange(place)}
            onLayout={({nativeEvent: {layout}}) => {
              places.current[place] = layout;
              // The page may open with a title that lies beyond the edge.
              if (place === index) row.current?.scrollTo({...inMiddle(layout, width), animated: false});
            }}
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

const inMiddle = (place: LayoutRectangle, width: number) => ({x: place.x + place.width / 2 - width / 2});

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
