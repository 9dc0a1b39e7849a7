/*
 * Lets the student edit a copy of his subscription and sends it to the school only when he presses
 * the button. Each control replaces the copy through `setCopy`, while `model` stays as the measure
 * of what has changed. Saving may first lead away to bind WeChat or follow the school's account;
 * the copy then waits in the `Reminders` store, and the sheet starts from it when it is mounted
 * again. The rules for switches, times and the button come from `reminder`, so this component only
 * joins them to the view.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import {Toggle} from '../../../components/Toggle';
import Touchable from '../../../components/Touchable';
import {openWheelPicker} from '../../../components/Wheel';
import {WideButton} from '../../../components/WideButton';
import {eduApi} from '../../../services/eduApi';
import {Toast} from '../../../utils/Toast';
import {
  bottomButton,
  isOn,
  isVip,
  ON_PLAN_DAYS,
  stringConvertToTimestamp,
  subscriptionOf,
  timestampConvertToSelectedTime,
  timestampConvertToString,
  toggled,
  type SubscribeInfo,
} from './reminder';
import type {Reminders} from './Reminders';

interface Props {
  /** What the school knows. */
  model: SubscribeInfo;
  /**
   * Keeps the copy while another dialog is open, and closes the sheet or reloads the subscription
   * after saving.
   */
  reminders: Reminders;
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
/**
 * One object per hour, such as {'09': ['00', '15', '30', '45']}, keeps the hours in order. As keys
 * of a single object, '10' to '23' would come before '00' to '09', because JavaScript lists
 * integer-like keys first.
 */
const times = Array.from({length: 24}, (_, hour) => ({[twoDigits(hour)]: ['00', '15', '30', '45']}));
const tell = (text: string) => Toast.showNote({text, position: 'bottom'});

/** When and how the student wants to be reminded. */
export function StudyRemindSettingDialog({model, reminders}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // Read only on mounting. After a detour through WeChat the store still holds the unsaved copy,
  // and it wins over `model`; otherwise editing starts from the school's data. A `model` that
  // arrives later does not overwrite what the student has set, but the button compares with it
  // from then on.
  const [copy, setCopy] = useState(() => reminders.state.intermediateVariableModel ?? model);
  const {type, remind_time} = copy;
  // Taken from `model`, as membership is nothing the student can edit here. It decides whether
  // plan days and phone calls are offered at all.
  const isMember = isVip(model);
  const {title, enabled} = bottomButton(model, copy);

  const chooseTime = () =>
    openWheelPicker({
      title: '选择时间',
      data: times,
      selected: timestampConvertToSelectedTime(remind_time),
      rowHeight: 40,
      // The wheels give text, and the copy keeps a full timestamp: '09' and '15' become 09:15 of
      // today in China, in seconds.
      onConfirm: ([hour = '00', minute = '00']) => setCopy({...copy, remind_time: stringConvertToTimestamp(hour, minute)}),
    });

  // The checks run in this order, and each one that fails ends the attempt. With WeChat on but
  // neither bound nor followed, the first press leads to binding, the next to following, and only
  // the third reaches the request, because each detour returns to the sheet without saving.
  async function save() {
    // Looks at the switch of the chosen frequency, so a WeChat switch left on for the other
    // frequency does not force a binding.
    const needsWeChat = isOn(copy, 'wechat_remind_status');
    if (needsWeChat && copy.bind_status !== 1) return reminders.bindWechat(copy);
    if (needsWeChat && copy.subscribe_status !== 1) return reminders.showNofollow(copy);
    // The same limit as in `timestampConvertToString`, which shows '请选择' for such a value.
    if (remind_time <= 0) return tell('请选择提醒时间');
    try {
      // Sends only the fields the school takes, with the pair of switches that belongs to the
      // chosen frequency.
      await eduApi.postRemindSubscribe(subscriptionOf(copy));
      // Reached only when the request succeeded. After a failure the sheet stays open with the
      // copy as it was, and the student can try again.
      reminders.saved();
    } catch (failure) {
      const {msg} = failure as {msg?: string};
      if (msg) tell(JSON.stringify(msg));
    }
  }

  // A guest sees the daily choice alone. The values are those stored in `type`, so comparing them
  // marks the chosen tag.
  const frequencies = [{value: 1, name: '每天'}, ...(isMember ? [{value: ON_PLAN_DAYS, name: '有学习计划的当天'}] : [])];
  return (
    <Sheet
      isVisible
      label="设置学习提醒"
      backdropOpacity={0.6}
      onBackdropPress={reminders.close}
      onBackButtonPress={reminders.close}
      style={styles.sheet}
    >
      <View style={[styles.panel, {paddingBottom: 20 + bottom}]}>
        <View style={styles.head}>
          <Icon type="MaterialCommunityIcons" name="clock-outline" style={styles.clock} />
          <Text role="heading" style={styles.title}>
            设置学习提醒
          </Text>
        </View>
        <Text style={styles.motto}>每天学习一点点 拿证志在必得</Text>
        <View style={styles.line} />
        <View style={styles.row} role="radiogroup">
          <Text style={styles.label}>学习频次</Text>
          {frequencies.map(({value, name}) => (
            <Touchable
              key={value}
              role="radio"
              aria-checked={type === value}
              style={[styles.tag, type === value && styles.chosen]}
              onPress={() => setCopy({...copy, type: value})}
            >
              <Text style={[styles.tagWord, type === value && styles.chosenWord]}>{name}</Text>
            </Touchable>
          ))}
        </View>
        {type !== ON_PLAN_DAYS && (
          <Touchable style={styles.row} onPress={chooseTime}>
            <Text style={styles.label}>提醒时间</Text>
            <Text style={styles.time}>{timestampConvertToString(remind_time)}</Text>
            <Icon type="Entypo" name="chevron-small-right" style={styles.arrow} />
          </Touchable>
        )}
        <Way
          name="微信提醒"
          icon={{type: 'AntDesign', name: 'wechat'}}
          isOn={isOn(copy, 'wechat_remind_status')}
          onChange={() => setCopy(toggled(copy, 'wechat_remind_status'))}
        />
        {isMember && (
          <Way
            name="电话提醒"
            icon={{type: 'MaterialCommunityIcons', name: 'phone'}}
            isOn={isOn(copy, 'robot_call_remind_status')}
            onChange={() => setCopy(toggled(copy, 'robot_call_remind_status'))}
          />
        )}
        <Text style={styles.note}>
          {type === ON_PLAN_DAYS ? '若开启，仅会在有学习计划的当天提醒学习\n微信早八晚七，电话仅晚上七点' : '开启后，会每日提醒学习'}
        </Text>
        <WideButton label={title} disabled={!enabled} onPress={save} />
        <Touchable aria-label="关闭" style={styles.close} onPress={reminders.close}>
          <Icon type="Ionicons" name="close" style={styles.cross} />
        </Touchable>
      </View>
    </Sheet>
  );
}

/**
 * One row with a switch for a way of reminding. It keeps no state: `onChange` gets no value, and
 * `toggled` works out the new one from the copy. On plan days a press on either row therefore
 * moves both.
 */
function Way({name, icon, isOn: isChosen, onChange}: {name: string; icon: IconProps; isOn: boolean; onChange: () => void}) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Icon {...icon} style={styles.sign} />
      <Text style={styles.label}>{name}</Text>
      <Toggle aria-label={name} value={isChosen} onValueChange={onChange} />
    </View>
  );
}

/**
 * The close button lies over the panel's corner and takes no room from the rows; its 24-point
 * cross sits in a 48-point square that is easier to hit. Digits of equal width keep the time from
 * shifting when it changes.
 */
const useStyles = createStyles({
  sheet: {justifyContent: 'flex-end', margin: 0},
  panel: {padding: 20, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  clock: {fontSize: 22, color: shades.accentText},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  motto: {marginTop: 6, fontSize: 13, lineHeight: 18, color: shades.quietText},
  line: {height: 1, marginTop: 16, marginBottom: 4, backgroundColor: shades.line},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 54},
  label: {flex: 1, fontSize: 15, color: shades.text},
  tag: {alignItems: 'center', justifyContent: 'center', height: 32, paddingHorizontal: 12, borderWidth: 1, borderRadius: 16, borderColor: shades.border},
  chosen: {borderColor: shades.accent},
  tagWord: {fontSize: 13, color: shades.quietText},
  chosenWord: {color: shades.accentText},
  time: {fontSize: 15, color: shades.softText, fontVariant: ['tabular-nums']},
  arrow: {marginHorizontal: -4, fontSize: 20, color: shades.quietText},
  sign: {fontSize: 20, color: shade('#1F9D55', '#27B96A')},
  note: {marginVertical: 14, fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
  close: {position: 'absolute', top: 6, right: 6, alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
  cross: {fontSize: 24, color: shades.quietText},
});
