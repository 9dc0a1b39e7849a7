/*
 * Draws the second page: the reminder's time, the service the student cares about most and the
 * hours for each exam. It all comes from `setting`, which the parent owns. Service and hours are
 * written into it through `onChange` only after the school has kept them, while the time shows at
 * once through `onTime` and is taken back if refused. `timesOf` gives the same setting in the
 * shape that `missingTime` checks.
 */
import {Text} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {openWheelPicker} from '../../../components/Wheel';
import {useTapGate} from '../../../hooks/useTapGate';
import {navigate} from '../../../navigation';
import {studyPlanSettingApi, type ExamStudyHour, type StudySetting} from '../../../services/studyPlanSettingApi';
import {Toast} from '../../../utils/Toast';
import {ChoiceCell} from './Cell';
import type {StudyTimes} from './missing';
import {dayHoursOf, hasHours, hoursText} from './options';
import {serviceOptions} from './serviceOptions';
import type {useSaves} from './useSaves';

const twoDigits = (count: number) => Array.from({length: count}, (_, number) => String(number).padStart(2, '0'));
/**
 * Each hour carries its own sixty minutes, from '00' to '59', so the second wheel hangs on the
 * first.
 */
const clock = twoDigits(24).map((hour) => ({[hour]: twoDigits(60)}));

/**
 * An id that is absent or not in the list gives "", which `missingTime` takes for no answer; 3
 * gives 督学服务.
 */
const serviceTitle = (id?: number): string => serviceOptions.find((service) => service.id === id)?.title ?? '';
export const timesOf = (setting?: StudySetting): StudyTimes => ({
  alertTime: setting?.AlertTime ?? '',
  service: serviceTitle(setting?.serviceOption),
  exams: (setting?.StudyHour ?? []).map((exam) => ({examName: exam.examName, days: dayHoursOf(exam)})),
});

interface Props {
  setting?: StudySetting;
  /**
   * Takes a function of the current setting, so an answer that arrives late changes its own fields
   * and leaves newer ones alone.
   */
  onChange: (change: (setting: StudySetting | undefined) => StudySetting | undefined) => void;
  /** The reminder's time; without one that of the school shows. */
  onTime: (time?: string) => void;
  saves: ReturnType<typeof useSaves>;
  /** Reads what the school holds. */
  reload: () => Promise<unknown>;
}

/** When the student studies, and what he cares about most. */
export function TimesForm({setting, onChange, onTime, saves: {submitSave, inOrder}, reload}: Props) {
  const styles = useStyles();
  const tap = useTapGate((open: () => void) => open(), 500);
  // Before a setting has been read there is nothing to change, and undefined stays undefined.
  const show = (fields: Partial<StudySetting>) => onChange((current) => current && {...current, ...fields});
  const {alertTime, service} = timesOf(setting);

  const chooseTime = () =>
    openWheelPicker({
      data: clock,
      selected: alertTime.split(':'),
      onConfirm: (names) => {
        // '08' and '00' become "08:00", the form that `split` takes apart again when the wheel
        // opens.
        const time = names.join(':');
        onTime(time);
        // Because the time already shows, it brings a way to take it off. That also makes
        // `submitSave` remember it for sending again if it gets lost.
        void submitSave('alertTime', time, () => onTime());
      },
    });
  const chooseService = () =>
    navigate('SelectedService', {
      type: 1,
      // 0 is the id of no service, so nothing is marked as chosen.
      serviceID: () => setting?.serviceOption ?? 0,
      emitData: ({serviceID}) =>
        void submitSave('serviceOption', serviceID).then((isKept) => {
          // Nothing was shown ahead, so a refused or lost service leaves the former one standing
          // with nothing to undo.
          if (!isKept) return;
          // Shown before the reload, so the new service stands there while the school is being
          // read, and stays if that read fails.
          show({serviceOption: serviceID});
          reload().catch(Toast.showError);
        }),
    });
  const chooseHours = (exam: ExamStudyHour) =>
    navigate('SelectStudyTime', {
      dayHours: dayHoursOf(exam),
      examID: exam.exam_id,
      // The hours queue with the other saves. They are merged into the exam with the same id
      // alone, and only if the school kept them; a failure shows as a toast.
      emitData: (hours) =>
        void inOrder(() => studyPlanSettingApi.updateStudyHour(hours)).then(
          (kept) =>
            kept &&
            onChange(
              (current) =>
                current && {...current, StudyHour: current.StudyHour?.map((each) => (each.exam_id === exam.exam_id ? {...each, ...hours} : each))},
            ),
          Toast.showError,
        ),
    });

  return (
    <>
      <Card>
        <ChoiceCell title="学习提醒(有学习任务的当天)" value={alertTime} onPress={() => tap(chooseTime)} />
      </Card>
      <Card>
        <ChoiceCell title="报班后您最关注的服务（只选一个最关注的）" value={service} onPress={chooseService} />
      </Card>
      {(setting?.StudyHour ?? []).map((exam) => {
        // One day above 0 brings chips for all seven days, those at 0 included; with none the cell
        // shows its hint.
        const days = dayHoursOf(exam);
        return (
          <Card key={exam.exam_id}>
            <Text role="heading" style={styles.exam}>
              {exam.examName}
            </Text>
            <ChoiceCell title="选择学习时间" chips={hasHours(days) ? days.map(hoursText) : []} onPress={() => chooseHours(exam)} />
          </Card>
        );
      })}
    </>
  );
}

const useStyles = createStyles({exam: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text}});
