import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';

import {screenH, screenW} from '../../utils/device/deviceUtils';
import {useStore} from '../../utils/Store';
import {Boundary} from '../Boundary';
import {Covered} from './covered';
import {overlays} from './overlays';

/** Without them a browser would draw nothing until it has measured. */
const firstMetrics = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, width: screenW, height: screenH},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/** The phone hides the view from its screen reader; the browser keeps touch and keyboard away as well. */
const covered = (isCovered: boolean) => ({'aria-hidden': isCovered || undefined, inert: isCovered || undefined});

/** Draws the app and above it the dialogs, sheets and toasts. It stands once, round the navigator. */
export function OverlayHost({children}: {children: ReactNode}) {
  const layers = useStore(overlays, (state) => state.layers);
  // A layer that can't be drawn shows nothing, so it must not keep taps from the app.
  const [failed, setFailed] = useState<number[]>([]);
  const modal = layers.findLastIndex(({id, isModal}) => isModal && !failed.includes(id));
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <View style={styles.app} {...covered(modal >= 0)}>
        {children}
      </View>
      {layers.map(({id, node}, index) => (
        <View key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none" {...covered(index < modal)}>
          <Boundary renderNote={nothing} onError={() => setFailed((ids) => [...ids, id])}>
            <Covered value={index < modal}>{node}</Covered>
          </Boundary>
        </View>
      ))}
    </SafeAreaProvider>
  );
}

const nothing = () => null;
const styles = StyleSheet.create({app: {flex: 1}});
