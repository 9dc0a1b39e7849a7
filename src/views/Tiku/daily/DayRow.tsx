/*
 * Renders the days as a row of tabs and reports a tap by the day's `params`. The choice itself
 * belongs to the parent; the row only remembers whether it has already scrolled to its end.
 */
import {useRef, type ComponentRef} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';

import Touchable from '../../../components/Touchable';
import {isPad, screenW} from '../../../utils/device/deviceUtils';
import type {DailyDayItem} from './days';

interface Props {
  days: DailyDayItem[];
  /** A day by its `params`. */
  selected: string;
  onSelect: (day: string) => void;
}

/** The last seven days; today's stands at the end and in sight. */
export function DayRow({days, selected, onSelect}: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, as nothing drawn depends on it and setting it shouldn't cause a render.
  const hasShown = useRef(false);
  // Runs when the content's size is known, since before that there is no end to scroll to. Later
  // size changes are ignored, so the row doesn't jump away from where the student has scrolled.
  const showToday = () => {
    if (!hasShown.current) row.current?.scrollToEnd({animated: false});
    hasShown.current = true;
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.days}
      onContentSizeChange={showToday}
    >
      {days.map(({week, date, params}) => {
        const isSelected = params === selected;
        return (
          <Touchable key={params} role="tab" aria-selected={isSelected} style={[styles.day, isSelected && styles.selected]} onPress={() => onSelect(params)}>
            <Text style={[styles.week, isSelected && styles.selectedWeek]}>{week}</Text>
            <Text style={[styles.date, isSelected && styles.selectedDate]}>{date}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The negative margin and the equal padding of 16 cancel out, so days can scroll to the edge yet
 * start in line. On a phone seven days take 7 × 56 + 6 × 12 + 32 = 496 points and scroll; on a pad
 * 1024 wide each gets (1024 - 128) / 7 = 128.
 */
const styles = StyleSheet.create({
  row: {flexGrow: 0, marginHorizontal: -16},
  days: {gap: 12, paddingHorizontal: 16},
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: isPad ? (screenW - 128) / 7 : 56,
    height: isPad ? 68 : 56,
    borderRadius: 10,
    backgroundColor: '#FFFFFF14',
  },
  selected: {backgroundColor: '#1AB3FF'},
  week: {fontSize: 13, lineHeight: 18, color: '#D6DCF2'},
  selectedWeek: {fontSize: 15, fontWeight: '600', color: 'white'},
  date: {fontSize: 11, lineHeight: 15, color: '#C9D0E8'},
  selectedDate: {color: 'white'},
});
