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
    <Boundary
      of={params}
      renderNote={(error, retry) => (
        <Stand>
          <CrashTip error={error} onRetry={retry} />
        </Stand>
      )}
    >
      <Suspense
        fallback={
          <Stand>
            <PageLoading />
          </Stand>
        }
      >
        {children}
      </Suspense>
    </Boundary>
  );
}

/** Takes the screen's place, with the way back that the screen would have. The tabs keep their bar. */
export function Stand({children}: {children: ReactNode}) {
  const styles = useStyles();
  const navigation = useNavigation();
  const hasHeader = navigation.getState()?.type === 'stack' && navigation.canGoBack();
  return (
    <View style={styles.page}>
      {hasHeader && <NormalHeader bgColor="white" />}
      {children}
    </View>
  );
}

const useStyles = createStyles({page: {flex: 1, backgroundColor: shades.page}});
