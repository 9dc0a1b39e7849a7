import dayjs from 'dayjs';

import {fromHere} from '../../navigation/fromHere';
import {studyPlanApi} from '../../services/studyPlanApi';
import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import type {PlanTask} from '../../services/studyPlanRecords';
import {readTime} from '../../utils/dates/serverTime';
import {emit} from '../../utils/events';
import {Toast} from '../../utils/Toast';

type CheckableTask = Pick<PlanTask, 'id' | 'isChecked' | 'resourceType'> & {isPreview?: 1};
const MATERIAL = 7;

export const studyPlanHelpers = {
  /** The width of the badge that counts open tasks. */
  getSize: (count: number): number => (count < 10 ? 14 : count < 100 ? 17 : 22),

  /** Opens the placement paper that is left, if any. `from` says later where the test was begun. A lost answer rejects. */
  async getUnTestedPlacementExamMock(from = '', isReplacing = false): Promise<void> {
    const here = fromHere();
    const next = await studyPlanExamApi.getUnTestedPlacementExamMock();
    if (!next?.examMockID) return;
    const open = isReplacing ? here.replace : here.navigate;
    open('DoQuestion', {id: next.examMockID, subjectID: next.subjectID, entry: 'StudyTest', studyTestFrom: from});
  },

  /** Nothing is checked in before its day. An opened material is so at once, all else after the dialog's questions. */
  async handleCheckIn<Task extends CheckableTask>(date: string, task: Task, dialog?: {postData: (task: Task) => unknown} | null): Promise<unknown> {
    if (task.isChecked) return dialog?.postData(task);
    if (dayjs().diff(readTime(`${date} 00:00:00`), 'minute') < 0) return Toast.show({text: '还未到打卡时间哦，请当日再来'});
    if (task.resourceType !== MATERIAL || !task.isPreview) return dialog?.postData(task);
    try {
      await studyPlanApi.setStudyPlanTaskCheckStatus({id: task.id, isChecked: true});
      emit('Checked', {id: task.id, isChecked: true});
    } catch {}
  },

  /** Leaves the placement test: for the study plan when the rest is skipped, else back to the test's own page. */
  async jumpOver(skip: boolean): Promise<void> {
    const here = fromHere();
    if (!skip) return here.navigate('Upcoming');
    try {
      await studyPlanExamApi.skipEntranceExamination();
      here.navigate('StudyPlan');
    } catch (failure) {
      Toast.showError(failure);
    }
  },
};
