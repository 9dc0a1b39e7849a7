// eslint-disable-next-line no-restricted-imports -- here it stands for all
import {TouchableOpacity, type AccessibilityRole, type Role, type TouchableOpacityProps} from 'react-native';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'role'> {
  role?: Extract<Role, AccessibilityRole>;
}

/** A pressable that fades only a little. */
export default function Touchable(given: TouchableProps) {
  const props = {role: 'button', activeOpacity: 0.8, ...given} as const;
  // Phones drop the role of this view and tell their screen readers its older name alone.
  return <TouchableOpacity {...props} accessibilityRole={props.role} />;
}
