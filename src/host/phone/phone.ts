import {DeviceEventEmitter} from 'react-native';

import type {Offered} from './offered';

type Operation = (...args: unknown[]) => unknown;
interface Call {
  module: string;
  operation: string;
  args: unknown[];
}

const query = new URLSearchParams(typeof window === 'undefined' ? '' : window.location.search);
const modules: Record<'android' | 'ios', Record<string, Record<string, Operation>>> = {android: {}, ios: {}};
const answers = new Map<string, unknown>();

/**
 * The stand-in phone: a small host app for the browser. It plays an Android phone, or an iPhone with
 * `?platform=ios`, records every call and lets a test decide what an operation answers. (The development server
 * takes the first `platform` for itself: there it is `?platform=web&platform=ios`.)
 */
export const phone = {
  platform: (query.getAll('platform').at(-1) === 'ios' ? 'ios' : 'android') as 'android' | 'ios',
  isTablet: query.get('device') === 'tablet',
  /** Whether the carrier signs its student in by one key: `?onekey=1`. */
  hasOneKey: query.get('onekey') === '1',
  /** Android's API level. */
  apiLevel: 34,
  /** The link that started the app, from the address: `?link=pelimor://...`. */
  link: query.get('link'),
  calls: [] as Call[],

  /** Adds modules to one phone, or to both when none is named. */
  install(offered: Offered, only?: 'android' | 'ios') {
    for (const system of only ? [only] : (['android', 'ios'] as const)) {
      for (const [name, operations] of Object.entries(offered)) {
        modules[system][name] = {...modules[system][name], ...(operations as Record<string, Operation>)};
      }
    }
  },
  /** Fixes what an operation answers from now on: a value, or a function of the call's arguments. */
  answer(module: string, operation: string, value: unknown) {
    answers.set(`${module}.${operation}`, value);
  },
  emit(event: string, payload?: unknown) {
    DeviceEventEmitter.emit(event, payload);
  },
  /** Presses the back key. */
  back: () => undefined as void,
  has: (module: string): boolean => module in modules[phone.platform],
  operation(module: string, operation: string): ((...args: unknown[]) => Promise<unknown>) | undefined {
    const key = `${module}.${operation}`;
    const own = modules[phone.platform][module]?.[operation];
    if (!own && !answers.has(key)) return undefined;
    return async (...args) => {
      phone.calls.push({module, operation, args});
      const answer = answers.has(key) ? answers.get(key) : own;
      return typeof answer === 'function' ? (answer as (...values: unknown[]) => unknown)(...args) : answer;
    };
  },
  /** Forgets calls and fixed answers, so that each test starts with a new phone. */
  reset(platform: 'android' | 'ios' = 'android') {
    phone.platform = platform;
    phone.apiLevel = 34;
    phone.calls.length = 0;
    answers.clear();
  },
};

declare global {
  interface Window {
    phone: typeof phone;
  }
}
if (typeof window !== 'undefined') window.phone = phone;
