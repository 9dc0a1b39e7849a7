import {act} from '@testing-library/react';

import {renderScreen} from '../testing/renderScreen';
import {useSchool} from '../testing/school';
import {isReadyRef, navigateByName, navigationRef} from './navigationRef';
import {goMainTabWithName} from './tabs';

/** The names on the main stack, from the tabs up. */
const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name);

test('an open screen is returned to, the tabs close what lies above them, and unknown names open nothing', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  useSchool();
  await renderScreen('AddressManger');
  const go = (name: string) => act(async () => navigateByName(name));

  await go('EditAddress');
  await go('PlanMain');
  expect(stack()).toEqual(['Tab', 'AddressManger', 'EditAddress']);
  await go('AddressManger');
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
