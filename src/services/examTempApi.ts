import {xhrNeedUUIDV1} from '../utils/request/clients';
import {post} from '../utils/request/service';

export interface AnswerSnapshot {
  questionID: number;
  /** The running attempt; 0 when the paper has none. */
  examTempID: number;
  /** JSON text of the answer; "" while unanswered. */
  answer: string;
  isCorrect: 0 | 1;
  /** Seconds left. */
  remainTime: number;
}

export const examTempApi = {
  /** Keeps one answer of a running paper. Code 10001: the paper is open on another device. */
  addExamTempRecord: post<unknown, AnswerSnapshot>(xhrNeedUUIDV1, '/question/addExamTempRecord', [
    'questionID',
    'examTempID',
    'answer',
    'isCorrect',
    'remainTime',
  ]),
};
