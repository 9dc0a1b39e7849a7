import {TouchableOpacity, type TouchableOpacityProps} from 'react-native';

/** A pressable that fades only a little. */
export default function Touchable(props: TouchableOpacityProps) {
  return <TouchableOpacity role="button" activeOpacity={0.8} {...props} />;
}
