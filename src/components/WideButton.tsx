import {ActivityIndicator, StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle} from 'react-native';

import Color from '../utils/Color';
import {useOnePress} from './useOnePress';

interface Props {
  label: string;
  /** While the promise that it returns is under way, the button waits and takes no further press. */
  onPress?: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The main action of a page. */
export function WideButton({label, onPress, disabled = false, style}: Props) {
  const {isBusy, press} = useOnePress(onPress);
  return (
    <TouchableOpacity
      role="button"
      aria-busy={isBusy}
      aria-label={label}
      activeOpacity={0.8}
      disabled={disabled || isBusy}
      style={[styles.button, disabled && styles.disabled, style]}
      onPress={press}
    >
      {isBusy ? <ActivityIndicator color="white" /> : <Text style={styles.label}>{label}</Text>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', height: 48, borderRadius: 24, backgroundColor: Color.baseColor},
  disabled: {opacity: 0.4},
  label: {fontSize: 16, fontWeight: '600', color: 'white'},
});
