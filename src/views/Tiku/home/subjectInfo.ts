/*
 * Gathers all that the page shows of one subject, asking several services side by side. Each
 * request falls back on its own to the earlier value, so one failure costs neither the other
 * answers nor what was known. The statistic is first brought into a form without gaps, which lets
 * the cards read it without checks.
 */
import {practiceApi} from '../../../services/practiceApi';
import {tikuApi} from '../../../services/tikuApi';
import type {ContinuePracticeInfo, CustomPaperSet, KnowledgePage, NiceChapterSet, SubjectStatistic} from '../../../services/tikuRecords';
import {askAccess} from '../../../shared/study/access';
import {afterAnswers} from '../afterAnswers';

/** What a student has done in a subject. */
export interface Figures {
  practiceInfo: Pick<SubjectStatistic, 'totalQuestion' | 'doneQuestion' | 'rightQuestion'>;
  practiceChapterRecord: ContinuePracticeInfo;
  practiceExamRecord: ContinuePracticeInfo;
  lastScore: number;
}

/** What the school tells of one subject. What it has not told is missing. */
export interface SubjectInfo {
  /**
   * Missing differs from 0: 0 means not bought, while a missing value makes `TikuHome` keep the
   * access it has.
   */
  access?: number;
  figures?: Figures;
  /** Points to revise. */
  knowData?: KnowledgePage;
  customChaptersList?: NiceChapterSet[];
  customList?: CustomPaperSet[];
}

/**
 * Fills the gaps in a record, so that code may compare ids with 0 and call text methods on the
 * names. A subject without any practice thus reads as not begun.
 */
const noPractice: ContinuePracticeInfo = {
  subjectID: 0,
  practiceType: 0,
  practiceID: 0,
  practiceMode: 0,
  niceChapterConfigId: 0,
  lastPracticeName: '',
  lastPracticeTypeName: '',
};
const SETS = 10;

function figuresOf(statistic: Partial<SubjectStatistic> = {}): Figures {
  const {totalQuestion = 0, doneQuestion = 0, rightQuestion = 0, practiceChapterRecord, practiceExamRecord, examMockInfo} = statistic;
  return {
    practiceInfo: {totalQuestion, doneQuestion, rightQuestion},
    practiceChapterRecord: {...noPractice, ...practiceChapterRecord},
    practiceExamRecord: {...noPractice, ...practiceExamRecord},
    lastScore: examMockInfo?.lastScore ?? 0,
  };
}

/** Asks for everything at once. Of each answer that is lost, what was `known` before stays. */
export async function fetchSubjectInfo(subjectID: number, classID: number, known: SubjectInfo = {}): Promise<SubjectInfo> {
  // Catching here, per request, keeps `Promise.all` from rejecting at the first failure. Without
  // an earlier value the part becomes undefined.
  const orKnown = <Part extends keyof SubjectInfo>(part: Part, request: Promise<SubjectInfo[Part]>) => request.catch(() => known[part]);
  // The results are taken by position, so both lists must keep the same order. Only the statistic
  // waits for answers still being sent. An empty reply about points to revise becomes an empty
  // page, which stays distinct from undefined, the sign of a lost answer.
  const [figures, access, knowData, customChaptersList, customList] = await Promise.all([
    orKnown('figures', afterAnswers(() => tikuApi.getSubjectStatistic({subjectID})).then(figuresOf)),
    orKnown('access', askAccess(subjectID)),
    orKnown('knowData', practiceApi.getRecommendKnows({subjectId: subjectID}).then((page) => page ?? {list: [], count: 0, type: 1})),
    orKnown('customChaptersList', practiceApi.getNiceChaptersList({subjectID, classID})),
    orKnown('customList', practiceApi.getCustomList(subjectID, classID, undefined, SETS, 1).then((sets) => sets?.list)),
  ]);
  return {figures, access, knowData, customChaptersList, customList};
}
