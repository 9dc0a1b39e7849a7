/*
 * Checks that the row acts on the subject of its `SubjectTab` and not on the one in the app state.
 * The two differ on purpose: the tab has accounting, the app has economicLaw with access 0.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {CATEGORY, SUBJECT} from '../../../../school/data/ids';
import {navigationRef} from '../../../navigation/navigationRef';
import {renderScreen} from '../../../testing/renderScreen';
import {renderView} from '../../../testing/renderView';
import {signInAs, useSchool} from '../../../testing/school';
import {SubjectContinueRow} from './SubjectContinueRow';
import {SubjectTab} from './SubjectTab';

test('an owner goes on with his practice, whichever question bank was looked at last', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Puts a real screen into the navigator, so that the route can be read from `navigationRef`
  // after the press.
  await renderScreen('Tiku', {subjectID: SUBJECT.economicLaw});
  const tab = new SubjectTab('1001');
  const close = tab.open();
  await waitFor(() => expect(tab.state.plmCategory).toHaveLength(2));
  const category = tab.state.plmCategory.find(({examID}) => examID === CATEGORY.junior)!;
  tab.choose(category, category.subjects.find(({subjectID}) => subjectID === SUBJECT.accounting)!);
  renderView(<SubjectContinueRow tab={tab} />, {subjectID: SUBJECT.economicLaw, access: 0});

  // Holding the access answer keeps the progress bar up long enough to be seen; navigation follows
  // only after the release.
  const release = school.hold(`/${SUBJECT.accounting}/access`);
  fireEvent.click(await screen.findByRole('button', {name: '继续'}));
  expect(await screen.findByRole('progressbar', {name: '加载中'})).toBeVisible();
  await act(async () => release());
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'DoQuestion', params: {subjectID: SUBJECT.accounting}}));
  expect(screen.queryByRole('progressbar', {name: '加载中'})).toBeNull();
  close();
});
