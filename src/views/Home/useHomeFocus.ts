import {useFresh} from '../../hooks/useFresh';
import {useAppEvent} from '../../utils/events';

/** Reads anew whenever Home may show something out of date: on each way back to it, and after the choice of another category. */
export function useHomeFocus(read: () => unknown) {
  useFresh(read);
  useAppEvent('changeCategory', read);
}
