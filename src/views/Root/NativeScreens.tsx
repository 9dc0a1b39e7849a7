import {Fragment, type ComponentProps, type ReactNode} from 'react';
import {InnerScreen, ScreenContext} from 'react-native-screens';

import {isIOS} from '../../utils/device/deviceUtils';
import {StatusBar} from '../../utils/device/StatusBar';
import {useStore} from '../../utils/Store';

const styles = {auto: 'auto', default: 'auto', 'light-content': 'light', 'dark-content': 'dark'} as const;

function Screen(props: ComponentProps<typeof InnerScreen>) {
  const barStyle = useStore(StatusBar, (bar) => bar.barStyle);
  const isHidden = useStore(StatusBar, (bar) => bar.isHidden);
  const bar = {statusBarStyle: styles[barStyle], statusBarHidden: isHidden, statusBarAnimation: 'slide'} as const;
  return <InnerScreen {...props} {...bar} />;
}

const IPhoneScreens = ({children}: {children: ReactNode}) => (
  <ScreenContext.Provider value={Screen as typeof InnerScreen}>{children}</ScreenContext.Provider>
);

/** Tells the navigators' native screens how the status bar looks: an iPhone asks them, and the navigators don't pass it on. */
export const NativeScreens = isIOS() ? IPhoneScreens : Fragment;
