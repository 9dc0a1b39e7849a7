import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {useDayCount} from '../../hooks/useMoments';
import {daysLeft} from '../lives/liveTimes';

const SOON = 30;

/** How long a course or class is still open; nothing once it has ended. */
export function DaysLeft({deadline}: {deadline?: string | null}) {
  const styles = useStyles();
  const now = useDayCount();
  const days = deadline ? daysLeft(deadline, now) : 0;
  if (days === 0) return null;
  return <Text style={[styles.line, days <= SOON && styles.soon]}>{`${days} 天后到期`}</Text>;
}

const useStyles = createStyles({
  line: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  soon: {color: shades.wrong},
});
