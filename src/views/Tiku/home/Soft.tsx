import {View, type DimensionValue} from 'react-native';

import {shade, useShade} from '../../../components/createStyles';

interface Props {
  width: DimensionValue;
  height: number;
  radius?: number;
}

/** Keeps the place of something that is on its way. */
export function Soft({width, height, radius = 4}: Props) {
  const backgroundColor = useShade(shade('#EDF1F8', '#333333'));
  return <View style={{width, height, borderRadius: radius, backgroundColor}} />;
}
