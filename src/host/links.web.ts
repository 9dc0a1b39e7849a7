import {DeviceEventEmitter} from 'react-native';

import {phone} from './phone/phone';

export const startLink = async (): Promise<string | null> => phone.link;

/** A later link comes by `window.phone.emit('url', {url: 'pelimor://...'})`. */
export function listenToLinks(handler: (link: string) => unknown): () => void {
  const subscription = DeviceEventEmitter.addListener('url', ({url}: {url: string}) => handler(url));
  return () => subscription.remove();
}

/** Tools that look at every screen by its link keep this mark on the stand-in phone, where no page from elsewhere can write. */
export const opensEveryScreen = (): boolean => localStorage.getItem('phone-opens-all') === '1';
