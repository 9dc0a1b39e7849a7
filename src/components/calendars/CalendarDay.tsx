/*
 * Draws a single day: a circle with the date, a badge below it, and a spoken label that carries
 * the same states. It holds no state of its own; the flags come from the parent, and a press hands
 * the whole day string back.
 */
import {memo} from 'react';
import {Image, Text, View} from 'react-native';

import {shortDay} from '../../utils/dates/calendarDays';
import {createStyles, shade} from '../createStyles';
import {shades} from '../shades';
import Touchable from '../Touchable';

const done = require('./done.png') as number;

interface Props {
  /** "YYYY-MM-DD". */
  day: string;
  isToday: boolean;
  isSelected: boolean;
  /**
   * Changes looks and label alone: the press still goes out, and the parent decides whether the
   * day can be chosen.
   */
  isDisabled: boolean;
  isDone: boolean;
  isNew: boolean;
  onPress: (day: string) => void;
}

/** A day of the plan on the blue calendar. It redraws for what it shows alone: a month holds up to 42. */
export const CalendarDay = memo(function CalendarDay({day, isToday, isSelected, isDisabled, isDone, isNew, onPress}: Props) {
  const styles = useStyles();
  // A change outranks completion here as in the badge: a day both new and done says 有更新 and shows
  // 新, without the done image.
  const states = [isToday && '今天', isSelected && '已选', isNew ? '有更新' : isDone && '已完成', isDisabled && '无计划'];
  return (
    <Touchable aria-label={[shortDay(day), ...states].filter(Boolean).join('，')} style={styles.cell} onPress={() => onPress(day)}>
      <View style={[styles.circle, isSelected && styles.selected]}>
        <Text style={[styles.number, isDisabled && styles.disabled, isSelected && styles.selectedNumber]}>{isToday ? '今' : Number(day.slice(8))}</Text>
      </View>
      {isNew ? <Text style={styles.new}>新</Text> : isDone && <Image source={done} style={styles.done} />}
    </Touchable>
  );
});

/**
 * Later styles win in the number's list, so a disabled day that is selected takes the colour of
 * selectedNumber but keeps the weight 400.
 */
const useStyles = createStyles({
  cell: {flex: 1, alignItems: 'center'},
  circle: {alignItems: 'center', justifyContent: 'center', width: 27, height: 27, borderRadius: 14},
  selected: {backgroundColor: shades.onBand},
  number: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.onBand},
  disabled: {fontWeight: '400', color: shade('#FFFFFF99', '#999999')},
  selectedNumber: {color: shades.band},
  done: {width: 11, height: 11, marginTop: 1},
  new: {marginTop: 1, paddingHorizontal: 4, borderRadius: 6, overflow: 'hidden', fontSize: 8, lineHeight: 12, color: 'white', backgroundColor: '#D93A3A'},
});
