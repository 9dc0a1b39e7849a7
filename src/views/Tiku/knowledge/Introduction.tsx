/*
 * Shows a text cut off at a fixed height, with a fade and a toggle if it is longer than that. The
 * text is laid out in full inside the clipped box, and its measured height decides whether there
 * is anything to unfold.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../components/createStyles';
import DashLine from '../../../components/DashLine';
import {FoldToggle} from '../../../components/FoldToggle';
import {shades} from '../../../components/shades';
import {screenW} from '../../../utils/device/deviceUtils';

const FOLDED = 80;

/** What the knowledge point is about. A long text is folded until the student wants it. */
export function Introduction({text}: {text: string}) {
  const styles = useStyles();
  // The clear end of the fade is white or dark grey with zero alpha, not clear black, which could
  // tint the middle of the fade.
  const fade = [useShade(shade('#FFFFFF00', '#32323200')), useShade(shades.surface)] as const;
  const [isFolded, setFolded] = useState(true);
  const [height, setHeight] = useState(0);
  // Rounded down, so 80.6 still counts as fitting and 81 doesn't. Before the first layout the
  // height is 0, and neither fade nor toggle appears.
  const isTall = Math.floor(height) > FOLDED;
  return (
    <View>
      <DashLine sWidth={screenW - 64} style={styles.line} />
      <View style={isFolded && styles.folded}>
        <View style={styles.whole} onLayout={({nativeEvent: {layout}}) => setHeight(layout.height)}>
          <Text style={styles.title}>知识点介绍</Text>
          <Text style={styles.text}>{text}</Text>
        </View>
        {isFolded && isTall && <LinearGradient pointerEvents="none" colors={fade} style={layout.fade} />}
      </View>
      {isTall && <FoldToggle isFolded={isFolded} onPress={() => setFolded(!isFolded)} />}
    </View>
  );
}

const layout = StyleSheet.create({fade: {position: 'absolute', right: 0, bottom: 0, left: 0, height: 36}});
/**
 * `whole` must not shrink: squeezed into the folded box it would report at most 80, and the toggle
 * would never show.
 */
const useStyles = createStyles({
  line: {marginVertical: 14, overflow: 'hidden'},
  folded: {maxHeight: FOLDED, overflow: 'hidden'},
  whole: {flexShrink: 0},
  title: {marginBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.accentText},
  text: {fontSize: 14, lineHeight: 23, color: shades.softText},
});
