import type {DailySubject} from '../../../services/tikuRecords';

const INTERMEDIATE = 216;
const ofIntermediate: DailySubject[] = [
  {subject_id: 9206, subject_name: '财务管理'},
  {subject_id: 9207, subject_name: '经济法'},
  {subject_id: 9208, subject_name: '中级会计实务'},
];

/** What an exam offers until the school has answered. */
export const subjectsMeanwhile = (examId?: number): DailySubject[] | undefined =>
  Number(examId) === INTERMEDIATE ? ofIntermediate : undefined;
