import {StatusBar} from '../utils/device/StatusBar';
import {openNativeModule} from './nativeCall';
import {isSecondTap} from './secondTap';

export interface RecordLessonParams {
  /** A printed code gives it as text. */
  courseID?: number | string;
  lessonID?: number;
  classroomID?: number;
  fromStudyPlan?: boolean;
  fromContinueLearning?: boolean;
}

/** Opens a recorded lesson in the host's player, after the sign-in. */
export async function enterRecordLesson(lesson: RecordLessonParams): Promise<void> {
  if (isSecondTap(lesson)) return;
  StatusBar.setBarStyle('light-content');
  await openNativeModule({
    nativeModuleName: 'NativeRecordLesson',
    moduleFun: 'enterRecordLesson',
    routeParams: lesson,
    needLogin: 1,
  });
}
