/*
 * Shows the reminder's time and switch, and saves changes to either. Nothing is kept locally about
 * the setting: each change is sent to the school, then the parent's status is reloaded, and the
 * switch follows from that. Turning it off is confirmed first, turning it on is not.
 */
import {useEffect, useState} from 'react';
import {Image, Text, View} from 'react-native';

import ConfirmModal from '../../../components/ConfirmModal';
import {createStyles} from '../../../components/createStyles';
import {Toggle} from '../../../components/Toggle';
import Touchable from '../../../components/Touchable';
import {hideWheelPicker, openWheelPicker} from '../../../components/Wheel';
import {questionDayApi} from '../../../services/questionDayApi';
import type {DailyPracticeStatus} from '../../../services/tikuRecords';
import {Toast} from '../../../utils/Toast';
import {clockWheels, remindClock, remindTimeOf, storedOrNow, untilReminder, wheelsAt} from './reminderTime';

interface Props {
  /** The exam category. */
  examId: number;
  /** None until the school has answered: then nobody knows what the student has set, and it can't be changed. */
  status?: DailyPracticeStatus;
  /**
   * Reads the parent's status again, both after a change and as a retry while the status is
   * unknown.
   */
  reload: () => Promise<unknown>;
}

const ON = 1;
const OFF = 2;
const closing = {title: '时间提醒', tip: '是否关闭每日提醒', btnCancelTxt: '取消', btnSubmitText: '确认'};

/** When the student is reminded of the daily practice, and whether at all. */
export function Reminder({examId, status, reload}: Props) {
  const styles = useStyles();
  const [isAsking, setAsking] = useState(false);
  const isOn = status?.isRemind === ON;
  // The wheel isn't rendered by this component, so it has to be hidden on unmount. The function is
  // returned as the effect's cleanup and doesn't run on mounting.
  useEffect(() => hideWheelPicker, []);

  const setRemind = async (isWanted: boolean, remindTime: string) => {
    // Both outcomes become a boolean, so a failed request doesn't throw here. It ends the function
    // early, with no toast and no reload, and the switch stays as it was.
    const isSet = await questionDayApi.setRemind({id: examId, status: isWanted ? ON : OFF, remindTime}).then(
      () => true,
      () => false,
    );
    if (!isSet) return;
    if (isWanted) Toast.showForDailyPractice({...look, text: untilReminder(remindTime, new Date())});
    await reload();
  };
  const chooseTime = () =>
    openWheelPicker({
      title: '选择时间',
      rowHeight: 40,
      data: clockWheels,
      selected: wheelsAt(new Date()),
      // Passes isOn along, so choosing a time doesn't switch a silent reminder on; then no toast
      // appears either. The date is taken anew, since time has passed since the wheel opened.
      onConfirm: (chosen) => setRemind(isOn, remindTimeOf(chosen, new Date())),
    });
  const toggle = () => {
    if (isOn) setAsking(true);
    else void setRemind(true, storedOrNow(status?.setRemind));
  };
  const clock = status ? remindClock(status.setRemind) : '--:--';
  // Chooses the handler at render time. While the status is unknown, a tap on the time or the
  // switch reloads it instead of changing anything.
  const whenKnown = (act: () => void) => (status ? act : () => void reload());

  return (
    <View style={styles.half}>
      <Touchable aria-label={`提醒时间 ${clock}`} style={styles.time} onPress={whenKnown(chooseTime)}>
        <Image source={require('../image/alarm.png') as number} style={[styles.icon, !isOn && styles.quiet]} />
        <View style={styles.words}>
          <Text style={[styles.clock, isOn && styles.on]}>{clock}</Text>
          {status && <Text style={styles.state}>{isOn ? '闹钟已设置' : '闹钟已关闭'}</Text>}
        </View>
      </Touchable>
      <Toggle aria-label="每日提醒" value={isOn} onValueChange={whenKnown(toggle)} />
      <ConfirmModal
        visible={isAsking}
        configText={closing}
        handleCancel={() => setAsking(false)}
        handleSubmit={() => {
          // Closes the question before the request starts, so the dialog doesn't depend on its
          // success.
          setAsking(false);
          return setRemind(false, storedOrNow(status?.setRemind));
        }}
      />
    </View>
  );
}

/**
 * Kept as const so that 'top' and 'success' stay literal types and don't widen to string.
 */
const look = {position: 'top', type: 'success', textColor: '#FFFFFF', backgroundColor: '#303030', opacity: 0.8} as const;

const useStyles = createStyles({
  half: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 6},
  time: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {width: 26, height: 26},
  words: {flexShrink: 1},
  quiet: {opacity: 0.5},
  clock: {fontSize: 16, lineHeight: 22, fontWeight: '700', color: 'white'},
  on: {color: '#FF9B1A'},
  state: {fontSize: 11, lineHeight: 16, color: '#C9D0E8'},
});
