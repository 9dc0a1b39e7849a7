/*
 * Declares the screens of the question bank: which parameters each one takes, and which title,
 * module and options it has. `TikuScreens` holds the parameters by screen name, and `tikuRoutes`
 * is typed by it, so the names in the two have to agree. Each module stands behind a function with
 * a dynamic import and is loaded when that function is called. `leadsTo` names other screens of
 * the same table.
 */
import type {Routes} from '../../navigation/routes';
import type {
  ChapterParams,
  ChooseSubjectParams,
  ClassHomeworkParams,
  CustomTestPaperParams,
  DayGradeParams,
  DoQuestionParams,
  HomeDailyParams,
  KnowledgeParams,
  PaperListParams,
  RecordParams,
  SelectModeParams,
  TikuListParams,
  TikuParams,
  TranscriptParams,
  VideoAnalysisPageParams,
  WrongFeedbackParams,
} from './params';

/** What each screen takes when it opens. */
export interface TikuScreens {
  /**
   * With `undefined` allowed, the screen can also be opened without parameters.
   */
  Tiku: TikuParams | undefined;
  /**
   * The books of wrong questions, notes and bookmarks take the same parameters, so a change to
   * `TikuListParams` touches all three.
   */
  WrongTopic: TikuListParams;
  NoteBook: TikuListParams;
  BookMarks: TikuListParams;
  Chapter: ChapterParams;
  Knowledge: KnowledgeParams;
  /**
   * Shared with `TopSecretPaper` and `PastExamPaper`; `ClassHomework` has parameters of its own,
   * though it leads to the same screens.
   */
  ModelTestPaper: PaperListParams;
  ClassHomework: ClassHomeworkParams;
  TopSecretPaper: PaperListParams;
  PastExamPaper: PaperListParams;
  Record: RecordParams;
  CustomTestPaper: CustomTestPaperParams;
  DoQuestion: DoQuestionParams;
  ChooseSubject: ChooseSubjectParams;
  /** `name`: the title. */
  CustomWebView: {url: string; name?: string};
  /**
   * Needs both ids. It bears the same title as `NoteBook`, the screen that names it in `leadsTo`.
   */
  QuestionDetail: {id: number; subjectID: number};
  Transcript: TranscriptParams;
  WrongFeedback: WrongFeedbackParams;
  VideoAnalysisPage: VideoAnalysisPageParams;
  KnowledgeDetail: {id: number};
  SelectMode: SelectModeParams;
  /**
   * Can be opened without parameters, as `Tiku` can, while the result screen `DayGrade` requires
   * its own.
   */
  HomeDaily: HomeDailyParams | undefined;
  DayGrade: DayGradeParams;
  /** The exam category. */
  MockTestCompetition: {id: number};
  /** The homework. */
  WrongQuestionsReRractice: {resourceID: number};
  /**
   * From here on the screens take nothing and are opened by their name alone. What a scanned code
   * says is therefore not handed over as a parameter of these screens.
   */
  TiKuQuestionBank: undefined;
  TiKuQuestionBankAnswerSheet: undefined;
  QuestionBankTip: undefined;
  ScanScreen: undefined;
  ScanScreenHelp: undefined;
}

/**
 * Shared by the five paper lists. `as const` keeps the exact names; without it the type would
 * widen to `string[]`, and a misspelt name could no longer be told from a screen.
 */
const afterPapers = ['SelectMode', 'Record', 'DoQuestion'] as const;

/**
 * A new screen needs an entry here and one in `TikuScreens`. The key is what `navigate` is called
 * with, so `WrongQuestionsReRractice` must be spelt the same wherever it is opened. `DoQuestion`
 * turns off the gesture for going back, so a swipe does not leave the questions.
 */
export const tikuRoutes: Routes<TikuScreens> = {
  Tiku: {title: '题库', screen: () => import('./Tiku'), leadsTo: ['Chapter', 'DoQuestion']},
  WrongTopic: {title: '我的错题本', screen: () => import('./books/WrongTopic'), leadsTo: ['DoQuestion']},
  NoteBook: {title: '我的笔记本', screen: () => import('./books/NoteBook'), leadsTo: ['QuestionDetail']},
  BookMarks: {title: '收藏夹', screen: () => import('./books/BookMarks'), leadsTo: ['DoQuestion']},
  Chapter: {title: '章节练习', screen: () => import('./chapters/Chapter'), leadsTo: ['DoQuestion']},
  Knowledge: {title: '知识点练习', screen: () => import('./knowledge/Knowledge'), leadsTo: ['DoQuestion']},
  ModelTestPaper: {title: '模拟试卷', screen: () => import('./papers/ModelTestPaper'), leadsTo: afterPapers},
  ClassHomework: {title: '班级作业', screen: () => import('./homework/ClassHomework'), leadsTo: afterPapers},
  TopSecretPaper: {title: '班级押题卷', screen: () => import('./papers/TopSecretPaper'), leadsTo: afterPapers},
  PastExamPaper: {title: '真题卷', screen: () => import('./papers/PastExamPaper'), leadsTo: afterPapers},
  Record: {title: '试卷答题记录', screen: () => import('./papers/Record'), leadsTo: ['DoQuestion', 'Transcript']},
  CustomTestPaper: {title: '自定义试卷', screen: () => import('./papers/CustomTestPaper'), leadsTo: afterPapers},
  DoQuestion: {title: '做题', screen: () => import('./DoQuestion/DoQuestion'), gestureEnabled: false},
  ChooseSubject: {title: '选择科目', screen: () => import('./daily/ChooseSubject'), needDark: true},
  CustomWebView: {title: 'Pelimor隐私政策', screen: () => import('./CustomWebView')},
  QuestionDetail: {title: '我的笔记本', screen: () => import('./question/QuestionDetail')},
  Transcript: {title: '成绩单', screen: () => import('./Transcript/Transcript'), leadsTo: ['DoQuestion']},
  WrongFeedback: {title: '错题反馈', screen: () => import('./feedback/WrongFeedback')},
  VideoAnalysisPage: {title: '视频解析', screen: () => import('./video/VideoAnalysisPage')},
  KnowledgeDetail: {title: '知识点详情', screen: () => import('./knowledge/KnowledgeDetail')},
  SelectMode: {title: '选择模式', screen: () => import('./papers/SelectMode'), leadsTo: ['DoQuestion', 'Record']},
  HomeDaily: {title: '每日一练', screen: () => import('./daily/HomeDaily'), leadsTo: ['DoQuestion', 'DayGrade']},
  DayGrade: {title: '测试结果', screen: () => import('./daily/DayGrade'), leadsTo: ['DoQuestion']},
  MockTestCompetition: {title: '模考大赛', screen: () => import('./contest/MockTestCompetition')},
  WrongQuestionsReRractice: {title: '', screen: () => import('./rePractice/WrongQuestionsReRractice')},
  TiKuQuestionBank: {title: '答题卡', screen: () => import('./answerCards/TiKuQuestionBank')},
  TiKuQuestionBankAnswerSheet: {title: '答题卡', screen: () => import('./answerCards/TiKuQuestionBankAnswerSheet')},
  QuestionBankTip: {title: '答题卡首页', screen: () => import('./answerCards/QuestionBankTip')},
  ScanScreen: {title: '扫码', screen: () => import('./scanner/ScanScreen')},
  ScanScreenHelp: {title: '扫码帮助页面', screen: () => import('./scanner/ScanScreenHelp')},
};
