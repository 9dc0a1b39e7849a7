import {ActivityIndicator, StyleSheet, View} from 'react-native';

import Color from '../utils/Color';

/** Fills a page or a part of it whose first content is on its way. */
export function PageLoading() {
  return (
    <View style={styles.box}>
      <ActivityIndicator aria-label="加载中" color={Color.baseColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 120},
});
