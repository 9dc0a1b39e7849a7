/*
 * Wraps `TaskRow` for a task that is a live, adding its time line, teacher and reservation. One
 * clock value feeds both the title and the time line, so they agree on the moment. A reservation
 * made here is kept locally and laid over the task, so the row can show it while the task passed
 * in is unchanged.
 */
import {useRef, useState, type ComponentProps} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useClock} from '../../../hooks/useClock';
import {useToday} from '../../../hooks/useToday';
import {readLive} from '../../../shared/lives/readLive';
import {reserveLive} from '../../../shared/lives/reserveLive';
import {TeacherLine} from '../../../shared/lives/TeacherLine';
import {inMilliseconds} from '../../../utils/dates/serverTime';
import {TimeUtil} from '../../../utils/dates/TimeUtil';
import {Toast} from '../../../utils/Toast';
import {TaskRow} from './TaskRow';
import {getCellTitle} from './taskTitle';

/** A live of the plan: when it is, and its reservation. From its day on it counts each second until it is over. */
export function LiveTaskRow(props: Omit<ComponentProps<typeof TaskRow>, 'cell' | 'timeLine' | 'foot' | 'onReserve'>) {
  const styles = useStyles();
  const {task} = props;
  const live = readLive(task);
  // Compares days as text, which sorts rightly when both are zero-padded year-month-day. Before
  // that day the clock gets 0 instead of the end.
  const hasCome = live.start.slice(0, 10) <= useToday();
  const now = useClock((hasCome && inMilliseconds(live.end)) || 0);
  const state = TimeUtil.getTimeExp(live.start, live.end, now);
  const [reserved, setReserved] = useState(0);
  const isBusy = useRef(false);
  // Kept by `mediaId` rather than as a flag, so a row given another live does not show the earlier
  // reservation.
  const shown = {...task, subscribeStatus: Boolean(task.subscribeStatus) || (reserved > 0 && reserved === live.mediaId)};

  const reserve = async () => {
    // A second press sees the ref at once, where state would wait for the next render.
    if (isBusy.current) return Toast.show({text: '正在预约'});
    isBusy.current = true;
    await reserveLive(live.mediaId, {onReserved: () => setReserved(live.mediaId)});
    isBusy.current = false;
  };
  return (
    <TaskRow
      {...props}
      task={shown}
      cell={getCellTitle(shown, now)}
      timeLine={task.status !== 3 && state.type > 0 && <Text style={styles.quiet}>{state.typeText + state.tip}</Text>}
      foot={<TeacherLine teacher={live.teacher} hasFile={task.hasFile} />}
      onReserve={() => void reserve()}
    />
  );
}

const useStyles = createStyles({
  quiet: {fontSize: 12, lineHeight: 17, color: shades.quietText, fontVariant: ['tabular-nums']},
});
