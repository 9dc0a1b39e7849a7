/*
 * Shows the score, the counts and the advice for one handed-in paper. The route parameters choose
 * the summary request, and its recordInfo feeds the blocks on the page as well as the wrong count
 * in the bottom bar. Until recordInfo exists the figures read "-" and the advice gives way to the
 * loading or error state, which gets the whole request so that it can offer another try. A second,
 * separate request looks for the next placement paper and matters to the bottom bar alone.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade, useShade} from '../../../components/createStyles';
import DashLine from '../../../components/DashLine';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {ExamType} from '../../../services/examEnums';
import {Entry} from '../../../services/questionEnums';
import {studyPlanExamApi} from '../../../services/studyPlanExamApi';
import {tikuApi} from '../../../services/tikuApi';
import type {RecordSummary} from '../../../services/tikuRecords';
import {useWayBack} from '../useWayBack';
import {bandPercentage, beatPercentage, getRankText, getRightProgressText} from './bands';
import {BeatBar} from './BeatBar';
import {Rank} from './Rank';
import {TranscriptBottomBar} from './TranscriptBottomBar';
import {WrongDistribution} from './WrongDistribution';

/** The result of a handed-in paper. Nothing is claimed before the school has answered. */
export default function Transcript() {
  const styles = useStyles();
  // The defaults come before the spread, so a parameter that is left out of the route falls back
  // to 0 or to a model paper, while one that is passed wins.
  const params = {examId: 0, recordId: 0, type: ExamType.ModelPaper, subjectID: 0, ...useParams<'Transcript'>()};
  const {type, examId, recordId, entry, subjectID, fromContinueLearning} = params;
  useWayBack({isReopened: fromContinueLearning, subjectID});

  // Homework and mock exams have separate summary calls that take the same arguments. All three
  // values used inside are listed as dependencies, so another paper or record does not keep the
  // earlier report.
  const summary = useRequest(() => {
    const ask = type === ExamType.Homework ? tikuApi.getHomeworkSummary : tikuApi.getExamMockSummary;
    return ask({id: examId, recordID: recordId});
  }, [type, examId, recordId]);
  // Asked only when the paper was part of a placement test; for other entries the bottom bar never
  // looks at this result. It runs beside the summary, so a failure of one leaves the other usable.
  const untested = useRequest(() => studyPlanExamApi.getUnTestedPlacementExamMock(), [], {enabled: entry === Entry.StudyTest, quiet: true});
  const report = summary.data;
  const recordInfo = report?.recordInfo;
  // Both shades are read through hooks, so these calls have to stay unconditional and in this
  // order.
  const sky = [useShade(shade('#CFE0FF', '#2C3F66')), useShade(shades.page)] as const;

  // The assertion on report holds because recordInfo is read from it: where recordInfo is present,
  // report is too.
  return (
    <Page
      title="成绩单"
      foot={<TranscriptBottomBar params={params} untested={untested} wrongQuestion={recordInfo?.wrongQuestion} />}
    >
      <View style={styles.top}>
        <LinearGradient colors={sky} style={StyleSheet.absoluteFill} />
        <Rank winRatio={recordInfo?.winRatio} />
        <Text style={styles.caption}>
          得分 <Text style={styles.score}>{recordInfo?.score ?? '-'}</Text> 分
        </Text>
        <BeatBar winRatio={recordInfo?.winRatio} />
      </View>
      <Counts recordInfo={recordInfo} />
      {recordInfo ? <Advice {...report!} /> : <LoadState {...summary} />}
    </Page>
  );
}

/**
 * Takes the record as optional so that the card keeps its layout while the summary is loading. The
 * fallback uses ??, so a real count of 0 is shown as 0 and only a missing one as "-".
 */
function Counts({recordInfo}: {recordInfo?: RecordSummary['recordInfo']}) {
  const styles = useStyles();
  // Compared with undefined further down because 0 is a valid share: it has to read "0.00%" and
  // not "-".
  const winRatio = recordInfo?.winRatio;
  return (
    <Card>
      <View style={styles.counts}>
        <Text style={[styles.label, styles.cell]}>
          总题数 <Text style={[styles.count, styles.all]}>{recordInfo?.countQuestion ?? '-'}</Text>
        </Text>
        <View style={styles.separator} />
        <Text style={[styles.label, styles.cell]}>
          正确 <Text style={[styles.count, styles.right]}>{recordInfo?.rightQuestion ?? '-'}</Text>
        </Text>
        <Text style={[styles.label, styles.cell]}>
          错误 <Text style={[styles.count, styles.wrong]}>{recordInfo?.wrongQuestion ?? '-'}</Text>
        </Text>
      </View>
      <Dashes />
      <Text style={styles.beat}>
        得分击败 <Text style={[styles.count, styles.right]}>{winRatio === undefined ? '-' : `${beatPercentage(winRatio)}%`}</Text>{' '}
        的全国学员,加油！
      </Text>
    </Card>
  );
}

/**
 * Rendered only once recordInfo exists, so unlike the counts it needs no placeholders.
 */
function Advice({recordInfo, wrongSectionList}: RecordSummary) {
  const styles = useStyles();
  // The rounded percentage picks both the word and the advice, so the two come from the same band.
  // A ratio of 0.7 gives 70 and with it "偏中等" and the middle advice.
  const percentage = bandPercentage(recordInfo.winRatio ?? 0);
  return (
    <Card>
      <Text style={styles.tag}>{`您目前的得分：${getRightProgressText(percentage)}`}</Text>
      <Text style={styles.advice}>{getRankText(percentage)}</Text>
      <Dashes />
      <WrongDistribution recordInfo={recordInfo} wrongSections={wrongSectionList ?? []} />
    </Card>
  );
}

/**
 * The line is drawn 1000 wide, more than a card usually has, and the wrapper's hidden overflow
 * cuts it to the card's width.
 */
function Dashes() {
  const styles = useStyles();
  return (
    <View style={styles.dashes}>
      <DashLine sWidth={1000} cell={4} />
    </View>
  );
}

/**
 * The top block's margin of -16 carries the gradient past the content's edge on three sides, and
 * marginBottom 0 keeps it off the card below. Its paddingTop of 16 puts the content back in place.
 */
const useStyles = createStyles({
  top: {alignItems: 'center', gap: 12, overflow: 'hidden', margin: -16, marginBottom: 0, paddingTop: 16, paddingBottom: 16},
  caption: {fontSize: 15, color: shades.text},
  score: {fontSize: 44, lineHeight: 52, fontWeight: '700', fontVariant: ['tabular-nums'], color: shades.accentText},
  counts: {flexDirection: 'row', alignItems: 'center'},
  cell: {flex: 1, textAlign: 'center'},
  separator: {width: 1, height: 14, backgroundColor: shades.line},
  label: {fontSize: 14, color: shades.text},
  count: {fontSize: 20, lineHeight: 26, fontWeight: '600', fontVariant: ['tabular-nums']},
  all: {color: shades.accentText},
  right: {color: '#0BC726'},
  wrong: {color: '#F75345'},
  beat: {fontSize: 14, textAlign: 'center', color: shades.text},
  dashes: {overflow: 'hidden', marginVertical: 14},
  tag: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderRadius: 13,
    fontSize: 13,
    lineHeight: 26,
    fontWeight: '500',
    color: shades.accentText,
    backgroundColor: shades.paleAccent,
  },
  advice: {marginTop: 12, fontSize: 14, lineHeight: 23, color: shades.text},
});
