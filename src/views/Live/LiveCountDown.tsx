/*
 * Turns a start time and a running clock into the remaining time as text, and calls back when that
 * text becomes empty.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {useClock} from '../../hooks/useClock';
import {inMilliseconds} from '../../utils/dates/serverTime';
import {TimeUtil} from '../../utils/dates/TimeUtil';

/** The time until a live, second by second. It tells once that there is none left. */
export function LiveCountDown({startTime, onStopLiveAction}: {startTime: string; onStopLiveAction?: () => void}) {
  const styles = useStyles();
  const {tip} = TimeUtil.getTimeExp1(startTime, useClock(inMilliseconds(startTime)));
  const isAhead = tip !== '';
  // Starts with the state of the first render, so a live that has already begun does not trigger
  // the callback.
  const wasAhead = useRef(isAhead);
  const onEnd = useEffectEvent(() => onStopLiveAction?.());
  useEffect(() => {
    // Only the step from ahead to not ahead counts; a later start time arms it again.
    if (wasAhead.current && !isAhead) onEnd();
    wasAhead.current = isAhead;
  }, [isAhead]);
  return <Text style={styles.text}>{tip}</Text>;
}

const useStyles = createStyles({text: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.accentText, fontVariant: ['tabular-nums']}});
