import {DownloadApk} from '../../host/DownloadApk';
import {Toast} from '../../utils/Toast';
import {alert} from '../Overlay/alert';

/** Shows who has refused a permission where to allow it. `refusal` is said to who doesn't want to. */
export const offerSettings = (message: string, refusal: Parameters<typeof Toast.show>[0]): void =>
  alert(
    '权限申请',
    message,
    [
      {text: '取消', style: 'cancel', onPress: () => Toast.show(refusal)},
      {text: '去设置', onPress: () => DownloadApk.startAppSettings?.()},
    ],
    {cancelable: false},
  );
