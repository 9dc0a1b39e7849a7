/*
 * Builds the frame that all screens live in and keeps the status bar in step with dark mode. The
 * query client encloses everything that may fetch, from `StartUp` to the dialogs. `Loading`
 * follows the navigator inside the same overlay host, so it is drawn above the screens while the
 * store's `loading` is set. The dialogs stand outside the keyboard room and the overlay host.
 */
import '../../utils/dates/dateLocale';

import {QueryClientProvider} from '@tanstack/react-query';
import {useLayoutEffect} from 'react';
import {StyleSheet} from 'react-native';

import {GestureRoot} from '../../components/GestureRoot';
import {KeyboardRoom} from '../../components/KeyboardRoom';
import Loading from '../../components/loading';
import {OverlayHost} from '../../components/Overlay/OverlayHost';
import {queryClient} from '../../hooks/queryClient';
import {useApp} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {tellReturn} from '../../navigation/backInApp';
import {StatusBar} from '../../utils/device/StatusBar';
import {AppDialogs} from './dialogs/AppDialogs';
import {NativeScreens} from './NativeScreens';
import RootNavigator from './RootNavigator';
import {StartUp} from './StartUp';

/** The touch is meant for what lies below. */
const hearTouch = () => {
  // Runs in the capture phase, before any view below is asked about the touch. Returning true
  // would make the root take the touch, and no button would get its press.
  tellReturn();
  return false;
};

export function AppRoot() {
  // The bar is set again when this value changes and not on each render, so a style that a screen
  // has chosen outlasts a mere redraw.
  const isDarkMode = useDarkMode();
  const isLoading = useApp((app) => app.loading);
  // Before the screens, which may want another.
  useLayoutEffect(() => StatusBar.setBarStyle(isDarkMode ? 'light-content' : 'dark-content'), [isDarkMode]);
  return (
    <GestureRoot style={styles.root} onStartShouldSetResponderCapture={hearTouch}>
      <QueryClientProvider client={queryClient}>
        <StartUp />
        <KeyboardRoom>
          <OverlayHost>
            <NativeScreens>
              <RootNavigator />
            </NativeScreens>
            <Loading isVisible={isLoading} />
          </OverlayHost>
        </KeyboardRoom>
        <AppDialogs />
      </QueryClientProvider>
    </GestureRoot>
  );
}

/**
 * Without `flex: 1` the root would be no higher than its content, and screens that fill their
 * parent would have no height to fill.
 */
const styles = StyleSheet.create({root: {flex: 1}});
