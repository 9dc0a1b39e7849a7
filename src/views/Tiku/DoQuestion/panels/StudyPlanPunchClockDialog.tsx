/*
 * Asks whether to check in the task that `checkIn` holds, and resumes the student's way through
 * `checkIn.goOn` once the dialog is closed. Refusing, tapping beside it and checking in while it
 * still shows all pass through `close`, so the wish for no more reminders is handled in one place.
 * A check-in waits for the server first, and its outcome appears as a toast.
 */
import {useState} from 'react';
import {Image, Pressable, Text, View} from 'react-native';

import {createStyles, shade} from '../../../../components/createStyles';
import {DialogButton} from '../../../../components/Overlay/DialogButton';
import {shades} from '../../../../components/shades';
import ImageRes from '../../../../image/ImageRes';
import {studyPlanApi} from '../../../../services/studyPlanApi';
import {scaleSize} from '../../../../utils/device/deviceUtils';
import {harmless} from '../../../../utils/harmless';
import {useStore} from '../../../../utils/Store';
import {Toast} from '../../../../utils/Toast';
import {useSession} from '../engine/useSession';
import {Panel} from './Panel';

/** Offers to check in the study plan's task. Whatever the answer, the student then goes on. */
export default function StudyPlanPunchClockDialog() {
  const styles = useStyles();
  const {checkIn, panels} = useSession();
  const info = useStore(checkIn, (state) => state.info);
  // The reverse of the checkbox: a tick means `false`. It starts unticked, so reminders go on
  // unless the student says otherwise.
  const [isRemind, setRemind] = useState(true);

  // The work sits in the callback of `panels.close`, with `goOn` last. `tell` is the toast of a
  // finished check-in; the other ways out have none.
  const close = (tell?: () => void) =>
    panels.close(() => {
      tell?.();
      // Sent without waiting, and a failure is swallowed: it must not keep the student from going
      // on.
      if (!isRemind) studyPlanApi.dontRemindToday().catch(harmless);
      checkIn.goOn();
    });
  const punch = async () => {
    // Without a task there is nothing to send, and the dialog stays as it is.
    if (!info) return;
    const {resourceID, resourceType} = info;
    // Two handlers on one `then` turn success and failure alike into a word, so a failed request
    // doesn't throw and the dialog still closes: the toast reads 打卡成功 or 打卡失败.
    const result = await studyPlanApi.checkTaskByResource({resourceID, resourceType}).then(() => '成功', () => '失败');
    const tell = () => Toast.show({text: `打卡${result}`});
    // Who has closed the dialog meanwhile is on his way already.
    if (panels.state.shown === 'checkIn') close(tell);
    else tell();
  };

  return (
    <Panel name="checkIn" justifyContent="center" onClose={() => close()} childrenStyle={styles.frame}>
      <View style={styles.card}>
        <Text style={styles.title}>您可以进行学习计划打卡！</Text>
        <Text style={styles.name}>{info?.resourceName}</Text>
        <Pressable role="checkbox" aria-checked={!isRemind} style={styles.choice} onPress={() => setRemind(!isRemind)}>
          <View style={styles.box}>{!isRemind && <Image source={ImageRes.study_check} style={styles.check} />}</View>
          <Text style={styles.tip}>今日不再提醒我</Text>
        </Pressable>
        <View style={styles.buttons}>
          <DialogButton text="拒绝" style={[styles.button, styles.plain]} textStyle={styles.plainText} onPress={() => close()} />
          <DialogButton text="打卡" style={[styles.button, styles.main]} textStyle={styles.mainText} onPress={punch} />
        </View>
      </View>
    </Panel>
  );
}

/**
 * `scaleSize` fits the card's width to the device, while the two buttons share the inner width
 * equally.
 */
const useStyles = createStyles({
  frame: {alignItems: 'center'},
  card: {alignItems: 'center', width: scaleSize(309), padding: 24, borderRadius: 14, backgroundColor: shades.surface},
  title: {fontSize: 17, fontWeight: '600', color: shades.text},
  name: {marginTop: 12, fontSize: 14, lineHeight: 20, textAlign: 'center', color: shades.quietText},
  choice: {flexDirection: 'row', alignItems: 'center', gap: 6, marginVertical: 18},
  box: {alignItems: 'center', justifyContent: 'center', width: 16, height: 16, borderWidth: 1, borderRadius: 4, borderColor: shade('#B7B7B7', '#7A7A7A')},
  check: {width: 12, height: 12, resizeMode: 'contain'},
  tip: {fontSize: 13, color: shades.quietText},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 12},
  button: {flex: 1, height: 42, borderRadius: 21},
  plain: {backgroundColor: shades.inset},
  plainText: {color: shade('#7A818D', '#D1D1D1')},
  main: {backgroundColor: shades.accent},
  mainText: {fontWeight: '600', color: '#FFFFFF'},
});
