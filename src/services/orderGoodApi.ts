import {xhr} from '../utils/request/clients';

export const orderGoodApi = {
  /** The goods that opens a question-bank subject. */
  getOrderGoodID: ({subjectID}: {subjectID: number}) => xhr<number>({url: `/subjects/${subjectID}/getOrderGoodID`}),
};
