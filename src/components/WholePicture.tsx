import {useEffect, useState, type ReactNode} from 'react';
import {Image, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';

import {harmless} from '../utils/harmless';
import {createStyles} from './createStyles';
import {shades} from './shades';

interface Props {
  uri?: string | null;
  style?: StyleProp<ViewStyle>;
  /** Lies over it. */
  children?: ReactNode;
}

/** Courses have such covers. */
const USUAL = 16 / 10;

/** A picture across the page, in its own shape. On a tablet that lies on its side it leaves half of the height to the rest. */
export function WholePicture({uri, style, children}: Props) {
  const styles = useStyles();
  const {height} = useWindowDimensions();
  const [aspectRatio, setRatio] = useState(USUAL);
  useEffect(() => {
    if (uri) Image.getSize(uri, (itsWidth, itsHeight) => setRatio(itsWidth / itsHeight || USUAL), harmless);
  }, [uri]);
  return (
    <View style={[styles.frame, {aspectRatio, maxHeight: height / 2}, style]}>
      {Boolean(uri) && <Image source={{uri: uri ?? ''}} resizeMode="contain" style={styles.picture} />}
      {children}
    </View>
  );
}

const useStyles = createStyles({
  frame: {width: '100%', backgroundColor: shades.line},
  picture: {width: '100%', height: '100%'},
});
