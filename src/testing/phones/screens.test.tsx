import AsyncStorage from '@react-native-async-storage/async-storage';
import {screen} from '@testing-library/react-native';

import {CATEGORY} from '../../../school/data/ids';
import {openings} from '../../../school/data/openings';
import type {RouteName} from '../../views/routeParams';
import {areas} from '../../views/routerConfig';
import {complaints, open, openApp} from './openApp';

test.each(Object.entries(areas))('every screen of %s opens without an error or a warning', async (_, routes) => {
  const school = await openApp({student: '1001'});
  // The daily practice sends home whoever has chosen no exam.
  await AsyncStorage.setItem('CATEGORY', JSON.stringify({id: CATEGORY.junior, simpleName: '初级会计'}));
  await screen.findByText(/^继续(学习|练习)/);
  const faults: unknown[] = [];
  for (const name of Object.keys(routes)) {
    // By its name alone, and in all the ways that lead to it.
    for (const params of [undefined, ...(openings[name as RouteName] ?? [])]) {
      const shown = await open(name, params);
      const said = complaints();
      // Who comes without what a screen needs may be sent back by it.
      const isThere = params ? shown.at(-1) === name : shown.includes(name);
      if (!isThere || said.length > 0) faults.push({name, params, shown, said});
      await open('Tab');
    }
  }
  expect(faults).toEqual([]);
  expect(school.unknown).toEqual([]);
});
