/*
 * Shows the collected application for a last look and sends it. Two requests, the application and
 * the study settings, must both have data before the page draws anything but LoadState. Submitting
 * then runs in a fixed order: send, report success, close the earlier application pages, look for
 * an untested placement exam, open the page that follows from it and at last close the preview
 * itself. Fact and Identity only draw what the page hands them, apart from the avatar, which
 * Identity takes from the store.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import UserAvatar from '../../components/UserAvatar';
import {WideButton} from '../../components/WideButton';
import {useApp} from '../../hooks/useApp';
import {useParams} from '../../hooks/useParams';
import {together, useRequest} from '../../hooks/useRequest';
import {closeScreens} from '../../navigation/closeScreen';
import {fromHere} from '../../navigation/fromHere';
import {studyPlanApi} from '../../services/studyPlanApi';
import {studyPlanExamApi} from '../../services/studyPlanExamApi';
import {noSetting, studyPlanSettingApi} from '../../services/studyPlanSettingApi';
import {Toast} from '../../utils/Toast';
import {Chips} from './application/Cell';
import {maskedNumber} from './application/maskedNumber';
import {dayHoursOf, hoursText, labelOf, regionText} from './application/options';
import {chosenSubjects, storedChoice} from './application/subjects';
import {timesOf} from './application/TimesForm';
import {readStatus} from './readStatus';

const PAUSE = 500;
/** A class that joined later is on its way to a plan of its own. */
const JOINING = [1, 2, 5];
/**
 * Resolves after the given milliseconds and never rejects, so awaiting it needs no catch.
 */
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The whole application before it goes to the teachers. */
export default function Preview() {
  const styles = useStyles();
  const {appendStatus = 0} = useParams<'Preview'>();
  const application = useRequest(() => studyPlanApi.preparationExamInfo(), [], {quiet: true});
  // An empty answer is replaced by noSetting, since the check below takes missing data for a page
  // that is still loading and would never get past LoadState.
  const setting = useRequest(async () => (await studyPlanSettingApi.getUserStudySetting()) ?? noSetting, [], {quiet: true});
  // The hooks of this component stand above this return, because React needs the same hooks in the
  // same order on each render.
  if (!application.data || !setting.data) return <LoadState {...together(application, setting)} title="预览" />;

  const submit = async () => {
    // Taken before the first await, so that isHere() can tell afterwards whether the student is
    // still on the page where the submit began.
    const here = fromHere();
    try {
      await studyPlanApi.submitStudentInfo();
    } catch (failure) {
      // A failed submit ends here with every page still open, so the student can press the button
      // again.
      return Toast.showError(failure, 'top');
    }
    Toast.show({text: '提交成功', position: 'top'});
    // Nobody comes back to a page that still waits for the application, nor to this one.
    if (here.isHere()) closeScreens(['StudyPlanBook', 'MakeStudyPlan', 'StudyPlanApplication']);
    let waiting;
    try {
      // Asked after the submit has succeeded. An answer with an examMockID leads to Upcoming,
      // anything else to the plan pages.
      waiting = await studyPlanExamApi.getUnTestedPlacementExamMock();
    } catch {
      // The application is already sent at this point, so a failed lookup shows no error. It ends
      // the flow without opening another page, and the preview stays.
      return;
    }
    if (waiting?.examMockID) {
      here.navigate('Upcoming', {from: 'Preview'});
    } else {
      await wait(PAUSE);
      // The status is read anew here and handed over, as StartPlan draws from its route parameter.
      // For example, an appendStatus of 2 is in JOINING and opens StartPlan, while the default 0
      // is not and opens StudyPlan.
      if (JOINING.includes(appendStatus)) here.navigate('StartPlan', {dataStatus: await readStatus()});
      else here.navigate('StudyPlan');
    }
    // Comes after the navigation, so the next page is already asked for when this one is taken
    // away.
    closeScreens(['Preview']);
  };

  const {preparationExamInfo: exam = {}, studentInfo: student = {}} = application.data;
  // The label gets the words for accounting experience added further down, except where the stored
  // number is 0 or the label is empty. Then it is shown as it is.
  const work = labelOf('accountWorkYears', exam.accountWorkYears);
  // The two are treated differently when empty: a missing reminder time shows as two dashes, while
  // a missing service drops its whole row.
  const {alertTime, service} = timesOf(setting.data);
  return (
    <Page title="预览" foot={<WideButton label="提交" onPress={submit} />}>
      <Identity
        name={student.name}
        idCard={student.idCard}
        tags={[labelOf('educationLevelID', student.educationLevelID), student.majorName ?? ''].filter(Boolean)}
      />
      <Card style={styles.card}>
        <Fact title="备战经验" value={labelOf('preparationNum', exam.preparationNum)} />
        <Fact title="是否从事财会工作" value={work && Number(exam.accountWorkYears) !== 0 ? `${work} 会计工作经验` : work} />
        <Fact title="报考（备考）科目" chips={chosenSubjects(storedChoice(exam.preparationExamSubject)).map(({label}) => label)} />
        <Fact title="报考（备考）地区" value={regionText(exam.preparationCity)} />
        <Fact title="学习提醒(有学习任务的当天)" value={alertTime || '--'} />
        {Boolean(service) && <Fact title="报班后您最关注的服务" value={service} />}
      </Card>
      {(setting.data.StudyHour ?? []).map((hours) => (
        <Card key={hours.exam_id} style={styles.card}>
          <Text role="heading" style={styles.name}>
            {hours.examName}
          </Text>
          <Fact title="每周学习时间" chips={dayHoursOf(hours).map(hoursText)} />
        </Card>
      ))}
    </Page>
  );
}

/**
 * Chips win over the value whenever they are given. An empty array counts as given too, so the
 * fact then shows its title without falling back to the value.
 */
function Fact({title, value, chips}: {title: string; value?: string; chips?: string[]}) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{title}</Text>
      {chips ? <Chips words={chips} /> : <Text style={styles.value}>{value}</Text>}
    </View>
  );
}

/** The number shows in full until the student hides it. */
function Identity({name = '', idCard = '', tags}: {name?: string; idCard?: string; tags: string[]}) {
  const styles = useStyles();
  const avatar = useApp((app) => app.user.avatar);
  // Lives in this component alone: hiding changes what is drawn, not the stored number, and a
  // newly mounted card starts with the full number again.
  const [isMasked, setMasked] = useState(false);
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <UserAvatar avatar={avatar} style={styles.avatar} />
        <Text style={styles.name}>{name}</Text>
      </View>
      <Chips words={tags} />
      <View style={styles.row}>
        <View style={styles.number}>
          <Text style={styles.label}>身份证号：</Text>
          <Text style={styles.value}>{isMasked ? maskedNumber(idCard) : idCard}</Text>
        </View>
        <Touchable aria-label={isMasked ? '显示身份证号' : '隐藏身份证号'} hitSlop={12} onPress={() => setMasked(!isMasked)}>
          <Icon type="Ionicons" name={isMasked ? 'eye-off-outline' : 'eye-outline'} style={styles.eye} />
        </Touchable>
      </View>
    </Card>
  );
}

const useStyles = createStyles({
  card: {gap: 14},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10},
  avatar: {width: 36, height: 36, marginLeft: 0, borderRadius: 18},
  name: {flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  number: {flex: 1},
  eye: {fontSize: 22, color: shades.quietText},
  fact: {gap: 6},
  label: {fontSize: 13, lineHeight: 19, color: shades.quietText},
  value: {fontSize: 15, lineHeight: 22, color: shades.text},
});
