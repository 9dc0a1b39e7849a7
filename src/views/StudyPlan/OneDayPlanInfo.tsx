/*
 * Lists the study tasks of one date and offers the actions that belong to each task. The date
 * decides what useDay loads, and the same reload serves useFresh and a change of teacher reported
 * by usePlanTasks, so both paths renew the rows. The dialogs that come with the actions are drawn
 * beside the list.
 */
import {FlatList} from 'react-native';

import {Boundary} from '../../components/Boundary';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {today} from '../../utils/dates/calendarDays';
import {StudyTaskItem} from './tasks/StudyTaskItem';
import {useDay, usePlanTasks} from './tasks/usePlanTasks';

/** The tasks of one day, as the week and the month open them. */
export default function OneDayPlanInfo() {
  // A route without a date opens the page for today.
  const {date = today()} = useParams<'OneDayPlanInfo'>();
  const day = useDay(date);
  const {actions, dialogs} = usePlanTasks({date, onTeacherChanged: day.reload});
  useFresh(day.reload);
  return (
    <Page isFixed title="计划详情">
      <FlatList
        data={day.data?.list}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={{flexGrow: 1, paddingVertical: 15}}
        renderItem={({item, index}) => (
          <Boundary of={item}>
            <StudyTaskItem item={item} index={index} actions={actions} />
          </Boundary>
        )}
        ListEmptyComponent={
          <LoadState {...day}>
            <EmptyTip text="当天没有学习任务哦" />
          </LoadState>
        }
      />
      {dialogs}
    </Page>
  );
}
