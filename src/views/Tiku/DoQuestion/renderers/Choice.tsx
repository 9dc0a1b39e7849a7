/*
 * Draws one answer option as a row to tap, with its letter, its text and, once judged, a mark.
 * lookOf turns the option's two flags and the mode into one look, and that look picks the row's
 * style, the text colour and the mark. The row keeps no state: a tap only hands the option's id to
 * handleCheck, and the new checked value comes back with the next answer.
 */
import {useContext} from 'react';
import {Image, Pressable, StyleSheet, Text} from 'react-native';

import {createStyles, shade} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import {useDarkMode} from '../../../../hooks/useDarkMode';
import {ChoiceEnum} from '../../../../services/questionEnums';
import {QuestionContext} from '../renderer';
import type {QuestionOption} from '../types';

interface Props {
  answer: QuestionOption;
  /** Gives the letter; a sixth option has none. */
  index: number;
  /** Shows right and wrong, and takes no taps. */
  isAnalysisMode?: boolean;
  /** One option of several may be chosen, or any number. */
  role: 'radio' | 'checkbox';
  handleCheck: (optionId: number) => void;
}

/** One option of a choice question. */
export function Choice({answer, index, isAnalysisMode = false, role, handleCheck}: Props) {
  const styles = useStyles();
  const {allAnalysisMode, fontSize, lineHeight} = useContext(QuestionContext);
  // Either flag is enough. It also disables the row, so a judged answer can't be changed by a tap.
  const isJudged = isAnalysisMode || allAnalysisMode;
  const look = lookOf(answer, isJudged);
  const text = look === 'plain' ? styles.text : styles.lit;
  return (
    <Pressable
      role={role}
      aria-checked={answer.checked === 1}
      disabled={isJudged}
      style={[styles.row, styles[look]]}
      onPress={() => handleCheck(answer.id)}
    >
      <Text style={[styles.letter, text, {fontSize, lineHeight}]}>{ChoiceEnum[index]}</Text>
      <Text style={[styles.content, text, {fontSize, lineHeight}]}>{answer.content}</Text>
      {(look === 'right' || look === 'wrong') && <Mark look={look} />}
    </Pressable>
  );
}

type Look = 'plain' | 'chosen' | 'right' | 'wrong';

/**
 * Before judging only checked counts. Afterwards isTrue goes first: checked 0 with isTrue 1 gives
 * 'right', so a right option that was missed shows up too, while checked 1 with isTrue 0 gives
 * 'wrong'.
 */
const lookOf = ({checked, isTrue}: QuestionOption, isJudged: boolean): Look => {
  if (!isJudged) return checked === 1 ? 'chosen' : 'plain';
  if (isTrue === 1) return 'right';
  return checked === 1 ? 'wrong' : 'plain';
};

/**
 * Mark takes the type of its look from these keys, so a further look needs its entry here before
 * it can have a mark.
 */
const marks = {
  right: {label: '正确选项', day: require('./image/right.png') as number, night: require('./image/rightDark.png') as number},
  wrong: {label: '错误选项', day: require('./image/wrong.png') as number, night: require('./image/wrongDark.png') as number},
};

function Mark({look}: {look: keyof typeof marks}) {
  const {label, day, night} = marks[look];
  return <Image source={useDarkMode() ? night : day} aria-label={label} style={layout.mark} />;
}

/**
 * Lies in the 42 that the row keeps free on its right: 12 + 20 = 32, which leaves 10 between mark
 * and text.
 */
const layout = StyleSheet.create({mark: {position: 'absolute', right: 12, width: 20, height: 20}});

const useStyles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginTop: 12,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 42,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
    borderRadius: 8,
    overflow: 'hidden',
  },
  plain: {backgroundColor: shades.box, borderColor: shades.border},
  chosen: {backgroundColor: shades.accent},
  right: {backgroundImage: shade('linear-gradient(90deg, #7DCE29, #47D8C3)', 'linear-gradient(90deg, #446523, #2F6960)')},
  wrong: {backgroundImage: shade('linear-gradient(90deg, #EF7568, #F7904E)', 'linear-gradient(90deg, #72413C, #754B32)')},
  letter: {alignSelf: 'flex-start', width: 28, fontWeight: '600'},
  content: {flex: 1},
  text: {color: shade('#63708A', '#D1D1D1')},
  lit: {color: shades.onColour},
});
