import {Text} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {ExamModeStr} from '../../../services/examEnums';

/** Says on a paper or a homework how it may be taken; nothing where that is left open. */
export function AnswerModeTag({answerType}: {answerType?: number}) {
  const styles = useStyles();
  return Boolean(answerType) && <Text style={styles.tag}>{ExamModeStr[answerType!]}</Text>;
}

const useStyles = createStyles({
  tag: {
    alignSelf: 'flex-start',
    marginTop: 6,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: shade('#B9CFFF', '#4F6FAF'),
    fontSize: 10,
    lineHeight: 15,
    color: shades.accentText,
  },
});
