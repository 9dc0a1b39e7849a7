/*
 * Turns a day's report into what the grade page can show. The rate and the tallies are parsed
 * apart, so one may be there without the other; a known rate then picks its band of colour,
 * picture and words. The group is found from the exam alone.
 */
import type {DailyTypeTally} from '../../../services/questionRecords';
import type {GradeReport} from '../../../services/tikuRecords';
import {dailyPracticeExamIds} from '../../../shared/study/dailyPracticeExamIds';

/** What a day's accuracy says about the student. */
interface GradeBand {
  colour: string;
  picture: number;
  word: string;
  advice: string;
}
const best: GradeBand = {
  colour: '#2BC4AC',
  picture: require('../image/band1.png') as number,
  word: '高',
  advice: '太棒了，再接再厉继续加油，建议配合课程听老师分析讲解，理解透彻快速备考！',
};
const good: GradeBand = {
  colour: '#1AB3FF',
  picture: require('../image/band2.png') as number,
  word: '偏高',
  advice: '继续加强试题练习，建议配合课程听老师分析讲解，不断地提分，让备考更加高效！',
};
const low: GradeBand = {
  colour: '#F6685C',
  picture: require('../image/band3.png') as number,
  word: '偏低',
  advice: '想要通过考试，建议配合课程听老师分析讲解，再加强试题练习，从备考到冲刺快速锁分，备考更高效！',
};
/**
 * Exactly 0.5 is still low, 0.8 is good, and best takes a full 1.
 */
export const bandOf = (rate: number): GradeBand => (rate === 1 ? best : rate > 0.5 && rate < 1 ? good : low);

/** From 0 to 1; nothing while the school has not said it. */
export function rateOf(report?: GradeReport): number | undefined {
  // A missing rate becomes the text "undefined" and parses to NaN, while a real 0 stays 0.
  const rate = parseFloat(String(report?.rightRateStr));
  return Number.isNaN(rate) ? undefined : rate;
}

export function talliesOf(report?: GradeReport): DailyTypeTally[] {
  try {
    // Broken JSON ends in the catch, and JSON that is no list gives an empty one.
    const tallies = JSON.parse(report?.info ?? '') as unknown;
    return Array.isArray(tallies) ? (tallies as DailyTypeTally[]) : [];
  } catch {
    return [];
  }
}
export const typeNames: Record<number, string> = {1: '单选题', 2: '多选题', 4: '判断题'};

const groups: Record<number, string> = {
  2: '初级会计师微信群',
  3: '中级会计师微信群',
  4: '注册会计师微信群',
  5: '管理会计微信群',
  6: '税务师微信群',
};
const JUNIOR = 2;

/** The category of a daily practice, and where its students meet. */
export function groupOf(examId?: number | string): {category: number; name: string} {
  // The table runs from category to exam, so it is searched backwards.
  const found = Object.entries(dailyPracticeExamIds).find(([, id]) => id === Number(examId))?.[0];
  const category = Number(found ?? JUNIOR);
  return {category, name: groups[category] ?? ''};
}
