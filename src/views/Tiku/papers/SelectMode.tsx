import {useRoute} from '@react-navigation/native';
import {Text} from 'react-native';

import {AnswerModes} from '../../../components/AnswerModes';
import {createStyles} from '../../../components/createStyles';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {navigate} from '../../../navigation';
import {AnswerModeEnum} from '../../../services/examEnums';
import type {SelectModeParams} from '../params';

/** A paper that can be practised or sat: the student chooses. */
export default function SelectMode() {
  const styles = useStyles();
  const {id, entry, type, subjectID, questionConfigId = 0, name} = (useRoute().params ?? {}) as SelectModeParams;
  const paper = {id, entry, type, subjectID, questionConfigId};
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
