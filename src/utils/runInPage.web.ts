import {AppRegistry} from 'react-native';

/** The page is the host's window: show the app at once. */
export const runInPage = (name: string): void =>
  AppRegistry.runApplication(name, {rootTag: document.getElementById('root') as never, initialProps: {}});
