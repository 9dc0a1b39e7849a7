import {Platform} from 'react-native';

/** What the phone itself says; everybody else asks `deviceUtils`. */
export const platform = {
  isIOS: () => Platform.OS === 'ios',
  /** Android's API level; 0 on iOS. */
  apiLevel: () => (Platform.OS === 'android' ? Number(Platform.Version) : 0),
  /** What Android's status bar covers of the app; `whenMeasured` finds it. */
  statusBarHeight: (): number => 0,
};
