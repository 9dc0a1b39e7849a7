import '../../utils/dates/dateLocale';

import {QueryClientProvider} from '@tanstack/react-query';
import {StatusBar, StyleSheet} from 'react-native';

import {GestureRoot} from '../../components/GestureRoot';
import {KeyboardRoom} from '../../components/KeyboardRoom';
import Loading from '../../components/loading';
import {OverlayHost} from '../../components/Overlay/OverlayHost';
import {queryClient} from '../../hooks/queryClient';
import {useApp} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {AppDialogs} from './dialogs/AppDialogs';
import RootNavigator from './RootNavigator';
import {StartUp} from './StartUp';

export function AppRoot() {
  const isDarkMode = useDarkMode();
  const isLoading = useApp((app) => app.loading);
  return (
    <GestureRoot style={styles.root}>
      <QueryClientProvider client={queryClient}>
        <StartUp />
        <StatusBar barStyle={isDarkMode ? 'light-content' : 'dark-content'} />
        <KeyboardRoom>
          <OverlayHost>
            <RootNavigator />
            <Loading isVisible={isLoading} />
          </OverlayHost>
        </KeyboardRoom>
        <AppDialogs />
      </QueryClientProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
