import {useEffect, useState} from 'react';
import {AppState} from 'react-native';

import {useApp, useAppDispatch} from '../../../hooks/useApp';
import {AppSet} from '../../../host/AppSet';
import {pushApi} from '../../../services/pushApi';
import {getAppAuthority, jumpToAppSetting} from '../../../utils/device/appAuthority';
import {noticesStore} from '../../../utils/storage/stores';
import {Toast} from '../../../utils/Toast';

const NOTIFICATIONS = 4;
const isAllowed = () =>
  getAppAuthority().then(
    (states) => states[NOTIFICATIONS] === 0,
    () => false,
  );

/** Push notices: on while both the student and the phone want them. The switch moves once the school has answered. */
export function usePushSwitch() {
  const dispatch = useAppDispatch();
  const isWanted = useApp((app) => app.isOpenPush);
  const [mayPush, setMayPush] = useState(false);

  useEffect(() => {
    const read = async () => setMayPush(await isAllowed());
    void read();
    // The student may have been to the phone's settings.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && void read());
    return () => subscription.remove();
  }, []);

  async function change(isOn: boolean) {
    if (isOn && !mayPush) return jumpToAppSetting();
    const [send, name] = isOn ? [pushApi.openPush, '开启'] : [pushApi.closePush, '关闭'];
    try {
      const uuid = (await AppSet.getPushDeviceInfo?.())?.uuid ?? '';
      await send({uuid});
      await noticesStore.set(isOn);
      dispatch({type: 'app/setPush', payload: isOn});
    } catch {
      Toast.show({text: `${name}推送失败`});
      dispatch({type: 'app/setPush', payload: !isOn});
    }
  }
  return {isOpenPush: mayPush && isWanted, change};
}
