/*
 * Asks the school for the bonus points as one number.
 */
import {xhr} from '../utils/request/clients';
import {getNumber} from '../utils/request/service';

export const bonusPointApi = {
  myBonusPoint: getNumber(xhr, '/bonusPoint/detail/myBonusPoint'),
};
