import {Switch, type SwitchProps} from 'react-native';

import Color from '../utils/Color';
import {useShade} from './createStyles';

/** An on-off switch in the app's colours. */
export function Toggle(props: SwitchProps) {
  const off = useShade('#D8DCE3', '#5A5A5A');
  // Browsers colour the thumb of a switch that is on by a setting of its own.
  const thumb = {thumbColor: 'white', activeThumbColor: 'white'};
  return <Switch {...thumb} trackColor={{true: Color.baseColor, false: off}} ios_backgroundColor={off} {...props} />;
}
