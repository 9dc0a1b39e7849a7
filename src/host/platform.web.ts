/*
 * Answers the same questions in a browser from the `phone` object's settings.
 */
import {phone} from './phone/phone';

export const platform = {
  isIOS: () => phone.platform === 'ios',
  apiLevel: () => (phone.platform === 'android' ? phone.apiLevel : 0),
  statusBarHeight: (): number => (phone.platform === 'android' ? 24 : 0),
};
