import {AppState, type AppStateStatus} from 'react-native';

import {AppSet} from '../../../host/AppSet';
import {exitApp} from '../../../host/backKey';
import {isSignedIn, type AppAccess} from '../../../models/app/appAccess';
import {changeDarkModel} from '../../../utils/device/darkMode';
import {isIOS} from '../../../utils/device/deviceUtils';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';
import type {messaging} from './messaging';

/** The last to be asked about the back key: nothing is open that it could close, so it leaves the app. */
export function backHandle(): boolean {
  Storage.setStorageValue('exitApp', '1').catch(harmless).finally(exitApp);
  return true;
}

/** The system may have turned dark or light meanwhile. */
async function followTheme({dispatch, state}: AppAccess) {
  if (!AppSet.getDarkMode) return;
  const isDark = String(await AppSet.getDarkMode()) === 'true';
  if (state().isAutoChangeDarkMode) await changeDarkModel(1);
  dispatch({type: 'app/changeDarkMode', darkMode: isDark});
}

/** What has to be looked at again when the student comes back to the app. */
export function listenToAppState(app: AppAccess, {getHasImIcon, getIsShowImIcon}: ReturnType<typeof messaging>): () => void {
  let appState = AppState.currentState;

  async function afterExit() {
    if ((await Storage.getStorageValue('exitApp')) !== '1') return;
    await Storage.setStorageValue('exitApp', '0');
    await getHasImIcon();
  }

  function _handleAppStateChange(next: AppStateStatus) {
    const last = appState;
    appState = next;
    if (next !== 'active') return;
    if (isSignedIn(app.state())) getIsShowImIcon().catch(harmless);
    else Storage.setStorageValue('HAS_IM', '0').catch(harmless);
    if (isIOS()) return;
    afterExit().catch(harmless);
    if (last !== 'active') followTheme(app).catch(harmless);
  }

  const subscription = AppState.addEventListener('change', _handleAppStateChange);
  return () => subscription.remove();
}
