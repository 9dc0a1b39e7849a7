import {StyleSheet, View} from 'react-native';

import LoadingIndicator from './LoadingIndicator';

/** Lies over its parent while a request is under way. */
export default function LoadingView({loading = true, text = '加载中...'}: {loading?: boolean; text?: string}) {
  if (!loading) return null;
  return (
    <View style={styles.layer}>
      <LoadingIndicator text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {position: 'absolute', top: '48%', width: '100%', alignItems: 'center'},
});
