import NetInfo from '@react-native-community/netinfo';

/** "other" is a connection that is neither: a cable, or a phone that does not say. */
export type Connection = 'wifi' | 'cellular' | 'other' | 'none';

/** Reports how the phone is connected, once now and then at every change. */
export function listenToConnection(report: (connection: Connection) => void): void {
  NetInfo.addEventListener(({type, isConnected}) => {
    if (isConnected === false) report('none');
    else report(type === 'wifi' || type === 'cellular' || type === 'none' ? type : 'other');
  });
}
