import {Switch, type SwitchProps} from 'react-native';

import {useShade} from './createStyles';
import {shades} from './shades';

/** An on-off switch in the app's colours. */
export function Toggle(props: SwitchProps) {
  const off = useShade(shades.border);
  // Browsers colour the thumb of a switch that is on by a setting of its own.
  const thumb = {thumbColor: 'white', activeThumbColor: 'white'};
  return <Switch {...thumb} trackColor={{true: shades.accent, false: off}} ios_backgroundColor={off} {...props} />;
}
