/*
 * Shows the planned phases class by class, with the paper that belongs to a class, and offers one
 * way onward at the foot. The book comes from `getStudyPhaseList` and is handed to `useFresh` for
 * reading again. The params decide which button is shown, but `joinPlan` reads the status anew
 * before it chooses a page. `ClassCard` draws a class and leaves its paper to `PaperChip`, which
 * opens the details.
 */
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles, shade, useShade} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {navigate} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {studyPlanApi} from '../../services/studyPlanApi';
import type {StudyPlanBookInfo} from '../../services/studyPlanRecords';
import {Toast} from '../../utils/Toast';
import {openAgreements} from './agreements/openAgreements';
import {AGREEMENT, kindOf, stateOf} from './agreements/states';
import {blueHeader} from './application/blueHeader';
import {readStatus} from './readStatus';

/**
 * The `status` at which the plan can be opened. It goes before joining: with `status` 8 and
 * `appendStatus` 1 only the button that opens the plan is shown.
 */
const PUBLISHED = 8;
type BookClass = StudyPlanBookInfo['list'][number];
/**
 * Stands in until the first answer is there, so that the code below needs no check of its own.
 */
const none: StudyPlanBookInfo = {list: [], nickname: '', studyPlanPublishTime: ''};

/** What the teachers have planned for each class of the student. */
export default function StudyPlanBook() {
  const styles = useStyles();
  const {status, appendStatus} = useParams<'StudyPlanBook'>();
  const book = useRequest(() => studyPlanApi.getStudyPhaseList(), [], {quietLater: true});
  useFresh(book.reload);
  const {data = none} = book;
  // An answer may lack its list; it then counts as an empty book.
  const {list = []} = data;
  // Goes by the params with which the page was opened, so it can be out of date. It chooses the
  // button and the words on the cards, not where `joinPlan` leads.
  const isJoining = appendStatus === 1 || appendStatus === 2;

  // Three ways, by the status read just now: 2 leads to making the plan, 1 to the agreements, and
  // anything else to the start, which gets the whole answer along.
  const joinPlan = async () => {
    const here = fromHere();
    // He may have agreed, signed or applied since the book was opened.
    const now = await readStatus();
    if (now.appendStatus === 2) return here.navigate('MakeStudyPlan', {status: now.status, appendStatus: 2});
    if (now.appendStatus !== 1) return here.navigate('StartPlan', {dataStatus: now});
    // The other two ways go through `here`; this one does not, so it has to ask first whether the
    // student is still on this page.
    if (here.isHere()) await openAgreements(now.unAgreedArticleList, now);
  };
  // The plan is shown only after the school has opened it. If that fails, the student stays here
  // and reads why.
  const openPlan = async () => {
    const here = fromHere();
    try {
      await studyPlanApi.openStudyPlan();
      here.navigate('StudyPlan');
    } catch (failure) {
      Toast.showError(failure, 'top');
    }
  };

  return (
    <Page
      title="学习计划书"
      header={blueHeader}
      action={
        // It greets the student by the name in the book.
        book.data && (
          <Touchable style={styles.letter} onPress={() => navigate('Letter', {list: data})}>
            <Text style={styles.letterText}>信件</Text>
          </Touchable>
        )
      }
      foot={
        (status === PUBLISHED && <WideButton label="开启我的学习计划" onPress={openPlan} />) ||
        (isJoining && <WideButton label="追加申请新班级学习计划" onPress={joinPlan} />)
      }
    >
      {!list.length && (
        // With its own words an empty book stays one when a newer answer gets lost.
        <LoadState {...book}>
          <EmptyTip text="暂无数据" />
        </LoadState>
      )}
      {list.map((each) => (
        <ClassCard key={each.classroomID} info={each} isJoining={isJoining} />
      ))}
    </Page>
  );
}

/**
 * The phases are numbered from 1 in the order of the list, and the first has colours of its own. A
 * class without phases shows a text instead: how to apply if the student is joining, otherwise
 * that he should wait.
 */
function ClassCard({info, isJoining}: {info: BookClass; isJoining: boolean}) {
  const styles = useStyles();
  const {classroomName, studyPhaseList} = info;
  // `Boolean` matters for the chip: a `status` of 0 would itself be drawn as a child of the card,
  // and React Native takes no bare number outside a `Text`. Without a status there is no chip.
  return (
    <Card style={styles.card}>
      <Text role="heading" style={styles.name}>
        {classroomName}
      </Text>
      {Boolean(info.status) && <PaperChip info={info} />}
      {(studyPhaseList ?? []).map(({date, remark}, index) => (
        <View key={index} style={styles.phase}>
          <Text style={[styles.number, index === 0 && styles.first]}>{index + 1}</Text>
          <View style={styles.words}>
            <Text style={[styles.date, index === 0 && styles.firstText]}>{date}</Text>
            <Text style={styles.remark}>{remark}</Text>
          </View>
        </View>
      ))}
      {!studyPhaseList?.length && (
        <Text style={styles.remark}>
          {isJoining ? '您已加入新班级\n点击按钮' : '学习阶段制定中\n请耐心等待老师发布哦~'}
          {isJoining && <Text style={styles.join}>追加新班级学习计划</Text>}
        </Text>
      )}
    </Card>
  );
}

/** The agreement or insurance of the class. */
function PaperChip({info: {classroomID, classroomName, type, title = kindOf(type), status}}: {info: BookClass}) {
  // The default of `title` calls `kindOf(type)`, so `type` has to stay before `title` in the
  // pattern above: a default can read only what is already bound.
  const styles = useStyles();
  // May find no state. The chip then shows the title without a word after it, and still opens the
  // details.
  const state = stateOf({type, status});
  // The fallback lets the hook run at each render, with a state or without one.
  const colour = useShade(state?.colour ?? shades.softText);
  // Passes on the title as shown, so a paper without one is named by its kind on the next page,
  // too.
  const open = () =>
    navigate('AgreementOrPolicyDetails', {
      headerTitle: type === AGREEMENT ? '协议详情' : '保单详情',
      item: {classroomID, type, title, classroomName},
    });
  return (
    <Touchable style={styles.chip} onPress={open}>
      <Text numberOfLines={1} style={styles.chipText}>
        {`✓ ${title}\u00A0\u00A0 `}
        <Text style={{color: colour}}>{state?.word}</Text>
        {' ›'}
      </Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  letter: {justifyContent: 'center', height: '100%', paddingHorizontal: 16},
  letterText: {fontSize: 15, color: 'white'},
  card: {gap: 14},
  name: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  chip: {alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 12, borderRadius: 8, backgroundColor: shades.inset},
  chipText: {fontSize: 13, lineHeight: 32, color: shades.softText},
  phase: {flexDirection: 'row', gap: 12},
  number: {width: 24, height: 24, fontSize: 13, lineHeight: 24, fontWeight: '600', textAlign: 'center', borderRadius: 12, overflow: 'hidden', color: shades.accentText, backgroundColor: shades.paleAccent},
  first: {color: shade('#7D5A22', '#F2D9A8'), backgroundColor: shade('#FFE9C4', '#4A4030')},
  words: {flex: 1, gap: 4},
  date: {fontSize: 14, lineHeight: 24, fontWeight: '500', color: shades.text},
  firstText: {color: shade('#7D5A22', '#F2D9A8')},
  remark: {fontSize: 13, lineHeight: 20, color: shades.softText},
  join: {color: shades.accentText},
});
