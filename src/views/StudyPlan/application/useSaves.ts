import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {useReturn} from '../../../hooks/useReturn';
import {useWebPageClosed} from '../../../hooks/useWebPageClosed';
import type {AgreementArticle} from '../../../models/app/types';
import {navigate} from '../../../navigation';
import {studyPlanSettingApi, type Kept, type StudentApplication} from '../../../services/studyPlanSettingApi';
import {harmless} from '../../../utils/harmless';
import {Toast} from '../../../utils/Toast';
import {splitAgreements, userIsVerified} from '../agreements/agreements';
import type {EnrolScreens} from '../enrolRoutes';

/** The student reads why before the agreements open. */
const PAUSE = 1500;

/**
 * Sends each answer as it is given, one after the other. Where the school wants agreements first, they open once,
 * however many answers it has refused. Then those answers are taken off the form, and `reload` reads what the school holds.
 */
export function useSaves({status, appendStatus}: EnrolScreens['StudyPlanApplication'], reload: () => Promise<void>) {
  const navigation = useNavigation();
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const lost = useRef(new Map<string, () => unknown>());
  const refused = useRef<(() => void)[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** They open once the student looks at the form. */
  const waiting = useRef<AgreementArticle[]>(undefined);
  /** They lie over the form: what else is refused meanwhile doesn't open them again. */
  const isReading = useRef(false);

  /** Reads and writes wait for each other, so that no answer is overtaken by an older one. */
  function inOrder<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    const next = last.current.then(ask);
    last.current = next.catch(harmless);
    return next;
  }

  const comeBack = () => {
    refused.current.forEach((takeOff) => takeOff());
    refused.current = [];
    inOrder(reload).catch(harmless);
  };
  // A contract is signed on a web page, which tells nothing but that it has closed.
  useWebPageClosed(() => {
    if (refused.current.length && navigation.isFocused()) comeBack();
  });

  const showAgreement = () => {
    if (!waiting.current || !navigation.isFocused()) return;
    const {articles, contracts} = splitAgreements(waiting.current);
    waiting.current = undefined;
    if (!articles.length) return void userIsVerified(contracts[0]);
    isReading.current = true;
    navigate('Agreement', {unAgreedArticleList: articles, electronicProtocolList: contracts, status, appendStatus, link: '', callback: comeBack});
  };
  useReturn(() => {
    if (isReading.current) waiting.current = undefined;
    isReading.current = false;
    showAgreement();
  });

  /**
   * Resolves with whether the school has kept the answer. One that the form shows at once brings `takeOff`, which takes
   * it off again; only such an answer is sent once more when it got lost.
   */
  function submitSave<Key extends keyof StudentApplication>(key: Key, value: StudentApplication[Key], takeOff?: () => void): Promise<boolean> {
    return inOrder(async () => {
      lost.current.delete(key);
      let answer: Kept | undefined;
      try {
        answer = await studyPlanSettingApi.updateStudentInfo({key, [key]: value});
      } catch (failure) {
        if (takeOff) lost.current.set(key, () => submitSave(key, value, takeOff));
        Toast.showError(failure);
        return false;
      }
      if (!answer?.code) return true;
      Toast.show({text: answer.msg});
      if (takeOff) refused.current.push(takeOff);
      waiting.current = answer.articleList;
      clearTimeout(timer.current);
      timer.current = setTimeout(showAgreement, PAUSE);
      return false;
    });
  }

  /** Sends again what got lost on a bad line. Tells whether the school has heard all answers. */
  async function sendLost(): Promise<boolean> {
    await last.current;
    lost.current.forEach((send) => send());
    await last.current;
    return !lost.current.size;
  }

  return {inOrder, submitSave, sendLost};
}
