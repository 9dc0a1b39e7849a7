import {useEffect, useEffectEvent, useState} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {TimeUtil} from '../../utils/dates/TimeUtil';

/** The time until a live, second by second. It tells once that there is none left. */
export function LiveCountDown({startTime, onStopLiveAction}: {startTime: string; onStopLiveAction?: () => void}) {
  const styles = useStyles();
  const [{tip}, setState] = useState(() => TimeUtil.getTimeExp1(startTime));
  const onEnd = useEffectEvent(() => onStopLiveAction?.());
  useEffect(() => {
    if (TimeUtil.getTimeExp1(startTime).type === 0) return;
    const timer = setInterval(() => {
      const state = TimeUtil.getTimeExp1(startTime);
      setState(state);
      if (state.type !== 0) return;
      clearInterval(timer);
      onEnd();
    }, 1000);
    return () => clearInterval(timer);
  }, [startTime]);
  return <Text style={styles.text}>{tip}</Text>;
}

const useStyles = createStyles({text: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.accentText, fontVariant: ['tabular-nums']}});
