import {configureStore, createReducer, Tuple, type Middleware, type UnknownAction} from '@reduxjs/toolkit';
import type {ReactElement} from 'react';
import {Provider} from 'react-redux';

interface Tools {
  /** Dispatches and goes on at once; an effect that this starts fails silently. */
  put: (action: never) => void;
  select: () => never;
}

/** One namespace of the store. Reducers change a draft; effects are asynchronous and answer their sender. */
export interface Model<State extends object> {
  namespace: string;
  state: State;
  reducers: object;
  /** What to tell others right after a reducer has made its change: a reducer itself has no side effects. */
  announcements?: object;
  effects: object;
  subscriptions: object;
}

type Effect = (payload: unknown, tools: Tools) => Promise<unknown>;
type Reducer = (state: object, action: UnknownAction) => void;

/** Runs the effect of an action; the dispatch returns the promise of its result. */
function runEffects(models: Model<object>[]): Middleware {
  const effects = new Map(
    models.flatMap(({namespace, effects: own}) =>
      Object.entries(own as Record<string, Effect>).map(([name, effect]) => [`${namespace}/${name}` as string, {namespace, effect}] as const),
    ),
  );
  const announcements = new Map(
    models.flatMap(({namespace, announcements: own = {}}) =>
      Object.entries(own as Record<string, (action: unknown) => void>).map(([name, announce]) => [`${namespace}/${name}`, announce]),
    ),
  );
  return ({dispatch, getState}) =>
    (next) =>
    (action) => {
      const {type, payload} = action as {type: string; payload?: unknown};
      const found = effects.get(type);
      if (!found) {
        const result = next(action);
        announcements.get(type)?.(action);
        return result;
      }
      const put = (started: UnknownAction) => {
        Promise.resolve(dispatch(started)).catch(() => undefined);
      };
      const select = () => (getState() as Record<string, unknown>)[found.namespace];
      return found.effect(payload, {put, select} as unknown as Tools);
    };
}

/** Makes the store, registers the models and runs their subscriptions at once. */
export function buildStore({models}: {models: Model<object>[]}) {
  const store = configureStore({
    reducer: Object.fromEntries(
      models.map(({namespace, state, reducers}) => [
        namespace,
        createReducer(state, (builder) => {
          for (const [name, reducer] of Object.entries(reducers as Record<string, Reducer>)) {
            builder.addCase(`${namespace}/${name}` as `${string}/${string}`, (draft, action) => void reducer(draft, action));
          }
        }),
      ]),
    ),
    middleware: () => new Tuple(runEffects(models)),
  });
  for (const {subscriptions} of models) {
    for (const subscribe of Object.values(subscriptions as Record<string, (from: typeof store) => void>)) subscribe(store);
  }
  return {
    getStore: () => store,
    start: (root: ReactElement) =>
      function Application() {
        return <Provider store={store}>{root}</Provider>;
      },
  };
}
