/*
 * Checks which screen `openPaper` picks for an answer mode and how `doneFirst` joins its halves.
 * Navigation is mocked, so the calls to `navigate` are what counts.
 */
import {navigate} from '../../../navigation';
import {ExamType} from '../../../services/examEnums';
import {doneFirst} from './doneFirst';
import {openPaper} from './openPaper';

// Jest lifts this above the imports, so `openPaper` gets the mock too.
jest.mock('../../../navigation', () => ({navigate: jest.fn()}));

const source = {entry: 'ExamMock', type: ExamType.PastPaper, subjectID: 9239};

// Each row holds the answer mode, the screen, and the parameters expected beyond the id and the
// source.
test.each([
  [undefined, 'Record', {}],
  [0, 'Record', {}],
  [1, 'SelectMode', {name: '真题'}],
  [2, 'Record', {}],
  [3, 'DoQuestion', {startPracticingMode: true, titleOfPracticeMode: '真题'}],
] as const)('a paper with the answer mode %s opens %s', (answerType, screen, more) => {
  openPaper({id: 7, answerType, name: '真题'}, source);
  expect(navigate).toHaveBeenLastCalledWith(screen, {id: 7, ...source, ...more});
});

test('a paper with a mode that nobody knows opens nothing', () => {
  // The cases above have left calls behind, which would fail the check below.
  jest.mocked(navigate).mockClear();
  openPaper({id: 7, answerType: 4 as 3, name: '真题'}, source);
  expect(navigate).not.toHaveBeenCalled();
});

test('a list is joined from both halves; one alone is none', async () => {
  const paper = (id: number) => ({id, name: '', examType: ExamType.PastPaper});
  // Within a half the order is kept, so 5 stays before 2.
  const halves = {1: [paper(5), paper(2)], 0: [paper(9)]};
  expect(await doneFirst(async (hasDone) => halves[hasDone])).toEqual([
    {...paper(5), hasDone: 1},
    {...paper(2), hasDone: 1},
    {...paper(9), hasDone: 0},
  ]);
  // The half that loaded is dropped and the error comes through unchanged.
  await expect(doneFirst((hasDone) => (hasDone ? Promise.reject({code: 504}) : Promise.resolve(halves[0])))).rejects.toEqual({code: 504});
});
