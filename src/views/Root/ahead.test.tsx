import {screen} from '@testing-library/react';

import {renderScreen} from '../../testing/renderScreen';
import {useSchool} from '../../testing/school';
import {readAhead} from './ahead';

test('what was asked for before Home opened is not asked again, unless it failed', async () => {
  const school = useSchool();
  const toSchool = globalThis.fetch;
  const asked: string[] = [];
  globalThis.fetch = (input, init) => {
    const {pathname} = new URL(input as string);
    asked.push(pathname);
    const isFirst = asked.filter((path) => path === pathname).length === 1;
    return pathname.endsWith('/recommendedList') && isFirst ? Promise.resolve(Response.json({code: 500, msg: '系统繁忙'})) : toSchool(input, init);
  };
  readAhead();
  await renderScreen('Home');
  await screen.findByText('名师团队');
  await screen.findByText('热点资讯');
  const times = (path: string) => asked.filter((each) => each.endsWith(path)).length;
  expect([times('/wapIndexNewList'), times('/recommendedList')]).toEqual([1, 2]);
  expect(school.unknown).toEqual([]);
});
