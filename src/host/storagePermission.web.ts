import type {Rationale} from 'react-native';

import {callHost} from './hostModule';

export const askToWriteStorage = async (reason: Rationale): Promise<boolean> =>
  (await callHost('PermissionsAndroid', 'request', 'android.permission.WRITE_EXTERNAL_STORAGE', reason)) === 'granted';
