import {AppSet} from '../../../host/AppSet';
import {LearnTimeModule} from '../../../host/services';
import type {AppAccess} from '../../../models/app/appAccess';
import {navigate} from '../../../navigation';
import {lacksNumber} from '../../../navigation/afterSignIn';
import {studyRecordApi} from '../../../services/studyRecordApi';
import {userApi} from '../../../services/userApi';
import {handleContinueLearn} from '../../../shared/study/handleContinueLearn';
import {listen} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {currentSignIn} from '../../../utils/storage/signIn';
import {Storage} from '../../../utils/storage/Storage';
import {categoryStore} from '../../../utils/storage/stores';
import {isOnTabs, whenRouterReady} from './routerReady';

/** The app was left in the middle of a practice, or the host wants the last study back. */
async function isToContinue(): Promise<boolean> {
  if ((await Storage.getStorageValue('continueLearning')) !== '0') {
    return String(await AppSet.isNormalContinueLearn?.()) === '1';
  }
  await Storage.remove('continueLearning');
  return true;
}

/** The server keeps the exam that the student has chosen on this phone. */
async function uploadExamType() {
  const category = await categoryStore.get();
  const id = category ? Number(category.id) : 0;
  if (id) await userApi.setUserExamType({id});
}

/** Answers that an earlier sign-in or run of the app could not deliver. */
async function sendAnswers() {
  if (!(await Storage.getStorageValue('UNSENT_ANSWERS'))) return;
  const {outbox} = await import('../../../shared/study/outbox');
  await outbox.recover();
}

/** What follows each time the student's record has arrived. */
export function listenToLogin({state}: AppAccess, sendQueuedReceipts: () => Promise<void>): () => void {
  let isContinuing = false;

  async function forceJump() {
    const {holds} = await currentSignIn();
    const last = await studyRecordApi.continueLearning();
    // On a bad line the record comes late: whoever has opened something by then stays there.
    if (last?.haveStudyRecord && (await holds()) && isOnTabs()) await handleContinueLearn(last, state().user.uid);
  }

  async function continueLastStudy() {
    if (isContinuing) return;
    isContinuing = true;
    try {
      if (await isToContinue()) await forceJump();
    } catch {
    } finally {
      isContinuing = false;
    }
  }

  function checkIsBindMobile() {
    if (lacksNumber(state().user)) navigate('AssociatedMobile', {isBindMobile: true});
  }

  const subscription = listen('Login', () => {
    whenRouterReady(() => void continueLastStudy());
    whenRouterReady(checkIsBindMobile);
    void sendQueuedReceipts();
    void LearnTimeModule.uploadAllWaitUpdateVideoInfos?.(state().user.uid);
    uploadExamType().catch(harmless);
    sendAnswers().catch(harmless);
  });
  return () => subscription.remove();
}
