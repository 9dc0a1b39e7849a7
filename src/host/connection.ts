import NetInfo from '@react-native-community/netinfo';

/** "other" is a connection that is neither: a cable, or a phone that does not say. */
export type Connection = 'wifi' | 'cellular' | 'other' | 'none';

// On an iPhone the library would keep asking a foreign server whether the internet answers.
NetInfo.configure({reachabilityShouldRun: () => false});

/** Reports how the phone is connected, once now and then at every change. */
export function listenToConnection(report: (connection: Connection) => void): void {
  // For a kind that it doesn't know the library says "not connected": only its "none" means that.
  NetInfo.addEventListener(({type}) => report(type === 'wifi' || type === 'cellular' || type === 'none' ? type : 'other'));
}
