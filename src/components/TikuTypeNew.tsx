/*
 * Lays a picture, an optional corner flag and two lines of text over each other in a fixed tile.
 * `userIsVip` decides both the blur and the second line: the title, or the picture that invites to
 * join. `isVip` affects only the flag, and a press calls `click` in either case, so the caller has
 * to decide what a student without access gets.
 */
import {Image, Text, View, type ImageSourcePropType, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native';

import {isIOS} from '../utils/device/deviceUtils';
import {Button} from './Button';
import {createStyles, shade} from './createStyles';
import {shades} from './shades';

const joinVip = require('./image/joinVip.png') as number;

/**
 * `userIsVip` left out counts as false: even an entry without `isVip` is then blurred and shows
 * the invitation, so open entries must pass true.
 */
interface Props {
  img: ImageSourcePropType;
  vipFlagImg?: ImageSourcePropType;
  name: string;
  title?: string;
  click: () => void;
  /** The entry is for members. */
  isVip?: boolean;
  /** The student may use it. */
  userIsVip?: boolean;
  /**
   * Replaces the default picture style instead of adding to it, so a caller must give width,
   * height and any rounding itself.
   */
  imageStyle?: StyleProp<ImageStyle>;
  styles?: StyleProp<ViewStyle>;
}

/** An entry of the question bank's home; who may not use it yet sees its picture blurred. */
export default function TikuTypeNew({img, vipFlagImg, name, title, click, isVip, userIsVip, imageStyle, styles: style}: Props) {
  // The `styles` prop is renamed to `style` above, which leaves this name free for the themed
  // sheet.
  const styles = useStyles();
  return (
    <Button style={[styles.tile, style]} onPress={click}>
      <Image source={img} blurRadius={userIsVip ? 0 : isIOS() ? 34 : 6} style={[styles.behind, imageStyle ?? styles.picture]} />
      {isVip && vipFlagImg && <Image source={vipFlagImg} style={styles.flag} />}
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {userIsVip ? <Text style={styles.title}>{title}</Text> : <Image source={joinVip} aria-label="开通会员解锁" style={styles.join} />}
      </View>
    </Button>
  );
}

/**
 * The picture, flag and texts are positioned absolutely, so they take no room in the tile and its
 * fixed width and height alone set its size.
 */
const useStyles = createStyles({
  tile: {width: 168, height: 82, overflow: 'hidden', borderRadius: 9, paddingHorizontal: 0},
  behind: {position: 'absolute', top: 0, left: 0},
  picture: {width: '100%', height: '100%', borderRadius: 9},
  flag: {position: 'absolute', top: 0, right: 0, width: 40, height: 16},
  texts: {position: 'absolute', left: 16, right: 0, top: 21},
  name: {fontSize: 16, fontWeight: '500', color: shades.text},
  // Beside what the picture shows at the right.
  title: {marginTop: 3, marginRight: 48, fontSize: 11, lineHeight: 14, color: shade('#2B2B2B66', '#D1D1D199')},
  join: {width: 75, height: 15, marginTop: 3},
});
