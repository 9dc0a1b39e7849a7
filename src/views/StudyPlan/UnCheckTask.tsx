import {useRef, useState} from 'react';
import {Image, SectionList, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useDarkMode} from '../../hooks/useDarkMode';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {useToday} from '../../hooks/useToday';
import ImageRes from '../../image/ImageRes';
import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import type {UnCheckTaskSection} from '../../services/studyPlanRecords';
import {addDays, monthOf} from '../../utils/dates/calendarDays';
import {useAppEvent} from '../../utils/events';
import {Toast} from '../../utils/Toast';
import {FIRST_DAY} from './running/planWeeks';
import {applyChecked, recount} from './tasks/groups';
import {StudyTaskItem} from './tasks/StudyTaskItem';
import {usePlanTasks} from './tasks/usePlanTasks';

/** How much of the visible length may be left below when the next days are asked for. */
const NEAR_END = 0.5;

/** The tasks of past days that are still to be checked in, day by day. */
export default function UnCheckTask() {
  const styles = useStyles();
  const isDark = useDarkMode();
  const {num} = useParams<'unCheckTask'>();
  const room = useRef(0);
  const now = useToday();
  const {first, sections, hasMore, loadMore} = useOpenDays(`${monthOf(now)}-01`, num !== 0);
  // The number is as old as the page that led here.
  const isNothingLeft = first.data && !sections.length;
  const {actions, dialogs} = usePlanTasks({date: now, onTeacherChanged: first.reload});

  return (
    <Page isFixed title="待办计划" action={Number(num) > 0 && !isNothingLeft && <Text style={styles.count}>{`待办：${num}`}</Text>}>
      <SectionList
        sections={sections.map(({planDate, taskCombinationList}) => ({title: planDate, data: taskCombinationList}))}
        keyExtractor={({id}) => String(id)}
        stickySectionHeadersEnabled
        contentContainerStyle={[styles.list, !sections.length && styles.whole]}
        onLayout={({nativeEvent: {layout}}) => void (room.current = layout.height)}
        // The list itself notices its end when it is scrolled, for which a short one gives no reason.
        onContentSizeChange={(_, height) => void (height < room.current * (1 + NEAR_END) && loadMore())}
        onEndReached={() => void loadMore()}
        onEndReachedThreshold={NEAR_END}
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
          <LoadState {...first}>
            <EmptyTip text={'当前任务已全部完成\n暂无待办计划'} img={isDark ? ImageRes.dark_study_plan_empty : ImageRes.study_plan_empty} />
          </LoadState>
        }
        ListFooterComponent={
          sections.length ? (
            // After a lost page a short list can't be pulled any further, but tapped.
            <Text style={styles.foot} onPress={() => void loadMore()}>
              {hasMore ? '上拉加载更多' : '没有更多数据'}
            </Text>
          ) : undefined
        }
      />
      {dialogs}
    </Page>
  );
}

const openDaysFrom = async (startDate: string): Promise<UnCheckTaskSection[]> =>
  (await studyPlanExamApi.getUnCheckTask({startDate})).map(({planDate, taskCombinationList = []}) => ({planDate, taskCombinationList}));

/**
 * The next days after the last that came. Where that ends a month, the school may take the next day for the beginning of
 * the whole list, and answer with its oldest days: then it is asked from the last day on.
 */
async function openDaysAfter(last: string): Promise<UnCheckTaskSection[]> {
  const later = ({planDate}: UnCheckTaskSection) => planDate > last;
  const days = await openDaysFrom(addDays(last, 1));
  return !days.length || days.some(later) ? days.filter(later) : (await openDaysFrom(last)).filter(later);
}

/** The days page by page. A new first page begins anew. */
function useOpenDays(firstDay: string, mayHaveSome: boolean) {
  const load = async () => {
    const days = await openDaysFrom(firstDay);
    // Early in a month what is left is older.
    return days.length || !mayHaveSome ? days : openDaysFrom(FIRST_DAY);
  };
  const first = useRequest(load, [firstDay, mayHaveSome], {eachCounts: true});
  const [seen, setSeen] = useState(first.data);
  const [sections, setSections] = useState<UnCheckTaskSection[]>([]);
  const [hasMore, setMore] = useState(true);
  const isLoading = useRef(false);
  if (first.data !== seen) {
    setSeen(first.data);
    setSections(first.data ?? []);
    setMore(true);
  }
  useAppEvent('Checked', (checked) => {
    // An answer that is on its way may not know of it yet.
    if (first.fetching) void first.reload();
    setSections((days) =>
      days.map((day) => {
        const changed = applyChecked(day.taskCombinationList, checked);
        return changed ? {...day, taskCombinationList: inPlace(changed, day)} : day;
      }),
    );
  });
  const loadMore = async () => {
    const last = sections.at(-1);
    if (!last || !hasMore || isLoading.current || first.fetching) return;
    isLoading.current = true;
    try {
      const days = await openDaysAfter(last.planDate);
      setMore(days.length > 0);
      setSections((known) => (known.at(-1)?.planDate === last.planDate ? [...known, ...days] : known));
    } catch (failure) {
      Toast.showError(failure);
    } finally {
      isLoading.current = false;
    }
  };
  return {first, sections, hasMore, loadMore};
}

/** A group that has been finished stays where the student sees it. */
const inPlace = (changed: UnCheckTaskSection['taskCombinationList'], {taskCombinationList}: UnCheckTaskSection) => {
  const counted = recount(changed).groups;
  return taskCombinationList.map(({id}) => ({...counted.find((group) => group.id === id)!, hasTitle: false}));
};

const useStyles = createStyles({
  count: {paddingRight: 16, fontSize: 14, fontWeight: '500', color: shades.text},
  whole: {flexGrow: 1},
  list: {paddingBottom: 15},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 50, marginBottom: 10, paddingHorizontal: 15, backgroundColor: shades.surface},
  calendar: {width: 24, height: 24},
  date: {fontSize: 18, fontWeight: '500', color: shades.text},
  foot: {paddingVertical: 12, fontSize: 12, textAlign: 'center', color: shades.quietText},
});
