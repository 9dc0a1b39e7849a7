/*
 * Draws one row with a sign, a line of text and, if the caller gives a handler, a button that goes
 * on with the practice. It keeps no state of its own. An empty title gives the bare words without
 * the colon, so the row can stand before the name is known.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';

/** Leads back into the last practice. Its subject's name may come later. */
export function ContinueRow({title, onPress}: {title: string; onPress?: () => unknown}) {
  const styles = useStyles();
  // Without onPress the button is left out and the text, being flex 1, takes its width. The result
  // of onPress is dropped, so a promise that rejects has to be handled by the caller.
  return (
    <View style={styles.row}>
      <Image source={ImageRes.keepOn} style={styles.sign} />
      <Text numberOfLines={1} style={styles.title}>{title ? `继续练习：${title}` : '继续练习'}</Text>
      {onPress && (
        <Touchable style={styles.button} onPress={() => void onPress()}>
          <Text style={styles.word}>继续</Text>
        </Touchable>
      )}
    </View>
  );
}

const useStyles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginHorizontal: 15,
    marginBottom: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: shade('#E8F0FF', '#2F3646'),
  },
  sign: {width: 20, height: 20},
  title: {flex: 1, fontSize: 14, lineHeight: 20, color: shades.text},
  button: {alignItems: 'center', justifyContent: 'center', minWidth: 60, height: 28, borderRadius: 14, backgroundColor: shades.accent},
  word: {fontSize: 13, fontWeight: '500', color: 'white'},
});
