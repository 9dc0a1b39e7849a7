import {phone} from './phone/phone';

const handlers: (() => boolean)[] = [];

/** The phone's back key: `window.phone.back()`, or Escape on a keyboard. */
phone.back = () => {
  if (phone.platform === 'android') [...handlers].reverse().some((handler) => handler());
};
if (typeof window !== 'undefined') {
  window.addEventListener('keydown', (event) => event.key === 'Escape' && phone.back());
}

export const listenToBackKey = (handler: () => boolean): (() => void) => {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};

/** A browser page cannot end itself: it goes blank, and opening it again is the next start. */
export const exitApp = (): void => {
  phone.calls.push({module: 'App', operation: 'exit', args: []});
  document.body.replaceChildren();
};
