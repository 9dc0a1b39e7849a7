import {useApp} from '../../../hooks/useApp';
import {navigate} from '../../../navigation';
import {lastPractice} from '../../../shared/study/lastPractice';
import {showNotPurchased} from '../../../shared/study/showNotPurchased';
import {useStore} from '../../../utils/Store';
import {ContinueRow} from './ContinueRow';
import type {SubjectTab} from './SubjectTab';

/** Goes on with the last practice of a subject. Without one there is no row. */
export function SubjectContinueRow({tab}: {tab: SubjectTab}) {
  const access = useApp((app) => app.access);
  const {examInfo, subjectID, tikuTitle, selectedCategory} = useStore(tab, (state) => state);
  if (!examInfo?.lastPracticeName) return null;
  const goOn = () => {
    if (access === 0) return showNotPurchased({categoryIDFromStudy: selectedCategory?.examID ?? 0});
    const practice = lastPractice(examInfo, subjectID);
    if (practice) navigate('DoQuestion', practice);
  };
  return <ContinueRow title={tikuTitle} onPress={goOn} />;
}
