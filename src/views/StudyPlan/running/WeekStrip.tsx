/*
 * Draws a horizontal strip of weeks, each ITEM wide, and keeps its scroll offset and the parent's
 * index in step both ways. An offset handed on by useRest, or a tap, goes through turnTo, which
 * notes the place in standsAt before it calls onChange. When the new index returns as a prop, the
 * layout effect compares it with standsAt and scrolls only if the change came from elsewhere.
 */
import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {FlatList, Text, useWindowDimensions, View, type ViewStyle} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useRest} from '../../../hooks/useRest';
import {addDays} from '../../../utils/dates/calendarDays';

const ITEM = 69;

interface Props {
  count: number;
  index: number;
  mondayAt: (place: number) => string;
  onChange: (index: number) => void;
}

/** All weeks side by side; the one in the middle is chosen. */
export function WeekStrip({count, index, mondayAt, onChange}: Props) {
  const styles = useStyles();
  const {width} = useWindowDimensions();
  const list = useRef<FlatList<number>>(null);
  const standsAt = useRef<number>(undefined);
  // Keeps the first index for initialScrollIndex; later changes reach the list through the effect.
  const [start] = useState(index);
  const showChosen = () => list.current?.scrollToOffset({offset: index * ITEM, animated: false});
  // Reads the current index without being a dependency of the effect.
  const follow = useEffectEvent(showChosen);
  useLayoutEffect(() => {
    // What it was moved to by hand it already shows.
    if (standsAt.current !== index) follow();
    standsAt.current = index;
  }, [index]);

  const turnTo = (place: number) => {
    standsAt.current = place;
    if (place !== index) onChange(place);
  };
  // An offset of 240 gives 240 / 69 = 3.48 and so place 3. Pulled beyond the start, -40 rounds to
  // -1 and is held at 0; at the other end count - 1 is the limit.
  const stand = useRest((x) => turnTo(Math.min(Math.max(Math.round(x / ITEM), 0), count - 1)));
  const tap = (place: number) => {
    list.current?.scrollToOffset({offset: place * ITEM, animated: true});
    turnTo(place);
    // The week is already chosen while the list still moves; this offset rounds back to the same
    // place.
    stand(place * ITEM);
  };
  // With this margin the offset place * ITEM puts that week in the middle: a width of 375 leaves
  // 153 on either side.
  const margin = (width - ITEM) / 2;
  return (
    <View style={styles.strip}>
      <View pointerEvents="none" style={[styles.mark, {left: margin + 5}]} />
      <FlatList
        ref={list}
        horizontal
        data={Array.from({length: count}, (_, place) => place)}
        keyExtractor={String}
        initialScrollIndex={start}
        initialNumToRender={9}
        windowSize={5}
        getItemLayout={(_, place) => ({length: ITEM, offset: ITEM * place, index: place})}
        showsHorizontalScrollIndicator={false}
        snapToInterval={ITEM}
        decelerationRate="fast"
        scrollEventThrottle={16}
        style={snap.strip}
        contentContainerStyle={{paddingHorizontal: margin}}
        // A hidden strip has no width, and stands nowhere. In sight again it shows what is chosen.
        onScroll={({nativeEvent: {layoutMeasurement, contentOffset}}) => layoutMeasurement.width > 0 && stand(contentOffset.x)}
        onLayout={({nativeEvent: {layout}}) => layout.width > 0 && showChosen()}
        renderItem={({item: place}) => (
          <Touchable style={[styles.week, snap.week]} onPress={() => tap(place)}>
            <WeekName monday={mondayAt(place)} />
          </Touchable>
        )}
      />
    </View>
  );
}

function WeekName({monday}: {monday: string}) {
  const styles = useStyles();
  const sunday = addDays(monday, 6);
  // Monday 2027-03-29 ends on 2027-04-04, which gives months 3 and 4 and days 29 and 4, shown as
  // 3-4月 and 29-4. Within one month the Set below leaves a single number.
  const [months, days] = [5, 8].map((from) => [monday, sunday].map((day) => Number(day.slice(from, from + 2)))) as [number[], number[]];
  return (
    <>
      <Text style={styles.months}>{`${[...new Set(months)].join('-')}月`}</Text>
      <Text style={styles.days}>{days.join('-')}</Text>
    </>
  );
}

// The browser snaps by style, phones by property.
const snap = {strip: {scrollSnapType: 'x mandatory'} as ViewStyle, week: {scrollSnapAlign: 'center'} as ViewStyle};
const useStyles = createStyles({
  strip: {height: 78, backgroundColor: shades.band},
  mark: {position: 'absolute', top: 10, width: ITEM - 10, height: 56, borderWidth: 1.5, borderRadius: 10, borderColor: shade('#FFFFFFCC', '#8A8A8A')},
  week: {alignItems: 'center', justifyContent: 'center', width: ITEM, height: 76},
  months: {fontSize: 12, lineHeight: 17, color: shades.onBand},
  days: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.onBand},
});
