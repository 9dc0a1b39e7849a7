import {listen} from '../utils/events';
import {loginStore} from '../utils/storage/stores';
import {userApi} from './userApi';

/** The newest sign-in, and whose it is. */
let known: {token: string; uid: Promise<string>} | undefined;

listen('Login', (uid) => {
  const learn = (token: string | null) => {
    if (token) known = {token, uid: Promise.resolve(uid)};
  };
  loginStore.get().then(learn, () => undefined);
});

/**
 * The uid that the stored sign-in belongs to; "" for a visitor. The shared state can still hold the student before,
 * or nobody, so what must never reach another's account asks here.
 */
export async function presentStudent(): Promise<string> {
  const token = await loginStore.get();
  if (!token) return '';
  if (known?.token !== token) known = {token, uid: userApi.getUserInfo().then(({uid}) => String(uid))};
  const asked = known;
  try {
    const uid = await asked.uid;
    return (await loginStore.get()) === token ? uid : await presentStudent();
  } catch (failure) {
    if (known === asked) known = undefined;
    throw failure;
  }
}
