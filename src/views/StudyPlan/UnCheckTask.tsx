import {useEffect, useRef} from 'react';
import {Image, SectionList, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useDarkMode} from '../../hooks/useDarkMode';
import {useFresh} from '../../hooks/useFresh';
import {useGuardedPress} from '../../hooks/useOnePress';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {useDayTurn, useToday} from '../../hooks/useToday';
import ImageRes from '../../image/ImageRes';
import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import type {PlanTaskGroup, UnCheckTaskSection} from '../../services/studyPlanRecords';
import {addDays, monthOf, today} from '../../utils/dates/calendarDays';
import {useAppEvent} from '../../utils/events';
import {FIRST_DAY} from './running/planWeeks';
import {applyChecked, recount} from './tasks/groups';
import {StudyTaskItem} from './tasks/StudyTaskItem';
import {useAnswered, usePlanTasks} from './tasks/usePlanTasks';

/** How much of the visible length may be left below when the next days are asked for. */
const NEAR_END = 0.5;

/** The tasks of past days that are still to be checked in, day by day. */
export default function UnCheckTask() {
  const styles = useStyles();
  const isDark = useDarkMode();
  const {num} = useParams<'unCheckTask'>();
  const room = useRef(0);
  const open = useOpenDays();
  const {days = [], hasMore} = open.data ?? {};
  const count = useRequest(() => studyPlanExamApi.getUnCheckTaskNum(), [], {quiet: true});
  // Until the school has counted, the number of the page that led here stands.
  const left = count.data ?? Number(num);
  const isNothingLeft = open.data && !days.length;
  const {actions, dialogs} = usePlanTasks({date: useToday(), onTeacherChanged: open.reload});
  const readAnew = () => {
    void open.reload();
    void count.reload();
  };
  useFresh(readAnew);
  // What the day that ends has left open belongs here, too.
  useDayTurn(readAnew);
  useAppEvent('Checked', count.reload);
  useAnswered(open.reload);

  return (
    <Page isFixed title="待办计划" action={left > 0 && !isNothingLeft && <Text style={styles.count}>{`待办：${left}`}</Text>}>
      <SectionList
        sections={days.map(({planDate, taskCombinationList}) => ({title: planDate, data: taskCombinationList}))}
        keyExtractor={({id}) => String(id)}
        stickySectionHeadersEnabled
        contentContainerStyle={[styles.list, !days.length && styles.whole]}
        onLayout={({nativeEvent: {layout}}) => void (room.current = layout.height)}
        // The list itself notices its end when it is scrolled, for which a short one gives no reason.
        onContentSizeChange={(_, height) => void (height < room.current * (1 + NEAR_END) && open.loadMore())}
        onEndReached={open.loadMore}
        onEndReachedThreshold={NEAR_END}
        // None is in sight while another page covers the list.
        onViewableItemsChanged={({viewableItems: [first]}) => void (first && open.setFirstInSight(first.section.title))}
        renderSectionHeader={({section: {title}}) => (
          <View style={styles.head}>
            <Image source={ImageRes.riLi} style={styles.calendar} />
            <Text style={styles.date}>{title}</Text>
          </View>
        )}
        renderItem={({item, index}) => (
          <Boundary of={item}>
            <StudyTaskItem isSection item={item} index={index} actions={actions} />
          </Boundary>
        )}
        ListEmptyComponent={
          <LoadState {...open}>
            <EmptyTip text={'当前任务已全部完成\n暂无待办计划'} img={isDark ? ImageRes.dark_study_plan_empty : ImageRes.study_plan_empty} />
          </LoadState>
        }
        ListFooterComponent={
          days.length ? (
            // A short list can't be pulled: where its next days got lost on the way, a tap asks for them again.
            <Text style={styles.foot} onPress={open.loadMore}>
              {hasMore ? '上拉加载更多' : '没有更多数据'}
            </Text>
          ) : undefined
        }
      />
      {dialogs}
    </Page>
  );
}

interface OpenDays {
  days: UnCheckTaskSection[];
  /** Until an empty answer others may follow. */
  hasMore: boolean;
}

const lastOf = ({days}: OpenDays) => days.at(-1)?.planDate ?? '';
const withMore = ({days}: OpenDays, more: UnCheckTaskSection[]): OpenDays => ({days: [...days, ...more], hasMore: more.length > 0});

/** The next days from `startDate` on. An earlier one among them would lead the list round in a circle. */
async function daysFrom(startDate: string): Promise<UnCheckTaskSection[]> {
  const days = await studyPlanExamApi.getUnCheckTask({startDate});
  return days.filter(({planDate}) => planDate >= startDate).map(({planDate, taskCombinationList = []}) => ({planDate, taskCombinationList}));
}

/** The oldest of all. A school that goes by the month has none for so long ago, and is asked for the present one. */
async function firstDays(): Promise<UnCheckTaskSection[]> {
  const days = await daysFrom(FIRST_DAY);
  return days.length ? days : daysFrom(`${monthOf(today())}-01`);
}

const isFinished = (group: PlanTaskGroup) => recount([group]).groups.every(({hasFinished}) => hasFinished);
const groupsOf = (days: UnCheckTaskSection[], date: string) => days.find(({planDate}) => planDate === date)?.taskCombinationList;

/** The days as the school has them now. What the student has finished here stays in its place, and with it all that stands below. */
function withFinished(now: UnCheckTaskSection[], before: UnCheckTaskSection[]): UnCheckTaskSection[] {
  const dates = [...new Set([...before, ...now].map(({planDate}) => planDate))].sort();
  return dates.flatMap((planDate) => {
    const open = groupsOf(now, planDate);
    const groups = [...(open ?? [])];
    groupsOf(before, planDate)?.forEach((group, place) => {
      if (isFinished(group) && !groups.some(({id}) => id === group.id)) groups.splice(place, 0, group);
    });
    return open || groups.length ? {planDate, taskCombinationList: groups} : [];
  });
}

/**
 * The days with open tasks, page by page. Read anew they reach as far as before, but begin with the first day in sight:
 * what the student has scrolled past can be months.
 */
function useOpenDays() {
  const shown = useRef<OpenDays>({days: [], hasMore: true});
  const firstInSight = useRef('');
  const newest = useRef(0);
  const load = async () => {
    const own = (newest.current += 1);
    const from = firstInSight.current > (shown.current.days[0]?.planDate ?? '') ? firstInSight.current : '';
    let open = withMore({days: [], hasMore: true}, await (from ? daysFrom(from) : firstDays()));
    const end = shown.current.hasMore ? lastOf(shown.current) : today();
    // Once another read has taken the place of this one, nobody waits for the rest.
    while (own === newest.current && open.hasMore && lastOf(open) < end) open = withMore(open, await daysFrom(addDays(lastOf(open), 1)));
    const {days} = shown.current;
    const past = days.filter(({planDate}) => planDate < from);
    return {...open, days: [...past, ...withFinished(open.days, days.slice(past.length))]};
  };
  const read = useRequest(load, [], {quietLater: true});
  useEffect(() => {
    if (read.data) shown.current = read.data;
  }, [read.data]);

  const loadMore = useGuardedPress(async () => {
    if (!read.data?.hasMore) return;
    const last = lastOf(read.data);
    const more = await daysFrom(addDays(last, 1));
    await read.show((now) => (lastOf(now) === last ? withMore(now, more) : now));
  });
  // A group that has been finished stays where the student sees it.
  useAppEvent('Checked', (checked) => {
    const withCheckIn = (day: UnCheckTaskSection) => ({...day, taskCombinationList: applyChecked(day.taskCombinationList, checked) ?? day.taskCombinationList});
    void read.show((now) => ({...now, days: now.days.map(withCheckIn)}));
  });
  return {...read, loadMore, setFirstInSight: (date: string) => void (firstInSight.current = date)};
}

const useStyles = createStyles({
  count: {paddingRight: 16, fontSize: 14, fontWeight: '500', color: shades.text},
  whole: {flexGrow: 1},
  list: {paddingBottom: 15},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 50, marginBottom: 10, paddingHorizontal: 15, backgroundColor: shades.surface},
  calendar: {width: 24, height: 24},
  date: {fontSize: 18, fontWeight: '500', color: shades.text},
  foot: {paddingVertical: 12, fontSize: 12, textAlign: 'center', color: shades.quietText},
});
