import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useKeyboardSpace} from './useKeyboardSpace';

/** How much of the app's foot lies under the phone's own bar; nothing while the keyboard covers that. */
export function useFootRoom(): number {
  const {bottom} = useSafeAreaInsets();
  return useKeyboardSpace() > 0 ? 0 : bottom;
}
