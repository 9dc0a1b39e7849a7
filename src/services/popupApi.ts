import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';

export const popupApi = {
  /** The picture that shows when a class opens; `plat` is 2 for the app. */
  getPopup: get<{image?: string} | undefined, Ids<'classroom_id'> & {plat: 2}>(xhr, '/marketing/popup/getPopup', ['classroom_id', 'plat']),
};
