/*
 * Lays a fade and a button over the foot of the parent that holds them, both placed absolutely, so
 * they take no room in its layout. The fade comes first and the button is drawn on top of it.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Image, StyleSheet, Text, View} from 'react-native';

import {useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';

/** Floats over the foot of the chapters, which fade out below it, and leads back to the last practice. */
export function ContinueBar({name, onPress}: {name: string; onPress: () => void}) {
  // Has to be a colour of six hex digits, since two more are appended for its opacity: 00 is
  // clear, 4D about 30% and E6 about 90%. The five stops lie evenly from top to bottom, so over a
  // height of 140 the last 35 are solid.
  const page = useShade(shades.page);
  return (
    <>
      <LinearGradient colors={[`${page}00`, `${page}4D`, `${page}E6`, page, page]} style={styles.fade} />
      <Touchable style={styles.bar} onPress={onPress}>
        <Image source={book} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.caption}>继续上次的练习</Text>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
        <Image source={ImageRes.arrow_right2} style={styles.arrow} />
      </Touchable>
    </>
  );
}

const book = require('../image/continue.png') as number;

/**
 * The fade lets presses through to the rows below it. The bar ends 34 + 70 = 104 above the foot,
 * so the fade of 140 begins above it.
 */
const styles = StyleSheet.create({
  fade: {position: 'absolute', right: 0, bottom: 0, left: 0, height: 140, pointerEvents: 'none'},
  bar: {
    position: 'absolute',
    bottom: 34,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '90%',
    height: 70,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: shades.accent,
    boxShadow: '0 8px 20px #1B4FBF4D',
  },
  icon: {width: 38, height: 38},
  texts: {flex: 1, gap: 4},
  caption: {fontSize: 12, lineHeight: 16, color: 'white'},
  name: {fontSize: 15, lineHeight: 21, fontWeight: '600', color: 'white'},
  arrow: {width: 12, height: 12, tintColor: 'white'},
});
