/*
 * Turns the counts of a question into three equal columns: share of right answers, number of
 * answers and the option most often mistaken. Missing counts read as 0 and a missing option as
 * "-".
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../../../components/createStyles';
import {shades} from '../../../../../components/shades';
import type {QuestionStatistic} from '../../types';

/** How all students of the school did. */
export function Statistic({data: {statistic}}: {data: QuestionStatistic}) {
  const styles = useStyles();
  const {answerCount = 0, wrongCount = 0, errorAnswer} = statistic ?? {};
  // Rounded down: 3 answers with 1 wrong give 200 / 3, shown as 66%, and 1 wrong in 200 gives 99%,
  // not 100%. Without answers the share is 0, which avoids dividing by zero.
  const share = answerCount ? Math.floor(((answerCount - wrongCount) * 100) / answerCount) : 0;
  return (
    <View style={styles.box}>
      <Figure label="全站正确率" value={`${share}%`} color="#3ECB6D" />
      <Figure label="全站作答数" value={answerCount} />
      <Figure label="易错项" value={errorAnswer || '-'} color="#F75345" />
    </View>
  );
}

function Figure({label, value, color}: {label: string; value: string | number; color?: string}) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <Text style={[styles.value, color !== undefined && {color}]}>{value}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const useStyles = createStyles({
  box: {flexDirection: 'row', marginTop: 12, paddingVertical: 14, borderRadius: 8, backgroundColor: shades.box},
  figure: {flex: 1, alignItems: 'center', gap: 2},
  value: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: shades.text},
  label: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
