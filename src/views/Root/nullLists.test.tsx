/*
 * Opens the screens area by area while the school's answers carry null where lists belong.
 * `loseLists` wraps the school's `fetch`, so requests made after it get the altered records.
 */
import {act, screen, waitFor} from '@testing-library/react';

import {CATEGORY} from '../../../school/data/ids';
import {openings} from '../../../school/data/openings';
import {navigateByName} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {signInAs, useSchool, type TestSchool} from '../../testing/school';
import type {RouteName} from '../routeParams';
import {areas} from '../routerConfig';

/** From then on the school's records hold null wherever they had a list. */
function loseLists(school: TestSchool) {
  // Kept before `school.fetch` is replaced; otherwise the wrapper would call itself.
  const answer = school.fetch;
  // An array under `result` itself stays, but lists inside its entries become null.
  const orNull = (key: string, value: unknown) => (Array.isArray(value) && key !== 'result' ? null : value);
  school.fetch = async (request) => {
    const text = await (await answer(request)).text();
    return new Response(text.startsWith('{') ? JSON.stringify(JSON.parse(text), orNull) : text);
  };
}

// What breaks logs an error, and that fails the test.
test.each(Object.entries(areas))('no screen of %s breaks over a null in place of a list', async (_, routes) => {
  const school = useSchool();
  signInAs(school, '1001');
  localStorage.setItem('CATEGORY', JSON.stringify({id: CATEGORY.junior, simpleName: '初级会计'}));
  await renderScreen('Home');
  // Only after Home has been drawn with its lists intact.
  loseLists(school);
  for (const name of Object.keys(routes)) {
    await act(async () => navigateByName(name, openings[name as RouteName]?.[0]));
    // Lets the altered answers arrive while this screen is still open.
    await waitFor(() => expect(screen.queryAllByLabelText('加载中').length).toBe(0));
    await act(async () => navigateByName('Tab'));
  }
}, 120_000);
