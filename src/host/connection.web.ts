import {DeviceEventEmitter} from 'react-native';

export type Connection = 'wifi' | 'cellular' | 'other' | 'none';

/** A browser knows whether it is online. Mobile data is played by `window.phone.emit('connection', 'cellular')`. */
export function listenToConnection(report: (connection: Connection) => void): void {
  const ask = () => report(navigator.onLine ? 'wifi' : 'none');
  window.addEventListener('online', ask);
  window.addEventListener('offline', ask);
  DeviceEventEmitter.addListener('connection', report);
  ask();
}
