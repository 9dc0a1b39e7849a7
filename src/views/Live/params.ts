import type {StudyCourse} from '../../services/classRecords';

/** The course of a live lesson as it travels to the host's room. */
export interface LiveCourseInfo {
  courseId?: number | string;
  cacheID?: number | string;
  uid?: string;
  courseName?: string;
  courseImg?: string;
  lessonIndex?: number | string;
  teacherName?: string;
  endTime?: string;
  startTime?: string;
  mediaId?: number | string;
  free?: unknown;
  fromContinueLearning?: boolean;
}

/** The hand-over to the host's room; `mediaId` and `MediaId`, `teacherName` and `TeacherName` both travel. */
export interface LiveRoomParams extends LiveCourseInfo {
  lessonId?: number | string;
  UserID?: string;
  RoomID?: string;
  ViewerName?: string;
  RecordId?: string;
  LiveId?: string;
  PlayPass?: string;
  Title?: string;
  ReceivingInformation?: string;
  ReceivingIntro?: string;
  MediaId?: number | string;
  livePlatform?: number | string;
  FaceUrl?: string;
  TeacherName?: string;
  recordToken?: string;
  organize?: string;
}

export interface LiveTransitionParams {
  item: object & {mediaId?: number | string; lessonId?: number | string};
  /** Runs when the screen goes back. */
  refresh?: () => unknown;
  fromContinueLearning?: boolean;
}

/** A class's lives and replays. */
export interface LiveAndBackListParams {
  classId: number | string;
  /** 0 lives, 1 replays. */
  tabActive?: number;
  /** Opened by the weekly report: the replays of the service class, under this title. */
  fromStudyPlan?: boolean;
  headerTitle?: string;
  yearValue?: number;
  /** The courses of an exam category in place of the class's. */
  isNewStudy?: boolean;
  exam_type_id?: number;
  subject_id?: number;
}

/** A live course as its card holds it. */
export interface LiveCourseParams extends Partial<StudyCourse> {
  courseID: number;
  title?: string;
  classroomID?: number | string;
  /** 1 a class, 2 the service class of a study plan. */
  classroomType?: number;
}

/** A handout. */
export interface PdfParams {
  url: string;
  isFree?: unknown;
  courseId?: number | string;
  courseName?: string;
  courseImg?: string;
  liveId?: number | string;
}
