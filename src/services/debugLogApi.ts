import dayjs from 'dayjs';

import {harmless} from '../utils/harmless';
import {xhr} from '../utils/request/clients';
import {post} from '../utils/request/service';

export interface DebugLogEntry {
  content: string;
  level: 'error' | 'info';
  /** The place that reports. */
  module: string;
  time: string;
}

export const debugLogApi = {
  saveDebugLog: post<unknown, {logList: DebugLogEntry[]}>(xhr, '/common/saveDebugLog', ['logList']),
};

/** Sends one line to the school and forgets it. */
export function debugLog({module, level, content}: Omit<DebugLogEntry, 'time'>): void {
  const time = dayjs().format('YYYY-MM-DD HH:mm:ss');
  debugLogApi.saveDebugLog({logList: [{content, level, module, time}]}).catch(harmless);
}

/** The text of a failure for a report; an Error alone would turn into "{}". */
export const failureText = (failure: unknown): string =>
  JSON.stringify(failure instanceof Error ? {name: failure.name, message: failure.message} : failure);
