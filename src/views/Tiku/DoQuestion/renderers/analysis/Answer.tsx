/*
 * Shows the right answer and, outside the detail page, the student's own answer with the number of
 * tries. Types whose answers cannot be compared leave early with a fixed notice. For the others
 * the question type settles the layout once, and both answers go through Line with it.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../../../components/createStyles';
import {shades} from '../../../../../components/shades';
import {QuestionTypeEnum} from '../../../../../services/questionEnums';
import {getRightAnswer, getUserAnswer, isChoice} from '../../engine/questionUtils';
import type {Question} from '../../types';

/** The right answer beside the student's own. */
export function Answer({question, isDetail = false}: {question: Question; isDetail?: boolean}) {
  const styles = useStyles();
  // isAnswerLost counts only when getUserAnswer gives nothing: the line then reads "-" rather than
  // saying that the question was not answered.
  const {questTypeID, statistic, isAnswerLost} = question;
  // This return has to stay below useStyles, so that the hook runs on every render whatever the
  // type.
  if (isReference(questTypeID)) {
    return (
      <View style={[styles.box, styles.dashed]}>
        <Text style={styles.reference}>答案参考解析</Text>
      </View>
    );
  }
  // A missing count becomes empty text, so the sentence below shows a gap and not "undefined". A
  // count of 0 is kept, since defaults replace only undefined.
  const {answerCount = '', wrongCount = ''} = statistic?.userStatistic ?? {};
  const isInline = isChoice(questTypeID);
  return (
    <View style={[styles.box, isDetail && styles.centred]}>
      <Line label="正确答案" answer={getRightAnswer(question) || '-'} color="#3CB43C" isInline={isInline} />
      {!isDetail && (
        <>
          <Line label="我的答案" answer={getUserAnswer(question) || (isAnswerLost ? '-' : '未作答')} color="#F75345" isInline={isInline} />
          <Text style={styles.count}>{`这道题我做了 ${answerCount} 次，做错 ${wrongCount} 次`}</Text>
        </>
      )}
    </View>
  );
}

/** These have no answer that could be compared: the analysis shows one way to answer. */
const isReference = (type: number) => type === QuestionTypeEnum.ShortAnswer || type === QuestionTypeEnum.Journalizing;

interface LineProps {
  label: string;
  answer: string;
  color: string;
  /** Letters fit on the line; a text wraps under its own start. */
  isInline: boolean;
}

/**
 * A nested Text flows on behind its label, while the row layout keeps label and answer in two
 * columns.
 */
function Line({label, answer, color, isInline}: LineProps) {
  const styles = useStyles();
  // Outside a choice the text style lets the answer shrink to the width its label leaves, so that
  // it wraps instead of running off the row.
  const own = <Text style={[styles.answer, !isInline && styles.text, {color}]}>{answer}</Text>;
  return isInline ? (
    <Text style={styles.line}>
      {`${label}   `}
      {own}
    </Text>
  ) : (
    <View style={styles.sides}>
      <Text style={styles.line}>{label}</Text>
      {own}
    </View>
  );
}

const useStyles = createStyles({
  box: {gap: 6, marginTop: 12, padding: 14, borderRadius: 8, backgroundColor: shades.box},
  centred: {alignItems: 'center'},
  dashed: {alignItems: 'center', borderWidth: 1, borderStyle: 'dashed', borderColor: shade('#B9CBEE', '#5A5A5A')},
  reference: {fontSize: 15, lineHeight: 22, color: shades.text},
  sides: {flexDirection: 'row', gap: 12},
  line: {fontSize: 15, lineHeight: 24, color: shades.text},
  answer: {fontSize: 15, lineHeight: 24, fontWeight: '600'},
  text: {flexShrink: 1, fontWeight: '400'},
  count: {fontSize: 13, lineHeight: 20, color: shades.quietText},
});
