import {screen} from '@testing-library/react-native';

import {complaints, open, openApp} from './openApp';

test('every screen opens by its name alone, without an error or a warning', async () => {
  const school = await openApp({student: '1001'});
  await screen.findByText('你好，林小夏');
  const {routerConfig} = await import('../../views/routerConfig');
  const faults: Record<string, unknown> = {};
  for (const name of Object.keys(routerConfig)) {
    const shown = await open(name);
    const said = complaints();
    if (shown !== name || said.length > 0) faults[name] = {shown, said};
    await open('Tab');
  }
  expect(faults).toEqual({});
  expect(school.unknown).toEqual([]);
}, 600_000);
