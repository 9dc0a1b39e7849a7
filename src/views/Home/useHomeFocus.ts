import {useReturn} from '../../hooks/useReturn';
import {useAppEvent} from '../../utils/events';

/** Calls back whenever Home may show something out of date: on each return to it, and after the choice of another category. */
export function useHomeFocus(onFocus: () => unknown) {
  useReturn(onFocus);
  useAppEvent('changeCategory', onFocus);
}
