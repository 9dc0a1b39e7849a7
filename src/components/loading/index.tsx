import {View} from 'react-native';

import {createStyles} from '../createStyles';
import {shades} from '../shades';
import {LoadingPicture} from './LoadingPicture';

interface Props {
  isVisible?: boolean;
  /** Lifts the picture by half of this. */
  offset?: number;
  /** Leaves so much free at the top and hides what lies below. */
  height?: number;
}

/** Covers its parent and takes every touch until its owner clears the flag. */
export default function Loading({isVisible = false, offset = 0, height = 0}: Props) {
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <View role="progressbar" aria-label="加载中" style={[styles.layer, height > 0 && styles.opaque, {top: height, paddingBottom: offset}]}>
      <LoadingPicture />
    </View>
  );
}

const useStyles = createStyles({
  layer: {position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 99, alignItems: 'center', justifyContent: 'center'},
  opaque: {backgroundColor: shades.paper},
});
