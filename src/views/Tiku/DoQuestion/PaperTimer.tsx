/*
 * Counts a sat paper down once a second and shows what is left. The running value lives in
 * `session.remaining`, outside React; `left` follows it only to redraw, and the store's `timer`
 * gives it just its first value.
 */
import {useEffect, useState} from 'react';
import {Text} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import type {Session} from './engine/Session';
import {useStore} from './engine/Store';

/** The time left of a sat paper. At zero it stands; the student goes on and hands in. */
export function PaperTimer({session}: {session: Session}) {
  const styles = useStyles();
  const timer = useStore(session, (state) => state.timer);
  const [left, setLeft] = useState(timer);

  useEffect(() => {
    const ticking = setInterval(() => {
      session.remaining = Math.max(0, session.remaining - 1);
      setLeft(session.remaining);
    }, 1000);
    return () => clearInterval(ticking);
  }, [session]);

  // 3725 seconds give 1.03, 2.08 and 5; rounded down and padded, they read 01:02:05.
  return (
    <Text role="timer" aria-label="剩余时间" style={styles.time}>
      {[left / 3600, (left / 60) % 60, left % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':')}
    </Text>
  );
}

const useStyles = createStyles({
  time: {
    position: 'absolute',
    top: 0,
    right: 15,
    fontSize: 15,
    fontWeight: '500',
    lineHeight: 40,
    fontVariant: ['tabular-nums'],
    color: shade('#3A74FF', '#6F9BFF'),
  },
});
