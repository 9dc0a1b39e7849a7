import {isIOS} from '../../utils/device/deviceUtils';

/**
 * The handouts' server decodes an address once more than others do, so an escape in it is escaped again.
 * The iPhones' document view reads it without encryption.
 */
export function handoutAddress(url: string): string {
  const encoded = encodeURI(url);
  return isIOS() ? encoded.replace(/^https/, 'http') : encoded;
}
