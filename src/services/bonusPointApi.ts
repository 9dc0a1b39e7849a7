import {xhr} from '../utils/request/clients';
import {get} from '../utils/request/service';

export const bonusPointApi = {
  myBonusPoint: get<number>(xhr, '/bonusPoint/detail/myBonusPoint'),
};
