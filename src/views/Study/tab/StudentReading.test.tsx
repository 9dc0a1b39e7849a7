import {fireEvent, screen} from '@testing-library/react';

import {steerLine} from '../../../testing/line';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';

test('the study tab asks again when the answer who the student is was lost', async () => {
  signInAs(useSchool(), '1001');
  const line = steerLine();
  line.refused = '/users/info';
  await renderScreen('NewStudy');
  const retry = await screen.findByRole('button', {name: '重试'});
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();
  line.refused = '';
  fireEvent.click(retry);
  expect(await screen.findByText('请选择品类')).toBeVisible();
});

test('an answer that was lost once is asked for again within seconds', async () => {
  signInAs(useSchool(), '1001');
  const line = steerLine();
  line.refused = '/users/info';
  await renderScreen('NewStudy');
  line.refused = '';
  expect(await screen.findByText('请选择品类', {}, {timeout: 5000})).toBeVisible();
});
