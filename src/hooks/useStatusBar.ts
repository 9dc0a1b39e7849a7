import {useEffect} from 'react';
import type {StatusBarStyle} from 'react-native';

import {StatusBar} from '../utils/device/StatusBar';
import {useDarkMode} from './useDarkMode';
import {useInFront} from './useInFront';
import {useWebPageClosed} from './useWebPageClosed';

/**
 * The signs of the status bar while the screen shows: light or dark, without a style as the mode asks.
 * Pages with a header leave it to that. `null` lets them be as they are.
 */
export function useStatusBar(style?: StatusBarStyle | null): void {
  const isFocused = useInFront();
  const own = useDarkMode() ? 'light-content' : 'dark-content';
  const wanted = style === undefined ? own : style;
  useEffect(() => {
    if (isFocused && wanted) StatusBar.setBarStyle(wanted);
    // `AppRoot` sets the bar anew when day and night change: the screen's own wish has to follow.
  }, [isFocused, wanted, own]);
  // Web pages leave the signs in their own colour.
  useWebPageClosed(() => wanted && StatusBar.setBarStyle(wanted), isFocused);
}
