import {useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {overlays} from './overlays';

/** The phone hides the view from its screen reader; the browser keeps touch and keyboard away as well. */
const covered = (isCovered: boolean) => ({'aria-hidden': isCovered || undefined, inert: isCovered || undefined});

/** Draws the app and above it the dialogs, sheets and toasts. It stands once, round the navigator. */
export function OverlayHost({children}: {children: ReactNode}) {
  const layers = useSyncExternalStore(overlays.subscribe, overlays.current, overlays.current);
  const modal = layers.findLastIndex(({isModal}) => isModal);
  return (
    <>
      <View style={styles.app} {...covered(modal >= 0)}>
        {children}
      </View>
      {layers.map(({id, node}, index) => (
        <View key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none" {...covered(index < modal)}>
          {node}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({app: {flex: 1}});
