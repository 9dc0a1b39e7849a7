/*
 * Renders parts of the question bank's lists and checks what a student sees and which callbacks
 * fire. Two of the tests render again with other props through the show function that renderView
 * returns, to follow a change.
 */
import {act, fireEvent, screen} from '@testing-library/react';

import {ExamType} from '../../../services/examEnums';
import {renderView} from '../../../testing/renderView';
import {BookItem, Countdown, ExaminationItem, KnowledgeItem} from './tikuComponents';

const paper = {id: 7, name: '模拟卷（一）', examType: ExamType.ModelPaper, answerType: 2} as const;

test('a paper opens from its card; while papers are chosen only the check answers', () => {
  const redirect = jest.fn();
  const handleSelect = jest.fn();
  const {show} = renderView(<ExaminationItem data={paper} redirect={redirect} />);
  fireEvent.click(screen.getByText('模拟卷（一）'));
  expect(redirect).toHaveBeenCalledWith(7, ExamType.ModelPaper, 2, '模拟卷（一）');

  // In this scene the card's own press must do nothing: the name is clicked a second time, yet
  // redirect stays at its one earlier call.
  const choosing = {data: paper, redirect, scene: 'Cleanup', handleSelect};
  show(<ExaminationItem {...choosing} />);
  fireEvent.click(screen.getByText('模拟卷（一）'));
  fireEvent.click(screen.getByRole('checkbox', {checked: false}));
  show(<ExaminationItem {...choosing} checkedItems={[7]} />);
  fireEvent.click(screen.getByRole('checkbox', {checked: true}));
  expect(handleSelect.mock.calls).toEqual([[true, 7], [false, 7]]);
  expect(redirect).toHaveBeenCalledTimes(1);
});

// Only mode 0 takes the checkbox away; an undefined mode keeps it, so a plain truthiness test in
// the card would fail the last row. The pattern is anchored at both ends and so also fails on
// extra text beside the name.
test.each([
  [0, '', false],
  [3, '练习', true],
  [undefined, '', true],
] as const)('a paper with the answer mode %s shows "%s"; it can be chosen: %s', (answerType, mode, canBeChosen) => {
  renderView(<ExaminationItem data={{...paper, answerType}} redirect={jest.fn()} scene="Cleanup" />);
  expect(screen.getByText(paper.name).parentElement).toHaveTextContent(new RegExp(`^模拟卷（一）${mode}$`));
  expect(Boolean(screen.queryByRole('checkbox'))).toBe(canBeChosen);
});

// More than five is drawn in full. For undefined no star row is found, and the empty list after ??
// gives the count 0.
test.each([
  [0, 5],
  [3, 5],
  [7, 7],
  [undefined as unknown as number, 0],
])('importance %s is drawn with %i stars', (importance, count) => {
  renderView(<KnowledgeItem scene="knowledgeListPage" data={{id: 1, name: '坏账准备', importance}} redirect={jest.fn()} />);
  expect(screen.queryByLabelText(`${importance}星`)?.children ?? []).toHaveLength(count);
});

test('a chapter shows the count of the book that it stands in', () => {
  renderView(<BookItem data={{id: 1, name: '第一章', errorQuestion: 0, collectQuestion: 4}} redirect={jest.fn()} />);
  expect(screen.getByText('4')).toBeVisible();
});

test('the countdown shows and tells each second once, ends with 0, and starts again for a new time', () => {
  jest.useFakeTimers();
  const left: number[] = [];
  const countdown = (seconds: number) => <Countdown secondTimer={seconds} handleTimer={(remaining) => left.push(remaining)} />;
  const {show} = renderView(countdown(2));
  const shown = () => screen.getByRole('timer').textContent;
  const afterSeconds = (count: number) => {
    act(() => jest.advanceTimersByTime(count * 1000));
    return shown();
  };
  // The entries are evaluated from left to right and each afterSeconds call moves the fake clock
  // on, so their order is the timeline. The 2 shows only after the first second, and the last five
  // seconds change nothing.
  expect([shown(), afterSeconds(1), afterSeconds(1), afterSeconds(1), afterSeconds(5)]).toEqual([
    '00:00:00',
    '00:00:02',
    '00:00:01',
    '00:00:00',
    '00:00:00',
  ]);
  expect(left).toEqual([2, 1, 0]);
  // 360,000 seconds are 100 hours, so the hours have to grow to three digits instead of wrapping.
  show(countdown(360_000));
  expect([shown(), afterSeconds(1), afterSeconds(1)]).toEqual(['00:00:00', '100:00:00', '99:59:59']);
  jest.useRealTimers();
});
