import type {ReactNode} from 'react';

import {Store} from '../../utils/Store';

interface Layer {
  id: number;
  node: ReactNode;
  /** It covers what lies below: nobody can reach that by touch, keyboard or screen reader. */
  isModal: boolean;
}

/** What lies above the app, the highest id on top; the host round the navigator draws it. */
class Overlays extends Store<{layers: readonly Layer[]}> {
  private lastId = 0;

  readonly newId = (): number => ++this.lastId;

  put(id: number, node: ReactNode, isModal = false): void {
    this.set({layers: [...this.without(id), {id, node, isModal}].sort((one, other) => one.id - other.id)});
  }

  remove(id: number): void {
    const layers = this.without(id);
    if (layers.length < this.state.layers.length) this.set({layers});
  }

  private without(id: number) {
    return this.state.layers.filter((layer) => layer.id !== id);
  }
}

export const overlays = new Overlays({layers: []});

/** Something above the app waits for the student's answer. */
export const isCovered = ({layers} = overlays.state): boolean => layers.some(({isModal}) => isModal);

/** For what can wait until the student has answered that. */
export const whenUncovered = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isCovered()) return resolve();
    const stop = overlays.subscribe(() => {
      if (isCovered()) return;
      stop();
      resolve();
    });
  });
