import type {ContinuePracticeInfo} from '../services/tikuRecords';

/** The kind of a subject's last practice, both ways. */
export enum PracticeType {
  PracticeChapter = 1,
  PracticeSection,
  PracticeKnowledge,
  PracticeExamMock,
  PracticeHomeWork,
  PracticeNiceChapter,
  PracticeNiceSection,
}

/** The web path of a subject's last practice; "" for the kinds that have none. */
export function getContinueStudyUrl(last: Pick<ContinuePracticeInfo, 'practiceType' | 'practiceMode' | 'practiceID' | 'subjectID'>, isNew: boolean): string {
  const root = isNew ? '/tiku/v2/wap' : '/tiku/wap';
  const {practiceType, practiceMode, practiceID, subjectID} = last;
  switch (practiceType) {
    case PracticeType.PracticeChapter:
    case PracticeType.PracticeSection:
    case PracticeType.PracticeKnowledge:
      return `${root}/chapter?chapterType=${practiceType}&practiceMode=${practiceMode}&id=${practiceID}&subjectID=${subjectID}`;
    case PracticeType.PracticeExamMock:
      return `${root}/exam?examID=${practiceID}&subjectID=${subjectID}`;
    case PracticeType.PracticeHomeWork:
      return `${root}/exam?examID=${practiceID}&practiceMode=2&subjectID=${subjectID}`;
    default:
      return '';
  }
}
