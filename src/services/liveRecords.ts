import type {Flag} from './questionRecords';

/** A live lesson of a student's classes. The lists spell its ids and times in two ways. */
export interface StudyLiveLesson {
  mediaId?: number;
  mediaID?: number;
  start_time?: string;
  startTime?: string;
  end_time?: string;
  endTime?: string;
  lessonTitle: string;
  /** The teacher. */
  nickname: string;
  picture?: string;
  /** 1: open to everybody. */
  free?: number;
  /** The student has reserved it. */
  subscribeStatus?: Flag;
  /** It has a handout. */
  hasFile?: Flag;
  lessonId?: number;
  id?: number;
  title?: string;
  number?: number;
  courseID?: number;
  courseTitle?: string;
  seq?: number;
  subjectID?: number;
}

/** A live lesson that the school offers to everybody. */
export interface PublicLiveItem {
  /** The live's media id; without one `id` stands for it. */
  webcastId?: number;
  id?: number;
  lessonId?: number;
  courseName: string;
  /** The teacher. */
  nickname: string;
  /** The teacher's picture; without one `teacher` stands for it. */
  avatar?: string;
  teacher?: string;
  startTime: string;
  endTime: string;
  /** When a replay was held. */
  showTime?: string;
  /** Either mark means that the student has reserved it. */
  isSubscribe?: Flag;
  reserveStatus?: Flag;
  /** The exam category. */
  examId?: number;
  examID?: number;
}

/** All about one live lesson. */
export interface LiveTransitionInfo {
  /** "0" not bought, "1" open, "2" waiting for activation; as text or number. */
  access: number;
  /** A free live is open whatever `access` says. */
  flag?: Flag;
  /** A free live's handout asks for a sign-in. */
  needLogin?: Flag;
  /** The course to buy. */
  courseId: number;
  courseName: string;
  picture: string;
  nickname: string;
  teacherPicture: string;
  startTime: string;
  endTime: string;
  /** 2: over. */
  liveStatus: number;
  /** 1 not begun, 2 open early, 3 on air, 4 over without a replay yet, 5 with a replay. */
  realLiveStatus: number;
  /** 0: not reserved. */
  reserveStatus: number;
  reserveCount: number;
  /** HTML. */
  about?: string;
  courseIntro?: string;
  /** About the teacher. */
  accountIntro?: string;
  forPeople?: string;
  /** 2: held in a web room. */
  relationType?: number;
  livePlatform: number;
}
