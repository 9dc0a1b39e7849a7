import {QueryClientProvider} from '@tanstack/react-query';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

import {OverlayHost} from '../../components/Overlay/OverlayHost';
import {queryClient} from '../../components/queryClient';
import {useAppDispatch} from '../../components/useApp';
import {navigationHelper} from '../../utils/navigation';
import RootNavigator from './RootNavigator';

export function AppRoot() {
  const dispatch = useAppDispatch();
  useEffect(() => navigationHelper.setTopLevelNavigator(dispatch), [dispatch]);
  return (
    <GestureHandlerRootView style={styles.root}>
      <QueryClientProvider client={queryClient}>
        <RootNavigator />
        <OverlayHost />
      </QueryClientProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
