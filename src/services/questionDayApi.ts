import {xhr, xhrNeedUUIDV1} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';
import type {ExamPaper, ExamRecordDetail, ExamSubmitRecord} from './questionRecords';
import type {DailyPracticeStatus, DailyShareStats, DailySubject, GradeReport} from './tikuRecords';

/** `examId` names the exam category or the subject: each request says which. `day`: "2026-03-01". */
interface DayOf {
  examId: number | string;
  day: string;
}
type DayOfSubject = DayOf & Ids<'subjectId'>;

const dayOf = ['examId', 'day'] as const;

/** The daily practice. */
export const questionDayApi = {
  /** The subjects of the exam category `cid` that have a daily practice. */
  getExamSubject: getList<DailySubject, Ids<'cid'>>(xhr, '/questionDayV2/examSubject', ['cid']),
  /** `examId`: the subject. */
  getPracticeInfo: get<ExamPaper, Partial<DayOf>>(xhrNeedUUIDV1, '/questionDayV2/info', dayOf),
  /** `examId`: the subject. */
  getRecord: get<ExamRecordDetail, Partial<DayOf>>(xhr, '/questionDayV2/getRecord', dayOf),
  /** `id`: the exam category. */
  practiceCommit: post<unknown, Ids<'id'> & ExamSubmitRecord>(xhr, '/questionDayV2/:id/record', [
    'part',
    'result',
    'state',
    'examInfo',
    'subjectId',
    'descJson',
  ]),
  /** `examId`: the exam category; `subjectId` 0: none chosen. */
  isAddRecord: get<DailyPracticeStatus, DayOfSubject>(xhr, '/questionDayV2/isAddRecord', [...dayOf, 'subjectId']),
  /** `examId`: the subject. */
  getGradeReport: get<GradeReport, Partial<DayOf>>(xhr, '/questionDayV2/report', dayOf),
  /** `id`: the exam category; `remindTime`: Unix seconds. */
  setRemind: post<unknown, Ids<'id'> & {status: 1 | 2; remindTime: string}>(
    xhr,
    '/questionDayV2/:id/setRemind',
    ['status', 'remindTime'],
  ),
  /** `examId`: the exam category. */
  shareConfig: get<DailyShareStats, Partial<DayOfSubject>>(xhr, '/questionDayV2/shareConfig', [...dayOf, 'subjectId']),
  /** The day's knowledge points. */
  getKnowledge: getList<{name: string}, Partial<{day: string} & Ids<'subjectId'>>>(xhr, '/questionDayV2/getKnowledge', ['day', 'subjectId']),
  monthRecord: post<unknown, Ids<'id' | 'month' | 'year'>>(xhr, '/questionDay/:id/monthRecord', ['month', 'year']),
};
