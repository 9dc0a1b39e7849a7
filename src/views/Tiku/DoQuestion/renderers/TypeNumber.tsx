/*
 * Draws the header of a question, with type, number and copy control side by side. It works out
 * isMock from the exam flag and the two analysis flags; whether the control appears at all is up
 * to CopyControl.
 */
import {useContext} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import {QuestionTypeString} from '../../../../services/questionEnums';
import {QuestionContext} from '../renderer';
import {CopyControl} from './CopyControl';

interface Props {
  questionTypeID: number;
  /**
   * 0 hides the number, but is still handed to CopyControl.
   */
  questionId: number;
  isDetail?: boolean;
  isAnalysisMode?: boolean;
}

/** The line over a question: its type and its number. */
export function TypeNumber({questionTypeID, questionId, isDetail = false, isAnalysisMode = false}: Props) {
  const styles = useStyles();
  // isMock becomes false only outside a mock exam and with one of the analysis flags set. While
  // isExamMock is true, analysis does not change it.
  const {isExamMock, allAnalysisMode} = useContext(QuestionContext);
  return (
    <View style={styles.line}>
      <Text style={styles.type}>{QuestionTypeString[questionTypeID]}</Text>
      {!isDetail && Boolean(questionId) && <Text style={styles.number}>{`题目编号：${questionId}`}</Text>}
      <CopyControl
        label="复制题目"
        questionTypeID={questionTypeID}
        questionId={questionId}
        isMock={isExamMock || !(allAnalysisMode || isAnalysisMode)}
      />
    </View>
  );
}

const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 26},
  type: {flex: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: shades.text},
  number: {
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 22,
    color: shades.softText,
    backgroundColor: shades.box,
  },
});
