/*
 * Checks that Home takes over the answers fetched before it opened, and asks again only for the
 * one that failed.
 */
import {screen, waitFor} from '@testing-library/react';

import {renderScreen} from '../../testing/renderScreen';
import {busy, useSchool} from '../../testing/school';
import {readAhead} from './ahead';

test('what was asked for before Home opened is not asked again, unless it failed', async () => {
  const school = useSchool();
  // Holds the answer back until `speak` is called, then fails it as busy: hence two requests here,
  // and one for the news.
  const speak = school.reply('/recommendedList', busy);
  readAhead();
  await waitFor(() => expect(school.sent('/recommendedList')).toHaveLength(1));
  speak();
  await renderScreen('Home');
  await screen.findByText('名师团队');
  await screen.findByText('热点资讯');
  expect(school.sent('/wapIndexNewList')).toHaveLength(1);
  expect(school.sent('/recommendedList')).toHaveLength(2);
  expect(school.unknown).toEqual([]);
});
