import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {useOnePress} from '../hooks/useOnePress';
import {Toast} from '../utils/Toast';
import {createStyles} from './createStyles';
import {shades} from './shades';
import Touchable from './Touchable';

/** Seconds until another code may be asked for. */
const PAUSE = 120;

/** Has an SMS code sent, and counts down to the next one. */
export function useSendCode(request: () => Promise<unknown>, onSent?: () => void) {
  const [end, setEnd] = useState(0);
  const [time, setTime] = useState(0);

  useEffect(() => {
    if (!end) return;
    // By the clock: a phone stops the timers while the student reads the code in another app.
    const timer = setInterval(() => {
      const left = Math.ceil((end - Date.now()) / 1000);
      // More than the whole pause is left only where the clock was set back.
      const isOver = left <= 0 || left > PAUSE;
      setTime(isOver ? 0 : left);
      if (isOver) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const {isBusy, press} = useOnePress(async () => {
    try {
      await request();
    } catch (failure) {
      return Toast.showError(failure, 'top');
    }
    Toast.show({text: '提示：验证码已发送,请注意查收', position: 'top'});
    setTime(PAUSE);
    setEnd(Date.now() + PAUSE * 1000);
    onSent?.();
  });
  return {time, isSending: isBusy, onPressSendCode: press};
}

interface Props extends ReturnType<typeof useSendCode> {
  label?: string;
  /** Follows the seconds. */
  waiting?: string;
}

/** Stands at the end of the field for the code: the button, then the seconds left. */
export function SendCodeButton({time, isSending, onPressSendCode, label = '获取验证码', waiting = ' s重新获取'}: Props) {
  const styles = useStyles();
  if (time > 0) {
    return (
      <View style={styles.waiting}>
        <Text style={styles.time}>{`${time}${waiting}`}</Text>
      </View>
    );
  }
  return (
    <Touchable disabled={isSending} style={styles.button} onPress={onPressSendCode}>
      <Text style={styles.label}>{isSending ? '正在发送…' : label}</Text>
    </Touchable>
  );
}

const box = {alignItems: 'center', justifyContent: 'center', minWidth: 96, height: 32, paddingHorizontal: 10, borderRadius: 16} as const;

const useStyles = createStyles({
  button: {...box, marginRight: -6, borderWidth: StyleSheet.hairlineWidth, borderColor: shades.accent},
  waiting: {...box, marginRight: -6},
  label: {fontSize: 13, color: shades.accentText},
  time: {fontSize: 13, color: shades.quietText, fontVariant: ['tabular-nums']},
});
