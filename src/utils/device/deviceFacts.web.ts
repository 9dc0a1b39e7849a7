/*
 * Gives a browser fixed facts in the phone's shape; the tablet flag is read once, at load.
 */
import {expo} from '../../../app.json';
import {phone} from '../../host/phone/phone';

export const deviceFacts = {
  isTablet: phone.isTablet,
  brand: 'Browser',
  maker: 'Browser',
  model: 'Browser',
  systemVersion: '14',
  appVersion: expo.version,
  buildNumber: '1',
  deviceId: 'browser',
  userAgent: async (): Promise<string> => navigator.userAgent,
};
