import {DeviceEventEmitter, type EventSubscription} from 'react-native';

import type {HostEvents} from './events';
import {phone} from './phone';

export function hostModule<Operations>(name: string): Partial<Operations> {
  return new Proxy({}, {get: (_, operation) => phone.operation(name, String(operation))}) as Partial<Operations>;
}

export const hasHostModule = (name: string): boolean => phone.has(name);

export function callHost(module: string, operation: string, ...args: unknown[]): unknown {
  return phone.operation(module, operation)?.(...args);
}

export function listenToHost(
  module: string,
  event: keyof HostEvents,
  handler: (payload: string) => void,
): EventSubscription | undefined {
  return phone.has(module) ? DeviceEventEmitter.addListener(event, handler) : undefined;
}
