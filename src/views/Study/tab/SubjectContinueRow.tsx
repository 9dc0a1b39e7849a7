/*
 * Shows a row that resumes the last practice, provided the tab's subject is bought. The subject
 * and category come from the `SubjectTab` store, while `access` comes from the app state.
 */
import {useApp} from '../../../hooks/useApp';
import {navigate} from '../../../navigation';
import {openIfBought} from '../../../shared/study/access';
import {lastPractice} from '../../../shared/study/lastPractice';
import {useStore} from '../../../utils/Store';
import {ContinueRow} from './ContinueRow';
import type {SubjectTab} from './SubjectTab';

/** Goes on with the last practice of a subject. Without one there is no row. */
export function SubjectContinueRow({tab}: {tab: SubjectTab}) {
  const access = useApp((app) => app.access);
  const {examInfo, subjectID, tikuTitle, selectedCategory} = useStore(tab, (state) => state);
  if (!examInfo?.lastPracticeName) return null;
  const goOn = () =>
    openIfBought({subjectID, access, categoryID: selectedCategory?.examID}, () => {
      // Looked up only when access has been granted; without a practice the press leads nowhere.
      const practice = lastPractice(examInfo, subjectID);
      if (practice) navigate('DoQuestion', practice);
    });
  return <ContinueRow title={tikuTitle} onPress={goOn} />;
}
