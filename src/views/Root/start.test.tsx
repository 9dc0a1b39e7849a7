/*
 * Renders the AddressManger screen for a stored sign-in and checks its text, the student in the
 * shared state, and that the test school lists no unknown request.
 */
import {screen} from '@testing-library/react';

import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';

test('a stored sign-in is confirmed by the school, and a link opens its screen', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const {store} = await renderScreen('AddressManger');

  expect(await screen.findByText('编辑地址')).toBeVisible();
  expect(store.getState().app).toMatchObject({login: true, user: {uid: '1001', nickname: '林小夏', isQELTA: false}});
  expect(school.unknown).toEqual([]);
});
