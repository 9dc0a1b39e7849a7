import {act, screen, waitFor} from '@testing-library/react';

import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';
import {navigateByName, navigationRef} from '../../utils/navigation/navigationRef';
import {routerConfig} from '../routerConfig';

test('a link opens every screen by its name alone', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('Home');
  const names = Object.keys(routerConfig);
  const opened: unknown[] = [];
  for (const name of names) {
    await act(async () => navigateByName(name));
    await waitFor(() => expect(screen.queryByLabelText('加载中')).toBeNull());
    opened.push(navigationRef.getCurrentRoute()?.name);
    await act(async () => navigateByName('Tab'));
  }
  expect(opened).toEqual(names);
});
