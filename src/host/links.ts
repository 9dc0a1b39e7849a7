import {Linking} from 'react-native';

/** The link that started the app, if one did. */
export const startLink = (): Promise<string | null> => Linking.getInitialURL().then((link) => link ?? null);

/** Links that arrive while the app runs. */
export function listenToLinks(handler: (link: string) => unknown): () => void {
  const subscription = Linking.addEventListener('url', ({url}) => handler(url));
  return () => subscription.remove();
}

/** No link opens what only the app itself may open. */
export const opensEveryScreen = (): boolean => false;
