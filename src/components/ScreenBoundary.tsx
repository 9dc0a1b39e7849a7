import {Suspense, type ReactNode} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

/** What shows while a screen's code is on its way. */
export function ScreenBoundary({children}: {children: ReactNode}) {
  return (
    <Suspense
      fallback={
        <View style={styles.waiting}>
          <ActivityIndicator color="#3A74FF" />
        </View>
      }
    >
      {children}
    </Suspense>
  );
}

const styles = StyleSheet.create({
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
