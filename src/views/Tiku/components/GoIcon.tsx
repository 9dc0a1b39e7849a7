/*
 * Draws the shared go picture as a square, centred across its box, in the day or night version
 * that the dark mode hook calls for.
 */
import {Image, View, type StyleProp, type ViewStyle} from 'react-native';

import {useDarkMode} from '../../../hooks/useDarkMode';
import {go} from './pictures';

/** Marks a row that opens something. */
export function GoIcon({size = 34, style}: {size?: number; style?: StyleProp<ViewStyle>}) {
  const isDark = useDarkMode();
  return (
    <View style={[{alignItems: 'center'}, style]}>
      <Image source={isDark ? go.night : go.day} style={{width: size, height: size}} />
    </View>
  );
}
