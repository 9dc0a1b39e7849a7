import {useNavigation} from '@react-navigation/native';

import {goBack} from '../../../navigation';

/** The way back of a tab that was opened above the tabs; in its place among them it needs none. */
export const useWayOut = (): (() => void) | undefined => (useNavigation().getState()?.type === 'stack' ? goBack : undefined);
