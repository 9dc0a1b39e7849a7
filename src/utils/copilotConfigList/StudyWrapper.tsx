/*
 * Draws the dark frame round a tour tip and the buttons beneath it. CommonFn keeps no state: the
 * tour passes in whether this is the last step and what moving on or stopping does. Ending the
 * tour also emits an event, so code outside the tour can react.
 */
import type {PropsWithChildren} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {Button} from '../../components/Button';
import {scaleSize} from '../device/deviceUtils';
import {emit} from '../events';

export interface TourControls {
  isLastStep: boolean;
  handleNext: () => void;
  handleStop: () => void;
}

/** The frame round a tip of the study tab's tour. */
export function StudyWrapper({children}: PropsWithChildren) {
  return <View style={styles.wrapper}>{children}</View>;
}

/** The buttons under a tip. */
export function CommonFn({isLastStep, handleNext, handleStop}: TourControls) {
  // Serves both labels, 跳过 and 进入APP, so listeners get the same event for skipping and finishing.
  // The tour is stopped before the event goes out.
  const end = () => {
    handleStop();
    emit('StudyBootstrapClickToEnd');
  };
  return (
    <View style={styles.buttons}>
      <Button onPress={end} style={[styles.button, {width: scaleSize(isLastStep ? 70 : 50)}]}>
        <Text style={styles.buttonText}>{isLastStep ? '进入APP' : '跳过'}</Text>
      </Button>
      {!isLastStep && (
        <Button onPress={handleNext} style={styles.button}>
          <Text style={styles.buttonText}>下一步</Text>
        </Button>
      )}
    </View>
  );
}

/**
 * In a style array the later entry wins, so the end button's scaled width replaces the 58 of
 * `button`.
 */
export const styles = StyleSheet.create({
  wrapper: {maxWidth: '85%', padding: 14, borderRadius: 8, backgroundColor: 'rgba(0,0,0,.7)'},
  stepIcon: {width: 20, height: 20, marginRight: 6},
  text: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '#E8E8E8'},
  highlighted: {color: '#FEBA1F'},
  buttons: {flexDirection: 'row', justifyContent: 'flex-end', gap: scaleSize(14), marginTop: 8},
  button: {width: 58, height: 28, borderWidth: StyleSheet.hairlineWidth, borderColor: '#5A5A5A', borderRadius: 16},
  buttonText: {fontSize: 11, color: '#D3D3D3'},
});
