/*
 * Shows the rules of the sharing activity on one card: three numbered steps side by side, then the
 * terms as lines of text. All of it is fixed text from the two lists, so a change of wording needs
 * no change to the layout.
 */
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

/**
 * Each step is a pair of lines, joined by a line break. The first line also serves as the key, so
 * it must differ from step to step.
 */
const steps = [
  ['选择题库', '分享好友'],
  ['好友注册', '并领取'],
  ['各获得30', '天有效期'],
];
const rules = [
  '·双方各得Pelimor独家精品题库30天有效期；',
  '·仅限邀请新用户可领取；',
  '·此活动长期有效，邀请新用户所获赠使用期限上不封顶；',
  '·活动最终解释权归Pelimor所有；',
];

export function Rules() {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      <Text role="heading" style={styles.heading}>
        活动规则
      </Text>
      <View style={styles.steps}>
        {steps.map((lines, index) => (
          <View key={lines[0]} style={styles.step}>
            <Text style={styles.number}>{index + 1}</Text>
            <Text style={styles.words}>{lines.join('\n')}</Text>
          </View>
        ))}
      </View>
      {rules.map((rule) => (
        <Text key={rule} style={styles.rule}>
          {rule}
        </Text>
      ))}
    </Card>
  );
}

/**
 * The step's number sits in a circle: its width and line height are both 24, and the radius of 12
 * is half of that.
 */
const useStyles = createStyles({
  card: {gap: 8},
  heading: {fontSize: 16, lineHeight: 23, fontWeight: '600', textAlign: 'center', color: shades.text},
  steps: {flexDirection: 'row', marginVertical: 6},
  step: {flex: 1, alignItems: 'center', gap: 8},
  number: {width: 24, fontSize: 13, lineHeight: 24, fontWeight: '600', textAlign: 'center', borderRadius: 12, overflow: 'hidden', color: 'white', backgroundColor: shades.accent},
  words: {fontSize: 13, lineHeight: 20, textAlign: 'center', color: shades.softText},
  rule: {fontSize: 12, lineHeight: 19, color: shades.quietText},
});
