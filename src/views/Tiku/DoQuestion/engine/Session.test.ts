/*
 * Drives a real `Session` and its outbox against a make-believe school and checks which requests
 * leave, in what order and under whose token. `open` puts three questions of one type into a
 * session, `answer` and `goTo` act as the student, and `settle` waits for requests and storage.
 * What the school says next is queued in `answers`, which has to be filled before the act that
 * uses it up. `restart` puts a new outbox over the same storage, to show what outlasts the app.
 */
import {waitFor} from '@testing-library/react';

import {triedFreeQuestions} from '../../../../services/practiceAnswers';
import {Entry, Mode, QuestionTypeEnum} from '../../../../services/questionEnums';
import {Outbox} from '../../../../shared/study/outbox';
import {offline, signInAs, useSchool, type TestSchool} from '../../../../testing/school';
import {Storage} from '../../../../utils/storage/Storage';
import type {DoQuestionParams} from '../../params';
import type {ExamPaper, Question} from '../types';
import {handIn} from './handIn';
import {openQuestions} from './opening';
import {Session} from './Session';

const {SingleChoice, MultiChoice, ShortAnswer, Comprehensive} = QuestionTypeEnum;

let school: TestSchool;
/** What the school says next, in place of "done". */
let answers: object[] = [];
const refusal = (code: number) => ({code, msg: '不行'});
const noAnswer = {code: 504, msg: '网络错误，请检查网络!'};

// Requests about questions and about papers take from the same queue in order of arrival, and
// fetching an earlier answer takes one as well. Once the queue is empty, each request succeeds
// with the result 71.
beforeEach(() => {
  answers = [];
  school = useSchool();
  signIn('1001');
  // It knows neither the questions nor the papers of these tests.
  for (const part of ['/question/', '/examMock/']) school.reply(part, () => Response.json(answers.shift() ?? {code: 200, result: 71}));
});
/** As the app does it: with another token it forgets whose the last one was. */
const signIn = (uid: string) => {
  signInAs(school, uid);
  localStorage.removeItem('uid');
};
/**
 * Real time, not a fake clock: long enough for the requests and the storing that an act has set
 * off. A test that looks sooner may count too few.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 120));
/**
 * Fetching an earlier answer also goes to a question path, so the filter on POST keeps it from
 * counting as a recording.
 */
const letters = () => school.sent('/question/').filter(({path}) => path.startsWith('POST'));
const recorded = () => letters().map(({body}) => body);
const sheets = () => school.sent('/examMock/').filter(({path}) => path.startsWith('POST'));
/** The app ends, once all is stored, and starts again: what the school hears then. */
async function restart() {
  await settle();
  // Remembers how much was heard before, so that the result holds what the new outbox sends from
  // storage and nothing else.
  const before = recorded().length;
  await new Outbox().recover();
  return recorded().slice(before);
}

/** The first two are right. */
const options = (...checked: (0 | 1)[]) =>
  checked.map((each, index) => ({id: index + 1, content: 'ABC'[index], isTrue: index < 2 ? 1 : 0, checked: each}) as const);
/**
 * A case, `Comprehensive`, consists of a choice with the id 91 and a text with the id 92. The
 * records of earlier answers further down refer to these two ids.
 */
const question = (questTypeID: number, id = 1): Question => {
  const base = {id, questTypeID, content: '', isDone: 0 as const, isCorrect: 0 as const};
  if (questTypeID === ShortAnswer) return {...base, answers: [{id: 1, content: '参考'}]};
  if (questTypeID === Comprehensive) return {...base, subQuests: [question(SingleChoice, 91), question(ShortAnswer, 92)]};
  return {...base, answers: [...options(0, 0, 0)]};
};
/**
 * Option 1 alone is checked although 1 and 2 are right, so a choice given this way is recorded as
 * not correct.
 */
const given = (questTypeID: number) => (questTypeID === ShortAnswer ? [{id: 1, content: '参考', value: '答'}] : [...options(1, 0, 0)]);

/** A list of three of the type; a paper when the params say so. */
function open(params: DoQuestionParams, type: number, outbox = new Outbox()) {
  // The list is put straight into the state, so no test has to wait for it to load. The tick sets
  // the clock to what the opening gave, 600 for a fresh paper, and `uid` says whose answers these
  // are. Sessions share an outbox only when the caller passes one in.
  const session = new Session(params, 9239, outbox);
  const questions = [1, 2, 3].map((id) => question(type, id));
  const part = [{partInfo: {id: 1, name: '第一部分'}, question: questions}];
  const paper: ExamPaper = {examInfo: {examID: 5, totalScore: 6}, examTempInfo: {id: 40, remainTime: 600}, part};
  session.set({...openQuestions(session.isSat ? paper : questions, params), isLoading: false});
  session.tick(session.state.timer);
  session.uid = '1001';
  return session;
}
/**
 * Of a case it answers the first part, with both right options, and leaves the text empty.
 * `answerSub` gets the whole list of parts along with the index of the changed one.
 */
const answer = (session: Session, type: number) => {
  if (type !== Comprehensive) return session.answer(0, given(type));
  const subs = session.state.questions[0]!.subQuests!;
  session.answerSub(0, [{...subs[0]!, answers: [...options(1, 1, 0)]}, subs[1]!], 0);
};

/**
 * The second and third differ in `startPracticingMode` alone: the same paper is sat in one and
 * practised in the other.
 */
const practice = {entry: Entry.Chapter, chapterID: 1, mode: Mode.All};
const sat = {entry: Entry.ExamMock, id: 5};
const practised = {...sat, startPracticingMode: true};
const reviewed = {entry: Entry.WrongRecord, isAnalysisMode: true};

/**
 * How many requests go out: for an answer, and then for the turned page. An opened analysis sends what the page would.
 * Nobody hears twice of the same answer, and of a question that was only read a sat paper alone, to keep its place.
 */
test.each([
  ['practice', practice, SingleChoice, [1, 0]],
  ['practice', practice, MultiChoice, [0, 1]],
  ['practice', practice, ShortAnswer, [0, 1]],
  ['practice', practice, Comprehensive, [0, 1]],
  ['sat paper', sat, SingleChoice, [1, 0]],
  ['sat paper', sat, MultiChoice, [1, 0]],
  ['sat paper', sat, Comprehensive, [0, 1]],
  ['practised paper', practised, SingleChoice, [1, 0]],
  ['practised paper', practised, ShortAnswer, [1, 0]],
  ['reviewed list', reviewed, MultiChoice, [0, 0]],
])('%s: what the school hears of a question (%#)', async (_, params, type, [onAnswer, onLeaving]) => {
  // Counts the requests of one act by the difference, after everything has settled. The counts
  // therefore depend on the order of the acts.
  const count = async (act: () => void) => {
    const before = recorded().length;
    act();
    await settle();
    return recorded().length - before;
  };
  const session = open(params, type);
  expect(await count(() => answer(session, type))).toBe(onAnswer);
  // An answer may have turned the page by itself. Then there is no first page left to leave, and
  // the check is passed over.
  if (session.state.curIndex === 0) expect(await count(() => session.goTo(1))).toBe(onLeaving);
  expect(await count(() => session.goTo(2))).toBe(session.isSat ? 1 : 0);
  if (session.isSat) return;
  // A new session, because the first one has already sent its answer. Opening the analysis must
  // send what leaving would have sent, so the page turned afterwards has nothing left to tell.
  const analysed = open(params, type);
  answer(analysed, type);
  await settle();
  if (type !== SingleChoice) expect(await count(() => analysed.toggleAnalysis(0))).toBe(onLeaving);
  expect(await count(() => analysed.goTo(1))).toBe(0);
});

test('an earlier answer that could not be fetched stays the school\'s, and comes with the next look', async () => {
  const session = open(practised, MultiChoice);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  answers = [noAnswer, noAnswer];
  await session.restore(0);
  // The question is marked as answered, but its options on the screen are unchecked. As long as
  // the answer counts as lost, neither the analysis nor leaving may send these empty options,
  // which is why `recorded` is still empty at the end.
  expect(session.state.questions[0]).toMatchObject({isAnswerLost: true});
  session.toggleAnalysis(0);
  await settle();
  answers = [{code: 200, result: JSON.stringify(options(0, 1, 0))}];
  await session.restore(0);
  expect(session.state.questions[0]!.answers!.map(({checked}) => checked)).toEqual([0, 1, 0]);
  session.goTo(1);
  session.leave();
  await settle();
  expect(recorded()).toEqual([]);
});

test('an earlier answer that arrives late leaves the new one on the screen', async () => {
  const session = open(practice, MultiChoice);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  answers = [{code: 200, result: JSON.stringify(options(0, 1, 0))}];
  // Not awaited on purpose: the new choice of option 1 is made while the old choice of option 2 is
  // still on its way, and must survive its arrival.
  const restored = session.restore(0);
  session.answer(0, [...options(1, 0, 0)]);
  await restored;
  expect(session.state.questions[0]!.answers!.map(({checked}) => checked)).toEqual([1, 0, 0]);
});

test.each([
  ['one part is left to answer', '', false, false],
  ['the student has opened it meanwhile', '', true, true],
  ['all parts are answered', '答', false, true],
])('the analysis of a case from an earlier practice, when %s', async (_, text, opens, isOpen) => {
  // The earlier answer of a case is a list with one entry for each part, found by `questionID`.
  // Part 92 with an empty value counts as unanswered, so the analysis stays closed, unless the
  // student opened it while the answer was being fetched. The case and its parts have to carry the
  // same flag.
  const session = open(practice, Comprehensive);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  answers = [{code: 200, result: JSON.stringify([{questionID: 91, answer: options(1, 0, 0)}, {questionID: 92, answer: [{id: 1, value: text}]}])}];
  const restored = session.restore(0);
  if (opens) session.toggleAnalysis(0);
  await restored;
  const {isAnalysisMode, subQuests} = session.state.questions[0]!;
  expect([isAnalysisMode, ...subQuests!.map((sub) => sub.isAnalysisMode)]).toEqual([isOpen, isOpen, isOpen]);
  expect(subQuests![0]!.answers!.map(({checked}) => checked)).toEqual([1, 0, 0]);
});

/** The last column: what the page itself shows of the earlier part. */
test.each([
  ['late', () => school.hold('/question/record/'), false, 1],
  ['only after he has left', () => school.reply('/question/record/', offline), false, 0],
  ['only after the app has ended', () => school.reply('/question/record/', offline), true, 0],
])('a part of a case that was answered in an earlier practice stays so, where its answer comes %s', async (_, loseLine, isClosed, shown) => {
  const earlier = [{questionID: 91, answer: options(1, 0, 0)}, {questionID: 92, answer: [{id: 1, value: '旧'}]}];
  school.reply('/question/record/', JSON.stringify(earlier));
  // This has to come after the reply above, because it lies over it. What it returns brings the
  // line back, and with it the earlier answers.
  const findLine = loseLine();
  const session = open(practice, Comprehensive);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  void session.restore(0);
  const [first, second] = session.state.questions[0]!.subQuests!;
  // The student answers the text and nothing else; the choice is handed over unchecked, since its
  // earlier answer has not arrived. The one record that goes out must still carry the earlier
  // choice, or it would wipe out that part at the school.
  session.answerSub(0, [first!, {...second!, answers: given(ShortAnswer)}], 1);
  if (!isClosed) session.leave();
  await settle();
  findLine();
  await (isClosed ? restart() : session.outbox.recover());
  await settle();
  const {isAnalysisMode, subQuests} = session.state.questions[0]!;
  expect([isAnalysisMode, subQuests![0]!.answers![0]!.checked, subQuests![1]!.answers![0]!.value]).toEqual([undefined, shown, '答']);
  const answersSent = letters().map(({body}) => JSON.parse(body.answer as string));
  expect(answersSent).toMatchObject([[{answer: [{checked: 1}, {}, {}]}, {answer: [{value: '答'}]}]]);
});

test('a case that waits without its earlier parts gets them once its list is open again', async () => {
  // A record as the outbox keeps it. `earlier` names part 91 as the one whose answer has still to
  // be fetched, so its unchecked options are a gap and not a choice. Part 92 was answered anew, so
  // 答 wins over the 旧 that the school returns.
  const record = {questionID: 1, subjectID: 9239, correct: false, questionMode: -1, answer: JSON.stringify([{questionID: 91, answer: options(0, 0, 0)}, {questionID: 92, answer: [{id: 1, value: '答'}]}])};
  const session = open(practice, Comprehensive);
  session.set(openQuestions([{...question(Comprehensive), isDone: 1}], practice, [{uid: '1001', record, earlier: [91]}]));
  answers = [{code: 200, result: JSON.stringify([{questionID: 91, answer: options(1, 0, 0)}, {questionID: 92, answer: [{id: 1, value: '旧'}]}])}];
  await session.restore(0);
  const [first, second] = session.state.questions[0]!.subQuests!;
  expect([first!.answers![0]!.checked, second!.answers![0]!.value]).toEqual([1, '答']);
});

test('a practice and a paper tell the answer in their own way', async () => {
  answer(open({entry: Entry.Knowledge, knowledgeID: 3}, SingleChoice), SingleChoice);
  answer(open(sat, SingleChoice), SingleChoice);
  await settle();
  // The stored text holds `id` and `checked` and leaves out content and solution. It is compared
  // as a string, so the order of the two keys matters too.
  const text = JSON.stringify([1, 0, 0].map((checked, index) => ({id: index + 1, checked})));
  expect(letters().map(({path, body}) => [path, body])).toEqual([
    ['POST /api/v1/question/record', {questionID: 1, subjectID: 9239, correct: false, answer: text, questionMode: -1, knowledgeID: 3}],
    ['POST /api/v1/question/addExamTempRecord', {questionID: 1, examTempID: 40, answer: text, isCorrect: 0, remainTime: 600}],
  ]);
});

test('a jump records the page that is left, once', async () => {
  const session = open(sat, Comprehensive);
  answer(session, Comprehensive);
  // The answered part is right, and the untouched text keeps its 0.
  expect(session.state.questions[0]!.subQuests!.map(({isCorrect}) => isCorrect)).toEqual([true, 0]);
  // The jump passes over question 2, which was never on the screen and so is not recorded. Leaving
  // records question 3, and leaving a second time adds nothing.
  session.goTo(2);
  session.leave();
  session.leave();
  await settle();
  expect(recorded().map(({questionID}) => questionID)).toEqual([1, 3]);
});

describe('the place of a paper that is only read', () => {
  /** The second question has an answer from an earlier day, the third one that nobody can read. */
  const earlier = JSON.stringify([1, 0, 0].map((checked, index) => ({id: index + 1, checked})));
  // Three states side by side: no answer, a readable one that is also on the screen, and one that
  // cannot be parsed.
  const read = () => {
    const session = open(sat, SingleChoice);
    const [first, second, third] = session.state.questions as [Question, Question, Question];
    session.set({questions: [first, {...second, answers: [...options(1, 0, 0)], userAnswer: earlier}, {...third, userAnswer: '?'}]});
    return session;
  };

  test('and its time are kept, and each answer stays as it is', async () => {
    const session = read();
    // Each record carries the clock at the moment its page is left, 590 and then 300. The first
    // goes out with an empty answer, the second with its stored text unchanged. The third, whose
    // text is unreadable, is left without a record, so two arrive and not three.
    session.tick(590);
    session.goTo(1);
    await settle();
    session.tick(300);
    session.goTo(2);
    session.leave();
    await settle();
    expect(recorded()).toEqual([
      {questionID: 1, examTempID: 40, answer: '', isCorrect: 0, remainTime: 590},
      {questionID: 2, examTempID: 40, answer: earlier, isCorrect: 0, remainTime: 300},
    ]);
  });

  test('gets lost in a dead spot: by the next time it may be another one', async () => {
    // A record that merely keeps the place is tried once and not stored. Sent after a restart, it
    // could move the student back to a page he has long passed.
    answers = [noAnswer];
    read().leave();
    await settle();
    expect(recorded()).toHaveLength(1);
    expect(await restart()).toEqual([]);
  });

  test('is the other device\'s affair once that has the paper, whether the school has said so or refuses', async () => {
    // Here the session has been told before the first page is left, so nothing goes out at all.
    const told = read();
    told.giveWay();
    told.goTo(1);
    told.leave();
    await settle();
    expect(recorded()).toEqual([]);

    const refused = read();
    // Here the refusal itself is the news: one record is sent and refused, and the two later
    // departures stay silent. No panel opens, because no answer of the student was at stake.
    answers = [refusal(10001)];
    refused.goTo(1);
    await settle();
    refused.goTo(2);
    refused.leave();
    await settle();
    expect([recorded().length, refused.panels.state.shown]).toEqual([1, undefined]);
  });
});

test('typing arrives in order, and the newest text in any case', async () => {
  // The first text is on its way and held while three more are typed. They replace each other in
  // the queue, so after the release the last one follows and the two between are never sent.
  const release = school.hold('/addExamTempRecord');
  const session = open(sat, ShortAnswer);
  const type = (value: string) => session.answer(0, [{id: 1, content: '参考', value}]);
  type('应');
  await settle();
  ['应收', '应收账', '应收账款'].forEach(type);
  await settle();
  release();
  await settle();
  expect(recorded().map((record) => JSON.parse(String(record.answer))[0].value)).toEqual(['应', '应收账款']);
});

test('an answer that nobody took goes out with the next one, and after a restart of the app', async () => {
  // The first failure meets question 1, the second its repetition, which goes ahead of question 2.
  // That gives the order 1, 1, 2, and leaves question 1 alone to wait for the restart, after which
  // the storage is empty.
  answers = [noAnswer, noAnswer];
  const session = open(sat, SingleChoice);
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  session.answer(1, [...options(0, 1, 0)]);
  await settle();
  expect(recorded().map(({questionID}) => questionID)).toEqual([1, 1, 2]);

  expect(await restart()).toMatchObject([{questionID: 1}]);
  await settle();
  expect(await Storage.get('UNSENT_ANSWERS')).toBeUndefined();
});

test('what waits outlasts a start at which the phone could not read it, but for what has been answered anew', async () => {
  const leaveDeadSpot = school.reply('/question/', offline);
  const before = open(sat, SingleChoice);
  before.answer(0, [...options(1, 0, 0)]);
  before.answer(1, [...options(1, 0, 0)]);
  await settle();
  leaveDeadSpot();

  const {getItem} = window.Storage.prototype;
  // Reading fails for the one key of the waiting answers, and other keys work as before. The
  // original is called with `this`, since it needs the storage object it belongs to.
  const read = jest.spyOn(window.Storage.prototype, 'getItem').mockImplementation(function (this: typeof localStorage, key) {
    if (key === 'UNSENT_ANSWERS') throw new Error('busy');
    return getItem.call(this, key);
  });
  // The new outbox cannot see that questions 1 and 2 wait from before. Question 1 is answered anew
  // and arrives, so its old answer must not follow later and overwrite it. Question 2 has to
  // survive, and goes out after the restart together with question 3.
  const after = open(sat, SingleChoice);
  after.answer(0, [...options(0, 1, 0)]);
  await settle();
  read.mockRestore();
  answers = [noAnswer, noAnswer];
  after.answer(2, [...options(1, 0, 0)]);
  await settle();
  expect((await restart()).map(({questionID}) => questionID)).toEqual([2, 3]);
});

// Silence, a server error, too many requests, an expired sign-in and a paper open elsewhere all
// leave the answer in storage. After 400, 404 or 41001 it is dropped, and a restart sends nothing.
test.each([
  [504, true],
  [500, true],
  [429, true],
  [401, true],
  [10001, true],
  [400, false],
  [404, false],
  [41001, false],
])('an answer refused with %i waits for a better moment: %s', async (code, isKept) => {
  answers = [refusal(code)];
  open(sat, SingleChoice).answer(0, [...options(1, 0, 0)]);
  await settle();
  expect(await restart()).toHaveLength(isKept ? 1 : 0);
});

test('the same question in another paper leaves an answer that waits alone', async () => {
  answers = [noAnswer, noAnswer];
  const session = open(sat, SingleChoice);
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  const other = open({...sat, id: 6}, SingleChoice, session.outbox);
  // Both papers hold a question 1, so the attempt, 40 or 41, has to tell their answers apart. The
  // new answer for 41 must not replace the waiting one for 40, nor may `finish` on the other paper
  // remove it: the flush sends 40 once more.
  other.set({paper: {...other.state.paper!, examTempInfo: {id: 41, remainTime: 600}}});
  other.answer(0, [...options(0, 1, 0)]);
  await settle();
  other.finish();
  await session.outbox.flush();
  expect(recorded().map(({examTempID}) => examTempID)).toEqual([40, 40, 41, 40]);
});

test('papers of which the school keeps no attempt have their own clocks', async () => {
  answers = [noAnswer, noAnswer];
  const session = open(sat, SingleChoice);
  const other = open({...sat, id: 6}, SingleChoice, session.outbox);
  // Without an attempt there is no `examTempID` to tell the papers apart by. The answer of the
  // first still goes out with 500 each time, also after the clock of the second has been set to
  // 100.
  for (const each of [session, other]) each.set({paper: {...each.state.paper!, examTempInfo: undefined}});
  session.tick(500);
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  other.tick(100);
  other.answer(1, [...options(1, 0, 0)]);
  await settle();
  await session.outbox.flush();
  expect(recorded().map(({remainTime}) => remainTime)).toEqual([500, 500, 100, 500]);
});

test('an answer waits for the student who gave it', async () => {
  answers = [refusal(401)];
  const session = open(sat, SingleChoice);
  session.answer(0, [...options(1, 0, 0)]);
  await settle();

  signIn('1002');
  // Two students share one outbox, as on one phone. The answer of 1002 leaves at once under his
  // own token, while that of 1001 stays back until he has signed in again and the outbox is
  // flushed.
  const other = open(practice, SingleChoice, session.outbox);
  other.uid = '1002';
  other.answer(0, [...options(0, 1, 0)]);
  await settle();
  signIn('1001');
  await session.outbox.flush();
  expect(letters()).toMatchObject([
    {path: 'POST /api/v1/question/addExamTempRecord', token: 'token-1001'},
    {path: 'POST /api/v1/question/record', token: 'token-1002'},
    {path: 'POST /api/v1/question/addExamTempRecord', token: 'token-1001'},
  ]);
});

test.each([
  ['', () => () => {}],
  [' and the school does not say who that is', () => school.reply('/users/info', () => Promise.reject(refusal(400)))],
])('a case waits for its student, too, where another one signs in while its earlier parts are fetched%s', async (_, loseName) => {
  const session = open(practice, Comprehensive);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  // Leaving the page puts the case into the queue, but it cannot go before its earlier parts are
  // there. By the time they arrive another student has signed in, so who is present has to be
  // checked after the fetch and not just before it.
  const release = school.hold('/question/record/');
  void session.restore(0);
  answer(session, Comprehensive);
  session.leave();
  await settle();
  signIn('1002');
  // In the second row the school does not say who is there now. The case waits then as well, for
  // it would otherwise go out under the token of 1002.
  const findName = loseName();
  release();
  await settle();
  expect(letters()).toEqual([]);
  findName();
  signIn('1001');
  await session.outbox.flush();
  expect(letters()).toMatchObject([{token: 'token-1001'}]);
});

test('a case whose earlier parts are still being fetched when the list is cleared goes out no more', async () => {
  const session = open(practice, Comprehensive);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  const release = school.hold('/question/record/');
  void session.restore(0);
  answer(session, Comprehensive);
  session.goTo(1);
  await settle();
  // The list is cleared while the fetch is under way. Its late arrival must not bring the case
  // back into the queue.
  session.finish();
  release();
  await settle();
  expect(letters()).toEqual([]);
});

test('nothing is kept of a visitor', async () => {
  // This takes the token away too, so nobody is signed in. The failed answer is tried once and not
  // stored, and signing in afterwards does not send it under the new name.
  localStorage.clear();
  answers = [noAnswer];
  const session = open({entry: Entry.Free, subjectID: 9239}, SingleChoice);
  session.uid = '';
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  signIn('1001');
  await session.outbox.flush();
  expect(recorded()).toHaveLength(1);
  expect(await Storage.get('UNSENT_ANSWERS')).toBeUndefined();
});

test('a case that a visitor began leaves alone the parts that he answered before, under the name that he then signs in with', async () => {
  localStorage.clear();
  const session = open({entry: Entry.Free, subjectID: 9239}, Comprehensive);
  session.uid = '';
  answer(session, Comprehensive);
  session.goTo(1);
  await settle();
  signIn('1001');
  // As a visitor he answered the choice, and under his name the school already holds a text for
  // part 92. After `giveTo` the last record joins the two: the visitor's choice, and 旧 in place of
  // the empty text.
  school.reply('/question/record/', JSON.stringify([{questionID: 92, answer: [{id: 1, value: '旧'}]}]));
  session.giveTo('1001');
  await settle();
  expect(JSON.parse(recorded().at(-1)!.answer as string)).toMatchObject([{answer: [{checked: 1}, {checked: 1}, {}]}, {answer: [{value: '旧'}]}]);
});

test('what a visitor answered goes out once, in the name that he signs in with, where it still waited by then', async () => {
  localStorage.clear();
  const session = open({entry: Entry.Free, subjectID: 9239}, Comprehensive);
  session.uid = '';
  // Without the slash at the end this holds the recordings as well. Question 1 is therefore under
  // way, and question 2 still in the queue, when he signs in.
  const release = school.hold('/question/record');
  for (const index of [0, 1]) {
    const [first, second] = session.state.questions[index]!.subQuests!;
    session.answerSub(index, [{...first!, answers: given(SingleChoice)}, second!], 0);
    session.goTo(index + 1);
  }
  await settle();
  signIn('1001');
  session.giveTo('1001');
  release();
  await settle();
  // Question 1 had left without a token and goes again under his name. Question 2 had not left
  // yet, so it goes once, with the token.
  expect(letters().map(({token, body}) => [token, body.questionID])).toEqual([['', 1], ['token-1001', 1], ['token-1001', 2]]);
});

test('what he took over when he signed in is cleared with the list', async () => {
  localStorage.clear();
  const session = open(practice, SingleChoice);
  session.uid = '';
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  signIn('1001');
  answers = [noAnswer];
  // The answer reached the school while he was a visitor and is sent anew under his name. That
  // attempt fails and would wait in storage, but `finish` has to clear it although it was given
  // before he signed in.
  session.giveTo('1001');
  await settle();
  session.finish();
  expect(await restart()).toEqual([]);
});

test('a choice that was not handed in yet survives the end of the app', async () => {
  const session = open(practice, MultiChoice);
  // In a practice a choice of several options goes out when the page is left, so nothing is sent
  // yet. It is stored all the same, and the restart sends it as correct, since options 1 and 2 are
  // both checked.
  session.answer(0, [...options(1, 1, 0)]);
  await settle();
  expect(recorded()).toEqual([]);
  expect(await restart()).toMatchObject([{questionID: 1, correct: true}]);

  session.goTo(1);
  session.answer(1, [...options(1, 0, 0)]);
  // Unchecking the last option takes the choice back. What was stored for question 2 has to go
  // with it, or the restart would send an answer that the student has withdrawn.
  session.answer(1, [...options(0, 0, 0)]);
  expect(await restart()).toEqual([]);
});

test('a case that still waits for its earlier answers survives the end of the app, too, whatever is answered after it', async () => {
  const session = open(practice, Comprehensive);
  session.set({questions: session.state.questions.map((each) => ({...each, isDone: 1}))});
  const release = school.hold('/question/record/');
  // Two cases wait at the same time, each for its own fetch. The second must be stored next to the
  // first and not in its place, and the restart sends them in the order in which they were
  // answered.
  for (const index of [0, 1]) {
    session.goTo(index);
    void session.restore(index);
    const [first, second] = session.state.questions[index]!.subQuests!;
    session.answerSub(index, [{...first!, answers: given(SingleChoice)}, second!], 0);
  }
  await settle();
  expect(recorded()).toEqual([]);
  // It ends before any answer has come.
  school.holdNoMore();
  // The new outbox fetches the earlier parts itself, which is why the hold has to end before it
  // starts.
  expect((await restart()).map(({questionID}) => questionID)).toEqual([1, 2]);
  release();
});

test('a free question counts at once, before its answer has gone out', async () => {
  const session = open({entry: Entry.Free, subjectID: 9239}, SingleChoice);
  // The sending never finishes, so the question can be counted only if the count does not wait for
  // it. The ids come back as strings.
  jest.spyOn(session.outbox, 'send').mockReturnValue(new Promise(() => undefined));
  session.answer(0, [...options(1, 0, 0)]);
  await waitFor(async () => expect(await triedFreeQuestions(9239)).toEqual(['1']));
});

test('a list opens although nobody says who has signed in; its answers wait for him all the same', async () => {
  const speak = school.reply('/users/info', () => Promise.reject(new Error('no line')));
  const session = open(sat, SingleChoice);
  // `load` returns the list together with the name of the student. The failed look-up of the name
  // gives an empty `uid` instead of an error, so the page can open.
  const {answer: list, uid} = await session.outbox.load(async () => 'the list');
  expect([list, uid]).toEqual(['the list', '']);
  // The name is empty as with a visitor, but a token is present. That has to make the difference:
  // this answer is stored and goes out after the restart.
  session.uid = uid;
  speak();
  answers = [noAnswer];
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  expect(await restart()).toHaveLength(1);
});

test('a paper that is open elsewhere says so when it refuses an answer, not when a page is left', async () => {
  const session = open(sat, MultiChoice);
  session.set({questions: [question(Comprehensive), question(MultiChoice, 2)]});
  answer(session, Comprehensive);
  // The case is sent because its page is left, and the refusal with 10001 opens no panel. The
  // student has already gone on.
  answers = [refusal(10001)];
  session.goTo(1);
  await settle();
  expect([recorded().length, session.panels.state.shown]).toEqual([1, undefined]);
  // With a panel open, the notice cannot appear at once. The refusal closes the calculator, and
  // until `hidden` reports that it has slid away nothing is shown.
  session.panels.open('calculator');
  answers = [refusal(10001)];
  session.answer(1, [...options(1, 1, 0)]);
  await settle();
  // The first one waits until the paper is opened here again.
  expect(recorded().map(({questionID}) => questionID)).toEqual([1, 2]);
  expect(session.panels.state.shown).toBeUndefined();
  // The school's own notice comes to the same.
  session.giveWay();
  // Now the notice takes its turn. The refusal and `giveWay` have both asked for it, yet it must
  // come once: after it has been closed and hidden no second one follows.
  session.panels.hidden();
  expect(session.panels.state.shown).toBe('otherDevice');
  session.panels.close();
  session.panels.hidden();
  expect(session.panels.state.shown).toBeUndefined();
});

test('a paper is handed in once; after a failure the next try works', async () => {
  const session = open(sat, SingleChoice);
  session.answer(0, [...options(1, 0, 0)]);
  await settle();
  // Of 600 seconds 480 are left, so the sheet must report an answer time of 120.
  session.tick(480);
  answers = [noAnswer];
  const before = JSON.stringify(session.state.questions);
  // The second call starts while the first is still waiting and must not send another sheet. The
  // failure leaves the questions as they were, so that the student can go on or try again.
  await Promise.all([handIn(session), handIn(session)]);
  expect(sheets()).toHaveLength(1);
  expect(JSON.stringify(session.state.questions)).toBe(before);

  await handIn(session);
  expect(sheets()).toHaveLength(2);
  // The repeated sheet equals the first in every field, including its times.
  expect(sheets()[1]).toEqual(sheets()[0]);
  expect(sheets()[1]).toMatchObject({
    path: 'POST /api/v1/examMock/5/record',
    body: {result: {doneNum: 1, questNum: 3, totalScore: 6}, state: {answerTime: 120, curIdx: 1, time: 480, isEnd: 1, isShowAnswer: 1, isSubmit: 1}},
  });
  // After a successful hand-in, leaving sends neither a sheet nor a record.
  session.leave();
  await settle();
  expect([sheets().length, recorded().length]).toEqual([2, 1]);
});

test('a paper whose arrival nobody knows of does not go out again while the sign-in has expired', async () => {
  const session = open(sat, SingleChoice);
  // Silence leaves open whether the sheet has arrived. The refusal with 401 in the second try does
  // not settle that either, so it must not lead to another sheet. In the third the school lists a
  // record created just now, and the count stays at one.
  answers = [noAnswer];
  await handIn(session);
  session.tick(480);
  answers = [refusal(401)];
  await handIn(session);
  const list = [{id: 7, answerTime: 0, createdAt: new Date().toISOString()}];
  answers = [{code: 200, result: {list}}];
  await handIn(session);
  expect(sheets()).toHaveLength(1);
});

test.each(['1002', ''])('nobody else hands a paper in: "%s"', async (other) => {
  const session = open(sat, SingleChoice);
  signIn(other);
  // For the row without a name the token is removed too, so that really nobody is signed in. The
  // paper stays in the session and can be handed in once its own student is back.
  if (!other) localStorage.removeItem('X-TOKEN');
  await handIn(session);
  expect(sheets()).toEqual([]);
  signIn('1001');
  await handIn(session);
  expect(sheets().map(({path}) => path)).toEqual(['POST /api/v1/examMock/5/record']);
});

test.each([
  ['1001', 1],
  ['1002', 0],
])('a paper that is refused is one to go on with for its own student alone: %s', async (present, count) => {
  const session = open(sat, SingleChoice);
  const release = school.hold('/examMock/');
  answers = [refusal(500)];
  const handedIn = handIn(session);
  await settle();
  // The student changes while the refusal is still held. The request to `/addRecord` that follows
  // a refusal may go out for 1001 alone, since under the token of 1002 it would land in the wrong
  // account.
  signIn(present);
  release();
  await handedIn;
  expect(school.sent('/addRecord')).toHaveLength(count);
});

test('one chosen option holds the student, memorizing leads back to where it began', () => {
  const held = open(sat, MultiChoice);
  held.answer(0, [...options(0, 1, 0)]);
  expect(held.isHeld).toBe(true);
  // Taking the one option back releases the student and sets the question back to not done.
  held.answer(0, [...options(0, 0, 0)]);
  expect(held.isHeld).toBe(false);
  expect(held.state.questions[0]!.isDone).toBe(0);
  expect(open(practice, MultiChoice).isHeld).toBe(false);

  const list = open(practice, ShortAnswer);
  list.goTo(1);
  list.memorize(true);
  expect(list.state.questions.every(({isMemorizationMode}) => isMemorizationMode)).toBe(true);
  list.goTo(2);
  // Memorizing began at index 1 and went on to 2, so switching it off leads back to 1. In the
  // second run he went back to 0 in the meantime and stays there: he is not moved forward to where
  // he began.
  list.memorize(false);
  expect(list.state.curIndex).toBe(1);
  list.memorize(true);
  list.goTo(0);
  list.memorize(false);
  expect(list.state.curIndex).toBe(0);
});
