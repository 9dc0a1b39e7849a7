import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {shades} from './shades';

/** Fills a page or a part of it whose first content is on its way. */
export function PageLoading() {
  return (
    <View style={styles.box}>
      <ActivityIndicator aria-label="加载中" color={shades.accent} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 120},
});
