export type * from '../../../services/questionRecords';

export type AnswerStatus = 'right' | 'wrong' | 'done' | 'undo';
export interface AnswerCardEntry {
  /** The page over the whole list, from 0. */
  questionIndex: number;
  status: AnswerStatus;
}
export interface AnswerCardGroup {
  quesionTypeName: string;
  questions: AnswerCardEntry[];
}
