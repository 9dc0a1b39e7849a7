import {randomUUID} from 'expo-crypto';
import {useEffect, useEffectEvent} from 'react';

import {useApp, useAppDispatch} from '../../hooks/useApp';
import {AppSet} from '../../host/AppSet';
import {listenToHost} from '../../host/hostModule';
import {WeChat} from '../../host/WeChat';
import {navigate, openModule, openNativeModule} from '../../navigation';
import type {NativeModuleRequest} from '../../navigation/requests';
import {pushApi} from '../../services/pushApi';
import {LAUNCH_ID} from '../../services/reportVisit';
import {getAppAuthority} from '../../utils/device/appAuthority';
import {isIOS} from '../../utils/device/deviceUtils';
import {useAppEvent} from '../../utils/events';
import {globalFlags} from '../../utils/globalFlags';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {Storage} from '../../utils/storage/Storage';
import {noticesStore} from '../../utils/storage/stores';
import {InPurchase} from '../Home/PayIndex';

const NOTICES = 4;
const GRANTED = 0;

/** What the tapped launch advert leads to opens once. */
function openLaunchAdvert() {
  const request = globalFlags.state.LaunchScreenParams;
  globalFlags.set({LaunchScreenParams: null});
  if (request) openModule(request);
}

/** All reports of this run of the app carry the same id. Without one they are sent all the same. */
const startReports = async () => void (await Storage.setStorageValue(LAUNCH_ID, randomUUID()));

/** Until the student has agreed to the terms, nothing of his may be read. */
async function readyHost() {
  if ((await Storage.getStorageValue('Agreement')) !== '1') return;
  void AppSet.readPastedboard?.();
  await WeChat.registerApp?.(appConfig.WECHAT_APP_ID);
}

/** A page of the host asks for a screen. */
function openForHost(asked: unknown) {
  const {path, param} = (asked ?? {}) as {path?: string; param?: {params?: Record<string, unknown>}};
  const params = param?.params;
  if (path === 'openPage') openModule({params, action: params?.action as string | undefined});
  else if (path === 'openNativePage') void openNativeModule((params ?? {}) as NativeModuleRequest);
  else openModule(asked as Parameters<typeof openModule>[0]);
}

/** What the app does once, as soon as there are tabs, whichever the student has. */
export function useTabsStart() {
  const dispatch = useAppDispatch();
  const isOpenPush = useApp((app) => app.isOpenPush);

  const openPush = useEffectEvent(async () => {
    if (isOpenPush || (await noticesStore.areOff()) || (await getAppAuthority())[NOTICES] !== GRANTED) return;
    const device = await AppSet.getPushDeviceInfo?.();
    if (!device) return;
    await pushApi.openPush({uuid: device.uuid});
    dispatch({type: 'app/setPush', payload: true});
  });

  useEffect(() => {
    openLaunchAdvert();
    for (const task of [startReports(), readyHost(), openPush()]) task.catch(harmless);
    if (!isIOS()) return;
    // Purchases of an earlier run that were broken off.
    InPurchase.checkLostOrder();
    InPurchase.checkAccidentOrder();
    const subscription = listenToHost('OpenRNPage', 'OpenRNPage', openForHost);
    return () => subscription?.remove();
  }, []);
  useAppEvent('toLogin', () => navigate('Login'));
}
