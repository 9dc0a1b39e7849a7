import {useRoute} from '@react-navigation/native';
import {FlatList} from 'react-native';

import {Boundary} from '../../components/Boundary';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {useRequest} from '../../hooks/useRequest';
import {useReturn} from '../../hooks/useReturn';
import {today} from '../../utils/dates/calendarDays';
import type {StudyPlanScreens} from './routes';
import {StudyTaskItem} from './tasks/StudyTaskItem';
import {loadDay, usePlanTasks, useTaskGroups} from './tasks/usePlanTasks';

/** The tasks of one day, as the week and the month open them. */
export default function OneDayPlanInfo() {
  const {date = today()} = (useRoute().params ?? {}) as Partial<StudyPlanScreens['OneDayPlanInfo']>;
  const day = useRequest(() => loadDay(date), [date]);
  const {groups} = useTaskGroups(day.data);
  const {actions, dialogs} = usePlanTasks({date, onTeacherChanged: day.reload});
  useReturn(day.reload);
  return (
    <Page isFixed title="计划详情">
      <FlatList
        data={groups}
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
