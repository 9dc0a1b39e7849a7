/*
 * Draws a line across its parent, `unit` high and in the theme's colour unless one is given;
 * `style` comes last and can override all of that.
 */
import {View, type StyleProp, type ViewStyle} from 'react-native';

import {useShade} from './createStyles';
import {shades} from './shades';

interface Props {
  /** Height of the line. */
  unit?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** A divider is always horizontal. */
  type?: 'hor';
}

export default function Divider({unit = 2, backgroundColor, style}: Props) {
  const line = useShade(shades.line);
  return <View style={[{width: '100%', height: unit, backgroundColor: backgroundColor ?? line}, style]} />;
}
