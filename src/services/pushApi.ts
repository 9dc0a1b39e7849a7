import {xhr} from '../utils/request/clients';
import {post} from '../utils/request/service';

/** Push notices to a phone, by the host's device id. */
export const pushApi = {
  closePush: post<unknown, {uuid: string}>(xhr, '/app/device/closePush', ['uuid']),
  openPush: post<unknown, {uuid: string}>(xhr, '/app/device/openPush', ['uuid']),
};
