import {StudyPlan} from '../../../host/StudyPlan';
import {enterRecordLesson, goLive, navigate} from '../../../navigation';
import {tellWhenClosed} from '../../../navigation/backInApp';
import {AnswerModeEnum, ExamType} from '../../../services/examEnums';
import {Toast} from '../../../utils/Toast';
import type {TaskRecord} from './groups';

const practiceOf = ({resourceID, jumpID}: TaskRecord) => ({
  knowledgeID: resourceID,
  subjectID: jumpID,
  mode: -1,
  version: 2,
  questionTypeID: -1,
  entry: 'Knowledge',
  extra: 'StudyPlan',
});

/** A homework or a paper in the chosen mode. Who has begun an exam sees his attempts first. */
export function openPaper(mode: number | undefined, {resourceType, resourceID = 0, jumpID = 0, name, studyProgress}: TaskRecord): void {
  const isHomework = resourceType === 4;
  const paper = {id: resourceID, subjectID: jumpID, entry: isHomework ? 'ClassHomework' : 'ExamMock'};
  const type = isHomework ? ExamType.Homework : ExamType.ModelPaper;
  const answering = isHomework ? paper : {...paper, type};
  if (mode === AnswerModeEnum.PracticeMode) navigate('DoQuestion', {...answering, startPracticingMode: true, titleOfPracticeMode: name});
  else if (studyProgress > 0) navigate('Record', {...paper, type});
  else navigate('DoQuestion', answering);
}

/** Begins a finished practice or paper anew. */
export function startAgain(task: TaskRecord): void {
  if (task.resourceType === 1) navigate('DoQuestion', {...practiceOf(task), isClear: true});
  else navigate('DoQuestion', {id: task.resourceID, entry: 'ExamMock', type: ExamType.ModelPaper, subjectID: task.jumpID});
}

export interface TaskActions {
  /** Ends when the school has answered. */
  onCheckIn: (task: TaskRecord) => Promise<unknown>;
  /** Lets the student choose how to answer. */
  onChooseMode: (task: TaskRecord) => void;
}

/** Opens what a task is about. */
export function openTask(task: TaskRecord, {onCheckIn, onChooseMode}: TaskActions): void {
  switch (task.resourceType) {
    case 1:
      return navigate('DoQuestion', practiceOf(task));
    case 2:
      return void enterRecordLesson({courseID: task.jumpID, lessonID: task.resourceID, fromStudyPlan: true, classroomID: task.serviceClassroomID});
    case 3: {
      // The live's page would take the task's number for the lesson's.
      const {id: _taskID, ...live} = task;
      return void goLive(live);
    }
    case 4:
      if (task.disabled) return Toast.show({text: '不要太心急哦，等老师布置作业吧'});
      return task.answerType === AnswerModeEnum.FreeMode ? onChooseMode(task) : openPaper(task.answerType, task);
    case 6:
      return onChooseMode(task);
    case 7:
      // Who reads a material again keeps his check-in.
      if (!task.isChecked) void onCheckIn({...task, isPreview: 1});
      return tellWhenClosed(StudyPlan.previewFile?.(task));
  }
}
