/*
 * Prepares the question's HTML with formatQuestionStem and draws it in the text size that
 * QuestionContext holds.
 */
import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {RichText} from '../../../../components/RichText';
import {formatQuestionStem} from '../../../../utils/texts/html';
import {QuestionContext} from '../renderer';

/** What is asked. */
export function Stem({content, isComprehensive = false}: {content: string; isComprehensive?: boolean}) {
  const {fontSize, lineHeight} = useContext(QuestionContext);
  return (
    <View style={[styles.stem, isComprehensive && styles.sub]}>
      <RichText html={formatQuestionStem(content)} fontSize={fontSize} lineHeight={lineHeight} />
    </View>
  );
}

/**
 * sub comes second and replaces only the top margin, so the 6 below stays for sub-questions.
 */
const styles = StyleSheet.create({
  stem: {marginTop: 10, marginBottom: 6},
  sub: {marginTop: 0},
});
