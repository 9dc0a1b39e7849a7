import type {AppAction, AppDispatch, AppResult} from '../models/app/actions';

let registered: AppDispatch | undefined;

/** How code outside components reaches the store. Before the root component has mounted, actions are dropped. */
export const storeDispatcher = {
  setTopLevelNavigator(dispatch: AppDispatch) {
    registered ??= dispatch;
  },
  dispatch<Action extends AppAction>(action: Action): Promise<AppResult<Action>> {
    return registered ? Promise.resolve(registered(action) as Promise<AppResult<Action>>) : Promise.reject();
  },
};

/** Builds the actions of one type. */
export const createAction =
  <Type extends string>(type: Type) =>
  <Payload>(payload: Payload) => ({type, payload});
