import {AppSet} from '../../../host/AppSet';
import {commonApi} from '../../../services/commonApi';

interface Crash {
  version?: string;
  msg: string;
  time?: string;
}

function read(text: string): Crash {
  try {
    const crash = JSON.parse(text) as Crash | null;
    return typeof crash === 'object' && crash ? crash : {msg: text};
  } catch {
    return {msg: text};
  }
}

/** Sends the report that the host kept from the last crash; the host forgets it only once it has arrived. */
export async function saveCrash(): Promise<void> {
  const text = await AppSet.getCrashText?.();
  if (!text) return;
  const device = await AppSet.getPushDeviceInfo?.();
  const {msg, version = '', time = ''} = read(text);
  await commonApi.saveErrorLog(device?.uuid ?? '', msg, version, time);
  void AppSet.removeCrash?.();
}
