import {StyleSheet, View} from 'react-native';

import {createStyles} from '../createStyles';
import SafeModal, {type SafeModalProps} from '../SafeModal';
import {shades} from '../shades';

/** The frame of every dialog that asks or tells something: a card in the middle of the dimmed screen. */
export function Dialog({style, children, ...modal}: SafeModalProps) {
  const styles = useStyles();
  return (
    <SafeModal animation="fade" backdropOpacity={0.5} {...modal} style={frame.whole}>
      <View style={[styles.card, style]}>{children}</View>
    </SafeModal>
  );
}

const frame = StyleSheet.create({whole: {alignItems: 'center', margin: 0}});
const useStyles = createStyles({
  card: {overflow: 'hidden', borderRadius: 14, backgroundColor: shades.surface},
});
