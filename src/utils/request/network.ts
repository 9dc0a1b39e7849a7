import {listenToConnection, type Connection} from '../../host/connection';

let connection: Connection | undefined;
const listeners = new Set<(connection: Connection) => void>();

/** The one watch over the phone's connection, for the shared state and the video players. */
export const network = {
  /** Until the phone has said otherwise, the app takes itself as online. */
  current: (): Connection => connection ?? 'other',
  isOnline: (): boolean => connection !== 'none',
  /** Calls back at every change. */
  subscribe(listener: (connection: Connection) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

listenToConnection((next) => {
  if (next === connection) return;
  connection = next;
  listeners.forEach((listener) => listener(next));
});
