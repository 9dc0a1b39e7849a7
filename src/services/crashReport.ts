import dayjs from 'dayjs';

import {AppSet} from '../host/AppSet';
import {deviceFacts} from '../utils/device/deviceUtils';
import {commonApi} from './commonApi';

const told = new Set<string>();

/** An error that its screen has survived reaches the school like one that ended the app, though only once. */
export async function reportCrash(error: unknown): Promise<void> {
  const text = (error instanceof Error && error.stack) || String(error);
  if (told.has(text)) return;
  told.add(text);
  const time = dayjs().format('YYYY-MM-DD HH:mm:ss');
  try {
    const device = await AppSet.getPushDeviceInfo?.();
    await commonApi.saveErrorLog(device?.uuid ?? '', text, deviceFacts.appVersion, time);
  } catch {
    told.delete(text);
  }
}
