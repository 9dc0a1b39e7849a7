import {StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {Button} from '../Button';

interface Props {
  text: string;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A dialog's button: one line of text in the middle. */
export function DialogButton({text, onPress, style, textStyle}: Props) {
  return (
    <Button onPress={() => void onPress()} style={[styles.button, style]}>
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
