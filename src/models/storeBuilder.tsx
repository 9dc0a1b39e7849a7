import {configureStore, createReducer, Tuple, type Middleware, type UnknownAction} from '@reduxjs/toolkit';
import type {ReactElement} from 'react';
import {Provider} from 'react-redux';

import {harmless} from '../utils/harmless';

/**
 * One namespace of the store. Reducers change a draft; effects are asynchronous and answer their sender.
 * A `never` takes any function: the model itself knows what each action carries.
 */
export interface Model {
  namespace: string;
  state: object;
  reducers: Record<string, (state: never, action: never) => void>;
  /** What to tell others right after a reducer has made its change: a reducer itself has no side effects. */
  announcements?: Record<string, (action: never) => void>;
  effects: Record<string, (payload: never, tools: never) => Promise<unknown>>;
  subscriptions: Record<string, (store: never) => void>;
}

/** Runs the effect of an action; the dispatch returns the promise of its result. */
function runEffects(models: Model[]): Middleware {
  const modelOf = new Map(models.map((model) => [model.namespace, model]));
  return ({dispatch, getState}) =>
    (next) =>
    (action) => {
      const {type, payload} = action as {type: string; payload?: unknown};
      const [namespace = '', name = ''] = type.split('/');
      const model = modelOf.get(namespace);
      const effect = model?.effects[name];
      if (!effect) {
        const result = next(action);
        model?.announcements?.[name]?.(action as never);
        return result;
      }
      const tools = {
        /** Dispatches and goes on at once; an effect that this starts fails silently. */
        put: (started: UnknownAction) => void Promise.resolve(dispatch(started)).catch(harmless),
        select: () => (getState() as Record<string, unknown>)[namespace],
      };
      return effect(payload as never, tools as never);
    };
}

/** Makes the store, registers the models and runs their subscriptions at once. */
export function buildStore({models}: {models: Model[]}) {
  const store = configureStore({
    reducer: Object.fromEntries(
      models.map(({namespace, state, reducers}) => [
        namespace,
        createReducer(state, (builder) => {
          for (const [name, reducer] of Object.entries(reducers)) {
            builder.addCase(`${namespace}/${name}`, (draft, action) => void reducer(draft as never, action as never));
          }
        }),
      ]),
    ),
    middleware: () => new Tuple(runEffects(models)),
  });
  for (const {subscriptions} of models) {
    for (const subscribe of Object.values(subscriptions)) subscribe(store as never);
  }
  return {
    getStore: () => store,
    start: (root: ReactElement) =>
      function Application() {
        return <Provider store={store}>{root}</Provider>;
      },
  };
}
