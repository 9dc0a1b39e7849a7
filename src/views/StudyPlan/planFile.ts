import {Directory, File, Paths} from 'expo-file-system';
import ReactNativeBlobUtil from 'react-native-blob-util';

import {apiLevel, isIOS} from '../../utils/device/deviceUtils';
import {isPdf, PDF_HEAD} from './planPdf';

/** From here on Android keeps apps out of the common folders, and always refuses the old permission. */
const OWN_FOLDERS = 30;

function folder(): Directory {
  if (isIOS() || apiLevel() >= OWN_FOLDERS) return new Directory(Paths.document);
  const common = new Directory(`file://${ReactNativeBlobUtil.fs.dirs.SDCardDir}/RNAndroidDownloadShare`);
  common.create({intermediates: true, idempotent: true});
  return common;
}

/** Keeps the PDF under its name and answers its address. */
export async function downloadPlan(url: string, name: string): Promise<string> {
  const file = await File.downloadFileAsync(url, new File(folder(), name), {idempotent: true});
  const handle = file.open();
  const isMade = isPdf(await handle.readBytes(PDF_HEAD));
  handle.close();
  if (isMade) return file.uri;
  file.delete();
  throw new Error('No plan');
}
