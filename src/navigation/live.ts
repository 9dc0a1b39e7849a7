import {inTime} from '../host/inTime';
import {LiveShow} from '../host/LiveShow';
import {liveLessonRecord} from '../services/continueLearning';
import {legacyLiveApi} from '../services/legacyLiveApi';
import {liveApi} from '../services/liveApi';
import {presentStudent} from '../services/presentStudent';
import {studyRecordApi} from '../services/studyRecordApi';
import {harmless} from '../utils/harmless';
import {Toast} from '../utils/Toast';
import type {LiveCourseInfo, LiveRoomParams} from '../views/Live/params';
import {tellWhenClosed} from './backInApp';
import {fromHere} from './fromHere';
import {navigate} from './navigationRef';

/** The course of a lesson as the lists hold it, under either name. */
export interface LessonCourse {
  id?: number | string;
  courseID?: number | string;
  title?: string;
  courseTitle?: string;
  number?: number | string;
  seq?: number | string;
  picture?: string;
  nickname?: string;
  start_time?: string;
  end_time?: string;
  free?: unknown;
  fromContinueLearning?: boolean;
}

interface LiveLesson {
  mediaID?: number | string;
  mediaId?: number | string;
}

/** Opens a live lesson's own page, which decides when the room may be entered. The lesson itself gets its `mediaId`. */
export function goLive(lesson: object & LiveLesson, refresh?: () => unknown): Promise<void> {
  const item = Object.isFrozen(lesson) ? {...lesson} : lesson;
  if (item.mediaID) item.mediaId = item.mediaID;
  navigate('LiveTransition', refresh ? {item, refresh} : {item});
  return Promise.resolve();
}

const courseInfoOf = (course: LessonCourse, mediaId: number | string, uid: string): LiveCourseInfo => ({
  courseId: course.id || course.courseID,
  cacheID: course.courseID || 0,
  uid,
  courseName: course.title || course.courseTitle,
  courseImg: course.picture,
  lessonIndex: course.number || course.seq,
  teacherName: course.nickname,
  endTime: course.end_time,
  startTime: course.start_time,
  mediaId,
  free: course.free,
  fromContinueLearning: course.fromContinueLearning ?? false,
});

/**
 * Asks for access to a room and enters it. A reply with an access token goes to the host's player at once,
 * any other to the short welcome screen; only that road can be continued later. Who has gone on meanwhile stays where he is.
 */
export async function gLiveByCourseInfo(
  lessonId: number | string | undefined,
  mediaId: number | string,
  userId: string,
  livePlatform: number | string | undefined,
  title: string | undefined,
  type: 'live' | 'playback',
  course?: LessonCourse | '',
): Promise<void> {
  const here = fromHere();
  const isNewer = ['1', '2'].includes(String(livePlatform));
  const [access, uid] = await Promise.all([
    isNewer ? liveApi.appEnterLiveRoom({id: mediaId}) : legacyLiveApi.getAccessToken({id: mediaId}),
    // When a link or a notice has started the app, its student may not be known yet.
    userId || presentStudent(),
  ]);
  if (!here.isHere()) return;
  const courseInfo = course ? courseInfoOf(course, mediaId, uid) : {};
  const roomTitle = title || access.title;

  if (access.accessToken) {
    const {accessToken, liveName} = access;
    const room = LiveShow.LiveShow?.({accessToken, title: roomTitle, type, liveName, playbackId: mediaId, ...courseInfo});
    tellWhenClosed(room);
    // Not every host tells when the student has left the room, and the way in has to stay open for him.
    await inTime(room?.catch((failure) => Toast.showError(failure, 'top')));
    return;
  }

  const room: LiveRoomParams = {
    lessonId,
    UserID: access.ccId,
    RoomID: access.roomId,
    ViewerName: access.viewName,
    RecordId: access.recordId,
    LiveId: access.liveId,
    PlayPass: access.playPass,
    Title: roomTitle,
    ReceivingInformation: access.receivingInformation,
    ReceivingIntro: access.receivingIntro,
    MediaId: mediaId,
    livePlatform: access.livePlatform,
    FaceUrl: access.faceUrl,
    TeacherName: access.teacherName,
    recordToken: access.recordToken,
    organize: access.organize,
    ...courseInfo,
  };
  studyRecordApi.addRecord(liveLessonRecord(mediaId, courseInfo)).catch(harmless);
  here.navigate('LiveWelcome', room);
}
