import {Directory, File, Paths} from 'expo-file-system';
import ReactNativeBlobUtil from 'react-native-blob-util';

import {askToWriteStorage} from '../../host/storagePermission';
import {apiLevel, isIOS} from '../../utils/device/deviceUtils';

/** From here on Android keeps apps out of the common folders, and always refuses the old permission. */
const OWN_FOLDERS = 30;
const FREE_FILES = 33;

const reason = {title: '权限申请', message: '为了您能正常使用，需要开启文件储存权限，允许应用读取，写入外部储存', buttonPositive: '好的'};
export const mayWriteFiles = async (): Promise<boolean> => isIOS() || apiLevel() >= FREE_FILES || askToWriteStorage(reason);

function folder(): Directory {
  if (isIOS() || apiLevel() >= OWN_FOLDERS) return new Directory(Paths.document);
  const common = new Directory(`file://${ReactNativeBlobUtil.fs.dirs.SDCardDir}/RNAndroidDownloadShare`);
  common.create({intermediates: true, idempotent: true});
  return common;
}

/** Keeps the PDF under its name and answers its address. */
export async function downloadPlan(url: string, name: string): Promise<string> {
  const file = await File.downloadFileAsync(url, new File(folder(), name), {idempotent: true});
  return file.uri;
}
