import {xhr} from '../utils/request/clients';
import {getNumber, type Ids} from '../utils/request/service';

export const orderGoodApi = {
  /** The goods that opens a question-bank subject. */
  getOrderGoodID: getNumber<Ids<'subjectID'>>(xhr, '/subjects/:subjectID/getOrderGoodID'),
};
