import type {UserInfo} from '../models/app/types';
import {userApi} from '../services/userApi';
import {useStateNow} from './useApp';

/**
 * Gives the signed-in student's record to what a tap starts. When a link or a notice has started the app it may still be
 * on its way, or lost: then the school is asked, for a number that nobody knows yet is not a missing one.
 */
export function useStudentRecord(): () => Promise<UserInfo> {
  const stateNow = useStateNow();
  return async () => {
    const {user} = stateNow().app;
    return user.uid ? user : userApi.getUserInfo();
  };
}
