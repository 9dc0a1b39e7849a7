import {AppSet} from '../../host/AppSet';
import {emit} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {signedInStudent} from '../../utils/storage/signIn';
import {loginStore, userInfoStore} from '../../utils/storage/stores';
import type {AppDispatch, EffectsOf} from './actions';
import {dialogQueue} from './dialogQueue';
import {reducers} from './reducers';
import {signInEffects} from './signIn';
import {initialState} from './state';
import {userDataEffects} from './userData';

const smallEffects: EffectsOf<'retryFunc' | 'updateExamType' | 'setNativeUserInfo' | 'setStudyIconPositionInfo'> = {
  async retryFunc(payload, {put}) {
    put({type: 'app/updateState', payload: {retryFunction: payload}});
  },
  async updateExamType(payload, {put}) {
    put({type: 'app/updateState', payload: {user: payload}});
  },
  async setNativeUserInfo(_, {select}) {
    loginStore.setUserInfo(JSON.stringify(select().user));
  },
  async setStudyIconPositionInfo(payload, {put}) {
    put({type: 'app/setStudyIconPosition', payload});
  },
};

/** What others must hear of a change, once it is made. */
const announcements = {
  changeDarkMode: () => emit('changeDarkMode'),
  SET_USER_INFO: ({payload}: {payload: {oem: string}}) => void AppSet.saveOEM?.(payload.oem),
};

/** The student stays who he was when the app last ran until the school has answered: a dead spot signs nobody out. */
async function recallStudent(dispatch: AppDispatch) {
  if (!(await loginStore.get())) return;
  const known = await userInfoStore.get();
  if (known && known.uid === (await signedInStudent())) dispatch({type: 'app/SET_USER_INFO', payload: known});
  dispatch({type: 'app/LOGIN'});
}

/** The state that more than one screen shares. */
export const appModel = {
  namespace: 'app',
  state: initialState,
  reducers,
  announcements,
  effects: {...signInEffects, ...userDataEffects, ...dialogQueue, ...smallEffects},
  subscriptions: {
    async setup({dispatch}: {dispatch: AppDispatch}) {
      await recallStudent(dispatch).catch(harmless);
      for (const type of ['app/checkLogin', 'app/getCategory', 'app/fetchUserInfo', 'app/fetchOemInfo'] as const) {
        dispatch({type}).catch(harmless);
      }
    },
  },
};
