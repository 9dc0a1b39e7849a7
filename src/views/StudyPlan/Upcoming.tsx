/*
 * Lists the papers of the entrance test and starts them, either one by one from the cards or
 * through the button at the foot. `from` steers the page: coming from 'Preview' the cards are
 * locked and the test may be skipped, otherwise a card opens its own paper. It is also passed on
 * when a paper is begun. If the school has no papers at all, the page sends the student to the
 * study plan and closes itself.
 */
import {useEffect} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useFresh} from '../../hooks/useFresh';
import {useInFront} from '../../hooks/useInFront';
import {useOnePress} from '../../hooks/useOnePress';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {navigate} from '../../navigation';
import {closeScreens} from '../../navigation/closeScreen';
import {Entry} from '../../services/questionEnums';
import {studyPlanExamApi, type PlacementExamEntry} from '../../services/studyPlanExamApi';
import {studyPlanHelpers} from '../../shared/study/studyPlanHelpers';
import {ExamIcon, Hint, StudentDefaultAvatar} from './studyPlanIcons';

/**
 * Numbers the papers by their place: index 0 gives '一', index 9 gives '十'. From the eleventh on
 * there is no numeral, and the card gets an empty string.
 */
const numerals = '一二三四五六七八九十';
/**
 * The `status` of a finished paper. Any other value counts as still to be done.
 */
const DONE = 2;

/** The entrance test: its papers tell the teachers where the student stands. */
export default function Upcoming() {
  const styles = useStyles();
  // After a paper the app comes back here without params, but only where the test was begun from the study plan.
  const {from = 'StudyPlan'} = useParams<'Upcoming'>();
  // True only when the student comes straight from the preview of his application. A missing
  // `from` counts as 'StudyPlan'.
  const isFirst = from === 'Preview';
  const papers = useRequest(() => studyPlanExamApi.getPlacementExamMock(), [], {quiet: true});
  useFresh(papers.reload);
  const {data} = papers;
  // An empty list counts, a list not yet read does not: `undefined === 0` is false, so nobody is
  // sent on while the page loads. The hook has to stay on the left of `&&`, where it runs at each
  // render. Waiting until the page is in front keeps it from navigating while another one covers
  // it.
  const hasNothing = useInFront() && data?.length === 0;
  useEffect(() => {
    if (!hasNothing) return;
    // Goes on first and closes this page afterwards.
    navigate('StudyPlan');
    // Who goes back would only be sent on again.
    closeScreens(['Upcoming']);
  }, [hasNothing]);

  // A paper without a subject is opened with 0.
  const open = (id: number, subjectID?: number) => navigate('DoQuestion', {id, subjectID: subjectID ?? 0, entry: Entry.StudyTest, studyTestFrom: from});
  // Has to stay above the early return below, since React wants the same hooks in the same order
  // at each render.
  const skip = useOnePress(() => studyPlanHelpers.jumpOver(true));
  // From here on `data` is a list, though perhaps an empty one, for the render before the effect
  // above leads away.
  if (!data) return <LoadState {...papers} title="入学检测" />;

  // False, and so no foot, once each paper is done or the list is empty. With the statuses 2 and 0
  // the bar stays; with 2 and 2 it goes.
  const bar = data.some(({status}) => status !== DONE) && (
    <View style={styles.bar}>
      {isFirst && (
        <Touchable style={styles.skip} onPress={skip.press}>
          <Text style={styles.skipText}>跳过</Text>
        </Touchable>
      )}
      <WideButton label="开始做题" style={styles.start} onPress={() => studyPlanHelpers.getUnTestedPlacementExamMock(from)} />
    </View>
  );
  return (
    <Page title="入学检测" foot={bar}>
      <View style={styles.greeting}>
        <StudentDefaultAvatar width={32} height={32} />
        <Text style={styles.text}>亲爱的学员</Text>
      </View>
      <Text role="heading" style={styles.headline}>
        我们将根据您的答题情况为您安排更好的学习课程~
      </Text>
      <Text style={styles.quiet}>为了更好了解您的学习基础，为您制定更适合的计划，我们为您准备了一些题目.</Text>
      {data.map((paper, index) => (
        <PaperCard key={paper.id} paper={paper} place={numerals[index] ?? ''} isFirst={isFirst} onPress={() => open(paper.id, paper.subjectID)} />
      ))}
      <View style={styles.hint}>
        <View style={styles.sign}>
          <Hint width={10} height={10} />
        </View>
        <Text style={[styles.quiet, styles.hintText]}>提示：请您在做题时，不要凭直觉或猜测，不会的题目可直接跳过</Text>
      </View>
    </Page>
  );
}

interface CardProps {
  paper: PlacementExamEntry;
  /**
   * The numeral of the paper, or an empty string past the tenth.
   */
  place: string;
  /** Right after the application the school chooses the order, and tells no scores. */
  isFirst: boolean;
  /**
   * Not called for a finished paper nor while `isFirst` holds, as the card is disabled then.
   */
  onPress: () => void;
}

/**
 * A missing number of questions or score is shown as 0.
 */
function PaperCard({paper: {name, questionNum = 0, score = 0, status}, place, isFirst, onPress}: CardProps) {
  const styles = useStyles();
  // Finished and not `isFirst`, a second paper with 10 questions and 80 points reads '试卷二 共10道题
  // 分数：80分' and bears the tick. With `isFirst` the same paper ends after '题' and has no tick.
  const isDone = status === DONE;
  return (
    <Touchable disabled={isDone || isFirst} style={styles.card} onPress={onPress}>
      <View>
        <ExamIcon width={32} height={32} />
        {isDone && !isFirst && <Icon type="Ionicons" name="checkmark-circle" aria-label="已完成" style={styles.mark} />}
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.quiet}>
          {`试卷${place} 共${questionNum}道题`}
          {isDone && !isFirst && `  分数：${score}分`}
        </Text>
      </View>
    </Touchable>
  );
}

const useStyles = createStyles({
  greeting: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {fontSize: 14, lineHeight: 20, color: shades.text},
  headline: {fontSize: 20, lineHeight: 29, fontWeight: '600', color: shades.text},
  quiet: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  hint: {flexDirection: 'row', gap: 4},
  sign: {marginTop: 4},
  hintText: {flex: 1},
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 84, paddingHorizontal: 16, borderRadius: 12, backgroundColor: shades.surface},
  mark: {position: 'absolute', right: -4, bottom: -4, fontSize: 16, color: shades.right},
  words: {flex: 1, gap: 4},
  name: {fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  bar: {flexDirection: 'row', gap: 16},
  skip: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 48, borderRadius: 24, backgroundColor: shades.inset},
  skipText: {fontSize: 16, color: shades.quietText},
  start: {flex: 1},
});
