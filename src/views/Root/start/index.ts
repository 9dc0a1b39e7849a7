import * as SplashScreen from 'expo-splash-screen';

import {AppSet} from '../../../host/AppSet';
import {listenToBackKey} from '../../../host/backKey';
import {Upgrade} from '../../../host/Upgrade';
import type {AppAccess} from '../../../models/app/appAccess';
import {navigationHelper} from '../../../navigation';
import {registerCopilot} from '../../../utils/copilotConfigList';
import {isIOS, isPad} from '../../../utils/device/deviceUtils';
import {orientation} from '../../../utils/device/orientation';
import {listen} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {network} from '../../../utils/request/network';
import {Storage} from '../../../utils/storage/Storage';
import {listenToLogin} from './afterLogin';
import {backHandle, listenToAppState} from './appState';
import {followFestival} from './festival';
import {listenToHostSignIn} from './hostSignIn';
import {saveCrash} from './keptCrash';
import {initLink} from './links';
import {messaging} from './messaging';
import {pushNotices} from './notices';

/** Readies the phone and what is kept on it, before any screen asks for it. */
function prepare({dispatch}: AppAccess) {
  SplashScreen.hide();
  if (!isPad) orientation.lockToPortrait();
  // Android's hosts start all devices upright; an iPad's own list of sides lets it turn from the start.
  else if (!isIOS()) orientation.release();
  if (isIOS()) {
    Upgrade.GettingVolume?.().catch(harmless);
  } else {
    // Only the iPhone asks for the privacy consent; here it counts as given.
    Storage.setStorageValue('Agreement', '1').catch(harmless);
    void AppSet.setApiHost?.(appConfig.BASE_URL);
    saveCrash().catch(harmless);
  }
  dispatch({type: 'app/initDark'}).catch(harmless);
  dispatch({type: 'app/checkOldStudyStatus'}).catch(harmless);
}

function followNetwork({dispatch}: AppAccess): () => void {
  const tell = () => dispatch({type: network.isOnline() ? 'app/networkConnected' : 'app/networkDisconnected'});
  tell();
  return network.subscribe(tell);
}

/** Everything that the app as a whole reacts to. Ends with the function that it returns. */
export function start(app: AppAccess): () => void {
  registerCopilot();
  navigationHelper.setTopLevelNavigator(app.dispatch);
  prepare(app);
  const notices = pushNotices(app);
  const messages = messaging(app);
  const saveUserDevice = listen('saveDeviceInfo', () => app.dispatch({type: 'app/saveDeviceInfo'}));
  const stops = [
    listenToBackKey(backHandle),
    followNetwork(app),
    followFestival(),
    initLink(notices.openOther),
    notices.initIosPush(),
    listenToLogin(app, notices.sendQueuedReceipts),
    messages.listen(),
    listenToHostSignIn(app),
    listenToAppState(app, messages),
    () => saveUserDevice.remove(),
  ];
  return () => stops.forEach((stop) => stop());
}
