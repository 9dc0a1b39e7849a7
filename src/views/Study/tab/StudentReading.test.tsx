/*
 * Covers both ways out of a lost answer to `/users/info`: the student's press on the retry button,
 * and a repeat that comes without him.
 */
import {fireEvent, screen} from '@testing-library/react';

import {renderScreen} from '../../../testing/renderScreen';
import {busy, signInAs, useSchool} from '../../../testing/school';

test('the study tab asks again when the answer who the student is was lost', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const speak = school.reply('/users/info', busy);
  await renderScreen('NewStudy');
  const retry = await screen.findByRole('button', {name: '重试'});
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();
  // Has to come before the click, or the repeated request would meet the busy reply again.
  speak();
  fireEvent.click(retry);
  expect(await screen.findByText('请选择品类')).toBeVisible();
});

test('an answer that was lost once is asked for again within seconds', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const speak = school.reply('/users/info', busy);
  await renderScreen('NewStudy');
  speak();
  // Nothing is pressed here. The repeat takes its time, so the wait is longer than the library's
  // default of one second.
  expect(await screen.findByText('请选择品类', {}, {timeout: 5000})).toBeVisible();
});
