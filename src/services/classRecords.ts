import type {StudyLiveLesson} from './liveRecords';
import type {Flag} from './questionRecords';
import type {ContinuePracticeInfo, Subject} from './tikuRecords';
import type {Named} from './userApi';

/** An exam category of the study tab, with its subjects. */
export interface StudyCategory {
  examID: number;
  name: string;
  /** 0 free, 1 VIP, 2 with bought classes. */
  user_type: number;
  subjects: StudySubject[];
}
export interface StudySubject {
  subjectID: number;
  subjectShortName: string;
  isBuy: boolean;
}

/** What a student learns in a class, or in a subject of a category. */
export interface StudyLearnInfo {
  live: StudyLiveLesson[];
  normal: StudyRecordCourse[];
  train: PracticeCourseInfo[];
  /** The last practice. */
  exam?: ContinuePracticeInfo;
  subjectList: Subject[];
  class?: {manageModule: number; deadline: string};
}
export interface StudyRecordCourse {
  id: number | string;
  title?: string;
  picture?: string;
  lastLessonName?: string;
  lastLessonID?: number;
  /** Lessons learned, of `courseNum`. */
  learnNum: number;
  courseNum: number;
}
export interface PracticeCourseInfo {
  picture: string;
  title: string;
  activationTime: string;
  deadline: string;
}

/** A course of a class, with what the student has learned of it. */
export interface StudyCourse {
  courseID: number;
  courseTitle: string;
  /** "normal": recorded; else "live", with replays. */
  courseType: string;
  picture: string;
  /** New lessons. */
  updateNum: number;
  recentUpdateLessonTitle?: string;
  recentStudyLessonTitle?: string;
  /** Shares from 0 to 1. */
  mustLearnStudyProgress: number;
  selectLearnStudyProgress: number;
  mustLearnLessonNum: number;
  selectLearnLessonNum: number;
  lessonSum: number;
  isMustLearn: Flag;
  deadline: string;
}
export interface CourseSubjectGroups {
  subjectList?: (Named & {courseList: StudyCourse[]})[];
}
export interface CourseListOptions {
  examYearList: Named[];
  subjectList: Named[];
  /** Required and optional courses can be told apart. */
  showMustLearnSelection: Flag;
}

/** The class of a student in a category and subject. */
export interface StudyClassInfo {
  id: number;
  title: string;
  catId: number;
  /** Above 0: it has a service class. */
  serviceClassId: number;
  groupId: string;
  groupName: string;
}
export interface StudyClassEntry {
  id: number;
  title: string;
  service_class_id: number;
  /** The class's chat group; "" for none. */
  group_id: string;
}

export interface ClassroomInfo {
  classroomInfo: {
    id: number;
    title: string;
    subtitle: string;
    /** HTML, escaped. */
    about: string;
    picture: string;
    /** The trailer; "" for none. */
    playURL: string;
    price: number;
    /** 0: free. */
    discountPrice: number;
    /** Days; 0 or less: no end. */
    expiryDay: number;
    /** Learners are the sum of both. */
    memberStart: number;
    studentNum: number;
    /** Above 0: a managed class with notices and questions. */
    manageModule: number;
    /** 1 to 3. */
    userLevel: number;
    /** Questions with an unread answer. */
    unQaRead: number;
  };
  courseList?: ClassroomCourse[];
}
export interface ClassroomCourse {
  id: number;
  /** "live", "normal" (recorded) or "exam" (a question-bank subject). */
  type: string;
  subjectID?: number;
  title?: string;
  course_title?: string;
  picture?: string;
  course?: {picture: string}[];
  lessonNum: number;
  memberStart: number;
  studentNum: number;
}

export interface ClassBulletin {
  id: number;
  title: string;
  content: string;
  /** Seconds until it can be confirmed. */
  showTime: number;
  readNumber: number;
  isTop: number;
  createdAt: string;
  isRead?: Flag;
}

/** A class as the move out of a closed one shows it. */
export interface MigrationClassInfo {
  classroomId: number;
  title?: string;
  stuNum?: number;
  picture?: string;
}

/** A recorded course that the student owns. */
export interface RecordedCourse {
  id: number | string;
  title?: string;
  course_title?: string;
  picture: string;
  /** Percent. */
  progress: number;
  last_learn_time?: string;
  /** The lesson to go on with; 0 for none. */
  last_learn_lesson?: number;
  is_activate?: Flag;
  /** "0000-00-00 00:00:00" for none. */
  activation_time: string;
  deadline: string;
  /** Its top category. */
  topId: number;
}

export interface CourseLessonInfo {
  /** 1: the student may watch the course. */
  access: number;
  list?: CourseLesson[];
  courseInfo: {id: number; title: string; picture: string; discountPrice: number | string};
}
export interface CourseLesson {
  /** "chapter" heads what follows; "unit" stands for no lesson. */
  type: string;
  id: number;
  title: string;
  start_time: string;
  end_time: string;
  /** The media id of the live or its replay. */
  liveId: number | string;
  /** 1: a trial lesson. */
  free: number;
  livePlatform: number;
  number: number;
  /** The teacher. */
  nickname: string;
}

export interface MakeupLesson {
  id: number;
  /** "YYYY-MM-DD". */
  date: string;
  start_time: string;
  start_time_str: string;
  end_time_str: string;
  title: string;
  teacher_avatar: string;
  teacher_name: string;
}
