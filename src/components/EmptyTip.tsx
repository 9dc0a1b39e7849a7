/*
 * Shows a picture with a line of text and, where they are given, a quieter note and a button. The
 * picture follows dark mode unless the caller brings its own. The button's action goes through
 * `useOnePress`, which supplies both the handler and the busy state that disables it.
 */
import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {useDarkMode} from '../hooks/useDarkMode';
import {useOnePress} from '../hooks/useOnePress';
import ImageRes from '../image/ImageRes';
import {createStyles, shade} from './createStyles';
import {shades} from './shades';
import Touchable from './Touchable';

interface Props {
  text?: string;
  /** A second, quieter line. */
  note?: string;
  /**
   * A bundled picture, which `require` gives as a number; a remote one doesn't fit this type.
   */
  img?: number;
  /** The way on from here. */
  button?: {label: string; onPress: () => unknown};
  style?: StyleProp<ViewStyle>;
}

/** What a list or page shows while it has nothing. */
export default function EmptyTip({text = '暂无数据', note, img, button, style}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // Called without a button too, since a hook may not depend on a condition. It then gets
  // undefined, and `press` isn't attached to anything.
  const {isBusy, press} = useOnePress(button?.onPress);
  return (
    <View style={[styles.box, style]}>
      <Image source={img ?? (isDark ? ImageRes.new_dark_empty : ImageRes.new_empty)} style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
      {button && (
        <Touchable disabled={isBusy} style={styles.button} onPress={press}>
          <Text style={styles.label}>{button.label}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * A padding in percent is taken from the parent's width, not its height: 16% in a parent 375 wide
 * is 60.
 */
const useStyles = createStyles({
  box: {flex: 1, alignItems: 'center', paddingTop: '16%', paddingBottom: 24},
  picture: {width: 180, height: 180},
  text: {paddingHorizontal: 24, fontSize: 14, lineHeight: 20, textAlign: 'center', color: shade('#7A818D', '#999999')},
  note: {marginTop: 6, paddingHorizontal: 24, fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
  button: {alignItems: 'center', justifyContent: 'center', minWidth: 140, height: 42, marginTop: 20, paddingHorizontal: 24, borderRadius: 21, backgroundColor: shades.accent},
  label: {fontSize: 15, fontWeight: '500', color: 'white'},
});
