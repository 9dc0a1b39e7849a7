import {useNavigation} from '@react-navigation/native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {goBack} from '../../../navigation';

/** The way back of a tab that was opened above the tabs; in its place among them it needs none. */
export const useWayOut = (): (() => void) | undefined => (useNavigation().getState()?.type === 'stack' ? goBack : undefined);

/** What such a page keeps free above the phone's own bar; the tabs do that for theirs. */
export function useTabFoot(): number {
  const {bottom} = useSafeAreaInsets();
  return useWayOut() ? bottom : 0;
}
