import {PracticeType} from '../../../navigation';
import type {ContinuePracticeInfo} from '../../../services/tikuRecords';
import {lastPractice} from '../../../shared/study/lastPractice';
import type {DoQuestionParams} from '../params';
import type {Figures} from './subjectInfo';

/** One of the two cards at the top of the page. */
export interface Progress {
  title: string;
  /** Something was practised before. */
  isBegun: boolean;
  figures: {label: string; value: string}[];
  /** Stands in place of the figures while there are none. */
  note: string;
  button: string;
  /** Under the button: what was practised last. */
  last?: string;
}

export function chapterProgress({practiceInfo, practiceChapterRecord: last}: Figures, isFreeTrial: boolean): Progress {
  const {totalQuestion, doneQuestion, rightQuestion} = practiceInfo;
  const figures = [
    {label: '正确率', value: `${Math.floor((rightQuestion * 100) / doneQuestion)}%`},
    {label: '已做', value: `${doneQuestion}/${totalQuestion}`},
  ];
  return {
    title: last.lastPracticeTypeName || '章节练习',
    isBegun: doneQuestion > 0,
    figures: doneQuestion > 0 && !isFreeTrial ? figures : [],
    note: isFreeTrial ? '免费体验' : '未开始',
    button: last.lastPracticeName ? '继续练习' : '开始练习',
    last: last.lastPracticeName.replace('章', '章 '),
  };
}

export function paperProgress({practiceExamRecord: last, lastScore}: Figures): Progress {
  const isBegun = last.subjectID > 0;
  return {
    title: last.lastPracticeTypeName || '模拟卷',
    isBegun,
    figures: isBegun ? [{label: '最后一次得分', value: String(lastScore)}] : [],
    note: '未开始',
    button: isBegun ? '继续答卷' : '开始答卷',
  };
}

/** Stands where the student's figures did not arrive. */
export const lostProgress = (title: string): Progress => ({title, isBegun: false, figures: [], note: '加载失败', button: '重试'});

const chapterKinds = [PracticeType.PracticeChapter, PracticeType.PracticeSection, PracticeType.PracticeNiceChapter, PracticeType.PracticeNiceSection];

/** The questions of the last chapter or section; nothing for a practice of another kind. */
export const lastChapter = (last: ContinuePracticeInfo, subjectID: number): DoQuestionParams | undefined =>
  chapterKinds.includes(last.practiceType) ? lastPractice(last, subjectID) : undefined;

/** The last paper, in the form in which it was answered; nothing when there is none to go on with. */
export const lastPaper = (last: ContinuePracticeInfo, subjectID: number): DoQuestionParams | undefined =>
  last.subjectID > 0 && last.practiceID > 0 ? lastPractice({...last, practiceType: PracticeType.PracticeExamMock}, subjectID) : undefined;
