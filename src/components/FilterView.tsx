/*
 * Puts a word and an icon into one `Button` and hands the press on. Both share the `filter` style,
 * and each can be changed by a style of its own.
 */
import {StyleSheet, Text, type StyleProp, type TextStyle} from 'react-native';

import {Button} from './Button';
import Icon from './Icon';
import {shades} from './shades';

interface Props {
  text?: string;
  onPress?: () => void;
  filterStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** Opens a page's filter. */
export default function FilterView({text, onPress, filterStyle, iconStyle}: Props) {
  return (
    <Button style={styles.row} onPress={onPress}>
      <Text style={[styles.filter, filterStyle]}>{text || '筛选'}</Text>
      <Icon type="FontAwesome" name="filter" style={[styles.filter, iconStyle]} />
    </Button>
  );
}

/**
 * `Button` applies the given style after its own, so the 0 here removes its horizontal padding of
 * 5.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4, marginRight: 10, paddingHorizontal: 0},
  filter: {fontSize: 14, color: shades.accent},
});
