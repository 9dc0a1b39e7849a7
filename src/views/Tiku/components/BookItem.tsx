/*
 * Shows one chapter of a book as a row that reports the chapter's id when pressed. It serves two
 * kinds of book with the same entry type and picks the count that is filled.
 */
import {Image, Text, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import type {BookChapterEntry} from '../../../services/tikuRecords';

interface Props {
  data: BookChapterEntry;
  redirect: (id: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A chapter of the wrong-question book or of the favourites, with the number of its questions. */
export function BookItem({data: {id, name, errorQuestion, collectQuestion}, redirect, style}: Props) {
  // The first count that is neither missing nor 0 is shown: 0 wrong and 7 collected give 7. Were
  // both filled, the wrong ones would win.
  const styles = useStyles();
  return (
    <Touchable style={[styles.row, style]} onPress={() => redirect(id)}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.count}>{errorQuestion || collectQuestion || 0}</Text>
      <Image source={ImageRes.arrow_right2} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The name takes the width that is left and is cut to one line, so count and arrow stay at the
 * right edge.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16, backgroundColor: shades.surface},
  name: {flex: 1, fontSize: 15, color: shades.text},
  count: {marginHorizontal: 8, fontSize: 14, color: shades.quietText},
  arrow: {width: 12, height: 12},
});
