/*
 * Covers the video with a question and two buttons and leaves the decision to its owner. It
 * neither pauses nor resumes anything itself, and it stays until the owner no longer renders it.
 */
import {StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {setSpText} from '../../utils/device/deviceUtils';
import {shades} from '../shades';
import Touchable from '../Touchable';

interface Props {
  style?: StyleProp<ViewStyle>;
  /**
   * The two answers carry different fixed codes, 2 for pausing and 1 for going on, so one handler
   * can serve both.
   */
  onTapNO: (code: 2) => void;
  onTapYES: (code: 1) => void;
}

/** Asks whether the video may play over mobile data. */
export function MobileNetTip({style, onTapNO, onTapYES}: Props) {
  return (
    <View style={[styles.layer, style]}>
      <Text style={styles.question}>您正在使用移动网络，继续播放将产生流量费用</Text>
      <View style={styles.answers}>
        <Touchable style={[styles.answer, styles.no]} onPress={() => onTapNO(2)}>
          <Text style={styles.text}>暂停播放</Text>
        </Touchable>
        <Touchable style={[styles.answer, styles.yes]} onPress={() => onTapYES(1)}>
          <Text style={styles.text}>继续播放</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The layer has no place or size of its own; style has to bring them if it is to cover the
 * picture.
 */
const styles = StyleSheet.create({
  layer: {alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000F7'},
  question: {fontSize: setSpText(14), textAlign: 'center', color: '#fff'},
  answers: {flexDirection: 'row', gap: 20, marginTop: 20},
  answer: {alignItems: 'center', justifyContent: 'center', width: 82, height: 31, borderRadius: 16},
  no: {backgroundColor: '#2E2D2C'},
  yes: {backgroundColor: shades.accent},
  text: {fontSize: 12, color: '#fff'},
});
