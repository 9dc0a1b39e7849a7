import {practiceApi} from '../../../services/practiceApi';
import {tikuApi} from '../../../services/tikuApi';
import type {
  ContinuePracticeInfo,
  CustomPaperSet,
  KnowledgePage,
  NiceChapterSet,
  SubjectAccess,
  SubjectStatistic,
} from '../../../services/tikuRecords';

/** What the school tells of one subject. */
export interface SubjectInfo {
  access: SubjectAccess;
  practiceInfo: Pick<SubjectStatistic, 'totalQuestion' | 'doneQuestion' | 'rightQuestion'>;
  practiceChapterRecord: ContinuePracticeInfo;
  practiceExamRecord: ContinuePracticeInfo;
  lastScore: number;
  /** Points to revise. */
  knowData: KnowledgePage;
  customChaptersList: NiceChapterSet[];
  customList: CustomPaperSet[];
}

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

async function orElse<Answer>(request: Promise<Answer>, fallback: Answer): Promise<Answer> {
  return (await request.catch(() => fallback)) ?? fallback;
}

/** Asks for everything at once; each part that fails looks empty. Without the student's figures `known` stays as it was. */
export async function fetchSubjectInfo(subjectID: number, classID: number, known?: SubjectInfo): Promise<SubjectInfo> {
  const [statistic, access, knowData, customChaptersList, custom] = await Promise.all([
    tikuApi.getSubjectStatistic({subjectID}).catch(() => undefined),
    // What was bought stays so while the school can't be asked.
    orElse(tikuApi.checkSubjectAccess({subjectID}), known?.access ?? 0),
    orElse(practiceApi.getRecommendKnows({subjectId: subjectID}), {list: [], count: 0, type: 1}),
    orElse(practiceApi.getNiceChaptersList({subjectID, classID}), []),
    orElse(practiceApi.getCustomList(subjectID, classID, undefined, SETS, 1), {list: []}),
  ]);
  if (!statistic && known) return known;
  const {totalQuestion = 0, doneQuestion = 0, rightQuestion = 0} = statistic ?? {};
  return {
    access,
    practiceInfo: {totalQuestion, doneQuestion, rightQuestion},
    practiceChapterRecord: {...noPractice, ...statistic?.practiceChapterRecord},
    practiceExamRecord: {...noPractice, ...statistic?.practiceExamRecord},
    lastScore: statistic?.examMockInfo?.lastScore ?? 0,
    knowData,
    customChaptersList,
    customList: custom.list ?? [],
  };
}
