import {askToWriteStorage} from '../../host/storagePermission';
import {apiLevel, isIOS} from '../../utils/device/deviceUtils';

export const mayWriteFiles = async (): Promise<boolean> =>
  isIOS() || apiLevel() >= 33 || askToWriteStorage({title: '权限申请', message: '', buttonPositive: '好的'});

/** A page has no files: the address leads to the PDF in its memory. */
export async function downloadPlan(url: string, _name: string): Promise<string> {
  const answer = await fetch(url);
  if (answer.status !== 200) throw new Error('No plan');
  return URL.createObjectURL(await answer.blob());
}
