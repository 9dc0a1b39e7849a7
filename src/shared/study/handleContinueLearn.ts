import {enterRecordLesson, gLiveByCourseInfo, navigate, navigationHelper} from '../../navigation';
import {practiceScreen, recordedLiveLesson} from '../../services/continueLearning';
import {debugLog, failureText} from '../../services/debugLogApi';
import type {ContinueLearningRecord} from '../../services/studyRecordApi';
import {studyType} from '../../services/studyType';
import {harmless} from '../../utils/harmless';

const ON_AIR = 2;

/** Reopens what the student did last. A record that cannot be read opens nothing and is reported. */
export function handleContinueLearn(last: ContinueLearningRecord | undefined, uid: string | number): void {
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

function reopenLive(last: ContinueLearningRecord, uid: string | number) {
  const lesson = {...recordedLiveLesson(last), fromContinueLearning: true};
  if (last.liveStatus === ON_AIR) {
    const {resourceID, resourceName} = last;
    gLiveByCourseInfo(undefined, resourceID, String(uid), '1', resourceName, 'live', lesson).catch(harmless);
  } else {
    navigate('LiveTransition', {item: {...lesson, mediaId: Number(last.resourceID)}, fromContinueLearning: true});
  }
}
