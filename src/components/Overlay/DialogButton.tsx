import {StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {useGuardedPress} from '../../hooks/useOnePress';
import {Button} from '../Button';

interface Props {
  text: string;
  /** While the promise that it returns is under way, a further press does nothing. */
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A dialog's button: one line of text in the middle. */
export function DialogButton({text, onPress, style, textStyle}: Props) {
  const press = useGuardedPress(onPress);
  return (
    <Button onPress={press} style={[styles.button, style]}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  button: {height: 44},
  text: {fontSize: 15},
});
