import {enterRecordLesson, gLiveByCourseInfo, navigate, navigationHelper} from '../../navigation';
import {practiceScreen, recordedLiveLesson} from '../../services/continueLearning';
import {debugLog, failureText} from '../../services/debugLogApi';
import type {ContinueLearningRecord} from '../../services/studyRecordApi';
import {studyType} from '../../services/studyType';

const ON_AIR = 2;

/**
 * Reopens what the student did last. A record that cannot be read opens nothing and is reported. The school has to
 * let him into the room of a live on air: then he waits for the promise, which rejects with its refusal.
 */
export function handleContinueLearn(last: ContinueLearningRecord | undefined, uid: string | number): Promise<void> | void {
  if (!last) return;
  try {
    if (last.studyType === studyType.LiveLesson) return reopenLive(last, uid);
    if (last.studyType === studyType.VideoLesson) {
      const lesson = JSON.parse(last.jumpParameters) as object;
      return void enterRecordLesson({...lesson, fromContinueLearning: true});
    }
    const screen = practiceScreen(last);
    if (screen) navigationHelper.navigate(screen);
  } catch (failure) {
    debugLog({module: 'handleContinueLearn', level: 'error', content: failureText(failure)});
  }
}

function reopenLive(last: ContinueLearningRecord, uid: string | number): Promise<void> | void {
  const lesson = {...recordedLiveLesson(last), fromContinueLearning: true};
  if (last.liveStatus === ON_AIR) {
    const {resourceID, resourceName} = last;
    return gLiveByCourseInfo(undefined, resourceID, String(uid), '1', resourceName, 'live', lesson);
  }
  navigate('LiveTransition', {item: {...lesson, mediaId: Number(last.resourceID)}, fromContinueLearning: true});
}
