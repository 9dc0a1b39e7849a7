/*
 * Renders a screen, moves about with the navigation functions and checks the names on the main
 * stack along the way. The moves are awaited inside act, so that the navigator has settled before
 * its state is read. What differs between the cases is whether a call goes back to an open screen
 * or puts another one on top.
 */
import {act} from '@testing-library/react';

import {PAPER, SUBJECT} from '../../school/data/ids';
import {renderScreen} from '../testing/renderScreen';
import {signInAs, useSchool} from '../testing/school';
import {goBack, isReadyRef, navigate, navigateByName, navigationRef} from './navigationRef';
import {openModule} from './openModule';
import {goMainTabWithName} from './tabs';

/** The names on the main stack, from the tabs up. */
const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name);

test('an open screen is returned to, but what a notice opens lies above it; the tabs close what lies above them, and unknown names open nothing', async () => {
  // React Navigation reports an action that no navigator handles through console.error, as the
  // unregistered name below does.
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  useSchool();
  await renderScreen('AddressManger');
  const go = (name: string) => act(async () => navigateByName(name));

  await go('EditAddress');
  await go('PlanMain');
  expect(stack()).toEqual(['Tab', 'AddressManger', 'EditAddress']);
  await go('AddressManger');
  expect(stack()).toEqual(['Tab', 'AddressManger', 'EditAddress', 'AddressManger']);
  await act(async () => goBack());
  // navigate pops: EditAddress goes and the first AddressManger is on top again, where
  // navigateByName had added a second.
  await act(async () => navigate('AddressManger'));
  expect(stack()).toEqual(['Tab', 'AddressManger']);
  isReadyRef.current = false;
  await go('EditAddress');
  isReadyRef.current = true;
  expect(stack()).toEqual(['Tab', 'AddressManger']);
  await act(async () => goMainTabWithName('User'));
  expect(stack()).toEqual(['Tab']);
  expect(navigationRef.getCurrentRoute()?.name).toBe('User');
  complaint.mockRestore();
});

test('who follows a notice during a paper comes back to it, and no paper is open twice', async () => {
  signInAs(useSchool(), '1001');
  const subjectID = SUBJECT.accounting;
  await renderScreen('Tiku', {subjectID});
  const openPapers = () => act(async () => navigate('ModelTestPaper', {subjectID, type: 1}));
  await openPapers();
  await act(async () => navigate('DoQuestion', {entry: 'ExamMock', id: PAPER.mockExam, subjectID, type: 1}));
  const follow = (action: string, params: object) => act(async () => openModule({action, params: {...params}}));
  await follow('tiku', {resourceValue: subjectID});
  // ModelTestPaper stands at index 2, below DoQuestion at 3, so navigate adds a new one instead of
  // popping the paper away.
  await openPapers();
  expect(stack()).toEqual(['Tab', 'Tiku', 'ModelTestPaper', 'DoQuestion', 'Tiku', 'ModelTestPaper']);
  await follow('DoQuestion', {entry: 'ExamMock', id: PAPER.mockExam, subjectID, type: 1});
  expect(stack()).toEqual(['Tab', 'Tiku', 'ModelTestPaper', 'DoQuestion']);
});
