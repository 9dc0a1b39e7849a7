import type {ReactNode} from 'react';
import {Image, StyleSheet, View, type ImageProps, type StyleProp, type ViewStyle} from 'react-native';

interface Props extends Pick<ImageProps, 'source' | 'resizeMode'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view on a picture that fills it. */
export function OnPicture({source, resizeMode, style, children}: Props) {
  return (
    <View style={style}>
      <Image source={source} resizeMode={resizeMode} style={styles.picture} />
      {children}
    </View>
  );
}

// A picture has a size of its own, which the edges alone would not change.
const styles = StyleSheet.create({picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'}});
