/*
 * Asks whether a paper is to be sat or practised and passes its parameters on to the screen for
 * that choice. The exam mode leads to the record page, where the attempt is started; a practice
 * goes straight to the questions.
 */
import {Text} from 'react-native';

import {AnswerModes} from '../../../components/AnswerModes';
import {createStyles} from '../../../components/createStyles';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {useParams} from '../../../hooks/useParams';
import {navigate} from '../../../navigation';
import {AnswerModeEnum, ExamType} from '../../../services/examEnums';

/** A paper that can be practised or sat: the student chooses. */
export default function SelectMode() {
  const styles = useStyles();
  const {id = 0, entry = '', type = ExamType.ModelPaper, subjectID = 0, questionConfigId = 0, name} = useParams<'SelectMode'>();
  const paper = {id, entry, type, subjectID, questionConfigId};
  // Any mode but the exam mode counts as a practice. The name travels only with a practice, where
  // it becomes the title.
  const open = (mode: AnswerModeEnum) =>
    mode === AnswerModeEnum.ExamMode
      ? navigate('Record', paper)
      : navigate('DoQuestion', {...paper, startPracticingMode: true, titleOfPracticeMode: name});
  return (
    <Page title="选择模式" style={styles.body}>
      <Text style={styles.heading}>请选择答题模式</Text>
      <AnswerModes onChoose={open} />
    </Page>
  );
}

const useStyles = createStyles({
  body: {gap: 16, paddingTop: 28},
  heading: {marginBottom: 4, fontSize: 22, lineHeight: 30, fontWeight: '600', color: shades.text},
});
