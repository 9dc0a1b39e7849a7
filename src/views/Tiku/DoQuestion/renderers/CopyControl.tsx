import {useContext} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import Icon from '../../../../components/Icon';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {goWebview} from '../../../../navigation';
import {appConfig} from '../../../../utils/request/appConfig';
import {QuestionContext} from '../renderer';

interface Props {
  label: string;
  questionTypeID: number;
  questionId: number;
  /** The page keeps the right answers hidden, as in an exam. */
  isMock: boolean;
  /** Of the sub-question that the page is to show. */
  subIndex?: number;
}

/** Opens the question on the school's mobile site, where its text can be copied: when and for the types that allow it. */
export function CopyControl({label, questionTypeID, questionId, isMock, subIndex}: Props) {
  const styles = useStyles();
  const {canCopy, questionTypeIds, subjectID} = useContext(QuestionContext);
  if (!canCopy || !questionTypeIds.includes(questionTypeID)) return null;

  const sub = subIndex === undefined ? '' : `&subIndex=${subIndex}`;
  const url = `${appConfig.MOBILE_URL}/i/subject/${subjectID}/question/${questionId}/questionDetail?isMock=${isMock}${sub}`;
  return (
    <Touchable style={styles.control} onPress={() => void goWebview({url})}>
      <Icon type="Ionicons" name="copy-outline" style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  control: {flexDirection: 'row', alignItems: 'center', gap: 3, paddingVertical: 4},
  icon: {fontSize: 13, color: shades.softText},
  label: {fontSize: 12, lineHeight: 18, color: shades.softText},
});
