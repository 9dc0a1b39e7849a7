import {offerSettings} from '../../../components/Authority/offerSettings';
import {askToWriteStorage} from '../../../host/storagePermission';
import {writesFreely} from '../../../utils/device/appAuthority';

/** Whether a card may be kept on the phone. Who has refused that on an older Android is shown where to allow it. */
export async function requestStoragePermission(): Promise<boolean> {
  if (writesFreely() || (await askToWriteStorage())) return true;
  offerSettings('为了您能正常使用，需要开启文件储存权限，允许应用读取，写入外部储存', {text: '您拒绝了，不能下载哦'});
  return false;
}
