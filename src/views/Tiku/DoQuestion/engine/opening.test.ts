/*
 * Pins down what opening, moving on from or clearing a list asks of the school, and what then
 * stands on the screen. The table pairs an expected request with the call that should send it,
 * while the later tests hand ready-made questions straight to `openQuestions` and need no request.
 * Answers that are still unsent go in as its third argument, built so that their question, option
 * and attempt numbers fit the questions they lie over.
 */
import {Entry, Mode} from '../../../../services/questionEnums';
import {testRequests} from '../../../../testing/requests';
import {useSchool} from '../../../../testing/school';
import type {ExamPart, Flag, Question} from '../types';
import {redoParams} from './entries';
import {clearSrv, loadQuestions, lookUpPlace, openQuestions, paramsOfNext} from './opening';

const paper = {id: 5, questionConfigId: 0};
/**
 * A type of -1 still goes out in the request, but filters nothing afterwards: only a type above 0
 * narrows the list.
 */
const chapter = {entry: Entry.Chapter, chapterID: 12, questionTypeID: -1, version: 2};
/**
 * A lookup goes on to read `info` from the answer and may fail there; only the request it sent
 * counts here.
 */
const nothing = () => undefined;

// The daily practice sends the subject, 7, as its `examId`, not the 99 of the params. Chapter '-1'
// is text on purpose, as the check converts it to a number first. In the clean requests the type
// follows the mode: 2 for wrong topics, 3 for bookmarks, otherwise 1; a knowledge point sends
// none, whatever its mode.
testRequests({
  'GET /api/v1/chapters/12/questions?questionTypeID=-1&mode=1&version=2': () => loadQuestions({...chapter, mode: Mode.Undo}),
  'GET /api/v1/question/errors/getErrorQuestionListBySubject?subjectID=7': () => loadQuestions({...chapter, chapterID: '-1', subjectID: 7}),
  'GET /api/v1/examMock/5/info': () => loadQuestions({...paper, entry: Entry.ExamMock}),
  'GET /api/v1/examMock/5/practiceInfo?questionConfigId=0': () => loadQuestions({...paper, entry: Entry.ExamMock, startPracticingMode: true}),
  'GET /api/v1/homework/5/practiceInfo': () => loadQuestions({...paper, entry: Entry.ClassHomework, startPracticingMode: true}),
  'GET /api/v1/questionDayV2/info?examId=7&day=2026-03-01': () =>
    loadQuestions({entry: Entry.QuestionDay, examId: 99, subjectID: 7, day: '2026-03-01'}),
  'GET /api/v1/chapters/12/niceChapterConfigID/3/info': () => lookUpPlace({...chapter, niceChapterConfigId: 3}).catch(nothing),
  'GET /api/v1/knowledge/8/next': () => lookUpPlace({entry: Entry.Knowledge, knowledgeID: 8}).catch(nothing),
  'POST /api/v1/question/chapters/clean {"chapterID":12,"type":2}': () => clearSrv({...chapter, mode: Mode.WrongTopic}),
  'POST /api/v1/question/sections/clean {"sectionID":4,"type":1}': () => clearSrv({entry: Entry.Section, sectionID: 4}),
  'POST /api/v1/question/sections/clean {"sectionID":5,"type":3}': () => clearSrv({entry: Entry.Section, sectionID: 5, mode: Mode.BookMark}),
  'POST /api/v1/knowledge/8/clean {}': () => clearSrv({entry: Entry.Knowledge, knowledgeID: 8, mode: Mode.BookMark}),
});

test('without a target nothing is cleared', async () => {
  const school = useSchool();
  // This entry has no branch in `clearSrv`, which then rejects without a reason, hence
  // `toBeUndefined`.
  await expect(clearSrv({entry: Entry.AllErrorQuestion, subjectID: 7})).rejects.toBeUndefined();
  expect(school.sent('')).toEqual([]);
});

/**
 * Ids count from 0, so they equal the positions in the list.
 */
const list = (...done: (Flag | undefined)[]): Question[] => done.map((isDone, id) => ({id, questTypeID: 1, content: '', isDone}));
// Only an `isDone` of exactly 0 counts as open, so the `undefined` in the second row passes for
// done and the list ends on its last index, 2. An empty list gives 0 - 1 = -1. In the last row two
// of three questions are filtered out first, which makes the remaining one index 0.
test.each([
  ['the first open question', list(1, 0, 0), {entry: Entry.Section}, 1, false],
  ['the last one when all are done', list(1, undefined, 1), {entry: Entry.Section}, 2, true],
  ['nowhere in an empty list', [], {entry: Entry.Section}, -1, true],
  ['the first open one of a practised paper', list(1, 0), {entry: Entry.ExamMock, startPracticingMode: true}, 1, false],
  ['the only one of the chosen type', [...list(0, 0), {...list(0)[0]!, questTypeID: 2}], {entry: Entry.AllErrorQuestion, questionTypeID: 2}, 0, false],
])('a list opens at %s', (_, questions, params, curIndex, isFinished) => {
  expect(openQuestions(questions, params)).toMatchObject({curIndex, isFinished});
});

// The place is clamped to the list: position 8 among three questions becomes 2. Without
// `examTempInfo` the paper starts at 0.
test.each([
  ['where it was left', Entry.ExamMock, {lastPosition: 1, remainTime: 90}, {curIndex: 1, timer: 90}],
  ['within the list', Entry.ExamMock, {lastPosition: 8}, {curIndex: 2, timer: 0}],
  ['with an hour for a daily practice', Entry.QuestionDay, undefined, {curIndex: 0, timer: 3600}],
])('a paper opens %s', (_, entry, examTempInfo, expected) => {
  // One part has come without its questions.
  const part = [{partInfo: {id: 1, name: ''}, question: list(0, 0, 0)}, {partInfo: {id: 2, name: ''}} as ExamPart];
  expect(openQuestions({examInfo: {examID: 1, totalScore: 1}, examTempInfo, part}, {entry})).toMatchObject(expected);
});

describe('answers that are still on their way', () => {
  // One flag for each option, with ids from 1: `options(0, 1)` picks option 2.
  const options = (...checked: (0 | 1)[]) => checked.map((each, index) => ({id: index + 1, checked: each}));
  // Option 1 is the true one, so `options(1, 0)` is a right answer and `options(0, 1)` a wrong
  // one.
  const choice = (id: number, userAnswer = ''): Question => ({
    id,
    questTypeID: 1,
    content: '',
    isDone: 0,
    userAnswer,
    answers: [{id: 1, content: 'A', isTrue: 1}, {id: 2, content: 'B', isTrue: 0}],
  });
  // Attempt 40 is the one that the paper below belongs to. Called with no flags, it stands for a
  // choice that was taken back.
  const snapshot = (questionID: number, checked: (0 | 1)[], examTempID = 40) => ({
    uid: '1',
    snapshot: {questionID, examTempID, answer: checked.length ? JSON.stringify(options(...checked)) : '', isCorrect: 0 as const, remainTime: 80},
  });

  test('lie over the paper, and so do their clock and place', () => {
    const part = [{partInfo: {id: 1, name: ''}, question: [choice(1, JSON.stringify(options(1, 0))), choice(2, JSON.stringify(options(1, 0))), choice(3)]}];
    const exam = {examInfo: {examID: 1, totalScore: 1}, examTempInfo: {id: 40, remainTime: 90, lastPosition: 0}, part};
    // The last one belongs to an attempt that is over.
    const unsent = [snapshot(1, [0, 1]), snapshot(3, [1, 0]), snapshot(2, []), snapshot(3, [0, 1], 39)];
    // Question 1 moves from its first option to its second, question 2 loses its choice and
    // question 3 gains its first option, which the letter of attempt 39 must not change. The last
    // letter that counts is for question 2, so the paper opens at index 1 with 80 seconds, not at
    // 0 with 90.
    const {questions, ...opened} = openQuestions(exam, {entry: Entry.ExamMock}, unsent);
    expect(questions.map(({answers}) => answers?.findIndex(({checked}) => checked))).toEqual([1, -1, 0]);
    expect(opened).toMatchObject({card: ['done', 'undo', 'done'], curIndex: 1, timer: 80});
  });

  test('count in a practice, but not where each question is answered anew', () => {
    const record = {entry: Entry.Chapter, questionID: 1, subjectID: 7, correct: true, answer: JSON.stringify(options(1, 0)), questionMode: -1};
    // The same letter is given to both modes, so only the mode can make the difference: going
    // through wrong topics skips the unsent answers, and question 1 stays open.
    const open = (mode: Mode) => openQuestions([choice(1), choice(2)], {...chapter, mode}, [{uid: '1', record}]);
    expect(open(Mode.All)).toMatchObject({card: ['right', 'undo'], curIndex: 1, questions: [{isAnalysisMode: true}, {}]});
    expect(open(Mode.WrongTopic)).toMatchObject({card: ['undo', 'undo'], curIndex: 0});
  });

  // The record names the whole case, 1, and holds an answer for part 11 alone. The case then
  // counts as done, yet its analysis stays shut, because part 12 is still to be answered.
  test('leave the other parts of a case to be answered', () => {
    const questions: Question[] = [{id: 1, questTypeID: 7, content: '', isDone: 0, subQuests: [choice(11), choice(12)]}];
    const record = {questionID: 1, subjectID: 7, correct: false, answer: JSON.stringify([{questionID: 11, answer: options(1, 0)}]), questionMode: -1};
    const [opened] = openQuestions(questions, chapter, [{uid: '1', record}]).questions;
    expect(opened).toMatchObject({isDone: 1, isAnalysisMode: false, subQuests: [{answers: [{checked: 1}, {}]}, {isAnalysisMode: false}]});
  });
});

test('the next chapter and the paper once more', () => {
  const params = {...chapter, subjectID: 7};
  expect(paramsOfNext(params, 13)).toEqual({...params, chapterID: 13});
  // The params are copied, so the screen's own ones keep chapter 12.
  expect(params.chapterID).toBe(12);
  // `WrongRecord` is no homework entry by itself, so `type` or `_type` has to tell; either one is
  // enough. The record's `examId` becomes the `id` of the paper.
  expect(redoParams({entry: Entry.WrongRecord, examId: 5, subjectID: 7, type: 2, _type: 7})).toEqual({id: 5, entry: Entry.ClassHomework, subjectID: 7, isReset: true});
  expect(redoParams({entry: Entry.ExamMockRecord, examId: 5})).toMatchObject({id: 5, entry: Entry.ExamMock});
});
