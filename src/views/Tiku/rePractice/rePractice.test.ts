/*
 * Plays the practice talk of one homework against a test school and checks both the messages it
 * tells and the requests it sends. `report` builds a homework of two questions, `open` starts a
 * `RePractice` on it with the current `outbox`, and `kinds` and `sent` reduce messages and
 * requests to short lists. The tests go through a fresh practice, a report that fails and is
 * delivered later, and a finished practice told again. School, sign-in and outbox are made anew
 * before each test.
 */
import {phone} from '../../../host/phone';
import type {Question} from '../../../services/questionRecords';
import {Outbox} from '../../../shared/study/outbox';
import {signInAs, useSchool, type TestSchool} from '../../../testing/school';
import {withUnsent, type HomeworkReport} from './report';
import {RePractice} from './RePractice';

/**
 * With `questTypeID` 2 the first two options are right, otherwise the first alone. Choosing 1 and
 * 3 in such a question is therefore a mistake.
 */
const question = (id: number, questTypeID = 1): Question => ({
  id,
  questTypeID,
  content: '',
  answers: [{id: 1, content: '甲', isTrue: 1}, {id: 2, content: '乙', isTrue: questTypeID === 2 ? 1 : 0}, {id: 3, content: '丙', isTrue: 0}],
});
const FIRST = 9239011;
const SECOND = 9239012;
/**
 * `exercises` is spread last, so a test can replace any field, even with `undefined`.
 */
const report = (exercises: Partial<HomeworkReport['exercises']> = {}): HomeworkReport => ({
  question_list: [question(FIRST), question(SECOND, 2)],
  exercises: {id: 5, status: 0, answer_map: {}, question_list: [{id: FIRST, from_type: 1}, {id: SECOND, from_type: 3}], ...exercises},
});
const kinds = ({state}: RePractice) => state.messages.map(({type}) => type);
const settled = () => new Promise((resolve) => setTimeout(resolve, 120));

let school: TestSchool;
/**
 * Cuts each path down to what follows its last slash and pairs it with the body, in the order of
 * sending.
 */
const sent = () => school.sent('/homework/').map(({path, body}) => [path.replace(/.*\//, ''), body]);
let outbox: Outbox;
/**
 * Reads `outbox` when called, so a practice opened after the variable was replaced gets the new
 * one.
 */
const open = (asked = report()) => new RePractice(asked, '1001', outbox);
beforeEach(() => {
  school = useSchool();
  signInAs(school, '1001');
  outbox = new Outbox();
});

test('a talk goes from question to question, reports once, and ends with what to learn again', async () => {
  const practice = open();
  practice.start();
  practice.choose(0, 1);
  // The first choice has already answered this question; the second must leave option 1 checked.
  practice.choose(0, 2);
  expect(practice.state.questions[0]!.answers!.map(({checked}) => checked)).toEqual([1, undefined, undefined]);
  expect(kinds(practice)).toEqual(['Title', 'Question', 'UserReplied', 'TeacherReplied', 'Analysis', 'RehearseRight', 'Question']);

  // One right option and a wrong one.
  for (const option of [1, 2, 3, 2]) practice.choose(1, option);
  // The second tap on option 2 takes it back, which leaves 1 and 3. Nothing goes out before the
  // reply.
  expect(sent()).toEqual([]);
  practice.reply(1);
  // A second reply must not report again.
  practice.reply(1);
  await settled();
  expect(kinds(practice).slice(7)).toEqual(['UserReplied', 'TeacherReplied', 'Analysis', 'RecommendedCourses']);
  const answer = {
    [FIRST]: {is_right: true, answer: '[{"id":1,"content":"甲","isTrue":1,"checked":true}]'},
    [SECOND]: {is_right: false, answer: '[{"id":1,"content":"甲","isTrue":1,"checked":true},{"id":3,"content":"丙","isTrue":0,"checked":true}]'},
  };
  expect(sent()).toEqual(['getHomeworkReportCourse', 'finishHomeworkReport'].map((name) => [name, {exercises_id: 5, answer}]));
});

test('who makes no mistake is praised; a report that fails says so, and goes out later', async () => {
  const speak = school.reply('/finishHomeworkReport', () => Promise.reject({code: 500, msg: ''}));
  const practice = open();
  practice.choose(0, 1);
  practice.choose(1, 1);
  practice.choose(1, 2);
  practice.reply(1);
  await settled();
  expect(kinds(practice).at(-1)).toBe('AllQuestionsRight');
  // Without a mistake no courses are asked for, so the failed report is the one request.
  expect(sent()).toHaveLength(1);
  expect(phone.calls.at(-1)).toMatchObject({operation: 'showToast', args: ['错题再练提交失败！', undefined]});

  // The student has left, the app was closed, and the school still takes the practice for an open one.
  outbox = new Outbox();
  const {answer, unsent} = await outbox.load(async () => report());
  // A finished talk puts an analysis after the praise, hence the last message but one.
  expect(kinds(open(withUnsent(answer, unsent))).at(-2)).toBe('AllQuestionsRight');
  speak();
  await outbox.flush();
  expect(sent()).toHaveLength(3);
  expect(sent()[2]).toEqual(sent()[0]);
  await outbox.flush();
  // The letter got through in the flush before, so this one finds nothing to send.
  expect(sent()).toHaveLength(3);
});

test('a finished talk is told again from what was kept; nothing can be answered in it', async () => {
  // Kept ids may be numbers or texts; `answeredAs` compares both as texts.
  const kept = {[FIRST]: {is_right: true, answer: '[{"id":1}]'}, [SECOND]: {is_right: true, answer: '[{"id":"1"},{"id":"2"}]'}};
  const practice = open(report({status: 1, answer_map: kept}));
  practice.start();
  practice.choose(0, 2);
  await settled();
  expect(practice.state.curIndex).toBe(1);
  expect(kinds(practice).slice(-4)).toEqual(['UserReplied', 'TeacherReplied', 'AllQuestionsRight', 'Analysis']);
  expect(sent()).toEqual([]);

  const unreadable = open(report({status: 1, answer_map: {[FIRST]: {is_right: true, answer: '{'}}, question_list: undefined}));
  unreadable.start();
  await settled();
  // Neither a broken text nor a missing answer checks anything: two questions with three options
  // each give six zeros.
  expect(unreadable.state.questions.flatMap(({answers}) => answers!.map(({checked}) => checked))).toEqual([0, 0, 0, 0, 0, 0]);
  expect(sent().map(([name]) => name)).toEqual(['getHomeworkReportCourse']);
});
