/*
 * Leaves the question to the host; only 'granted' counts as yes.
 */
import {callHost} from './hostModule';

export const askToWriteStorage = async (): Promise<boolean> =>
  (await callHost('PermissionsAndroid', 'request', 'android.permission.WRITE_EXTERNAL_STORAGE')) === 'granted';
