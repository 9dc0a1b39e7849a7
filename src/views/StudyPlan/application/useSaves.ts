import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {useApp} from '../../../hooks/useApp';
import {useReturn} from '../../../hooks/useReturn';
import {useWebPageClosed} from '../../../hooks/useWebPageClosed';
import type {AgreementArticle} from '../../../models/app/types';
import {navigate} from '../../../navigation';
import {studyPlanSettingApi, type StudentApplication} from '../../../services/studyPlanSettingApi';
import {authorNow, Writes} from '../../../services/Writes';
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
  const [writes] = useState(() => new Writes());
  // The form is its first student's: his sign-in may expire on it, and what he has typed is saved as it closes.
  const uid = useApp((app) => app.user.uid);
  const [owner, setOwner] = useState(uid);
  if (uid && !owner) setOwner(uid);
  /** By its field: what the school has not kept yet. */
  const unheard = useRef(new Map<string, () => unknown>());
  const refused = useRef<(() => void)[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** They open once the student looks at the form. */
  const waiting = useRef<AgreementArticle[]>(undefined);
  /** They lie over the form: what else is refused meanwhile doesn't open them again. */
  const isReading = useRef(false);

  /** Reads and writes wait for each other, so that no answer is overtaken by an older one. */
  const inOrder = <Answer>(ask: () => Promise<Answer>) => writes.add(ask, authorNow(owner));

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
    if (isReading.current) {
      waiting.current = undefined;
      // The agreements tell when they have been accepted. Who refuses sees what the school holds, too: he would hand in that.
      if (refused.current.length) comeBack();
    }
    isReading.current = false;
    showAgreement();
  });

  /**
   * Resolves with whether the school has kept the answer. One that the form shows at once brings `takeOff`, which takes
   * it off again; only such an answer is sent once more when it got lost.
   */
  async function submitSave<Key extends keyof StudentApplication>(key: Key, value: StudentApplication[Key], takeOff?: () => void): Promise<boolean> {
    const sendAgain = () => submitSave(key, value, takeOff);
    if (takeOff) unheard.current.set(key, sendAgain);
    const heard = await inOrder(async () => {
      const answer = await studyPlanSettingApi.updateStudentInfo({key, [key]: value});
      if (!answer?.code && unheard.current.get(key) === sendAgain) unheard.current.delete(key);
      return answer;
    }).catch(Toast.showError);
    if (!heard) return false;
    const {answer} = heard;
    if (!answer?.code) return true;
    Toast.show({text: answer.msg});
    if (takeOff) {
      refused.current.push(() => {
        unheard.current.delete(key);
        takeOff();
      });
    }
    waiting.current = answer.articleList;
    clearTimeout(timer.current);
    timer.current = setTimeout(showAgreement, PAUSE);
    return false;
  }

  /** Sends again what got lost on a bad line. Tells whether the school has kept all answers. */
  async function sendLost(): Promise<boolean> {
    await writes.settled;
    unheard.current.forEach((sendAgain) => sendAgain());
    await writes.settled;
    return !unheard.current.size;
  }

  return {inOrder, submitSave, sendLost};
}
