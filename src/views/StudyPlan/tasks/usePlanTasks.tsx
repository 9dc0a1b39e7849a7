import {useRef, useState, type ReactNode} from 'react';

import {useRequest} from '../../../hooks/useRequest';
import {studyPlanApi} from '../../../services/studyPlanApi';
import type {PlanTaskGroup, StudyTaskList} from '../../../services/studyPlanRecords';
import {studyPlanHelpers} from '../../../shared/study/studyPlanHelpers';
import {useAppEvent} from '../../../utils/events';
import {Toast} from '../../../utils/Toast';
import {ChangeTeacher, type ChangeTeacherHandle} from './ChangeTeacher';
import {ClockInDialog, type ClockInHandle} from './ClockInDialog';
import {applyChecked, formatList, recount, type TaskRecord} from './groups';
import {openPaper, type TaskActions} from './openTask';
import {SelectiveAnswerModeDialog, type AnswerModeDialogHandle} from './SelectiveAnswerModeDialog';

interface Options {
  /** The day of the tasks: nothing is checked in before it. */
  date: string;
  /** The check-in waits for its turn among the app's dialogs. */
  isQueued?: boolean;
  onCheckSuccess?: (task: TaskRecord) => void;
  onTeacherChanged: () => unknown;
}
export interface PlanTaskActions extends TaskActions {
  onChangeTeacher: (group: PlanTaskGroup) => void;
}

/** What every list of tasks needs around it: the check-in, the choice of a teacher, and of a way to answer. */
export function usePlanTasks({date, isQueued, onCheckSuccess, onTeacherChanged}: Options): {actions: PlanTaskActions; dialogs: ReactNode} {
  const clockIn = useRef<ClockInHandle>(null);
  const teachers = useRef<ChangeTeacherHandle>(null);
  const modes = useRef<AnswerModeDialogHandle>(null);

  const changeTeacher = async (id: number, recordTeacherID: number) => {
    try {
      await studyPlanApi.changeKnowledgeTeacher({recordTeacherID, id});
    } catch (failure) {
      return Toast.showError(failure);
    }
    await onTeacherChanged();
  };
  return {
    actions: {
      onCheckIn: (task) => studyPlanHelpers.handleCheckIn(date, task, clockIn.current),
      onChangeTeacher: (group) => teachers.current?.show(group),
      onChooseMode: (task: TaskRecord) => modes.current?.showOrDismiss(true, task),
    },
    dialogs: (
      <>
        <ClockInDialog ref={clockIn} isQueued={isQueued} onCheckSuccessCallBack={onCheckSuccess} />
        <ChangeTeacher ref={teachers} itemClick={changeTeacher} />
        <SelectiveAnswerModeDialog ref={modes} onPress={openPaper} />
      </>
    ),
  };
}

export const useDay = (date: string) => useRequest(() => studyPlanApi.getStudyTaskList({date}), [date], {eachCounts: true});

/** The groups as the school has sent them, with the check-ins made since. */
export function useTaskGroups({data: answer, fetching, reload}: ReturnType<typeof useDay>, onCheckFinish?: () => void) {
  const [seen, setSeen] = useState<StudyTaskList>();
  const [groups, setGroups] = useState<PlanTaskGroup[]>([]);
  const [checkedNum, setCheckedNum] = useState(0);
  if (answer !== seen) {
    setSeen(answer);
    setGroups(formatList(answer?.list));
    setCheckedNum(answer?.checkedNum ?? 0);
  }
  useAppEvent('Checked', (checked) => {
    const changed = applyChecked(groups, checked);
    if (!changed) return;
    // An answer that is on its way may not know of it yet.
    if (fetching) void reload();
    const counted = recount(changed);
    setGroups(counted.groups);
    setCheckedNum(counted.checkedNum);
    onCheckFinish?.();
  });
  return {groups, checkedNum, targetNum: answer?.targetNum ?? 0};
}
