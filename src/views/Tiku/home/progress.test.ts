/*
 * Checks how a subject's figures become the texts of the two cards, and which practice the buttons
 * go on with. Fixed records and a small builder supply the input, and the tables vary one property
 * at a time. The functions under test are pure, so nothing has to be set up or awaited.
 */
import type {ContinuePracticeInfo} from '../../../services/tikuRecords';
import {chapterProgress, lastChapter, lastPaper, paperProgress} from './progress';
import type {Figures} from './subjectInfo';

const none: ContinuePracticeInfo = {subjectID: 0, practiceType: 0, practiceID: 0, practiceMode: 0, lastPracticeName: '', lastPracticeTypeName: ''};
const last: ContinuePracticeInfo = {...none, subjectID: 5, practiceType: 1, practiceID: 7, lastPracticeName: '第三章流动资产（本章重点）'};
/**
 * The same record serves chapters and papers, so a test needs to pass only one.
 */
const info = (doneQuestion: number, rightQuestion: number, record = none): Figures => ({
  practiceInfo: {totalQuestion: 800, doneQuestion, rightQuestion},
  practiceChapterRecord: record,
  practiceExamRecord: record,
  lastScore: 42,
});
/**
 * Flattens a card to the values, the note and the button. The note counts only without figures;
 * otherwise an empty text holds its place.
 */
const texts = ({figures, note, button}: ReturnType<typeof paperProgress>) => [...figures.map(({value}) => value), figures.length ? '' : note, button];

// The share is multiplied before dividing: 29 * 100 / 100 is exactly 29, whereas 29 / 100 * 100
// gives 28.999999999999996 and would be floored to 28. For 2 of 3 the result is 66.67, shown as
// 66.
test.each([
  ['nothing done', info(0, 0), false, ['未开始', '开始练习']],
  ['a share that has no exact binary form', info(100, 29), false, ['29%', '100/800', '', '开始练习']],
  ['rounded down', info(3, 2, last), false, ['66%', '3/800', '', '继续练习']],
  ['a free trial hides the figures', info(40, 37), true, ['免费体验', '开始练习']],
])('the chapters\' card: %s', (_, subject, isFreeTrial, shown) => {
  expect(texts(chapterProgress(subject, isFreeTrial))).toEqual(shown);
});

test('the last chapter\'s number stands apart from its name', () => {
  // `replace` with a string changes only the first match, so the second 章, inside the brackets,
  // gets no space.
  expect(chapterProgress(info(1, 1, last), false).last).toBe('第三章 流动资产（本章重点）');
});

// The card goes by `subjectID` and the paper by `practiceID` as well, which is why the last row
// shows a score but yields no paper.
test.each([
  ['none yet', none, ['未开始', '开始答卷'], undefined],
  ['left as an exam', {...last, practiceMode: 2}, ['42', '', '继续答卷'], {id: 7, startPracticingMode: false}],
  ['left as a practice', last, ['42', '', '继续答卷'], {id: 7, startPracticingMode: true}],
  ['a paper that is gone', {...last, practiceID: 0}, ['42', '', '继续答卷'], undefined],
])('the papers\' card: %s', (_, record, shown, paper) => {
  expect(texts(paperProgress(info(0, 0, record)))).toEqual(shown);
  expect(lastPaper(record, 5)).toEqual(paper && expect.objectContaining(paper));
});

test.each([
  [1, 'Chapter'],
  [2, 'Section'],
  [4, undefined],
  [6, 'Chapter'],
  [7, 'Section'],
])('a last practice of the kind %i goes on with %s', (practiceType, entry) => {
  const practice = lastChapter({...last, practiceType, niceChapterConfigId: 71}, 5);
  const whole = {entry, chapterID: 7, sectionID: 7, subjectID: 5, niceChapterConfigId: 71, questionTypeID: -1, mode: -1, version: 2};
  // For kind 4 `entry` is undefined, and so is the expected practice.
  expect(practice).toEqual(entry && whole);
});
