/*
 * Answers for the host's modules in a browser by passing lookups and calls to `phone`.
 */
import {DeviceEventEmitter} from 'react-native';

import type {ListenToHost} from './events';
import {phone} from './phone';

export function hostModule<Operations>(name: string): Partial<Operations> {
  // Looks the operation up at each read, not when the module object is made.
  return new Proxy({}, {get: (_, operation) => phone.operation(name, String(operation))}) as Partial<Operations>;
}

export const hasHostModule = (name: string): boolean => phone.has(name);

export function callHost(module: string, operation: string, ...args: unknown[]): unknown {
  return phone.operation(module, operation)?.(...args);
}

/**
 * The emitter gets no module name, so listeners are told apart by event name alone.
 */
export const listenToHost: ListenToHost = (module, event, handler) =>
  phone.has(module) ? DeviceEventEmitter.addListener(String(event), handler) : undefined;
