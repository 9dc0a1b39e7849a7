/*
 * Draws one month of homework as a card whose head folds and unfolds the rows. Each card keeps its
 * own open state, so several months can be open at once. A row doesn't open its paper itself but
 * hands the whole record up through `handleRedirect`.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import DashLine from '../../../components/DashLine';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {HomeworkListItem} from '../../../services/tikuRecords';
import {screenW} from '../../../utils/device/deviceUtils';
import {AnswerModeTag} from '../components/AnswerModeTag';
import {DoneMark} from '../components/DoneMark';
import {FoldMark} from '../components/FoldMark';
import {GoIcon} from '../components/GoIcon';
import type {HomeworkMonthGroup} from './months';

interface Props {
  /**
   * One month of one year, already sorted by getMonthData; the rows are drawn in that order.
   */
  data: HomeworkMonthGroup;
  handleRedirect: (homework: HomeworkListItem) => void;
}

/** The homework of one month. It unfolds. */
export function HomeworkCard({data: {month, group}, handleRedirect}: Props) {
  const styles = useStyles();
  // Starts folded. The rows are mounted only while the card is open.
  const [isOpen, setOpen] = useState(false);
  // The dashed line is measured from the screen, not from the card: on a screen 390 wide it is
  // 328. A change to the card's side spacing has to be matched in the 62.
  return (
    <Card style={styles.card}>
      <Touchable aria-expanded={isOpen} style={styles.head} onPress={() => setOpen(!isOpen)}>
        <FoldMark isOpen={isOpen} />
        <Text style={styles.title}>{`${month}月 班级作业`}</Text>
      </Touchable>
      {isOpen && (
        <View style={styles.rows}>
          <DashLine sWidth={screenW - 62} style={styles.line} />
          {group.map((homework) => (
            <HomeworkItem key={homework.id} data={homework} handleRedirect={handleRedirect} />
          ))}
        </View>
      )}
    </Card>
  );
}

/**
 * Only the icon at the right reacts to a press, not the whole row. As it has no text, its label
 * carries the paper's name, and the homework test finds it by that label's beginning.
 */
function HomeworkItem({data, handleRedirect}: {data: HomeworkListItem; handleRedirect: Props['handleRedirect']}) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <DoneMark isDone={Boolean(data.hasDone)} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
        <AnswerModeTag answerType={data.answerType} />
      </View>
      <Touchable aria-label={`打开${data.name}`} hitSlop={8} onPress={() => handleRedirect(data)}>
        <GoIcon />
      </Touchable>
    </View>
  );
}

/**
 * The card gives up its vertical padding so that the head, 54 high, is pressable up to the card's
 * edges.
 */
const useStyles = createStyles({
  card: {paddingVertical: 0, overflow: 'hidden'},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, height: 54},
  title: {fontSize: 15, fontWeight: '500', color: shades.text},
  rows: {paddingBottom: 8},
  line: {overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, paddingVertical: 10},
  texts: {flex: 1},
  name: {fontSize: 14, lineHeight: 20, color: shades.text},
});
