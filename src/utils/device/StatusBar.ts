// eslint-disable-next-line no-restricted-imports -- everybody else takes this one
import {StatusBar as SystemBar, type StatusBarStyle} from 'react-native';

import {Store} from '../Store';

/** The phone's status bar. An iPhone asks its native screens about it, which learn it from here by `NativeScreens`. */
class Bar extends Store<{barStyle: StatusBarStyle; isHidden: boolean}> {
  setBarStyle(barStyle: StatusBarStyle) {
    SystemBar.setBarStyle(barStyle);
    this.set({barStyle});
  }

  setHidden(isHidden: boolean) {
    SystemBar.setHidden(isHidden, 'slide');
    this.set({isHidden});
  }
}

export const StatusBar = new Bar({barStyle: 'default', isHidden: false});
