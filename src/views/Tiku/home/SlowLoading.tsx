import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import Loading from '../../../components/loading';

const PATIENCE = 600;

/** Tells of a slow line, and leaves the page below open to every touch. */
export function SlowLoading() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[StyleSheet.absoluteFill, {pointerEvents: 'none'}]}>
      <Loading isVisible={isSlow} />
    </View>
  );
}
