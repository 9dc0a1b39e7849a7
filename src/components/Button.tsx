import {StyleSheet, TouchableOpacity, type TouchableOpacityProps} from 'react-native';

/** Anything that can be pressed; it fades while held. */
export function Button({style, ...props}: TouchableOpacityProps) {
  return <TouchableOpacity role="button" {...props} style={[styles.button, style]} />;
}
export default Button;

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 5},
});
