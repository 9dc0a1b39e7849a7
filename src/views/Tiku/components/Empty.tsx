/*
 * Shows a picture with a line of text below it, centred, both chosen by the caller.
 */
import {Image, Text, View, type ImageSourcePropType, type ImageStyle, type StyleProp} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

interface Props {
  imageObj: ImageSourcePropType;
  txt: string;
  /** Of the picture. */
  style?: StyleProp<ImageStyle>;
}

/** What a book shows while nothing is kept in it. */
export function Empty({imageObj, txt, style}: Props) {
  const styles = useStyles();
  // The caller's style comes after the own one, so it can replace the size of 160 by 160 without
  // losing what it doesn't name.
  return (
    <View style={styles.box}>
      <Image source={imageObj} style={[styles.picture, style]} />
      <Text style={styles.text}>{txt}</Text>
    </View>
  );
}

const useStyles = createStyles({
  box: {alignItems: 'center', paddingVertical: 110},
  picture: {width: 160, height: 160},
  text: {marginTop: 8, fontSize: 12, lineHeight: 18, color: shades.quietText},
});
