/*
 * Drives the question renderers as a student would, by taps and typing, and checks what they
 * report and what they show. Most tests go through answer(), whose small page keeps the reported
 * answers and hands them back as the next props, so that taps build on each other. Options are
 * written as strings of marks, which keeps the tables short. The journal tests add cells, rows and
 * a wheel, and the last one covers the list of sub-questions.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState, type ContextType} from 'react';

import {phone} from '../../../../host/phone';
import {renderView} from '../../../../testing/renderView';
import {QuestionBody} from '../parts';
import {QuestionContext, type RendererProps} from '../renderer';
import type {Question, QuestionOption} from '../types';
import SubQuestion from './SubQuestion';

type Settings = Partial<ContextType<typeof QuestionContext>>;
/**
 * The context of plain practice; a test lays only the settings it is about over it.
 */
const ordinary = {isExamMock: false, allAnalysisMode: false, autoAnalysisToggle: false, subjectID: 9239, fontSize: 15, lineHeight: 24, canCopy: false, questionTypeIds: []};

/**
 * "+" is right, "√" right and checked, "×" wrong and checked, and anything else wrong and
 * unchecked. So "+×--" gives isTrue 1, 0, 0, 0 and checked 0, 1, 0, 0. IDs count from 1, and an
 * empty string gives no options.
 */
const options = (marks: string): QuestionOption[] =>
  [...marks].map((mark, index) => ({id: index + 1, content: `选项${index + 1}`, isTrue: mark === '+' || mark === '√' ? 1 : 0, checked: mark === '√' || mark === '×' ? 1 : 0}));

/** Draws a question as its page does, and gives what it reported. */
function answer(question: Partial<Question>, settings: Settings = {}, props: Partial<RendererProps> = {}) {
  const reports: QuestionOption[][] = [];
  // Without this state the question would never change, and a second tap would start from the
  // first answers again.
  function Page({start}: {start: Question}) {
    const [shown, setShown] = useState(start);
    const handleAnswer = (_: number, answers: QuestionOption[]) => {
      reports.push(answers);
      setShown({...shown, answers});
    };
    // The extra props come last, so a test can replace even handleAnswer.
    return <QuestionBody question={shown} handleAnswer={handleAnswer} {...props} />;
  }
  renderView(
    <QuestionContext value={{...ordinary, ...settings}}>
      <Page start={{id: 7, content: '<p>题干</p>', questTypeID: 1, ...question}} />
    </QuestionContext>,
  );
  // The list is still empty here and fills up with each report, so it must be read after the taps.
  return reports;
}

// Taps are positions counted from 0, and each gives one report of all checked flags. From "√-+"
// the taps 2, 0, 2 lead from 100 to 101, 001 and 000. The single choice reports 010 twice: a tap
// on the chosen option reports again but does not clear it.
test.each([
  ['a single choice stays chosen', 1, 'radio', '-+-', [1, 1, 2], ['010', '010', '001']],
  ['a true-or-false question changes sides', 4, 'radio', '+×', [0], ['10']],
  ['a multiple choice can be emptied', 2, 'checkbox', '√-+', [2, 0, 2], ['101', '001', '000']],
])('%s', async (_, questTypeID, role, marks, taps, reported) => {
  const answers = options(marks);
  // A copy from before the taps, to prove that the renderer reports new options and leaves the
  // given ones unchanged.
  const before = structuredClone(answers);
  const reports = answer({questTypeID, answers});
  // The rows are looked up anew for each tap, as the one before has redrawn them.
  for (const tap of taps) await userEvent.click((await screen.findAllByRole(role))[tap]!);
  expect(reports.map((all) => all.map(({checked}) => checked).join(''))).toEqual(reported);
  expect(answers).toEqual(before);
});

// The last column lists the marks from top to bottom. An option that is neither right nor checked
// has no mark, so "+×--" shows just two.
test.each<[string, string, Partial<Question>, Settings, string]>([
  ['a wrong answer in its analysis', '+×--', {isAnalysisMode: true}, {}, 'right wrong'],
  ['no answer in its analysis', '+-+', {isAnalysisMode: true}, {}, 'right right'],
  ['a question to be learnt', '-+', {isMemorizationMode: true}, {}, 'right'],
  ['a reviewed list', '√×', {}, {allAnalysisMode: true}, 'right wrong'],
])('%s shows its marks and takes no taps', async (_, marks, state, settings, shown) => {
  const reports = answer({questTypeID: 2, answers: options(marks), ...state}, settings);
  // fireEvent sends the click even to an element that user-event would refuse as not clickable.
  for (const row of await screen.findAllByRole('checkbox')) fireEvent.click(row);
  expect(reports).toEqual([]);
  const names = {正确选项: 'right', 错误选项: 'wrong'};
  expect(screen.getAllByLabelText(/选项$/).map((mark) => names[mark.getAttribute('aria-label') as keyof typeof names]).join(' ')).toBe(shown);
});

const SHORT = 3;
const BLANK = 9;
// Opening the analysis by hand leaves the field open to writing; autoAnalysisToggle, learning and
// the reviewed list lock it.
test.each<[string, number, Partial<Question>, Settings, boolean]>([
  ['while answering', SHORT, {}, {}, true],
  ['in an analysis that opened by hand', BLANK, {isAnalysisMode: true}, {}, true],
  ['in an analysis that opens by itself', SHORT, {isAnalysisMode: true}, {autoAnalysisToggle: true}, false],
  ['while learning', BLANK, {isMemorizationMode: true}, {}, false],
  ['in a reviewed list', BLANK, {}, {allAnalysisMode: true}, false],
])('a text can be written %s: %s', async (_, questTypeID, state, settings, isTaken) => {
  // Only the first field has a text, yet one typed character is reported with the whole text in
  // both fields.
  const reports = answer({questTypeID, answers: [{id: 1, value: '相'}, {id: 2}], ...state}, settings);
  const field = await screen.findByPlaceholderText('请作答...');
  await userEvent.type(field, '等');
  expect(field).toHaveValue(isTaken ? '相等' : '相');
  expect(reports).toEqual(isTaken ? [[{id: 1, value: '相等'}, {id: 2, value: '相等'}]] : []);
});

test('a short answer needs a field, and is plain text in a reviewed list', async () => {
  // Without answers there is no field to write into, so this question must not offer one either.
  answer({questTypeID: SHORT});
  answer({questTypeID: SHORT, answers: [{id: 1, value: '写过的话'}]}, {allAnalysisMode: true});
  expect(await screen.findByText('写过的话')).toBeVisible();
  expect(screen.queryByPlaceholderText('请作答...')).toBeNull();
});

describe('a journal entry', () => {
  const JOURNAL = 8;
  // Picks a value on a cell's wheel and confirms it. It waits for the dialog to go, so that the
  // next step finds the page uncovered.
  const choose = async (cell: string, name: string) => {
    await userEvent.click(screen.getByRole('button', {name: cell}));
    await userEvent.click(await screen.findByRole('radio', {name}));
    await userEvent.click(screen.getByRole('button', {name: '确认'}));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };
  // A journal entry is held whole in the first field, so that field's value is all there is to
  // compare.
  const texts = (reports: QuestionOption[][]) => reports.map(([field]) => field?.value);

  test('is written cell by cell; a deleted row is gone at once, one that was only added is no answer', async () => {
    const reports = answer({questTypeID: JOURNAL, answers: [{id: 1}]});
    await userEvent.click(await screen.findByRole('button', {name: '添加一行'}));
    await userEvent.click(screen.getByRole('button', {name: '删除第3行'}));
    await userEvent.click(screen.getByRole('button', {name: '添加一行'}));
    // Two rows were added and one of them deleted, but all were blank, so nothing has been
    // reported so far.
    expect(reports).toEqual([]);
    await choose('第3行借贷', '贷');
    await choose('第1行科目', '银行存款');
    await userEvent.click(screen.getByRole('button', {name: '删除第3行'}));
    // Writing into row 3 makes it part of the answer, which is why deleting it now is a report of
    // its own.
    expect(texts(reports)).toEqual([',,;,,;贷,,', ',银行存款,;,,;贷,,', ',银行存款,;,,']);
    await userEvent.type(screen.getByLabelText('第1行金额'), '1.');
    // Each keystroke reports, and the unfinished "1." is kept as typed rather than turned into a
    // number.
    expect(texts(reports).slice(3)).toEqual([',银行存款,1;,,', ',银行存款,1.;,,']);
    // With two rows left, neither can be deleted.
    expect(screen.queryByRole('button', {name: /^删除/})).toBeNull();
  });

  test('refuses letters in an amount, and keeps what a cancelled wheel would change', async () => {
    const reports = answer({questTypeID: JOURNAL, answers: [{id: 1, value: '借,库存现金,12'}]});
    await userEvent.type(await screen.findByLabelText('第1行金额'), 'a');
    expect(phone.calls.at(-1)).toMatchObject({operation: 'showToast', args: ['请输入数字', undefined]});
    expect(screen.getByLabelText('第1行金额')).toHaveValue('12');
    await userEvent.click(screen.getByRole('button', {name: '第1行借贷 借'}));
    await userEvent.click(await screen.findByRole('button', {name: '取消'}));
    // Neither the refused letter nor the cancelled wheel may count as an answer.
    expect(reports).toEqual([]);
  });

  test('keeps a new row while the page learns more of the question, but not when its answer is cleared', async () => {
    const question = {id: 7, questTypeID: JOURNAL, content: '', answers: [{id: 1, value: ',,;,,'}]};
    const {show} = renderView(<QuestionBody question={question} />);
    await userEvent.click(await screen.findByRole('button', {name: '添加一行'}));
    // The spread passes on the same answers array, so the blank third row, which was never
    // reported, survives the redraw.
    show(<QuestionBody question={{...question, statistic: {}}} />);
    expect(screen.getAllByLabelText(/行金额/)).toHaveLength(3);
    await userEvent.click(screen.getByRole('button', {name: '第3行科目'}));
    // A new answers array resets the entry to its two blank rows. The wheel was open for row 3,
    // which is gone now, so the dialog has to close as well.
    show(<QuestionBody question={{...question, answers: [{id: 1}]}} />);
    expect(screen.getAllByLabelText(/行金额/)).toHaveLength(2);
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  });

  test('is only read on the page of one question', async () => {
    const reports = answer({questTypeID: JOURNAL, isAnalysisMode: true, answers: [{id: 1, value: '借,库存现金,1;贷,银行存款,1;,,'}]}, {}, {isDetail: true});
    // One control of each kind is tried: a wheel cell, adding and deleting. All are still drawn
    // but must do nothing.
    for (const name of ['第1行借贷 借', '添加一行', '删除第3行']) fireEvent.click(await screen.findByRole('button', {name}));
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(screen.getAllByLabelText(/行金额/)).toHaveLength(3);
    expect(screen.getByLabelText('第1行金额')).toHaveAttribute('readonly');
    expect(reports).toEqual([]);
  });
});

test('sub-questions report the whole list and the place of the answered one; their titles tell right from wrong', async () => {
  const sub = (id: number, questTypeID: number, marks: string): Question => ({id, questTypeID, content: '', answers: options(marks)});
  // One rightly answered, one with nothing checked and a journal entry without any fields.
  const list = [sub(71, 1, '√-'), sub(72, 2, '+-'), sub(73, 8, '')];
  const handleAnswer = jest.fn();
  const sheet = (subQuestions: Question[]) => (
    <SubQuestion subQuestions={subQuestions} isAnalysisMode={false} handleAnswer={handleAnswer} handleScrollEnable={() => undefined} />
  );
  const {show} = renderView(sheet(list));
  // The first question draws radios, so the first checkbox is the first option of the second
  // question.
  await userEvent.click((await screen.findAllByRole('checkbox'))[0]!);
  // The neighbours come back as they were; the answered one gains isDone, and the last argument is
  // its place counted from 0.
  expect(handleAnswer).toHaveBeenCalledWith([list[0], {...list[1], isDone: 1, answers: options('√-')}, list[2]], 1);

  // Built from the first list and not from the report, so the second question is still unanswered
  // and its title gets the ground of a wrong one.
  show(sheet(list.map((each) => ({...each, isAnalysisMode: true}))));
  // The default normalizer would collapse the double spaces in the titles, and the exact strings
  // would not be found.
  const ground = (title: string) => getComputedStyle(screen.getByText(title, {normalizer: (text) => text})).backgroundColor;
  expect(['第 1 小题  单项选择  1/3', '第 2 小题  多选题  2/3', '第 3 小题  分录题  3/3'].map(ground)).toEqual([
    'rgb(231, 249, 237)',
    'rgb(255, 245, 244)',
    'rgb(240, 244, 255)',
  ]);
});
