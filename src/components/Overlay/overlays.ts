import type {ReactNode} from 'react';

export interface Layer {
  id: number;
  node: ReactNode;
  /** It covers what lies below: nobody can reach that by touch, keyboard or screen reader. */
  isModal: boolean;
}

let layers: readonly Layer[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  listeners.forEach((listener) => listener());
}
const without = (id: number) => layers.filter((layer) => layer.id !== id);

/** What lies above the app, the highest id on top; the host round the navigator draws it. */
export const overlays = {
  current: () => layers,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  newId: () => ++lastId,
  put(id: number, node: ReactNode, isModal = false) {
    change([...without(id), {id, node, isModal}].sort((one, other) => one.id - other.id));
  },
  remove(id: number) {
    if (layers.some((layer) => layer.id === id)) change(without(id));
  },
};
