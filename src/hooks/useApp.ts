import {useDispatch, useSelector} from 'react-redux';

import type {AppDispatch} from '../models/app/actions';
import type {AppModelState} from '../models/app/state';

/** Reads from the shared state; pick single fields, so that the view redraws for them alone. */
export const useApp = <Value>(select: (app: AppModelState) => Value): Value =>
  useSelector((state: {app: AppModelState}) => select(state.app));

export const useAppDispatch = (): AppDispatch => useDispatch() as unknown as AppDispatch;
