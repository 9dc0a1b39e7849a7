import {questionsOf, subjects, type Paper} from './catalog.ts';
import {TYPE} from './read.ts';

const DAY = 86_400_000;
const COUNT = 10;
const kinds = [
  {id: TYPE.单选题, name: '单项选择题'},
  {id: TYPE.多选题, name: '多项选择题'},
  {id: TYPE.判断题, name: '判断题'},
];

/** The paper's id holds its subject and its day, for a hand-in names no other. Days come as "2026-03-05" or "2026-3-5". */
export function dailyPaperID(subjectID: number, day: string): number {
  const [year = 0, month = 1, date = 1] = day.split(/[- ]/).map(Number);
  return subjectID * 100_000 + Date.UTC(year, month - 1, date) / DAY;
}
export const isDaily = (paperID: number): boolean => paperID > 100_000_000;
export const subjectOfDaily = (paperID: number): number => Math.floor(paperID / 100_000);
export const dayOfDaily = (paperID: number): string => new Date((paperID % 100_000) * DAY).toISOString().slice(0, 10);

const markable = (subjectID: number) => questionsOf(subjectID).filter(({question}) => kinds.some(({id}) => id === question.questTypeID));

/** The subjects with enough questions for a day. */
export const dailySubjects = (examID: number) => subjects.filter(({id, parentID}) => parentID === examID && markable(id).length >= COUNT);

/** Ten questions a day, round and round through the subject. */
export function dailyPaper(paperID: number): Paper {
  const subjectID = subjectOfDaily(paperID);
  const all = markable(subjectID);
  const start = (paperID * COUNT) % Math.max(all.length, 1);
  const today = [...all.slice(start), ...all.slice(0, start)].slice(0, COUNT).map(({question}) => ({...question, score: 10}));
  const parts = kinds
    .map((partInfo) => ({partInfo, question: today.filter(({questTypeID}) => questTypeID === partInfo.id)}))
    .filter(({question}) => question.length > 0);
  return {id: paperID, subjectID, name: '每日一练', examType: -1, answerType: 2, timer: 0, parts};
}
