/*
 * Defines the answers of both pages and finds the first one that still stands in the way. Each
 * check returns a message ready to show, or undefined when its page is complete, and changes
 * nothing.
 */
import type {DayHours} from '../../../services/studyPlanRecords';

export interface Particulars {
  name: string;
  idCard: string;
  educationLevelID: string;
  majorName: string;
  preparationNum: string;
  accountWorkYears: string;
  preparationCity: string;
}
export interface StudyTimes {
  alertTime: string;
  service: string;
  exams: {examName: string; days: DayHours}[];
}

/**
 * The order of the keys is the order in which `missingParticular` asks, so moving a line changes
 * which message comes first.
 */
export const titles: Record<keyof Particulars, string> = {
  name: '您的姓名',
  idCard: '身份证号码',
  educationLevelID: '您的学历',
  majorName: '您的专业',
  preparationNum: '备战经验',
  accountWorkYears: '是否从事财会工作',
  preparationCity: '报考（备考）地区',
};
const typed = ['name', 'idCard'];

/**
 * Fifteen digits, with the month at places 9 and 10 and the day at 11 and 12.
 */
const oldNumber = /^\d{8}(0\d|1[0-2])([0-2]\d|3[01])\d{3}$/;
/**
 * Eighteen places, with a year from 1800 to 2099 at places 7 to 10; the last may be an X.
 */
const newNumber = /^\d{6}(18|19|20)\d{2}(0[1-9]|1[0-2])([0-2]\d|3[01])\d{3}[\dXx]$/;

/** What the student is asked for next on the first page; the subjects come first. */
export function missingParticular(answers: Particulars, hasSubjects: boolean): string | undefined {
  if (!hasSubjects) return '请选择报考（备考）科目';
  for (const field of Object.keys(titles) as (keyof Particulars)[]) {
    if (!answers[field]) return `${typed.includes(field) ? '请输入' : '请选择'}${titles[field]}`;
    // Checked inside the loop, so a malformed number is reported before any gap further down.
    if (field === 'idCard' && !oldNumber.test(answers.idCard) && !newNumber.test(answers.idCard)) return '请输入正确的身份证号码';
  }
  return undefined;
}

/** And on the second. */
export function missingTime({alertTime, service, exams}: StudyTimes): string | undefined {
  if (!alertTime) return '请选择学习提醒';
  if (!service) return '请选择报班最关注的服务';
  // One day above 0 is enough for an exam; the first exam without any is named.
  const open = exams.find(({days}) => !days.some(({value}) => value > 0));
  return open && `请选择${open.examName}每天学习时间`;
}
