import {useSyncExternalStore} from 'react';

/** A state that lives outside React. Its records are replaced, never written to. */
export class Store<State extends object> {
  private readonly listeners = new Set<() => void>();

  constructor(private value: State) {}

  get state(): State {
    return this.value;
  }

  set(changes: Partial<State>): void {
    this.value = {...this.value, ...changes};
    this.listeners.forEach((listener) => listener());
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

/** Redraws only when the selected value changes: pick single fields. */
export const useStore = <State extends object, Value>(store: Store<State>, select: (state: State) => Value): Value =>
  useSyncExternalStore(store.subscribe, () => select(store.state));
