/*
 * Shows one attempt as a card: when it was made, three figures side by side, and a button that
 * hands the attempt's id back to the caller. The figures come from one object whose keys double as
 * captions, so the order of its keys is the order on screen. The card does not navigate itself.
 */
import {Fragment} from 'react';
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import DashLine from '../../../components/DashLine';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import ImageRes from '../../../image/ImageRes';
import type {AnswerRecordItem} from '../../../services/tikuRecords';
import {TimeUtil} from '../../../utils/dates/TimeUtil';

interface Props {
  data: AnswerRecordItem;
  handleRedirect: (id: number) => void;
}

/** One attempt at a paper. */
export function ExamCard({data, handleRedirect}: Props) {
  const styles = useStyles();
  // The defaults stand in for undefined only, so an attempt without these figures shows zeros.
  const {score = 0, answerTime = 0, answeredQuestion = 0} = data;
  // The score must stay first, since index 0 gets the score colour and no dash line before it. The
  // time comes in seconds and is cut to whole minutes: 119 gives 1, 59 gives 0.
  const figures = {'考试得分(分)': score, '考试耗时(分钟)': Math.floor(answerTime / 60), '答题数量(道)': answeredQuestion};
  return (
    <Card style={styles.card}>
      <Text style={styles.time}>{TimeUtil.formatTime(data.createdAt, 'YYYY年MM月DD日   HH:mm')}</Text>
      <View style={styles.figures}>
        {Object.entries(figures).map(([caption, value], index) => (
          <Fragment key={caption}>
            {index > 0 && <DashLine isVer sWidth={36} />}
            <View style={styles.figure}>
              <Text style={[styles.value, index === 0 && styles.score]}>{value}</Text>
              <Text style={styles.caption}>{caption}</Text>
            </View>
          </Fragment>
        ))}
      </View>
      <Touchable style={styles.button} onPress={() => handleRedirect(data.id)}>
        <Text style={styles.label}>查看成绩单</Text>
        <Image source={ImageRes.arrow_right2} style={styles.arrow} />
      </Touchable>
    </Card>
  );
}

/**
 * The card gives up its bottom padding so that the button row ends at its lower edge; the row's
 * negative margins widen it by 16 on either side.
 */
const useStyles = createStyles({
  card: {marginHorizontal: 15, paddingBottom: 0},
  time: {fontSize: 13, lineHeight: 18, color: shades.quietText},
  figures: {flexDirection: 'row', alignItems: 'center', marginVertical: 16},
  figure: {flex: 1, alignItems: 'center', gap: 4},
  value: {fontSize: 24, lineHeight: 30, fontWeight: '600', fontVariant: ['tabular-nums'], color: shades.text},
  score: {color: shades.right},
  caption: {fontSize: 11, lineHeight: 15, color: shades.quietText},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 46,
    marginHorizontal: -16,
    borderTopWidth: 1,
    borderColor: shades.line,
  },
  label: {fontSize: 14, fontWeight: '500', color: shades.accentText},
  arrow: {width: 12, height: 12},
});
