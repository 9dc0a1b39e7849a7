import dayjs from 'dayjs';

import {AppSet} from '../host/AppSet';
import {inTime} from '../host/inTime';
import {deviceFacts} from '../utils/device/deviceUtils';
import {commonApi} from './commonApi';

/** A phone that withholds its id reports all the same. */
export async function sendCrash(text: string, version: string, time: string): Promise<void> {
  const device = await inTime(AppSet.getPushDeviceInfo?.());
  await commonApi.saveErrorLog(device?.uuid ?? '', text, version, time);
}

const told = new Set<string>();

/** An error that its screen has survived reaches the school like one that ended the app, though only once. */
export async function reportCrash(error: unknown): Promise<void> {
  const text = (error instanceof Error && error.stack) || String(error);
  if (told.has(text)) return;
  told.add(text);
  const time = dayjs().format('YYYY-MM-DD HH:mm:ss');
  try {
    await sendCrash(text, deviceFacts.appVersion, time);
  } catch {
    told.delete(text);
  }
}
