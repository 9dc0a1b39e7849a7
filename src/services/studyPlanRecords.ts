import type {StudyLiveLesson} from './liveRecords';
import type {Flag} from './questionRecords';
import type {Named} from './userApi';

/** Tasks of a plan day that belong together. */
export interface PlanTaskGroup {
  /** Under it a live or a material is checked in. */
  id: number;
  type: 'knowledge' | 'live' | 'material' | 'examMock';
  isChecked: Flag;
  subjectName?: string;
  knowledgeInfo?: {
    subjectName: string;
    name: string;
    /** Importance, 0 to 5 stars. */
    weight: number;
    recordTeacherList: (Named & {avatar: string})[];
    recordTeacherID: number;
    recordTeacherSelectType: string;
  };
  liveInfo?: StudyLiveLesson & {
    info: string;
    /** 3: over, with a replay. */
    status: number;
    studyProgress: number;
    isMustLearn: Flag;
  };
  materialInfo?: Named & {info: string; studyProgress: number; isMustLearn: Flag; url?: string};
  children?: PlanTask[];
  /** "YYYY-MM-DD". */
  planStartDate?: string;
  planEndDate?: string;
  // Written by the lists that show it.
  hasFinished?: Flag;
  hasTitle?: boolean;
}
export interface PlanTask {
  id: number;
  /** 1 practice, 2 recorded lesson, 3 live, 4 homework, 5 a timed task, 6 paper, 7 material. */
  resourceType: number;
  resourceID: number;
  /** The subject, or the course of a recorded lesson. */
  jumpID: number;
  serviceClassroomID?: number;
  name: string;
  info: string;
  /** Percent. */
  studyProgress: number;
  isChecked: Flag;
  isMustLearn: Flag;
  /** Homework that the teacher has not set yet. */
  disabled?: Flag;
  answerType?: number;
  /** Percent. */
  homework_accuracy?: number;
}
export interface StudyTaskList {
  list: PlanTaskGroup[];
  checkedNum: number;
  targetNum: number;
}
/** Tasks of a past day that nobody checked in. */
export interface UnCheckTaskSection {
  planDate: string;
  taskCombinationList: PlanTaskGroup[];
}

/** The short form of the week and month lists. */
export interface PlanListDay {
  date: string;
  taskList: (Pick<PlanTaskGroup, 'id' | 'type' | 'isChecked'> & {
    name: string;
    info: string;
    children?: (Pick<PlanTask, 'id' | 'resourceType' | 'isChecked'> & {resourceName: string})[];
  })[];
}

export interface StudySummary {
  overview: {
    checkedNum: number;
    targetNum: number;
    /** "85%". */
    checkedRatio: string;
    /** "+5%". */
    checkedRatioChanged: string;
    maxContinuousNum: number;
    finishedQuestionNum: number;
    finishedExamMockNum: number;
    /** Seconds. */
    liveWatchTime: number;
    videoWatchTime: number;
  };
  dailyCheckedNumList: {date: string; checkedNum: number}[];
  checkedNumListGroupByType: {resourceType: number; checkedNum: number; targetNum: number}[];
  encourageText: string;
}

/** The plan book: the phases of each class, and its agreement or insurance. */
export interface StudyPlanBookInfo {
  list: {
    classroomName: string;
    classroomID: number;
    /** 1 an agreement, 2 a refund insurance. */
    type: number;
    /** Of an insurance: 2 agreed, 3 covered, 4 claims possible, 5 expired. */
    status?: number;
    title: string;
    studyPhaseList: {date: string; remark: string}[];
  }[];
  nickname: string;
  studyPlanPublishTime: string;
}

type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';
/** The hours planned for an exam, for each day of the week. */
export type StudyHourRecord = {examId: number} & Record<Weekday, number>;
/** The same as the screens hold it, from Monday to Sunday. */
export type DayHours = {title: string; key: Weekday; value: number}[];

/** An exam that students prepare for. */
export interface PreparationCategory extends Named {
  shortName: string;
  children: Named[];
}
/** The plan application as it stands; codes may come as text. */
export interface SavedApplication {
  preparationExamInfo?: {
    preparationStatus?: number | string;
    preparationNum?: number | string;
    workdayStudyTime?: number | string;
    dayOffStudyTime?: number | string;
    accountWorkYears?: number | string;
    participateYearExam?: number | string;
    /** JSON text of province and city; "0" or "" for none. */
    preparationCity?: string;
    /** With the chosen subjects only. */
    preparationExamSubject?: PreparationCategory[];
    passExamSubject?: number[];
    obtainedCertificate?: number[];
  };
  studentInfo?: {
    name?: string;
    idCard?: string;
    majorName?: string;
    sex?: number | string;
    educationLevelID?: number | string;
    /** Name, number and sex stay as they are. */
    isLocked?: boolean;
  };
}
