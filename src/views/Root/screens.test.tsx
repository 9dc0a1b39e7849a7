/*
 * Walks through the configured screens, area by area, and checks that each opens both by bare name
 * and through a link with sample params, without asking the school for anything it doesn't know.
 */
import {act, screen, waitFor} from '@testing-library/react';

import {CATEGORY} from '../../../school/data/ids';
import {openings} from '../../../school/data/openings';
import {navigateByName, navigationRef} from '../../navigation/navigationRef';
import {openModule} from '../../navigation/openModule';
import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool} from '../../testing/school';
import type {RouteName} from '../routeParams';
import {areas, routerConfig} from '../routerConfig';

test.each(Object.entries(areas))('every screen of %s opens by its name alone, and by a link with what it usually takes', async (_, routes) => {
  const school = useSchool();
  signInAs(school, '1001');
  localStorage.setItem('CATEGORY', JSON.stringify({id: CATEGORY.junior, simpleName: '初级会计'}));
  await renderScreen('Home');
  const seen: (string | undefined)[] = [];
  // Records the routes passed on the way, so a screen that sends the student back at once still
  // counts as opened.
  navigationRef.addListener('state', () => seen.push(navigationRef.getCurrentRoute()?.name));
  for (const name of Object.keys(routes)) {
    // `undefined` is the round by name alone; the samples follow as links.
    for (const params of [undefined, ...(openings[name as RouteName] ?? [])]) {
      await act(async () => (params ? openModule({action: 'openPage', params: {routeName: name, routeParams: params}}) : navigateByName(name)));
      await waitFor(() => expect(screen.queryAllByLabelText('加载中').length).toBe(0));
      // Who comes without what a screen needs may be sent back by it.
      const shown = params ? [navigationRef.getCurrentRoute()?.name] : seen;
      // Name and params are in the comparison so that a failure tells which opening it was.
      expect({name, params, isShown: shown.includes(name)}).toEqual({name, params, isShown: true});
      await act(async () => navigateByName('Tab'));
    }
  }
  expect(school.unknown).toEqual([]);
}, 120_000);

test('the list of sample params knows each screen', () => {
  // A screen missing from `openings` would otherwise quietly skip its links above.
  expect(Object.keys(openings)).toEqual(expect.arrayContaining(Object.keys(routerConfig)));
});
