import {timeText} from '../clock.ts';
import {COURSE} from './ids.ts';

/** What a student said of a lesson, recorded or live. */
export interface LessonEvaluation {
  uid: string;
  lessonID: number;
  /** 0: he did not rate the teacher. */
  star: number;
  comment: string;
  /** Whether he has understood the lesson's points, in their order. */
  understood: boolean[];
  time: string;
}

export const sampleEvaluations = (): LessonEvaluation[] => [
  {uid: '1001', lessonID: COURSE.accounting * 100 + 2, star: 0, comment: '', understood: [true], time: timeText(20)},
  {uid: '1001', lessonID: COURSE.law * 100 + 1, star: 5, comment: '案例讲得很生动，法条一下就记住了。', understood: [true, true], time: timeText(9)},
  {uid: '1001', lessonID: COURSE.accountingLive * 100 + 3, star: 4, comment: '', understood: [true, false], time: timeText(3)},
];
