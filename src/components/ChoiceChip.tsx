/*
 * Draws one word as a pill that keeps no state: a press only calls `onPress`, and the colours
 * change when the caller passes another `isChosen`.
 */
import {Text} from 'react-native';

import {createStyles} from './createStyles';
import {shades} from './shades';
import Touchable from './Touchable';

interface Props {
  name: string;
  isChosen: boolean;
  /**
   * Tells a screen reader whether one choice replaces another or several can hold. The chip
   * enforces neither; that is up to the caller.
   */
  role: 'radio' | 'checkbox';
  onPress: () => void;
}

/** One of several words to choose from. */
export function ChoiceChip({name, isChosen, role, onPress}: Props) {
  const styles = useStyles();
  return (
    <Touchable role={role} aria-checked={isChosen} style={[styles.chip, isChosen && styles.chosen]} onPress={onPress}>
      <Text style={[styles.text, isChosen && styles.chosenText]}>{name}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  chip: {justifyContent: 'center', minHeight: 36, paddingHorizontal: 16, borderRadius: 18, backgroundColor: shades.paleAccent},
  chosen: {backgroundColor: shades.accent},
  text: {fontSize: 14, lineHeight: 20, color: shades.text},
  chosenText: {color: 'white'},
});
