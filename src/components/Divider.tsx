import {View, type StyleProp, type ViewStyle} from 'react-native';

import {useShade} from './createStyles';

interface Props {
  /** Height of the line. */
  unit?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** A divider is always horizontal. */
  type?: 'hor';
}

export default function Divider({unit = 2, backgroundColor, style}: Props) {
  const line = useShade('#efefef', '#4A4A4A');
  return <View style={[{width: '100%', height: unit, backgroundColor: backgroundColor ?? line}, style]} />;
}
