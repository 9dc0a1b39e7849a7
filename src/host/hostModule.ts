import {NativeEventEmitter, NativeModules} from 'react-native';

import type {ListenToHost} from './events';

/**
 * A module of the host app by name. An older host may lack the module or any operation of it,
 * so every operation is optional: `AppSet.saveToken?.(token)`.
 */
export function hostModule<Operations>(name: string): Partial<Operations> {
  return (NativeModules[name] ?? {}) as Partial<Operations>;
}

export const hasHostModule = (name: string): boolean => Boolean(NativeModules[name]);

/** Calls an operation that is only known by name, such as one that a notice asks for. */
export function callHost(module: string, operation: string, ...args: unknown[]): unknown {
  const call: unknown = NativeModules[module]?.[operation];
  return typeof call === 'function' ? (call as (...values: unknown[]) => unknown)(...args) : undefined;
}

export const listenToHost: ListenToHost = (module, event, handler) => {
  const emitter = NativeModules[module] as ConstructorParameters<typeof NativeEventEmitter>[0];
  return emitter ? new NativeEventEmitter(emitter).addListener(String(event), handler as (...args: readonly unknown[]) => unknown) : undefined;
};
