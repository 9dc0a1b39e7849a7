import {useNormalizedUrl, type CustomBlockRenderer} from '@native-html/render';
import {useEffect, useState} from 'react';
import {Image, StyleSheet} from 'react-native';

import {harmless} from '../../utils/harmless';

/** A picture as wide as the text, in its own proportions. */
export const HtmlImage: CustomBlockRenderer = ({tnode}) => {
  const {src = '', alt, width, height} = tnode.attributes;
  const uri = useNormalizedUrl(src);
  const isSafe = /^(https?:|data:image\/)/i.test(uri);
  const [aspectRatio, setRatio] = useState(Number(width) / Number(height) || undefined);

  useEffect(() => {
    if (isSafe) Image.getSize(uri, (itsWidth, itsHeight) => setRatio(itsWidth / itsHeight), harmless);
  }, [isSafe, uri]);

  if (!isSafe) return null;
  return <Image source={{uri}} aria-label={alt} resizeMode="contain" style={[styles.picture, {aspectRatio}]} />;
};

// Drawn in black for white paper, often without a ground of their own.
const styles = StyleSheet.create({picture: {width: '100%', marginVertical: 6, backgroundColor: 'white'}});
