/*
 * Draws the toggle alone: the caller keeps the state and hides or shows the content. The words,
 * the arrow and `aria-expanded` all come from `isFolded`, so they can't disagree.
 */
import {Text} from 'react-native';

import {createStyles} from './createStyles';
import Icon from './Icon';
import {shades} from './shades';
import Touchable from './Touchable';

interface Props {
  /**
   * The state now, not the one after a press: true shows 点击展开更多 with a downward arrow.
   */
  isFolded: boolean;
  onPress: () => void;
}

/** The line under a list or a text that opens and closes the rest of it. */
export function FoldToggle({isFolded, onPress}: Props) {
  const styles = useStyles();
  return (
    <Touchable aria-expanded={!isFolded} style={styles.line} onPress={onPress}>
      <Text style={styles.text}>{`点击${isFolded ? '展开更多' : '收起'}`}</Text>
      <Icon type="Ionicons" name={isFolded ? 'chevron-down' : 'chevron-up'} style={styles.arrow} />
    </Touchable>
  );
}

const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 40},
  text: {fontSize: 13, color: shades.quietText},
  arrow: {fontSize: 14, color: shades.quietText},
});
