import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Text} from 'react-native';

import {shades} from '../../../components/shades';
import {toNormal} from '../../../utils/dates/duration';

interface Props {
  /** The seconds left; a new value starts the countdown again. */
  secondTimer: number;
  /** Told the seconds left, once a second, and at last 0. */
  handleTimer: (remaining: number) => void;
}

/** The time left for a paper, in the upper right corner of its parent. The first second shows nothing but zeros. */
export function Countdown({secondTimer, handleTimer}: Props) {
  const [shown, setShown] = useState({start: secondTimer, left: 0});
  const tell = useEffectEvent(handleTimer);

  useEffect(() => {
    let next = secondTimer;
    const timer = setInterval(() => {
      const left = Math.max(next, 0);
      if (left === 0) clearInterval(timer);
      next -= 1;
      setShown({start: secondTimer, left});
      tell(left);
    }, 1000);
    return () => clearInterval(timer);
  }, [secondTimer]);

  return (
    <Text role="timer" style={styles.badge}>
      {clock(shown.start === secondTimer ? shown.left : 0)}
    </Text>
  );
}

/** Hours go on beyond a day. */
const clock = (seconds: number) => [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => toNormal(Math.floor(part))).join(':');

const styles = StyleSheet.create({
  badge: {position: 'absolute', top: 15, right: 0, zIndex: 1, fontSize: 15, fontWeight: '500', color: shades.accent},
});
