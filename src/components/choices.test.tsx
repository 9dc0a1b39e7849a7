/*
 * Presses small choice controls and compares what their callbacks receive, and in which order.
 * Controls are found by role and accessible name, so these are part of what the tests hold in
 * place.
 */
import {fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';

import {AnswerModeEnum} from '../services/examEnums';
import {renderView} from '../testing/renderView';
import {AnswerModes} from './AnswerModes';
import {HeaderMenu} from './HeaderMenu';
import StarRating from './StarRating';

test('the last star that is tapped counts', () => {
  // Gathers the reports in order, while the state keeps the last one and feeds it back as rating.
  const given: number[] = [];
  function Rating() {
    const [rating, setRating] = useState(0);
    return <StarRating rating={rating} onChange={(stars) => [given.push(stars), setRating(stars)]} />;
  }
  renderView(<Rating />);
  for (const name of ['5星', '3星']) fireEvent.click(screen.getByRole('radio', {name}));
  expect(given).toEqual([5, 3]);
  expect(screen.getByRole('radio', {checked: true})).toHaveAccessibleName('3星');
});

test('stars need nothing that another page draws, which may be hidden', () => {
  renderView(<StarRating rating={3.5} />);
  // The pattern wants a path and forbids url(#, a reference by id to something drawn elsewhere in
  // the page.
  expect(screen.getByRole('img', {name: '3.5星'}).innerHTML).toMatch(/^(?!.*url\(#).*<path/);
});

test('a menu closes before its entry acts: that may open a dialog of its own', () => {
  const happened: string[] = [];
  // Both callbacks write to the same list, which makes their order visible.
  const note = (what: string) => () => void happened.push(what);
  renderView(<HeaderMenu isVisible label="更多" top={60} entries={[{text: '扫一扫', onPress: note('scan')}]} onClose={note('close')} />);
  fireEvent.click(screen.getByRole('menuitem', {name: '扫一扫'}));
  expect(happened).toEqual(['close', 'scan']);
});

test.each([false, true])('each box stands for its answer mode; compact: %s', (isCompact) => {
  const onChoose = jest.fn();
  renderView(<AnswerModes isCompact={isCompact} onChoose={onChoose} />);
  for (const name of [/^练习模式/, /^考试模式/]) fireEvent.click(screen.getByRole('button', {name}));
  expect(onChoose.mock.calls).toEqual([[AnswerModeEnum.PracticeMode], [AnswerModeEnum.ExamMode]]);
});
