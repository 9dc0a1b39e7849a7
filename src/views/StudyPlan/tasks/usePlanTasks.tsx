import {useRef, type ReactNode} from 'react';

import {useInFront} from '../../../hooks/useInFront';
import {useRequest} from '../../../hooks/useRequest';
import {studyPlanApi} from '../../../services/studyPlanApi';
import type {PlanTaskGroup, StudyTaskList} from '../../../services/studyPlanRecords';
import {studyPlanHelpers} from '../../../shared/study/studyPlanHelpers';
import {useAppEvent, type AppEvents} from '../../../utils/events';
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

/** The tasks of a day. What is checked in meanwhile shows at once, whichever page it was on. */
export function useDay(date: string) {
  const day = useRequest(
    async () => {
      const answer = await studyPlanApi.getStudyTaskList({date});
      return {...answer, list: formatList(answer?.list)};
    },
    [date],
    // The lists of a day say by themselves that nothing has come.
    {quiet: true},
  );
  useAppEvent('Checked', (checked) => void day.show((now) => withCheckIn(now, checked)));
  useAnswered(day.reload);
  return day;
}

/** A student is back from a practice before his last answers have reached the school: once they have, the tasks are read again. */
export function useAnswered(read: () => unknown): void {
  const isInFront = useInFront();
  useAppEvent('answersArrived', () => void (isInFront && read()));
}

function withCheckIn(day: StudyTaskList, checked: AppEvents['Checked']): StudyTaskList {
  const changed = applyChecked(day.list, checked);
  if (!changed) return day;
  const {groups, checkedNum} = recount(changed);
  return {...day, list: groups, checkedNum};
}
