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
  item: object & {mediaId?: number | string};
  /** Runs when the screen goes back. */
  refresh?: () => unknown;
  fromContinueLearning?: boolean;
}
