/*
 * Draws a run of answer card entries as tappable circles, coloured by status for day or night. It
 * also holds the status colours and the row length that the answer card shares, so that legend,
 * row cutting and cell width agree.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {useDarkMode} from '../../../../hooks/useDarkMode';
import {isPad} from '../../../../utils/device/deviceUtils';
import type {AnswerCardEntry, AnswerStatus} from '../types';

/**
 * `text` and `circle` colour the number and its background; `dot` is for the legend.
 */
type Colours = Record<AnswerStatus, {text: string; circle: string; dot: string}>;

const day: Colours = {
  right: {text: '#00C693', circle: '#E5F9F4', dot: '#00C693'},
  wrong: {text: '#F5444B', circle: '#FDEEEF', dot: '#F5444B'},
  done: {text: '#5889FB', circle: '#EDF2FF', dot: '#5889FB'},
  undo: {text: '#B7B7B7', circle: '#F6F7F8', dot: '#E6E6E6'},
};
const night: Colours = {
  right: {text: '#F3F3F3', circle: '#3F652F', dot: '#3F652F'},
  wrong: {text: '#F3F3F3', circle: '#EF666C', dot: '#EF666C'},
  done: {text: '#F3F3F3', circle: '#2F509D', dot: '#2F509D'},
  undo: {text: '#F3F3F3', circle: '#626262', dot: '#626262'},
};

/**
 * A hook, since it reads the dark mode: call it at the top level of a component.
 */
export const useStatusColours = (): Colours => (useDarkMode() ? night : day);

/**
 * Sets both how many entries a row gets and how wide a cell is: 5 gives 20%, 8 gives 12.5%.
 */
export const IN_A_ROW = isPad ? 8 : 5;

/**
 * A circle shows its status by colour alone, so the label says it: index 4 with `done` is read as
 * 第5题 已答.
 */
const spoken: Record<AnswerStatus, string> = {right: '答对', wrong: '答错', done: '已答', undo: '未答'};

interface Props {
  /**
   * Each entry brings its own `questionIndex`, so a slice of the card still leads to the right
   * questions.
   */
  userAnswers: AnswerCardEntry[];
  handleSlideToQuestionByIndex: (index: number) => void;
}

export function AnswerCardItem({userAnswers, handleSlideToQuestionByIndex}: Props) {
  const colours = useStatusColours();
  return (
    <View style={styles.grid}>
      {userAnswers.map(({questionIndex, status}) => (
        <View key={questionIndex} style={styles.cell}>
          <Pressable
            role="button"
            aria-label={`第${questionIndex + 1}题 ${spoken[status]}`}
            style={[styles.circle, {backgroundColor: colours[status].circle}]}
            onPress={() => handleSlideToQuestionByIndex(questionIndex)}
          >
            <Text style={[styles.number, {color: colours[status].text}]}>{questionIndex + 1}</Text>
          </Pressable>
        </View>
      ))}
    </View>
  );
}

/**
 * Cells have a fixed share of the width, so a short last row keeps to the columns above it.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10},
  cell: {alignItems: 'center', width: `${100 / IN_A_ROW}%`, paddingVertical: 7},
  circle: {alignItems: 'center', justifyContent: 'center', width: 42, height: 42, borderRadius: 21},
  number: {fontSize: 16, fontWeight: '500'},
});
