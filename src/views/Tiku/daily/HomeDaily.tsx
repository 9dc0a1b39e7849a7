/*
 * Home of the daily practice: the student picks a day and a subject, sees how that day stands and
 * starts, makes up or looks back at it. Data comes in two steps, first the exam's subjects and
 * then the status of the chosen day and subject, and the second waits for the first. The status
 * feeds CheckIn, Reminder, Rates and MainButton. It is read again when the student returns or logs
 * in, and a subject chosen on another screen arrives as an app event.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Loading from '../../../components/loading';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useBackInApp} from '../../../hooks/useFresh';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {useReturn} from '../../../hooks/useReturn';
import {useStatusBar} from '../../../hooks/useStatusBar';
import {useChoiceFromToday, useToday} from '../../../hooks/useToday';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import {questionDayApi} from '../../../services/questionDayApi';
import {Entry} from '../../../services/questionEnums';
import type {DailyPracticeStatus, DailySubject} from '../../../services/tikuRecords';
import {useAppEvent} from '../../../utils/events';
import type {HomeDailyParams} from '../params';
import {AccuracyRate} from './AccuracyRate';
import {DAILY_SKY, DailyCard, dailyHeader} from './DailyCard';
import {DayRow} from './DayRow';
import {dailyName, generateSevenDaysData, percentOf} from './days';
import {Reminder} from './Reminder';
import {subjectsMeanwhile} from './subjects';
import {useDailyExam} from './useDailyExam';

/** The school keeps nothing of such a day yet. */
const untouched: DailyPracticeStatus = {isAdd: false, setRemind: '', person: 0, isFinish: 0, rightRate: '', avgRightRate: ''};

/** Ten questions a day: today's, and what was missed in the last week. */
export default function HomeDaily() {
  // An examId of 0 stands for no exam known yet, and the subjects aren't requested for it. When
  // the real one comes, the key changes and DailyPractice starts afresh.
  const {examId = 0, simpleName = ''} = useDailyExam(useParams<'HomeDaily'>());
  // A link may lead back here with another exam, which has its own subjects.
  return <DailyPractice key={examId} examId={examId} simpleName={simpleName} />;
}

function DailyPractice({examId, simpleName}: Required<HomeDailyParams>) {
  const styles = useStyles();
  const now = useToday();
  // Must have the same form as the `params` of the days, because it is compared with them to tell
  // today from a day to make up.
  const today = dailyName(now);
  const days = generateSevenDaysData(now);
  const [selected, select] = useChoiceFromToday(dailyName);
  // The page may stay open until the chosen day has left the row.
  const day = days.some(({params}) => params === selected) ? selected : today;
  // Stays undefined until the student picks one; until then the first subject of the list counts.
  const [chosen, choose] = useState<DailySubject>();
  useStatusBar('light-content');

  const subjects = useRequest(() => questionDayApi.getExamSubject({cid: examId}), [examId], {enabled: examId > 0, quiet: true});
  const subject = chosen ?? subjects.data?.[0];
  // A 0 means there is no subject, and the buttons below then don't navigate.
  const subjectID = subject?.subject_id ?? 0;
  // Waits for the subjects, as the request needs the id of one. An empty answer becomes
  // `untouched`, so a day without a record still shows a start button, while a failed request
  // stays an error.
  const status = useRequest(async () => (await questionDayApi.isAddRecord({examId, day, subjectId: subjectID})) ?? untouched, [examId, day, subjectID], {
    enabled: subjects.data !== undefined,
    quiet: true,
  });
  // The day may have been finished since the last answer that came.
  const known = status.error ? undefined : status.data;
  // Picks the step that failed. If the subjects are missing, reading the status would be no use,
  // and once they arrive it is enabled by itself. In all other cases only the status is read.
  const readAnew = () => (subjects.error ? subjects : status).reload();
  useReturn(readAnew);
  // Another app changes nothing here, but the line may be back.
  useBackInApp(() => (subjects.error || status.error) && readAnew());
  // A link may have opened the practice of another exam above this one.
  useAppEvent('ChoosedSubject', (next) => {
    // Both lists are needed, since subjectsMeanwhile may hold subjects that this page's own
    // request doesn't have. Either may still be missing and then counts as empty.
    const own = [...(subjects.data ?? []), ...(subjectsMeanwhile(examId) ?? [])];
    // A subject of another exam is ignored. One that belongs here changes subjectID and with it
    // the key of the status request.
    if (own.some(({subject_id}) => subject_id === next.subject_id)) choose(next);
  });
  // The earlier choice is dropped first, so the page falls back to the first subject. The subjects
  // are awaited before the status, which builds on them.
  useAppEvent('Login', async () => {
    choose(undefined);
    await subjects.reload();
    await status.reload();
  });

  // There are two signs of waiting. With no usable status LoadState fills the card, and its
  // `loading` comes after the spread so that it also shows while the status request is still held
  // back. With a status on screen, a new reading only puts Loading over it.
  return (
    <Page title="每日一练" header={dailyHeader} style={styles.page}>
      <DayRow days={days} selected={day} onSelect={select} />
      <View style={styles.bar}>
        <CheckIn status={known} />
        <View style={styles.divider} />
        <Reminder examId={examId} status={known} reload={status.reload} />
      </View>
      <DailyCard>
        {subjects.error ? (
          <LoadState {...subjects} />
        ) : (
          <>
            <Touchable disabled={!subject} style={styles.subject} onPress={() => subject && navigate('ChooseSubject', {examId, subjectObject: subject})}>
              <Text style={styles.name}>{`${simpleName}·${subject?.subject_name ?? ''}`}</Text>
              <Text style={styles.change}>切换科目</Text>
            </Touchable>
            {known ? (
              <>
                <Rates status={known} />
                <MainButton
                  isFinish={known.isFinish === 1}
                  isToday={day === today}
                  onStart={() => subjectID && navigate('DoQuestion', {entry: Entry.QuestionDay, subjectID, examId, day})}
                  onResult={() => subjectID && navigate('DayGrade', {examId, subjectID, day})}
                />
              </>
            ) : (
              <View style={styles.unknown}>
                <LoadState {...status} loading={!status.error} />
              </View>
            )}
          </>
        )}
      </DailyCard>
      <Image source={ImageRes.user_pelimor_black} resizeMode="contain" style={styles.logo} />
      <Loading isVisible={known !== undefined && status.fetching} />
    </Page>
  );
}

/**
 * Three cases for the count: '--' while the status is unknown, a plain 0 when there are no days,
 * and the highlighted number otherwise. `untouched` has no totalDays and so ends up as 0.
 */
function CheckIn({status}: {status?: DailyPracticeStatus}) {
  const styles = useStyles();
  const {totalDays = 0, isAdd = false} = status ?? {};
  return (
    <View style={styles.checkIn}>
      <Image source={require('../image/checkIn.png') as number} style={styles.icon} />
      <View>
        <Text style={styles.days}>
          已累计<Text style={totalDays > 0 && styles.count}>{totalDays > 0 ? ` ${totalDays} ` : status ? '0' : '--'}</Text>天打卡
        </Text>
        {status && <Text style={styles.today}>{`今日${isAdd ? '已' : '未'}打卡`}</Text>}
      </View>
    </View>
  );
}

/**
 * The student's own rate counts as done only once the day is finished, whereas the average doesn't
 * depend on that and is always marked done.
 */
function Rates({status}: {status: DailyPracticeStatus}) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.rates}>
        <AccuracyRate label="正确率" color="#00E4B4" isDone={status.isFinish === 1} value={percentOf(status.rightRate)} />
        <AccuracyRate label="平均正确率" color="#EE9F46" isDone value={percentOf(status.avgRightRate)} />
      </View>
      <Text style={styles.people}>
        今日已有<Text style={styles.person}>{` ${status.person ?? 0} `}</Text>人打卡
      </Text>
    </>
  );
}

interface MainButtonProps {
  isFinish: boolean;
  isToday: boolean;
  /**
   * Returns unknown because the callers pass `subjectID && navigate(...)`, which may give back a
   * plain 0.
   */
  onStart: () => unknown;
  onResult: () => unknown;
}

/**
 * A finished day leads to its result, whichever day it is. An unfinished one leads to the
 * questions: today's reads 开始做题 on the accent colour, a past day's reads 去补卡 on a paler one.
 * Finished days keep only the border.
 */
function MainButton({isFinish, isToday, onStart, onResult}: MainButtonProps) {
  const styles = useStyles();
  const isMain = isToday && !isFinish;
  return (
    <Touchable style={[styles.button, isMain ? styles.main : !isFinish && styles.late]} onPress={isFinish ? onResult : onStart}>
      <Text style={[styles.label, isMain && styles.mainLabel]}>{isFinish ? '查看我的成绩' : isToday ? '开始做题' : '去补卡'}</Text>
    </Touchable>
  );
}

/**
 * Shared by DailyPractice and the three small components above. The logo's automatic top margin
 * takes up the free height, which pushes it to the bottom of a short page.
 */
const useStyles = createStyles({
  page: {gap: 16, backgroundColor: DAILY_SKY},
  bar: {flexDirection: 'row', alignItems: 'center', padding: 10, borderRadius: 12, backgroundColor: '#FFFFFF14'},
  divider: {width: 1, height: 32, backgroundColor: '#FFFFFF33'},
  checkIn: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 6},
  icon: {width: 26, height: 26},
  days: {fontSize: 13, lineHeight: 20, color: 'white'},
  count: {fontWeight: '600', color: '#FF9B1A'},
  today: {fontSize: 11, lineHeight: 16, color: '#C9D0E8'},
  subject: {flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  change: {
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: shades.accentText,
    backgroundColor: shades.paleAccent,
  },
  /** As high as what it stands for. */
  unknown: {minHeight: 240},
  rates: {flexDirection: 'row', justifyContent: 'space-around', marginTop: 24},
  people: {marginTop: 20, fontSize: 13, lineHeight: 18, textAlign: 'center', color: shades.softText},
  person: {fontWeight: '600', color: shade('#C9245D', '#FF8AB4')},
  button: {alignItems: 'center', justifyContent: 'center', height: 48, marginTop: 16, borderWidth: 1, borderRadius: 24, borderColor: shades.accent},
  main: {backgroundColor: shades.accent},
  late: {backgroundColor: shade('#DEE9FF', '#454B5A')},
  label: {fontSize: 16, fontWeight: '600', color: shade('#2F69DB', '#A3C0FF')},
  mainLabel: {color: 'white'},
  logo: {alignSelf: 'center', width: 100, height: 26, marginTop: 'auto', marginBottom: 34},
});
