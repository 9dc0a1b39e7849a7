import {xhr} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';

/** How long it is until an exam. */
export interface ExamCountdown {
  /** 0 on the day itself, negative afterwards. */
  leftDay: number;
  /** The exam category. */
  examID: number;
  examSimpleName: string;
}

const examTime = post<ExamCountdown | undefined, Ids<'id'>>(xhr, '/edu/notice/examTime', ['id']);

export const noticeApi = {
  getNoticeList: get<unknown, Ids<'id'>>(xhr, '/edu/notice/list', ['id']),
  getExamTime: examTime,
};
export const examNoticeApi = {
  examTime,
  examIntroduce: get<unknown, Ids<'id'>>(xhr, '/edu/notice/examIntroduce', ['id']),
  /** `examIds`: "2,3,4". */
  examTimeAll: getList<ExamCountdown, {examIds: string}>(xhr, '/edu/notice/examTimeAll', ['examIds']),
};
