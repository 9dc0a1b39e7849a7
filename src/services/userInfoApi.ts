import {xhr} from '../utils/request/clients';
import {post} from '../utils/request/service';

export const userInfoApi = {
  /** Deletes the account of the student who is signed in. */
  delete: post<unknown>(xhr, '/users/info/delete'),
};
