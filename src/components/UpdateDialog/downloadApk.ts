import {DownloadApk} from '../../host/DownloadApk';
import {askToWriteStorage} from '../../host/storagePermission';
import {apiLevel} from '../../utils/device/deviceUtils';
import {offerSettings} from '../Authority/offerSettings';

/** Only these versions of Android know the permission; newer ones refuse it always and download without it. */
const needsPermission = () => apiLevel() >= 23 && apiLevel() <= 28;

/** Lets the host download the app's package and start its installation. */
export async function downloadApk(url: string): Promise<void> {
  if (!needsPermission() || (await askToWriteStorage())) return void DownloadApk.downloading?.(url, 'pelimor.apk');
  offerSettings('下载App需要开启文件储存权限，允许应用读取，写入外部储存', {text: '不试用一下最新版app, 太可惜了', type: 'warning'});
}
