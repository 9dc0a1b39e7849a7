/*
 * Offers the next steps under a report, in one of two sets chosen by the entry. After an ordinary
 * paper these are reviewing it, practising the mistakes and sharing; after a placement paper they
 * depend on the request for the next untested paper, which the screen makes and hands down. The
 * buttons mostly navigate with the identifiers of the report, so the receiving screen can load the
 * same record.
 */
import {useRef} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {ShareDialog, type ShareDialogRef} from '../../../components/SocialShare';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useOnePress} from '../../../hooks/useOnePress';
import type {Read} from '../../../hooks/useRequest';
import {navigate, replace} from '../../../navigation';
import {ExamType} from '../../../services/examEnums';
import {Entry} from '../../../services/questionEnums';
import type {UntestedPlacementExam} from '../../../services/studyPlanExamApi';
import {studyPlanHelpers} from '../../../shared/study/studyPlanHelpers';
import type {TranscriptParams} from '../params';
import {paperLink, SHARE_TITLE} from '../shareLink';

/**
 * The data may be undefined even after a successful request, which means that no placement paper
 * is left.
 */
type Untested = Read<UntestedPlacementExam | undefined>;

interface Props {
  params: TranscriptParams;
  /** The placement paper that comes next. */
  untested: Untested;
  /**
   * Missing until the summary arrives. It then counts as 0, which keeps the practice button
   * hidden.
   */
  wrongQuestion?: number;
}

/** What follows a report. */
export function TranscriptBottomBar({params, untested, wrongQuestion = 0}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      {params.entry === Entry.StudyTest ? (
        <AfterPlacement untested={untested} from={params.studyTestFrom} />
      ) : (
        <AfterPaper {...params} wrongQuestion={wrongQuestion} />
      )}
    </View>
  );
}

/**
 * The route's isQELTA wins over the signed-in user's flag when it is given, even when it is false;
 * either one being in force hides the share button.
 */
function AfterPaper({examId, recordId, type, subjectID, isQELTA, wrongQuestion}: TranscriptParams & {wrongQuestion: number}) {
  const dialog = useRef<ShareDialogRef>(null);
  // From the records nobody says it.
  const isPartner = useApp((app) => app.user.isQELTA);
  const isHomework = type === ExamType.Homework;
  const record = {examId, recordId, subjectID};
  // Review opens the same record in analysis mode, and the entry tells homework and exam records
  // apart.
  const review = () =>
    navigate('DoQuestion', {...record, entry: isHomework ? Entry.ClassHomeworkRecord : Entry.ExamMockRecord, isAnalysisMode: true});
  // Practice has its own numbering in type, 2 for homework and 1 for the rest, so the paper's
  // original type goes along as _type.
  const practise = () => navigate('DoQuestion', {...record, entry: Entry.WrongRecord, type: isHomework ? 2 : 1, _type: type});
  // The count is compared with 0 instead of being used as the condition itself, because React
  // Native would try to render a bare 0 outside a Text.
  return (
    <>
      <BarButton label="全部解析" onPress={review} />
      {wrongQuestion > 0 && <BarButton isMain label="错题练习" onPress={practise} />}
      {!(isQELTA ?? isPartner) && <BarButton label="分享" note="邀请好友一起答题" onPress={() => dialog.current?.showOrDismiss(true)} />}
      <ShareDialog needDark ref={dialog} title={SHARE_TITLE} webPageUrl={paperLink(examId, subjectID, type)} />
    </>
  );
}

/**
 * The order of the checks matters: loading, then failure, then no paper left, then the next paper.
 * With failure checked later, a lost reply would be shown as a finished test.
 */
function AfterPlacement({untested, from}: {untested: Untested; from?: string}) {
  const {examMockID, subjectID} = untested.data ?? {};
  const isFromPlan = from === 'StudyPlan';
  // A hook, so it has to run before the early returns below. The flag is true for a test that did
  // not begin at the plan, where the button says skip.
  const leave = useOnePress(() => studyPlanHelpers.jumpOver(!isFromPlan));
  if (untested.loading) return null;
  if (untested.error) return <BarButton isMain label="重试" onPress={untested.reload} />;
  if (!examMockID) return <BarButton isMain label="检测完成下一步" onPress={() => navigate('StudyPlan')} />;
  // The next paper replaces this report in the stack. It is opened without studyTestFrom, so its
  // own report will offer to skip even if this one offered to go back.
  return (
    <>
      <BarButton label={isFromPlan ? '返回' : '跳过'} onPress={leave.press} />
      <BarButton
        isMain
        label="继续检测其他科目"
        onPress={() => replace('DoQuestion', {id: examMockID, subjectID, entry: Entry.StudyTest})}
      />
    </>
  );
}

function BarButton({label, note, isMain, onPress}: {label: string; note?: string; isMain?: boolean; onPress: () => unknown}) {
  const styles = useStyles();
  return (
    <Touchable style={[styles.button, isMain && styles.main]} onPress={onPress}>
      <Text style={[styles.label, isMain && styles.mainLabel]}>{label}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </Touchable>
  );
}

/**
 * The minimum height equals a button's height, so the bar keeps its place while the placement
 * request is loading and nothing is drawn in it.
 */
const useStyles = createStyles({
  bar: {flexDirection: 'row', gap: 10, minHeight: 48},
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderRadius: 24,
    backgroundColor: shades.paleAccent,
  },
  main: {backgroundColor: shades.accent},
  label: {fontSize: 15, lineHeight: 20, fontWeight: '600', color: shades.accentText},
  mainLabel: {color: 'white'},
  note: {fontSize: 10, lineHeight: 13, color: shades.accentText},
});
