import {screen} from '@testing-library/react';

import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';

test('a stored sign-in is confirmed by the school, and a screen that is not built yet shows its title', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const {store} = await renderScreen('AddressManger');

  expect(await screen.findByText('地址管理')).toBeVisible();
  expect(store.getState().app).toMatchObject({login: true, user: {uid: '1001', nickname: '林小夏', isQELTA: false}});
  expect(school.unknown).toEqual([]);
});
