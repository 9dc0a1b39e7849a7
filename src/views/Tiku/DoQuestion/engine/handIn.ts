import {ExamType} from '../../../../services/examEnums';
import {presentStudent} from '../../../../services/presentStudent';
import {questionDayApi} from '../../../../services/questionDayApi';
import {Entry} from '../../../../services/questionEnums';
import {studyRecordApi} from '../../../../services/studyRecordApi';
import {tikuApi} from '../../../../services/tikuApi';
import {readTime} from '../../../../utils/dates/serverTime';
import {emit} from '../../../../utils/events';
import {harmless} from '../../../../utils/harmless';
import {NETWORK_FAILURE, type RequestFailure} from '../../../../utils/request/fetchRequest';
import {isSignedOut, mayPass} from '../../../../utils/request/mayPass';
import {Toast} from '../../../../utils/Toast';
import type {ExamSubmitRecord, Question} from '../types';
import {partsWith} from './paper';
import {dailyTally, formatExamAnswerData, resultOf, type ScoredPart} from './scoring';
import type {Session} from './Session';
import {keepForContinuing} from './start';

type Sheet = ExamSubmitRecord & {part: ScoredPart[]};

/** The paper as it stands now, with its points; nothing while there is no paper. */
function sheetOf({state: {paper, questions, curIndex}, subjectID, remaining, spent}: Session): Sheet | undefined {
  if (!paper) return undefined;
  const part = formatExamAnswerData(partsWith(paper, questions), subjectID);
  return {
    part,
    examInfo: paper.examInfo,
    result: resultOf(part, paper.examInfo.totalScore),
    state: {answerTime: spent, curIdx: curIndex, isEnd: 1, isShowAnswer: 1, isSubmit: 1, time: remaining},
  };
}

/** "继续" no longer leads to the paper. That goes out beside the sheet, for the app may be closed before its answer comes. */
function tellDone(session: Session) {
  const id = session.continueLearnID;
  if (!id) return;
  session.continueLearnID = 0;
  studyRecordApi.studyComplete({id}).catch(() => (session.continueLearnID ||= id));
}

/** When a sheet with these answers went out last, and the time spent that it told. */
const sent = new WeakMap<Question[], {answerTime: number; at: number}>();
/** By so much the clocks of the phone and the school may differ. */
const MINUTE = 60_000;

/** The record of the same answers, where the school has taken them and only its word got lost. */
async function recordOf(questions: Question[], id: number, askRecords: typeof tikuApi.getExamMockRecords): Promise<number | undefined> {
  const sheet = sent.get(questions);
  if (!sheet) return undefined;
  const records = await askRecords({id}).catch((failure: RequestFailure) => {
    // Until the school has said that it has none, the paper may stand there already.
    if (isSignedOut(failure)) throw failure;
    if (mayPass(failure)) throw NETWORK_FAILURE;
  });
  return records?.list?.find(({answerTime, createdAt}) => answerTime === sheet.answerTime && Math.abs(readTime(createdAt).diff(sheet.at)) < MINUTE)?.id;
}

/** Sends the sheet and answers how to show the result. */
async function submit(session: Session, sheet: Sheet, questions: Question[]): Promise<() => void> {
  const {params, subjectID, isQELTA, here} = session;
  const {entry, id = 0, examId = 0, day = ''} = params;
  if (entry === Entry.QuestionDay) {
    const subjectId = Number(params.subjectID);
    await questionDayApi.practiceCommit({id: examId, ...sheet, subjectId, descJson: JSON.stringify(dailyTally(sheet.part))});
    return () => here.replace('DayGrade', {examId, subjectID: subjectId, day});
  }
  const isHomework = entry === Entry.ClassHomework;
  const [send, askRecords] = isHomework
    ? [tikuApi.addHomeworkRecord, tikuApi.getHomeworkRecords]
    : [tikuApi.addExamMockRecord, tikuApi.getExamMockRecords];
  const found = await recordOf(questions, id, askRecords);
  sent.set(questions, {answerTime: sheet.state.answerTime, at: Date.now()});
  const submission = found ?? send({id, ...sheet});
  tellDone(session);
  const recordId = (await submission) ?? 0;
  return () =>
    here.replace('Transcript', {
      isQELTA,
      examId: id,
      recordId,
      entry,
      type: isHomework ? ExamType.Homework : ExamType.Unlimited,
      subjectID,
      fromContinueLearning: Boolean(params.fromContinueLearning),
      studyTestFrom: params.studyTestFrom,
    });
}

/** Hands the paper in, once. After a failure the student stays on the paper and can try again. */
export async function handIn(session: Session): Promise<void> {
  if (session.state.isHandingIn || session.isOver) return;
  if (session.offerCheckIn(() => void handIn(session))) return;
  const {questions} = session.state;
  const sheet = sheetOf(session);
  if (!sheet) return Toast.show({text: '试卷还没有准备好，请返回后重新进入'});
  session.checkIn.waive();
  session.set({isHandingIn: true});
  try {
    const present = await presentStudent();
    // Under another student's sign-in nothing goes out, and this page closes by itself. Who is signed out signs in first.
    if (session.uid && present !== session.uid) return present ? undefined : emit('TokenOverdue');
    session.uid ||= present;
    const showResult = await submit(session, sheet, questions);
    // Another list may have opened in this one's place meanwhile.
    const isOpen = !session.isOver;
    session.finish();
    if (isOpen) showResult();
  } catch (failure) {
    Toast.showError(failure);
    // The school has heard that he is done, but says that it hasn't taken the paper: he can still go on with it. The next try
    // waits for that record, to end it. Who has signed in since is not offered another student's paper.
    const isOpenStill = !session.continueLearnID && (failure as RequestFailure).code !== NETWORK_FAILURE.code;
    if (isOpenStill && (await presentStudent().catch(harmless)) === session.uid) await keepForContinuing(session);
  } finally {
    session.set({isHandingIn: false});
  }
}

/** The hand-in button. Ten answered questions of a daily practice go at once. */
export function askToHandIn(session: Session): void {
  const {panels, params, state, isHeld} = session;
  if (isHeld) panels.open('oneChoice');
  else if (params.entry === Entry.QuestionDay && !state.card.includes('undo')) void handIn(session);
  else panels.toggle('handIn');
}
