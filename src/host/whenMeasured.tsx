import {useState, type ComponentType} from 'react';
import {initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';

import {platform} from './platform';

/**
 * Loads the app once Android has said how much of it the status bar covers, for styles take that in when they load. The
 * phone doesn't know before the host's window stands, and the host may start the app earlier.
 */
export function whenMeasured(load: () => ComponentType): ComponentType {
  if (platform.isIOS()) return load();
  const loadUnder = (top: number) => {
    platform.statusBarHeight = () => top;
    return load();
  };
  function Measured() {
    const {top} = useSafeAreaInsets();
    const [Application] = useState(() => loadUnder(top));
    return <Application />;
  }
  return function Measuring() {
    return (
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Measured />
      </SafeAreaProvider>
    );
  };
}
