/*
 * Draws the bar with the back and share buttons that floats over the top of a page. It keeps no
 * state: the caller tells through `isSolid` which of two looks applies, and both presses go
 * straight back to it.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import {marginTop} from '../../../utils/device/statusBarRoom';

interface Props {
  title: string;
  /** The page has scrolled under it: it gets a ground and its title. */
  isSolid: boolean;
  onBack: () => void;
  onShare: () => void;
}

/** Lies over the cover. */
export function FloatingHeader({title, isSolid, onBack, onShare}: Props) {
  const styles = useStyles();
  const dark = useShade(shades.text);
  // White reads well on the half-black circles over the cover. On the solid ground the circles
  // turn transparent, so the icons need the text's shade.
  const tintColor = isSolid ? dark : 'white';
  // With `box-none` the bar itself catches no touches, only its children can. The title's element
  // stays even when empty, for its `flex: 1` holds the share button at the right edge.
  return (
    <View pointerEvents="box-none" style={[styles.header, isSolid && styles.solid]}>
      <Touchable aria-label="返回" style={[styles.circle, isSolid && styles.plain]} onPress={onBack}>
        <Image source={ImageRes.back} style={[styles.icon, {tintColor}]} />
      </Touchable>
      <Text numberOfLines={1} style={styles.title}>
        {isSolid && title}
      </Text>
      <Touchable aria-label="分享" style={[styles.circle, isSolid && styles.plain]} onPress={onShare}>
        <Image source={ImageRes.share_white} style={[styles.icon, {tintColor}]} />
      </Touchable>
    </View>
  );
}

/**
 * The padding counts towards the height: a `marginTop` of 24 gives a bar of 68, of which 44 are
 * left for the row.
 */
const useStyles = createStyles({
  header: {position: 'absolute', top: 0, right: 0, left: 0, flexDirection: 'row', alignItems: 'center', height: 44 + marginTop, paddingTop: marginTop, paddingHorizontal: 12},
  solid: {backgroundColor: shades.surface},
  circle: {alignItems: 'center', justifyContent: 'center', width: 34, height: 34, borderRadius: 17, backgroundColor: '#00000080'},
  plain: {backgroundColor: 'transparent'},
  icon: {width: 20, height: 20},
  title: {flex: 1, marginHorizontal: 10, fontSize: 16, fontWeight: '500', textAlign: 'center', color: shades.text},
});
