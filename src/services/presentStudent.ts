import {currentSignIn, signedInStudent} from '../utils/storage/signIn';
import {loginStore} from '../utils/storage/stores';
import {userApi} from './userApi';

/** The uid that the sign-in belongs to; "" for a visitor. The school is asked while the phone doesn't know it yet. */
export async function presentStudent(): Promise<string> {
  const {token, holds} = await currentSignIn();
  const known = await signedInStudent();
  if (!token || known) return known;
  const {uid} = await userApi.getUserInfo();
  if (!(await holds())) return presentStudent();
  loginStore.setUid(uid);
  return String(uid);
}
