import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import type {AgreementArticle} from '../../../models/app/types';
import {studyPlanSettingApi, type Kept, type StudentApplication} from '../../../services/studyPlanSettingApi';
import {navigate} from '../../../utils/navigation';
import {splitAgreements, userIsVerified} from '../../../utils/study/agreements';
import {Toast} from '../../../utils/Toast';
import type {EnrolScreens} from '../enrolRoutes';

/** The student reads why before the agreements open. */
const PAUSE = 1500;

/**
 * Sends each answer as it is given, one after the other. Where the school wants agreements first, they open once,
 * however many answers it has refused, and `reload` brings the form back to what the school holds.
 */
export function useSaves({status, appendStatus}: EnrolScreens['StudyPlanApplication'], reload: () => void) {
  const navigation = useNavigation();
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const opened = useRef(false);
  useEffect(() => {
    const stop = navigation.addListener('focus', () => void (opened.current = false));
    return () => {
      stop();
      clearTimeout(timer.current);
    };
  }, [navigation]);

  const showAgreement = (waiting: AgreementArticle[] = []) => {
    if (opened.current) return;
    opened.current = true;
    const {articles, contracts} = splitAgreements(waiting);
    if (!articles.length) return void userIsVerified(contracts[0]);
    navigate('Agreement', {unAgreedArticleList: articles, electronicProtocolList: contracts, status, appendStatus, link: '', callback: reload});
  };

  /** Resolves with whether the school has kept the answer. */
  return function submitSave<Key extends keyof StudentApplication>(key: Key, value: StudentApplication[Key]): Promise<boolean> {
    const save = last.current.then(async () => {
      let answer: Kept | undefined;
      try {
        answer = await studyPlanSettingApi.updateStudentInfo({key, [key]: value});
      } catch (failure) {
        Toast.showError(failure);
        return false;
      }
      if (!answer?.code) return true;
      Toast.show({text: answer.msg});
      clearTimeout(timer.current);
      timer.current = setTimeout(() => showAgreement(answer.articleList), PAUSE);
      return false;
    });
    last.current = save;
    return save;
  };
}
