import {Pressable, StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import Animated, {FadeInRight} from 'react-native-reanimated';

import {shades} from '../shades';

interface Props {
  labels: string[];
  /** The place of the choice in force. */
  chosen: number;
  rowStyle: ViewStyle;
  textStyle: TextStyle;
  style?: StyleProp<ViewStyle>;
  /** A tap on another row than the chosen one. */
  onChoose: (index: number) => void;
  /** A tap beside the rows. */
  onClose: () => void;
}

/** Choices below each other along the right side of the picture. */
export function ChoicePanel({labels, chosen, rowStyle, textStyle, style, onChoose, onClose}: Props) {
  return (
    <Animated.View entering={FadeInRight.duration(180)} style={[styles.panel, style]}>
      <Pressable style={StyleSheet.absoluteFill} onPress={onClose} aria-hidden tabIndex={-1} />
      {labels.map((label, index) => (
        <Pressable
          key={label}
          role="radio"
          aria-checked={index === chosen}
          style={[styles.row, rowStyle]}
          onPress={() => index !== chosen && onChoose(index)}
        >
          <Text style={[styles.text, textStyle, index === chosen && styles.chosen]}>{label}</Text>
        </Pressable>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {position: 'absolute', top: 0, right: 0, bottom: 0, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000BF'},
  row: {alignItems: 'center', justifyContent: 'center', minWidth: 120},
  text: {color: '#fff'},
  chosen: {color: shades.accent},
});
