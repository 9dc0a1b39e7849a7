import type {ReactNode} from 'react';

export interface Layer {
  id: number;
  node: ReactNode;
}

let layers: readonly Layer[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  listeners.forEach((listener) => listener());
}

/** What lies above the app, the last one on top; the host after the navigator draws it. */
export const overlays = {
  current: () => layers,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  newId: () => ++lastId,
  put(id: number, node: ReactNode) {
    const layer = {id, node};
    change(layers.some((other) => other.id === id) ? layers.map((other) => (other.id === id ? layer : other)) : [...layers, layer]);
  },
  remove(id: number) {
    if (layers.some((layer) => layer.id === id)) change(layers.filter((layer) => layer.id !== id));
  },
};
