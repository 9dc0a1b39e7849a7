/*
 * Fills a fixed table of paper plans with one subject's questions. `papersOf` takes the bare
 * questions out of the bank's entries and hands them to `partsOf` with each plan's counts and
 * starting point, then joins the parts to an ID, a title and the homework fields. The plans draw
 * on the same list, so two papers of a subject can share questions. Accounting gets one further
 * paper, made by `drill`.
 */
import type {ExamPart, Question} from '../../src/services/questionRecords.ts';
import {PAPER, SUBJECT} from '../data/ids.ts';
import {drill} from '../data/questions/drill.ts';
import type {BankQuestion, Paper} from './catalog.ts';
import {TYPE} from './read.ts';

type TypeName = keyof typeof TYPE;
/**
 * A type left out counts as 0, and its part drops out of the paper.
 */
type Counts = Partial<Record<TypeName, number>>;

/** A paper's parts in order, with the points of one question. */
const partPlan: {type: TypeName; name: string; score: number}[] = [
  {type: '单选题', name: '单项选择题', score: 2},
  {type: '多选题', name: '多项选择题', score: 2},
  {type: '判断题', name: '判断题', score: 1},
  {type: '填空题', name: '填空题', score: 2},
  {type: '分录题', name: '分录题', score: 4},
  {type: '简答题', name: '简答题', score: 6},
  {type: '综合题', name: '综合题', score: 10},
];

/**
 * Upper limits, not promises. With enough questions this makes 20 of them, worth 16 + 8 + 4 + 2 +
 * 4 + 6 + 10 = 50 points.
 */
const whole: Counts = {单选题: 8, 多选题: 4, 判断题: 4, 填空题: 1, 分录题: 1, 简答题: 1, 综合题: 1};
const short: Counts = {单选题: 5, 多选题: 3, 判断题: 2};

/** `from`: how far into the subject's questions the paper begins to choose. */
const plans = [
  {place: 1, examType: 1, answerType: 1, name: '模拟试卷（一）', timer: 5400, counts: whole, from: 0},
  {place: 2, examType: 1, answerType: 2, name: '模拟试卷（二）', timer: 5400, counts: whole, from: 5},
  {place: 3, examType: 1, answerType: 3, name: '模拟试卷（三）随堂练习', timer: 0, counts: short, from: 9},
  {place: 11, examType: 2, answerType: 1, name: '模拟演练（上午场）', timer: 6300, counts: whole, from: 3},
  {place: 12, examType: 2, answerType: 2, name: '模拟演练（下午场）', timer: 6300, counts: whole, from: 7},
  {place: 21, examType: 3, answerType: 2, name: '考前押题卷', timer: 5400, counts: whole, from: 2},
  {place: 31, examType: 6, answerType: 2, name: '入学摸底卷', timer: 1800, counts: short, from: 4},
  {place: 41, examType: 5, answerType: 1, name: '计算题专项卷', timer: 3600, counts: {单选题: 10, 填空题: 3}, from: 6},
  {place: 42, examType: 5, answerType: 3, name: '概念辨析专项卷', timer: 0, counts: {多选题: 6, 判断题: 5}, from: 1},
  {place: 61, examType: 7, answerType: 1, name: '第一次课后作业', timer: 1800, counts: short, from: 0, created: '-03-06', orderID: 1},
  {place: 62, examType: 7, answerType: 2, name: '第二次课后作业', timer: 1800, counts: short, from: 4, created: '-03-13', orderID: 2},
  {place: 63, examType: 7, answerType: 3, name: '月末复习', timer: 0, counts: short, from: 8, created: '-02-27', orderID: 1},
  {place: 64, examType: 7, answerType: 1, name: '寒假作业', timer: 0, counts: whole, from: 2, created: '-01-19', orderID: 1},
] as const;

/**
 * One numeral for each row of `partPlan`; a part beyond the seventh would get none.
 */
const numerals = '一二三四五六七';

function partsOf(questions: Question[], counts: Counts, from: number): ExamPart[] {
  return partPlan
    .map(({type, name, score}) => {
      const ofType = questions.filter(({questTypeID}) => questTypeID === TYPE[type]);
      // The start wraps round: with 6 questions of a type and `from` 9 it is 3, so the order is 4,
      // 5, 6, 1, 2, 3. No question is taken twice, and a type with too few gives a shorter part.
      // The 1 avoids a remainder by zero.
      const start = from % Math.max(ofType.length, 1);
      const chosen = [...ofType.slice(start), ...ofType.slice(0, start)].slice(0, counts[type] ?? 0);
      // The score goes on a copy, since other papers use the same question objects.
      return {partInfo: {id: TYPE[type], name}, question: chosen.map((question) => ({...question, score}))};
    })
    .filter(({question}) => question.length > 0)
    .map(({partInfo, question}, index) => ({partInfo: {...partInfo, name: `${numerals.charAt(index)}、${partInfo.name}`}, question}));
}

/** Every subject has the same set of papers, filled with its own questions. */
export function papersOf(subjectID: number, year: number, own: BankQuestion[]): Paper[] {
  const questions = own.map(({question}) => question);
  const papers = plans.map((plan): Paper => {
    const {place, name, counts, from, examType, answerType, timer} = plan;
    // `created` begins with its hyphen, so 2026 and '-03-06' give "2026-03-06 18:30:00".
    const homework = 'created' in plan ? {createdAt: `${year}${plan.created} 18:30:00`, orderID: plan.orderID} : {};
    const title = examType === 7 ? name : `${year} 年${name}`;
    const parts = partsOf(questions, counts, from);
    // Subject 12 and place 3 give 1203, so places must stay unique and below 100.
    return {id: subjectID * 100 + place, subjectID, name: title, examType, answerType, timer, parts, ...homework};
  });
  if (subjectID === SUBJECT.accounting) {
    const question = drill(300, subjectID * 1000 + 500).map((each) => ({...each, score: 1}));
    const parts = [{partInfo: {id: TYPE.单选题, name: '一、单项选择题'}, question}];
    papers.push({id: PAPER.large, subjectID, name: '计算基本功 300 题', examType: 1, answerType: 1, timer: 0, parts});
  }
  return papers;
}
