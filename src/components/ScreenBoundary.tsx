import {useNavigation, useRoute} from '@react-navigation/native';
import {Suspense, type ReactNode} from 'react';
import {View} from 'react-native';

import {Boundary} from './Boundary';
import {CrashTip} from './Boundary/CrashTip';
import {createStyles} from './createStyles';
import NormalHeader from './NormalHeader';
import {PageLoading} from './PageLoading';
import {shades} from './shades';

/** Round each screen: it waits here for its code, and what goes wrong while it draws leaves the others alone. */
export function ScreenBoundary({children}: {children: ReactNode}) {
  const {params} = useRoute();
  return (
    <Boundary of={params} renderNote={(error, retry) => <CrashedScreen error={error} onRetry={retry} />}>
      <Suspense fallback={<PageLoading />}>{children}</Suspense>
    </Boundary>
  );
}

function CrashedScreen(crash: {error: unknown; onRetry: () => void}) {
  const styles = useStyles();
  const canGoBack = useNavigation().canGoBack();
  return (
    <View style={styles.page}>
      {canGoBack && <NormalHeader bgColor="white" />}
      <CrashTip {...crash} />
    </View>
  );
}

const useStyles = createStyles({page: {flex: 1, backgroundColor: shades.page}});
