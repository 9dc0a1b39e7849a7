/*
 * Draws a word as a button that fills the height of its header, with its press led through
 * `useOnePress`. While `disabled` it is faded and takes no press.
 */
import {Text, type StyleProp, type TextStyle} from 'react-native';

import {useOnePress} from '../hooks/useOnePress';
import {createStyles, shade} from './createStyles';
import Touchable from './Touchable';

interface Props {
  label: string;
  onPress: () => unknown;
  /** A press would do nothing yet. */
  disabled?: boolean;
  /**
   * Goes to the word, not to the area round it that takes the press.
   */
  style?: StyleProp<TextStyle>;
}

/** A word at the right of a header, such as "保存". */
export function HeaderButton({label, onPress, disabled = false, style}: Props) {
  const styles = useStyles();
  // The busy state isn't taken here, so a running action doesn't fade the button; only `disabled`
  // does.
  const {press} = useOnePress(onPress);
  return (
    <Touchable disabled={disabled} style={[styles.button, disabled && styles.disabled]} onPress={press}>
      <Text style={[styles.label, style]}>{label}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  button: {justifyContent: 'center', height: '100%', paddingLeft: 4, paddingRight: 16},
  disabled: {opacity: 0.4},
  label: {fontSize: 16, color: shade('#333', '#8D8D92')},
});
