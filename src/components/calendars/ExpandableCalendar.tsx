/*
 * Shows the plan's days as a week strip that a drag, the knob or the ref unfolds into a month
 * view, and reports the chosen day and the month in view to its parent. A tap runs through press,
 * which refuses or selects; select moves the view, folds it and calls onSelect, and the parent
 * answers with a new selected prop. The height lives in a shared value that the gesture writes
 * directly, while isOpen is React state: both have to end in agreement, which the release handler
 * and the height effect see to.
 */
import {memo, startTransition, useEffect, useEffectEvent, useImperativeHandle, useState, type ReactNode, type Ref} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {useTapGate} from '../../hooks/useTapGate';
import {addDays, monthAt, monthName, monthNumber, monthOf, monthOfName} from '../../utils/dates/calendarDays';
import {monthGrid} from '../../utils/dates/monthGrids';
import {marginTop} from '../../utils/device/statusBarRoom';
import {Toast} from '../../utils/Toast';
import {createStyles, shade} from '../createStyles';
import {seen, swallowClick} from '../Pager/browser';
import {Pager} from '../Pager/Pager';
import {shades} from '../shades';
import Touchable from '../Touchable';
import {hasOpenWheelPicker, openWheelPicker} from '../Wheel';
import {CalendarDay} from './CalendarDay';
import {MonthGrid} from './MonthGrid';
import {dayWheel, foldedHeight, KNOB, monthsShown, openHeight, opensAt, refusalOf, weekAt, weekIndex, weeksShown, type Markings, type PlanRange} from './planCalendar';
import {TodayButton} from './TodayButton';
import {UprightMonths} from './UprightMonths';
import {WeekdayNames} from './WeekdayNames';

export interface ExpandableCalendarHandle {
  /** To the whole month, and back to one week. */
  show: () => void;
  hide: () => void;
}
interface Props {
  range: PlanRange;
  today: string;
  selected: string;
  /** By month. */
  markings: Record<string, Markings | undefined>;
  renderHeader: (month: string, chooseDate: () => void) => ReactNode;
  onSelect: (day: string) => void;
  /** Another month has come into view. */
  onMonthChange: (month: string) => void;
  /** Opens over the whole screen, with the months one below the other. */
  isUpright?: boolean;
  /** Offers the way back from another week. */
  hasTodayButton?: boolean;
  ref?: Ref<ExpandableCalendarHandle>;
}

const MOVE = {duration: 220};

/**
 * The plan's calendar: one week, or pulled down the whole month. Three things are kept apart: the selected day, the day
 * whose week the folded calendar shows, and the month in view.
 */
export function ExpandableCalendar({range, today, selected, markings, renderHeader, onSelect, onMonthChange, isUpright = false, hasTodayButton = false, ref}: Props) {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const [shownDay, setShownDay] = useState(selected);
  const [month, setMonth] = useState(monthOf(selected));
  const [first, last] = monthsShown(range, monthOf(today));
  const weeks = weeksShown([first, last]);

  // The selected prop as last seen. Comparing during render lets React redo this render before the
  // children, so the new selection is not drawn in the old week; setFollowed ends the loop.
  const [followed, setFollowed] = useState(selected);
  if (selected !== followed) {
    // It can move by itself, as today does.
    setFollowed(selected);
    setShownDay(selected);
    setMonth(monthOf(selected));
  }
  // The month turns at once, and the page around it when there is time.
  const tell = useEffectEvent(onMonthChange);
  // Runs after mounting too, so the parent learns the first month. tell reads the latest
  // onMonthChange, so a new callback does not cause another report.
  useEffect(() => startTransition(() => tell(month)), [month]);

  // Keeps the month within the range; YYYY-MM sorts as text. If the calendar begins with 2026-05,
  // its first week starts on Sunday 2026-04-26, and swiping to it gives 2026-04, which becomes
  // 2026-05.
  const showMonth = (next: string) => setMonth(next < first ? first : next > last ? last : next);
  const showDay = (day: string) => {
    setShownDay(day);
    showMonth(monthOf(day));
  };
  const select = (day: string) => {
    showDay(day);
    setOpen(false);
    onSelect(day);
  };
  const press = (day: string) => {
    const text = refusalOf(day, range, today);
    if (text) Toast.show({text, type: 'warning', position: 'center'});
    else select(day);
  };
  const chooseDate = () => {
    if (hasOpenWheelPicker()) return;
    const [year, number, day] = selected.split('-').map(Number);
    openWheelPicker({
      title: '日期',
      data: dayWheel([first, last]),
      selected: [`${year}年`, `${number}月`, `${day}日`],
      // The wheel gives three labels: '6日' loses its last character and is padded to '06', as days
      // are compared as text elsewhere.
      onConfirm: ([yearName = '', monthText = '', dayName = '']) => select(`${monthOfName(yearName + monthText)}-${dayName.slice(0, -1).padStart(2, '0')}`),
    });
  };
  const turn = (opens: boolean) => {
    if (opens === isOpen) return;
    setOpen(opens);
    // Whoever has looked at other months is back in that of the week that shows.
    if (!opens) showMonth(monthOf(shownDay));
  };
  // No dependency list: the handle is made anew with the render, so show and hide see the current
  // isOpen and shownDay.
  useImperativeHandle(ref, () => ({show: () => turn(true), hide: () => turn(false)}));
  const turnKnob = useTapGate(() => turn(!isOpen), 600);

  const folded = foldedHeight + marginTop;
  const screen = useWindowDimensions();
  // The longer side covers the screen in either orientation. Otherwise the height follows the rows
  // of the month in view: without marginTop, five weeks need 330 and six need 364.
  const open = isUpright
    ? Math.max(screen.height, screen.width)
    : openHeight(monthGrid(Number(month.slice(0, 4)), Number(month.slice(5)), 1).length / 7) + marginTop;
  const height = useSharedValue(folded);
  const start = useSharedValue(folded);
  // Also resizes an open calendar when the month in view has another number of weeks.
  useEffect(() => {
    height.set(withTiming(isOpen ? open : folded, MOVE));
  }, [height, isOpen, open, folded]);

  const pull = usePanGesture({
    // There a drag scrolls the months.
    enabled: !(isUpright && isOpen),
    activeOffsetY: [-8, 8],
    failOffsetX: [-10, 10],
    onActivate: () => {
      start.set(height.get());
    },
    // Counts from the height at the start of the drag, so an open calendar can be pushed up as
    // well. Past open it gives 10 points at most.
    onUpdate: ({translationY}) => {
      height.set(Math.min(Math.max(start.get() + translationY, folded), open + 10));
    },
    // opensAt knows heights without marginTop, so it is taken off. With five weeks the limit is
    // 330 / 1.75, about 188.6: a pull from 170 to 190 opens. The height has to be animated here,
    // since turn returns early when isOpen does not change and the effect then does not run. turn
    // sets React state and so is scheduled off the UI thread.
    onDeactivate: ({translationY}) => {
      scheduleOnRN(swallowClick);
      const opens = opensAt(height.get() - marginTop, open - marginTop, translationY);
      height.set(withTiming(opens ? open : folded, MOVE));
      scheduleOnRN(turn, opens);
    },
  });
  const box = useAnimatedStyle(() => ({height: height.get()}));
  // Month and week cross-fade over the first 60 points: at folded + 30 both stand at 0.5.
  const monthLook = useAnimatedStyle(() => ({opacity: Math.min(1, (height.get() - folded) / 60), ...seen(height.get() > folded + 1)}));
  const weekLook = useAnimatedStyle(() => ({opacity: Math.max(0, 1 - (height.get() - folded) / 60), ...seen(height.get() < folded + 60)}));

  const shownWeek = weekIndex(weeks.sunday, shownDay);
  const cells = {today, selected, onPress: press};
  const monthIn = (index: number) => monthAt(monthNumber(first) + index);
  const months = {
    count: monthNumber(last) - monthNumber(first) + 1,
    index: monthNumber(month) - monthNumber(first),
    onChange: (index: number) => showMonth(monthIn(index)),
  };
  // The selected day goes to its own month alone, so a neighbour whose grid repeats it at the edge
  // does not mark it too.
  const renderMonth = (index: number) => {
    const own = monthIn(index);
    return <Month {...cells} month={own} marks={markings[own]} selected={monthOf(selected) === own ? selected : ''} />;
  };
  const calendar = (
    <GestureDetector gesture={pull}>
      <Animated.View style={[styles.calendar, box]}>
        {renderHeader(month, chooseDate)}
        <WeekdayNames isOnBlue />
        <View style={styles.days}>
          <Animated.View style={[StyleSheet.absoluteFill, monthLook]} pointerEvents={isOpen ? 'auto' : 'none'} aria-hidden={!isOpen}>
            {isUpright ? (
              isOpen && <UprightMonths {...months} titleOf={(index) => monthName(monthIn(index))} renderMonth={renderMonth} />
            ) : (
              <Pager {...months} renderPage={renderMonth} />
            )}
          </Animated.View>
          <Animated.View style={[styles.week, weekLook]} pointerEvents={isOpen ? 'none' : 'auto'} aria-hidden={isOpen}>
            <Pager
              count={weeks.count}
              index={shownWeek}
              onChange={(index) => showDay(weekAt(weeks.sunday, index))}
              renderPage={(index) => {
                const sunday = weekAt(weeks.sunday, index);
                // A week can span two months but takes the marks of one. With 2026-05-01 shown,
                // the week from 2026-04-26 counts as May, and its April days look disabled. A week
                // off to the side goes by its Sunday, which becomes the shown day when it is
                // swiped in.
                const own = monthOf(index === shownWeek ? shownDay : sunday);
                return <Week {...cells} sunday={sunday} month={own} marks={markings[own]} />;
              }}
            />
          </Animated.View>
        </View>
        <Touchable aria-label={isOpen ? '收起日历' : '展开日历'} aria-expanded={isOpen} style={styles.knob} onPress={() => turnKnob()}>
          <View style={styles.pill} />
        </Touchable>
      </Animated.View>
    </GestureDetector>
  );
  return (
    <>
      {calendar}
      {hasTodayButton && <TodayButton day={shownDay} today={today} onPress={() => showDay(today)} />}
    </>
  );
}

interface DaysProps {
  /** Days of other months look as if they had no plan. */
  month: string;
  marks?: Markings;
  today: string;
  selected: string;
  onPress: (day: string) => void;
}

const Month = memo(function Month(days: DaysProps) {
  const [year, number] = days.month.split('-').map(Number) as [number, number];
  return <Days {...days} cells={monthGrid(year, number, 1)} />;
});
const Week = memo(function Week({sunday, ...days}: DaysProps & {sunday: string}) {
  return <Days {...days} cells={Array.from({length: 7}, (_, index) => ({momentDate: addDays(sunday, index)}))} />;
});

function Days({cells, month, marks = {}, today, selected, onPress}: DaysProps & {cells: readonly {momentDate: string}[]}) {
  return (
    <MonthGrid
      cells={cells}
      renderDay={({momentDate: day}) => {
        // A day of another month is drawn disabled and without a badge, even if marks has an entry
        // for it.
        const isOwn = monthOf(day) === month;
        const {disabled = false, marked = false, isNew = false} = (isOwn && marks[day]) || {};
        return (
          <CalendarDay
            day={day}
            isToday={day === today}
            isSelected={day === selected}
            isDisabled={disabled || !isOwn}
            isDone={marked}
            isNew={isNew}
            onPress={onPress}
          />
        );
      }}
    />
  );
}

const useStyles = createStyles({
  calendar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    overflow: 'hidden',
    borderBottomLeftRadius: 21,
    borderBottomRightRadius: 21,
    backgroundColor: shades.band,
  },
  days: {flex: 1, marginHorizontal: 10, marginBottom: KNOB},
  week: {height: 46},
  knob: {position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center', justifyContent: 'center', height: KNOB},
  pill: {width: 42, height: 6, borderRadius: 3, backgroundColor: shade('#FFFFFF66', '#5A5A5A')},
});
