/*
 * Leads the student through two steps on one page, first his particulars and then his hours of
 * study, and ends at the preview. The answers read into `saved` feed `useParticulars`, which hands
 * its saves to `saves`; the setting with the hours is read apart, when the first step is passed.
 * The button at the foot drives it all: it names what is missing, or sends what got lost, reads
 * the setting anew and only then moves on.
 */
import {useEffect, useState} from 'react';
import {Keyboard, Text, View} from 'react-native';

import {BackArrow} from '../../components/BackArrow';
import {createStyles, shade} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {hideWheelPicker} from '../../components/Wheel';
import {WideButton} from '../../components/WideButton';
import {useBackKey} from '../../hooks/useBackKey';
import {useKeyboardShown} from '../../hooks/useKeyboardShown';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goBack} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {studyPlanApi} from '../../services/studyPlanApi';
import {noSetting, studyPlanSettingApi, type StudySetting} from '../../services/studyPlanSettingApi';
import {harmless} from '../../utils/harmless';
import {Toast} from '../../utils/Toast';
import {Notice} from './application/Cell';
import {missingParticular, missingTime} from './application/missing';
import {ParticularsForm} from './application/ParticularsForm';
import {timesOf, TimesForm} from './application/TimesForm';
import {useParticulars} from './application/useParticulars';
import {useSaves} from './application/useSaves';

const intro = {
  1: '亲爱的Pelimor学员，请认真填写一下信息，我们将根据您的情况为您定制完整的学习计划方案',
  2: '亲爱的Pelimor学员，请认真填写您每天的学习时长，我们将会根据您的时间安排学习课程~',
};

/** What a plan must fit. Each answer is saved as it is given; the preview hands all of them in. */
export default function StudyPlanApplication() {
  const styles = useStyles();
  // Neither value is looked at here: both are handed on to `useSaves` and to the preview.
  const {status, appendStatus} = useParams<'StudyPlanApplication'>();
  const [stepNum, setStepNum] = useState<1 | 2>(1);
  // Who has never answered may get no record at all.
  const saved = useRequest(async () => (await studyPlanApi.preparationExamInfo()) ?? {}, [], {quiet: true});
  // Undefined until `readSetting` has run once, which `goOn` waits for before it shows the second
  // step.
  const [held, setSetting] = useState<StudySetting>();
  // Undefined until a time is chosen here, so that `??` lets the read one through. With '08:00'
  // read and '09:00' chosen, `setting` keeps saying '09:00', even after another read has brought
  // '08:00' again.
  const [alertTime, setAlertTime] = useState<string>();
  // Like the answers of the first page: whatever is read meanwhile, what the student has said lies over it.
  const setting = held && {...held, AlertTime: alertTime ?? held.AlertTime};
  // The fresh setting is returned as well as stored, because the state shows it only at the next
  // render and `goOn` has to judge it at once. No record becomes `noSetting`.
  const readSetting = async () => {
    const fresh = (await studyPlanSettingApi.getUserStudySetting()) ?? noSetting;
    setSetting(fresh);
    return fresh;
  };
  // This callback reads both sources again, but the hours only if they have been read before: on
  // the first step there may be nothing to renew.
  const saves = useSaves({status, appendStatus}, async () => {
    await saved.reload();
    if (setting) await readSetting();
  });
  const particulars = useParticulars(saved.data, saves.submitSave);
  // The effect does nothing but return `hideWheelPicker` as its cleanup, so the picker is hidden
  // when the page goes, not when it comes.
  useEffect(() => hideWheelPicker, []);
  const isTyping = useKeyboardShown(particulars.saveTyped);

  // What has been typed is saved before anything else, since leaving the page would take the form
  // away with it.
  const clickBack = () => {
    particulars.saveTyped();
    if (stepNum === 2) setStepNum(1);
    else goBack();
  };
  // On the second step the key does the same as the arrow and leads to the first one; on the first
  // step it is not taken here.
  useBackKey(() => {
    if (stepNum === 1) return false;
    clickBack();
    return true;
  });

  // The particulars are checked on both steps, the hours only on the second and only once no
  // particular is missing. So the first step can be passed while the hours are still open.
  const missing =
    missingParticular(particulars.answers, particulars.subjects.length > 0) ?? (stepNum === 2 ? missingTime(timesOf(setting)) : undefined);
  const ask = (text: string) => Toast.show({text, position: 'top', type: 'danger'});
  const goOn = async () => {
    if (missing) return ask(missing);
    Keyboard.dismiss();
    // Taken before the first wait, as the student may have gone elsewhere by the time the answers
    // are in.
    const here = fromHere();
    const hasAll = await saves.sendLost();
    // What follows goes by what the school holds: the hours are those of its subjects, and the preview hands in its answers.
    if (!hasAll) return;
    // Its result is not looked at: a failure goes to `harmless`, and the reading below follows all
    // the same.
    if (stepNum === 1) await saves.inOrder(() => studyPlanSettingApi.updateStudentInfo({key: 'idCard', idCard: particulars.answers.idCard})).catch(harmless);
    const read = await saves.inOrder(readSetting);
    if (!read) return;
    if (stepNum === 1) return setStepNum(2);
    // A subject that was chosen meanwhile, here or on another device, has no hours yet.
    const open = missingTime(timesOf(read.answer));
    // Judged by the answer just read. `setting` and `missing` in this function still belong to the
    // render in which the button was pressed.
    if (open) ask(open);
    else here.navigate('Preview', {status, appendStatus});
  };

  // Dimmed, but still to be pressed: the press is what tells the student what is missing. '预览'
  // appears only when the second step is complete.
  const button = <WideButton label={stepNum === 2 && !missing ? '预览' : '下一步'} style={missing ? styles.dimmed : undefined} onPress={goOn} />;
  return (
    <Page title="学习计划申请" header={{leftComponent: <BackArrow onPress={clickBack} />}} foot={!isTyping && saved.data && button}>
      <View style={styles.steps}>
        <Text style={[styles.step, stepNum === 1 && styles.now]}>01.学籍信息</Text>
        <Text style={[styles.step, stepNum === 2 && styles.now]}>02.学习时间</Text>
      </View>
      <Notice>{intro[stepNum]}</Notice>
      {!saved.data ? (
        <LoadState {...saved} />
      ) : stepNum === 1 ? (
        <ParticularsForm particulars={particulars} />
      ) : (
        <TimesForm setting={setting} onChange={setSetting} onTime={setAlertTime} saves={saves} reload={() => saves.inOrder(readSetting)} />
      )}
    </Page>
  );
}

const useStyles = createStyles({
  steps: {flexDirection: 'row', overflow: 'hidden', borderRadius: 10, backgroundColor: shades.surface},
  step: {flex: 1, fontSize: 14, lineHeight: 40, textAlign: 'center', color: shades.quietText},
  now: {fontWeight: '500', color: 'white', backgroundColor: shades.accent},
  dimmed: {backgroundColor: shade('#A3BDFC', '#3D7EFF99')},
});
