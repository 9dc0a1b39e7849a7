import {listenToConnection, type Connection} from '../../host/connection';
import {Store} from '../Store';

/** The one watch over the phone's connection, for the shared state and the video players. */
class Network extends Store<{connection?: Connection}> {
  /** Until the phone has said otherwise, the app takes itself as online. */
  readonly current = (): Connection => this.state.connection ?? 'other';
  readonly isOnline = (): boolean => this.state.connection !== 'none';
}

export const network = new Network({});

listenToConnection((connection) => {
  if (connection !== network.state.connection) network.set({connection});
});
