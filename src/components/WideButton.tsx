import {ActivityIndicator, StyleSheet, Text, type StyleProp, type ViewStyle} from 'react-native';

import {useOnePress} from '../hooks/useOnePress';
import {shades} from './shades';
import Touchable from './Touchable';

interface Props {
  label: string;
  /** While the promise that it returns is under way, the button waits and takes no further press. */
  onPress?: () => unknown;
  disabled?: boolean;
  /** What the button waits for, while it does. */
  waitingFor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The main action of a page. */
export function WideButton({label, onPress, disabled = false, waitingFor, style}: Props) {
  const {isBusy: isPressed, press} = useOnePress(onPress);
  const isBusy = isPressed || Boolean(waitingFor);
  return (
    <Touchable
      aria-busy={isBusy}
      aria-label={waitingFor ?? label}
      disabled={disabled || isBusy}
      style={[styles.button, disabled && styles.disabled, style]}
      onPress={press}
    >
      {isBusy && <ActivityIndicator color="white" />}
      {(!isBusy || waitingFor) && (
        <Text numberOfLines={1} style={styles.label}>
          {waitingFor ?? label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 10,
    borderRadius: 24,
    backgroundColor: shades.accent,
  },
  disabled: {opacity: 0.4},
  label: {flexShrink: 1, fontSize: 16, fontWeight: '600', color: 'white'},
});
