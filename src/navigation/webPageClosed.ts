import {listenToHost} from '../host/hostModule';
import {listen} from '../utils/events';

/** iPhones tell it through a module of their own, Android as an event of the app. */
export const listenToWebPageClosed = (onClosed: () => void) =>
  listenToHost('WebViewGoBackEvent', 'webViewGoBackEvent', onClosed) ?? listen('webViewGoBackEvent', onClosed);
