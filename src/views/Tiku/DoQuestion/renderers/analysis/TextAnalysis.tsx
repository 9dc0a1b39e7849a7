/*
 * Shows the written analysis below a tag and a copy control. The formatted text, not the raw
 * content, decides between rich text and the notice that there is none. The copy control is
 * addressed by the page's question together with the sub-question's index, while tapped links go
 * up to handleClick.
 */
import {useContext} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../../../../components/createStyles';
import {RichText} from '../../../../../components/RichText';
import {shades} from '../../../../../components/shades';
import {formatQuestionStem} from '../../../../../utils/texts/html';
import {QuestionContext} from '../../renderer';
import type {Question} from '../../types';
import {CopyControl} from '../CopyControl';
import {Tag} from './Tag';

interface Props {
  /**
   * Cannot be null here, so the caller checks first, as Analysis does.
   */
  describe: NonNullable<Question['describe']>;
  /** The one that is explained. */
  subQuestion: Question;
  /** The page's own: the parent, when a sub-question is explained. */
  question: Question;
  /** Gets the address of a tapped link. */
  handleClick: (url: string) => void;
}

/** The analysis in words. */
export function TextAnalysis({describe, subQuestion, question, handleClick}: Props) {
  const styles = useStyles();
  const {isExamMock, fontSize, lineHeight} = useContext(QuestionContext);
  // Analysis only makes sure that the raw content is not empty. Content that comes out of the
  // formatting as mere blanks still gets the notice instead of an empty space.
  const html = formatQuestionStem(describe.content);
  return (
    <View style={layout.part}>
      <View style={layout.head}>
        <Tag icon={require('../image/written.png') as number} label="文字解析" />
        <CopyControl
          label="复制解析"
          questionTypeID={question.questTypeID}
          questionId={question.id}
          isMock={isExamMock}
          subIndex={subQuestion.subIndex}
        />
      </View>
      {html.trim() ? (
        <RichText html={html} fontSize={fontSize} lineHeight={lineHeight} onLink={handleClick} />
      ) : (
        <Text style={styles.none}>暂无文字解析</Text>
      )}
    </View>
  );
}

/**
 * Holds no shades, so a plain style sheet does; the notice's colour needs createStyles.
 */
const layout = StyleSheet.create({
  part: {gap: 8, marginTop: 18},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
const useStyles = createStyles({none: {fontSize: 14, lineHeight: 22, color: shades.quietText}});
