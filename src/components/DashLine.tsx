/*
 * Builds a dashed line from small views, one for each step of a dash and its gap, in a row or a
 * column.
 */
import {View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles, shade, useShade} from './createStyles';
import {shades} from './shades';

interface Props {
  /** The length to fill. */
  sWidth: number;
  dottedBgColor?: string;
  /** Length of a dash. */
  cell?: number;
  isVer?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Used both for the count and for the layout; the two must agree, or the line misses its length.
 */
const GAP = 2;

/**
 * The count is rounded up, so the line may run a little over: for `sWidth` 9 and `cell` 2, ceil(9
 * / 4) gives 3 dashes, which with 2 gaps take 10.
 */
export default function DashLine({sWidth, dottedBgColor, cell = 2, isVer = false, style}: Props) {
  const styles = useStyles();
  const line = useShade(shades.border);
  const dash = {backgroundColor: dottedBgColor ?? line, ...(isVer ? {width: 1, height: cell} : {width: cell, height: 1})};
  return (
    <View style={[isVer ? styles.column : styles.row, style]}>
      {Array.from({length: Math.ceil(sWidth / (cell + GAP))}, (_, index) => (
        <View key={index} style={dash} />
      ))}
    </View>
  );
}

const useStyles = createStyles({
  row: {flexDirection: 'row', gap: GAP},
  column: {gap: GAP, backgroundColor: shade('white', 'transparent')},
});
