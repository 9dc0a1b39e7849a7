/*
 * Joins the student's wish from the app's state with the phone's permission into one switch. The
 * permission is read at the start and again by useFresh. A change goes to the school first, then
 * into the store and the app's state.
 */
import {useEffect, useState} from 'react';

import {useApp, useAppDispatch} from '../../../hooks/useApp';
import {useFresh} from '../../../hooks/useFresh';
import {AppSet} from '../../../host/AppSet';
import {pushApi} from '../../../services/pushApi';
import {getAppAuthority, jumpToAppSetting} from '../../../utils/device/appAuthority';
import {harmless} from '../../../utils/harmless';
import {noticesStore} from '../../../utils/storage/stores';
import {Toast} from '../../../utils/Toast';

const NOTIFICATIONS = 4;
const isAllowed = async () => (await getAppAuthority())[NOTIFICATIONS] === 0;

/** Push notices: on while both the student and the phone want them. The switch moves once the school has answered. */
export function usePushSwitch() {
  const dispatch = useAppDispatch();
  const isWanted = useApp((app) => app.isOpenPush);
  const [mayPush, setMayPush] = useState(false);

  useEffect(() => void isAllowed().then(setMayPush), []);
  // The student may have been to the phone's settings.
  useFresh(() => isAllowed().then(setMayPush));

  async function change(isOn: boolean) {
    // Without the permission nothing is sent or stored; the phone's settings open instead.
    if (isOn && !mayPush) return jumpToAppSetting();
    const [send, name] = isOn ? [pushApi.openPush, '开启'] : [pushApi.closePush, '关闭'];
    try {
      const uuid = (await AppSet.getPushDeviceInfo?.())?.uuid ?? '';
      await send({uuid});
      // A store that fails doesn't count as a failed change: the school has already agreed, so the
      // switch still moves.
      await noticesStore.set(isOn).catch(harmless);
      dispatch({type: 'app/setPush', payload: isOn});
    } catch {
      Toast.show({text: `${name}推送失败`});
      // Puts the switch back to the opposite of what was asked.
      dispatch({type: 'app/setPush', payload: !isOn});
    }
  }
  return {isOpenPush: mayPush && isWanted, change};
}
