import {NativeEventEmitter, NativeModules, type EventSubscription} from 'react-native';

import type {HostEvents} from './events';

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

/** Listens to an event of a host module that is an emitter; nothing arrives where the module is missing. */
export function listenToHost(
  module: string,
  event: keyof HostEvents,
  handler: (payload: string) => void,
): EventSubscription | undefined {
  const emitter = NativeModules[module] as ConstructorParameters<typeof NativeEventEmitter>[0];
  return emitter ? new NativeEventEmitter(emitter).addListener(event, handler as (...args: readonly unknown[]) => unknown) : undefined;
}
