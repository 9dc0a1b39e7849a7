import {useDispatch, useSelector, useStore} from 'react-redux';

import type {AppDispatch} from '../models/app/actions';
import type {AppModelState} from '../models/app/state';

/** Reads from the shared state; pick single fields, so that the view redraws for them alone. */
export const useApp = <Value>(select: (app: AppModelState) => Value): Value =>
  useSelector((state: {app: AppModelState}) => select(state.app));

/** The shared state as it is when it is asked, for what runs later. */
export const useStateNow = (): (() => {app: AppModelState}) => useStore<{app: AppModelState}>().getState;

export const useAppDispatch = (): AppDispatch => useDispatch() as unknown as AppDispatch;
