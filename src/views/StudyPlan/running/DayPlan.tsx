/*
 * Draws one day of the plan: a calendar that folds, and below it the day's task groups under two
 * summary cards. The selected day decides which tasks useDay reads, and usePlanTasks supplies the
 * actions of the items and their dialogs. A tick has two effects here: the Checked event refreshes
 * the calendar and the count of open tasks, and onCheckSuccess opens the finish card once every
 * group is done. Touches and scrolls on the list reach the calendar through a ref, which is empty
 * while the calendar loads.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useImperativeHandle, useRef, type Ref} from 'react';
import {FlatList, Image, Text, View, type GestureResponderEvent, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {ExpandableCalendar, type ExpandableCalendarHandle} from '../../../components/calendars/ExpandableCalendar';
import {foldedHeight} from '../../../components/calendars/planCalendar';
import {createStyles, shade} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import NormalHeader from '../../../components/NormalHeader';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {useInFront} from '../../../hooks/useInFront';
import {useChoiceFromToday, useToday} from '../../../hooks/useToday';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {useAppEvent} from '../../../utils/events';
import {BUTTON_ROOM} from '../evaluation/PlanEvaluation';
import {hasTask} from '../tasks/groups';
import {StudyTaskItem} from '../tasks/StudyTaskItem';
import {useDay, usePlanTasks} from '../tasks/usePlanTasks';
import {FinishShare, type FinishShareHandle} from './FinishShare';
import {PlanHeader, type PlanHeaderProps} from './PlanHeader';
import type {PlanCalendar} from './usePlanCalendar';

export interface PlanViewHandle {
  /** Asks anew for what it shows. */
  reload: () => void;
}
/**
 * The inherited header props are passed on to PlanHeader as a whole. Of these, unCheckTaskNum is
 * also read here for the to-do card.
 */
interface Props extends PlanHeaderProps {
  calendar: PlanCalendar;
  /** Counts the open tasks of past days anew. */
  getUnCheckTaskNum: () => unknown;
  ref?: Ref<PlanViewHandle>;
}

/** A day of the plan under the calendar. */
export function DayPlan({calendar, getUnCheckTaskNum, ref, ...header}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  const now = useToday();
  const [selected, setSelected] = useChoiceFromToday();
  const month = useRef<ExpandableCalendarHandle>(null);
  const finish = useRef<FinishShareHandle>(null);
  const folding = useFolding(month);

  const day = useDay(selected);
  // Without data the list is empty and the target 0, so the cards stay away and the empty part of
  // the list shows, through LoadState, how the reading of the day stands.
  const {list: groups = [], checkedNum = 0, targetNum = 0} = day.data ?? {};
  const isInFront = useInFront();
  // Also one of a day that the student has left meanwhile. Who ticks it on another page comes back to a plan that reads anew.
  useAppEvent('Checked', () => {
    // Plans lying under another page hear the event too and would all send their requests without
    // this.
    if (!isInFront) return;
    void calendar.reload();
    getUnCheckTaskNum();
  });
  // Without a dependency list the handle is renewed on each render, so reload belongs to the day
  // selected now and not to the one from the first render.
  useImperativeHandle(ref, () => ({reload: () => void day.reload()}));

  const {actions, dialogs} = usePlanTasks({
    date: selected,
    isQueued: true,
    // Starts both reads at once; the promise is fulfilled when the slower one is done and rejects
    // as soon as either fails.
    onTeacherChanged: () => Promise.all([day.reload(), calendar.reload()]),
    // Works on the groups of the day on screen. Their hasFinished has to include the new tick
    // already, or the last task of a day would not open the card.
    onCheckSuccess({id}) {
      // On a slow line the student may be at another day by now.
      if (!hasTask(groups, id) || !groups.every(({hasFinished}) => hasFinished)) return;
      finish.current?.postData(selected);
      void calendar.reload();
    },
  });
  // By themselves they stay the same, which spares the calendar to draw all its days anew.
  const {openDay, range} = calendar;
  // Choosing a day concerns two sides: the state here picks the tasks, and openDay tells the
  // calendar's data about it.
  const select = (next: string) => {
    setSelected(next);
    openDay(next);
  };

  // Both months make up the calendar's key. When the range changes, React mounts a new calendar
  // instead of handing new months to one whose inner state belongs to the old range.
  const {startMonth, endMonth} = range;
  return (
    <View style={styles.page}>
      {calendar.isLoading ? (
        <View style={styles.calendar}>
          <NormalHeader bgColor={shades.accent} arrowColor="white" title="" />
        </View>
      ) : (
        <ExpandableCalendar
          key={`${startMonth} ${endMonth}`}
          ref={month}
          range={range}
          today={now}
          selected={selected}
          markings={calendar.markings}
          onSelect={select}
          onMonthChange={calendar.showMonth}
          renderHeader={(shown, chooseDate) => <PlanHeader {...header} type="day" month={shown} onMonthPress={chooseDate} />}
        />
      )}
      <View style={styles.page} {...folding.touches}>
        <FlatList
          data={groups}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={styles.list}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={32}
          {...folding.scrolling}
          renderItem={({item, index}) => (
            <Boundary of={item}>
              <StudyTaskItem item={item} index={index} actions={actions} />
            </Boundary>
          )}
          ListHeaderComponent={
            targetNum > 0 ? (
              <View style={styles.cards}>
                <Progress checkedNum={checkedNum} targetNum={targetNum} onShare={() => finish.current?.postData(selected)} />
                <ToDo count={header.unCheckTaskNum} />
              </View>
            ) : undefined
          }
          ListEmptyComponent={
            <LoadState {...day}>
              <EmptyTip text={'今天没有学习任务哦 \n好好休息一下吧'} img={isDark ? ImageRes.dark_study_plan_empty : ImageRes.study_plan_empty} />
            </LoadState>
          }
        />
      </View>
      {dialogs}
      <FinishShare ref={finish} />
    </View>
  );
}

/** How far a finger slips in a tap, and a list scrolls before the open calendar gives way. */
const SLACK = 10;

type ListScroll = NativeSyntheticEvent<NativeScrollEvent>;

/** The calendar folds when the list below it is scrolled or tapped, and opens when it is pulled down from its top. */
function useFolding(calendar: {current: ExpandableCalendarHandle | null}) {
  // The list's last reported position. Like the start of the touch below, it is a ref because it
  // changes while the finger moves and nothing drawn depends on it.
  const offset = useRef(0);
  // Remembers where the latest touch began and how far the list was scrolled then. Scrolling
  // without a touch is measured from the last one, or from 0 before the first.
  const start = useRef({x: 0, y: 0, offset: 0});
  return {
    scrolling: {
      onScroll({nativeEvent: {contentOffset}}: ListScroll) {
        offset.current = contentOffset.y;
        // Counts from the start of the touch: a list touched at 40 folds the calendar beyond 50.
        // Scrolling back towards the top gives a negative distance and does nothing. Each further
        // event past the limit calls hide again.
        if (offset.current - start.current.offset > SLACK) calendar.current?.hide();
      },
      // On a phone the list takes a drag for itself, and the touches below never end.
      onScrollEndDrag({nativeEvent: {contentOffset}}: ListScroll) {
        // Opens only when the drag began and ended at the top, so scrolling back from 200 to 0
        // doesn't unfold the calendar by the way. A list that bounces reports negative offsets,
        // hence <= instead of ===.
        if (start.current.offset <= 0 && contentOffset.y <= 0) calendar.current?.show();
      },
    },
    touches: {
      // Also takes the list's offset, which makes every touch measure its scrolling afresh.
      onTouchStart: ({nativeEvent: {pageX: x, pageY: y}}: GestureResponderEvent) => void (start.current = {x, y, offset: offset.current}),
      onTouchEnd({nativeEvent: {pageX, pageY}}: GestureResponderEvent) {
        // The sideways way loses its sign, the vertical one keeps it: below 0 the finger went up,
        // above 0 down.
        const [across, down] = [Math.abs(pageX - start.current.x), pageY - start.current.y];
        const isTap = across <= SLACK && Math.abs(down) <= SLACK;
        // A tap or a mostly vertical move upwards folds; a mostly vertical move downwards opens if
        // the list is at its top by the end. With 4 across, -30 down folds and 30 down opens; 40
        // across and 30 down does neither. Unlike onScrollEndDrag, this doesn't ask where the list
        // stood at the start.
        if (isTap || (Math.abs(down) > across && down < 0)) calendar.current?.hide();
        else if (Math.abs(down) > across && offset.current <= 0) calendar.current?.show();
      },
    },
  };
}

function Progress({checkedNum, targetNum, onShare}: {checkedNum: number; targetNum: number; onShare: () => void}) {
  const styles = useStyles();
  // More ticks than the target also count as done. Only this form can be pressed, and it opens the
  // finish card for the selected day again, even if it was closed before.
  if (checkedNum >= targetNum) {
    return (
      <Touchable style={styles.half} onPress={onShare}>
        <LinearGradient colors={['#FFE3A7', '#FDEFD0']} style={styles.box}>
          <Text style={styles.doneTitle}>✓ 任务完成</Text>
          <View style={styles.shareLine}>
            <Text numberOfLines={1} style={styles.doneText}>
              分享给自己好友吧..
            </Text>
            <Text style={styles.share}>分享</Text>
          </View>
        </LinearGradient>
      </Touchable>
    );
  }
  // Here checkedNum is below targetNum, so the bar stays under 100%: 3 of 4 fills 75%. The
  // division needs a target above 0, which the list header checks before it draws this card.
  return (
    <View style={[styles.half, styles.box, styles.plain]}>
      <Text style={styles.boxTitle}>
        今日学习：<Text style={styles.figure}>{checkedNum}</Text>/{targetNum}
      </Text>
      <View style={styles.track}>
        <View style={[styles.fill, {width: `${(checkedNum * 100) / targetNum}%`}]} />
      </View>
    </View>
  );
}

/** Only a known 0 is done. */
function ToDo({count}: {count?: number}) {
  const styles = useStyles();
  // An unknown count must not pass for done, so a plain falsy test won't do. 0 gives the finished
  // title, 3 gives the title with its number, and undefined gives the bare title that leads to the
  // list.
  const isDone = count === 0;
  return (
    <Touchable style={[styles.half, styles.box, styles.plain]} onPress={() => navigate('unCheckTask', {num: count})}>
      <Text style={styles.boxTitle}>{isDone ? '✓ 待办已完成' : count ? `待办计划：${count}个` : '待办计划'}</Text>
      <View style={styles.shareLine}>
        <Text style={styles.boxText}>{isDone ? '往期计划都完成咯~' : '点击查看'}</Text>
        <Image source={ImageRes.arrow_right} style={styles.arrow} />
      </View>
    </Touchable>
  );
}

/**
 * The band shown while loading and the list's top padding both build on foldedHeight + marginTop,
 * so they have to change together; the list adds 12 as a gap. flexGrow lets the content of an
 * empty list fill the space below the calendar.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  calendar: {position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, height: foldedHeight + marginTop, borderBottomLeftRadius: 21, borderBottomRightRadius: 21, backgroundColor: shades.band},
  list: {flexGrow: 1, paddingTop: foldedHeight + marginTop + 12, paddingBottom: BUTTON_ROOM},
  cards: {flexDirection: 'row', gap: 11, marginBottom: 8, paddingHorizontal: 15},
  half: {flexGrow: 1, flexBasis: '46%'},
  box: {justifyContent: 'center', gap: 8, height: 66, paddingHorizontal: 12, borderRadius: 12},
  plain: {backgroundColor: shade('#E6EDFD', '#3E3F40')},
  boxTitle: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.text},
  boxText: {fontSize: 12, lineHeight: 17, color: shades.softText},
  figure: {color: shade('#2456C9', '#A3C0FF')},
  track: {height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: shade('#FFFFFF', '#2A2A2A')},
  fill: {height: 8, borderRadius: 4, backgroundColor: '#3ECB6D'},
  doneTitle: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#6B4A00'},
  doneText: {flexShrink: 1, fontSize: 11, lineHeight: 17, color: '#6B4A00'},
  shareLine: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  share: {flexShrink: 0, paddingHorizontal: 8, borderRadius: 9, overflow: 'hidden', fontSize: 11, lineHeight: 18, color: '#FFE9BD', backgroundColor: '#4A3600'},
  arrow: {width: 12, height: 12},
});
