import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';

const open = (name: string) => userEvent.click(screen.getByRole('tab', {name}));

test('the tab is counted and fresh each time it is opened, also for a student who has signed in elsewhere', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const {store} = await renderScreen('Home');
  const visits = () => school.state.behaviour.filter(({title}) => title === '我的').length;
  await open('我的');
  expect(await screen.findByText('Hi，林小夏')).toBeVisible();
  await waitFor(() => expect(visits()).toBe(1));
  await open('首页');

  signInAs(school, '1002');
  await act(async () => store.dispatch({type: 'app/fetchUserInfo'}));
  expect(visits()).toBe(1);
  school.asked.length = 0;
  await open('我的');
  await waitFor(() => expect(visits()).toBe(2));
  expect(school.asked).toEqual(expect.arrayContaining(['/info', '/balance', '/coupon/availabel'].map((path) => `GET /api/v1/users${path}`)));
});
