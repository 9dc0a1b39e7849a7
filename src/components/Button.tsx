import {StyleSheet} from 'react-native';

import Touchable, {type TouchableProps} from './Touchable';

/** Anything that can be pressed; it fades while held. */
export function Button({style, ...props}: TouchableProps) {
  return <Touchable {...props} style={[styles.button, style]} />;
}
export default Button;

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 5},
});
