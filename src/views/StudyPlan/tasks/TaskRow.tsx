/*
 * Shows one task and turns taps on it into actions. The `cell`, from `getCellTitle` or handed in
 * for a live, decides the icon, the kind's name, the button's label and what the button does. A
 * tap on the row goes to `openTask`, the circle to `onCheckIn`, and the button to `startAgain` or
 * `onReserve`.
 */
import type {ReactNode} from 'react';
import {ActivityIndicator, Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useOnePress} from '../../../hooks/useOnePress';
import ImageRes from '../../../image/ImageRes';
import {Toast} from '../../../utils/Toast';
import type {TaskRecord} from './groups';
import {openTask, startAgain, type TaskActions} from './openTask';
import {getCellTitle, type TaskCellTitle} from './taskTitle';

interface Props {
  task: TaskRecord;
  /** From when to when the task is due. */
  period?: string;
  actions: TaskActions;
  /** What a live's row has beyond the others. */
  cell?: TaskCellTitle;
  /**
   * Drawn inside the touchable row, between the name and the subtitle.
   */
  timeLine?: ReactNode;
  /**
   * Drawn last inside the row. When there is one, the button is raised above it.
   */
  foot?: ReactNode;
  /**
   * Needed when `cell.action` is 'reserve'; without it the label is drawn as part of the row and a
   * tap opens the task.
   */
  onReserve?: () => void;
}

/** One task: a tap opens it, its circle checks it in, and its button says how far it is. */
export function TaskRow({task, period, actions, cell = getCellTitle(task), timeLine, foot, onReserve}: Props) {
  const styles = useStyles();
  const isHeld = task.resourceType === 4 && Boolean(task.disabled);
  // True for everything that is not a live, so those show their `info`. A live shows its course
  // title until its status is 3.
  const isReplay = task.resourceType !== 3 || task.status === 3;
  const subtitle = isHeld ? '作业布置中' : isReplay ? task.info : task.courseTitle;
  // The promise of `onCheckIn` is returned to `useOnePress`, whose `isBusy` puts a spinner in the
  // circle's place.
  const checkIn = useOnePress(() => (isHeld ? Toast.show({text: '不要太心急哦，等老师布置作业再来打卡吧'}) : actions.onCheckIn(task)));
  // Stays undefined for a cell without an action. The offer is then plain text inside the row,
  // otherwise a button of its own over it.
  const act = cell.action === 'reserve' ? onReserve : cell.action && (() => startAgain(task));
  const offer = (
    <>
      <Text style={[styles.action, cell.isAmber && styles.amber]}>{cell.title}</Text>
      {Boolean(cell.title) && cell.title !== '已预约' && <Image source={ImageRes.arrow_right} style={[styles.arrow, cell.isAmber && styles.amberArrow]} />}
    </>
  );

  // The circle and the button are siblings laid over the row, not children of it, so each takes
  // its own taps.
  return (
    <View>
      <Touchable style={styles.row} onPress={() => openTask(task, actions)}>
        <View style={styles.line}>
          <Image source={ImageRes[cell.icon]} style={styles.icon} />
          <Text style={styles.quiet}>{cell.name}</Text>
        </View>
        <Text numberOfLines={task.resourceType === 6 ? 10 : 2} style={styles.name}>
          {Boolean(task.isMustLearn) && <Text style={styles.must}>必学 </Text>}
          {task.name}
        </Text>
        {timeLine}
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.quiet, styles.subtitle]}>
            {subtitle}
          </Text>
          {!act && <View style={styles.offer}>{offer}</View>}
        </View>
        {Boolean(period) && <Text style={styles.quiet}>{period}</Text>}
        {foot}
      </Touchable>
      <Touchable
        role="checkbox"
        aria-checked={Boolean(task.isChecked)}
        aria-busy={checkIn.isBusy}
        aria-label={`打卡 ${task.name}`}
        style={styles.check}
        onPress={checkIn.press}
      >
        {checkIn.isBusy ? <ActivityIndicator color={shades.accent} /> : <Image source={task.isChecked ? ImageRes.ok_select : ImageRes.ok_normal} style={styles.circle} />}
      </Touchable>
      {act && (
        <Touchable style={[styles.offer, styles.button, foot ? styles.aboveFoot : undefined]} onPress={act}>
          {offer}
        </Touchable>
      )}
    </View>
  );
}

const AMBER = shade('#B27400', '#FEBA2C');

/**
 * What lies over the row takes no room in it, so the texts keep clear by padding: 84 beside the
 * offer, 30 beside the circle. The button's bottom of 13 centres its height of 24 on a last line
 * of 22 above the padding of 14: both middles are at 25.
 */
const useStyles = createStyles({
  row: {gap: 6, padding: 14},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 22},
  icon: {width: 22, height: 22},
  quiet: {fontSize: 12, lineHeight: 17, color: shades.quietText},
  name: {paddingRight: 30, fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  must: {fontSize: 12, fontWeight: '600', color: shades.urgent},
  subtitle: {flex: 1, paddingRight: 84},
  offer: {position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center', gap: 2, height: 24},
  button: {right: 14, bottom: 13},
  aboveFoot: {bottom: 41},
  action: {fontSize: 13, fontWeight: '500', color: shades.accentText},
  amber: {color: AMBER},
  arrow: {width: 12, height: 12},
  amberArrow: {tintColor: AMBER},
  check: {position: 'absolute', top: 4, right: 4, alignItems: 'center', justifyContent: 'center', width: 44, height: 44},
  circle: {width: 22, height: 22},
});
