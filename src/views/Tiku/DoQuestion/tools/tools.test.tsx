/*
 * Renders the tools around a question one by one and checks what the student sees and what a tap
 * sets off. The place in the list, the header and the further functions are driven by tables over
 * the entry and mode; removing a wrong question and writing a note run against the simulated
 * school. Toasts are read from the log of the simulated phone. Tools that depend on the list get
 * its settings through QuestionContext, which inList supplies.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import type {ReactNode} from 'react';

import {queryClient} from '../../../../hooks/queryClient';
import {phone} from '../../../../host/phone';
import {renderView} from '../../../../testing/renderView';
import {signInAs, useSchool} from '../../../../testing/school';
import {QuestionContext} from '../renderer';
import HeaderTools from './HeaderTools';
import MoreFunction from './MoreFunction';
import MyNote from './MyNote';
import QuestionIndex, {type QuestionIndexProps} from './QuestionIndex';

const nothing = () => undefined;
const tap = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
/**
 * The log grows through a test, so a later check has to list the earlier toasts as well.
 */
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);

describe('the place in the list', () => {
  // Each row below changes only some of these props. qIndex counts from 0, so 2 is shown as 3 /
  // 20.
  const place: QuestionIndexProps = {qIndex: 2, qId: 9239023, total: 20, entry: 'Chapter', info: '第四章', isExamMock: false, startPracticingMode: false, isRight: 'right'};
  const GREEN = '#E7F9ED';
  const PLAIN = '#F5F7FE';
  const paper = {entry: 'ExamMock', isExamMock: true};

  // isRight stays 'right' in the two rows with a plain ground: the colour would give the result
  // away before the paper is handed in. Practising the same paper brings the green back.
  test.each<[string, Partial<QuestionIndexProps>, string, string]>([
    ['a chapter', {}, '第四章3 / 20', GREEN],
    ['a sat paper keeps its results', paper, '答题进度：3 / 20', PLAIN],
    ['a practised paper', {...paper, startPracticingMode: true}, '第四章3 / 20', GREEN],
    ['a placement test keeps its results', {...paper, entry: 'StudyTest'}, '当前答题：3 / 20', PLAIN],
    ['the wrong-question book', {mode: 3}, '当前答题：3 / 20移除错题', GREEN],
    ['a short answer', {entry: 'Knowledge', isRight: 'normal'}, '当前答题：3 / 20', '#F0F4FF'],
  ])('%s', (_, props, text, ground) => {
    const {container} = renderView(<QuestionIndex {...place} {...props} />);
    expect(container).toHaveTextContent(text, {normalizeWhitespace: true});
    // The ground may be set inline or by a class, so the selector takes either; the first match in
    // document order is the one checked.
    expect(container.querySelector('[style*="background-color"], [class*="backgroundColor"]')).toHaveStyle({backgroundColor: ground});
    expect(screen.queryAllByRole('progressbar')).toHaveLength(text.startsWith('答题进度') ? 1 : 0);
  });

  test('a question leaves the wrong-question book, or the student hears that it stays', async () => {
    // Nobody is signed in yet, so the first removal fails. The second tap on the same view
    // succeeds after the sign-in, which shows that a failure leaves the button usable.
    const school = useSchool();
    renderView(<QuestionIndex {...place} mode={3} />);
    tap('移除错题');
    await waitFor(() => expect(toasts()).toEqual(['移除失败']));
    signInAs(school, '1001');
    tap('移除错题');
    await waitFor(() => expect(toasts()).toEqual(['移除失败', '移除成功']));
  });
});

const Stack = createStackNavigator();

// isDone reaches the header as isAnalysisMode, isReview through the context as allAnalysisMode;
// either one brings 笔记. A mock exam has none of the three tools, even when done, unless it is
// practised.
test.each<[entry: string, settings: {isDone?: boolean; isReview?: boolean; isPractised?: boolean}, tools: string[]]>([
  ['Chapter', {}, ['答题', '背题']],
  ['Chapter', {isDone: true}, ['答题', '背题', '笔记']],
  ['ExamMockRecord', {isReview: true}, ['答题', '背题', '笔记']],
  ['StudyTest', {}, ['答题', '背题']],
  ['ExamMock', {isDone: true}, []],
  ['ExamMock', {isDone: true, isPractised: true}, ['答题', '背题']],
])('the header of %s %o has %s', (entry, {isDone = false, isReview = false, isPractised = false}, tools) => {
  const header = (
    <HeaderTools
      routeParams={{entry}}
      startPracticingMode={isPractised}
      startMemorizationMode={false}
      isAnalysisMode={isDone}
      handleToggleMyNote={nothing}
      handleToggleMoreFunction={nothing}
      handleToggleMemorizationMode={nothing}
    />
  );
  renderView(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Questions">{() => inList(header, isReview)}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Filtering a fixed list gives the names in that list's order, so the rows must use it too; the
  // order on the screen is not checked.
  expect(['答题', '背题', '笔记'].filter((name) => screen.queryByText(name))).toEqual(tools);
  expect(screen.getByRole('button', {name: '更多功能'})).toBeVisible();
});

/**
 * Only allAnalysisMode varies. isExamMock stays false even in the ExamMock rows, so what differs
 * there comes from the entry and the props.
 */
const inList = (view: ReactNode, allAnalysisMode: boolean) => (
  <QuestionContext value={{isExamMock: false, allAnalysisMode, autoAnalysisToggle: false, subjectID: 5, fontSize: 15, lineHeight: 24, canCopy: false, questionTypeIds: []}}>
    {view}
  </QuestionContext>
);

test.each<[entry: string, isReview: boolean, rows: string[]]>([
  ['Chapter', false, ['清空当前答题记录']],
  ['StudyTest', false, ['清空当前答题记录']],
  ['ExamMock', false, []],
  ['ExamMockRecord', true, []],
  ['WrongRecord', false, ['重做']],
])('more functions for %s, a review: %s', (entry, isReview, rows) => {
  const steps: string[] = [];
  const more = (
    <MoreFunction
      entry={entry}
      fontLevel={2}
      handleChangeFontSize={nothing}
      handleRedo={() => steps.push('重做')}
      handleCleanAnswer={() => steps.push('clear')}
      handleToggleMoreFunction={() => steps.push('close')}
    />
  );
  renderView(inList(more, isReview));
  // Level 2 of the font is the size 17.
  expect(screen.getByRole('radio', {checked: true})).toHaveAccessibleName('17号字');
  expect(['重做', '清空当前答题记录'].filter((name) => screen.queryByText(name))).toEqual(rows);
  // The other rows have nothing to clear and end here.
  if (!rows.includes('清空当前答题记录')) return;
  tap('清空当前答题记录');
  tap('我要清空');
  // Clearing asks first, and its confirmation clears before it closes the panel; handleRedo would
  // have left a step of its own.
  expect(steps).toEqual(['clear', 'close']);
});

test('a note needs five characters, and a refused one stays to be sent again', async () => {
  const school = useSchool();
  signInAs(school, '1002');
  // Keeps each value that handleToggle gets, in order, for the check of the whole history below.
  const modes: boolean[] = [];
  renderView(
    <QueryClientProvider client={queryClient}>
      <MyNote questionId={9239023} subjectId={9239} handleToggle={(isWriting) => modes.push(isWriting)} />
    </QueryClientProvider>,
  );
  await screen.findByText('暂无笔记');
  tap('写笔记');
  const write = (text: string) => fireEvent.change(screen.getByPlaceholderText('请输入...'), {target: {value: text}});
  // With its spaces the text has seven characters, without them four. It is refused, so the spaces
  // don't count towards the five.
  write('  四个汉字 ');
  await act(async () => tap('添加笔记'));
  expect(toasts()).toEqual(['添加的笔记不能少于5个字符哦..']);

  write(' 五个汉字了 ');
  // The school refuses the note until speak is called, and the student reads the school's own
  // message.
  const speak = school.reply('/send_note', () => Promise.reject({code: 500, msg: '稍后再试'}));
  tap('添加笔记');
  await waitFor(() => expect(toasts()).toHaveLength(2));
  expect(toasts()[1]).toBe('稍后再试');

  speak();
  // Nothing is typed again before this tap, so the note can only be sent if the refused text was
  // kept.
  tap('添加笔记');
  await screen.findByRole('button', {name: '删除笔记'});
  expect(screen.getByText('五个汉字了')).toBeVisible();
  // There is a single true between two false values, so neither refused try closed the editor.
  expect(modes).toEqual([false, true, false]);

  tap('删除笔记');
  tap('我要删除');
  await screen.findByText('暂无笔记');
  // The empty text alone could come from the view; the school's own notebook shows that the note
  // is gone there too.
  expect(school.state.bank.notebooks['1002']?.notes).toEqual([]);
});
