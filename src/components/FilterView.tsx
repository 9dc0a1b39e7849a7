import {StyleSheet, Text, type StyleProp, type TextStyle} from 'react-native';

import {AppStyle} from '../utils/styleResources';
import {Button} from './Button';
import Icon from './Icon';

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
      <Text style={[AppStyle.filterText, filterStyle]}>{text || '筛选'}</Text>
      <Icon type="FontAwesome" name="filter" style={[AppStyle.filterText, iconStyle]} />
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4, marginRight: 10, paddingHorizontal: 0},
});
