/*
 * Checks two promises against the real screens: what `fromHere` lets a screen do after a request,
 * and what the student sees while his record can't be fetched. Both tests render the app at one
 * screen, change the situation underneath it and then look at the stack or the page.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import {renderScreen} from '../testing/renderScreen';
import {signInAs, useSchool} from '../testing/school';
import {fromHere} from './fromHere';
import {navigateByName, navigationRef} from './navigationRef';

const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name);
const open = (name: string, params?: object) => act(async () => navigateByName(name, params));

test('after a request a screen leaves or leads on only while it is in front, and gives up no place but its own', async () => {
  useSchool();
  await renderScreen('AddressManger');
  const here = fromHere();
  await open('UserSetting');
  await act(async () => {
    here.goBack();
    here.navigate('MyMoney');
  });
  expect([stack(), here.isHere()]).toEqual([['Tab', 'AddressManger', 'UserSetting'], false]);
  // `replace` goes by the key of the screen that asked and not by what is in front, so
  // AddressManger gives up its place although UserSetting covers it.
  await act(async () => here.replace('EditAddress'));
  expect(stack()).toEqual(['Tab', 'EditAddress', 'UserSetting']);
  await act(async () => fromHere().goBack());
  expect(stack()).toEqual(['Tab', 'EditAddress']);
  await open('Tab');
  // A tab is in front now. `stackOf` finds no stack for it, so `replace` pushes the screen and the
  // tabs stay beneath.
  await act(async () => fromHere().replace('UserSetting'));
  expect(stack()).toEqual(['Tab', 'UserSetting']);
});

test('while the school does not say who has signed in, a screen is hidden with its dialogs, but the student can ask again', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const {store} = await renderScreen('Logout');
  await act(async () => store.dispatch({type: 'app/fetchUserInfo'}));
  await userEvent.click(screen.getByText('已清楚风险，申请注销'));
  expect(await screen.findByText('我要注销')).toBeVisible();
  await act(async () => store.dispatch({type: 'app/logout'}));
  const speak = school.reply('/users/info', () => Promise.reject({code: 400, msg: '学员不存在'}));
  await act(async () => store.dispatch({type: 'app/visitorLogin', payload: {token: signInAs(school, '1001')}}));
  expect(screen.getByText('已清楚风险，申请注销')).not.toBeVisible();
  expect(screen.queryByRole('button', {name: '我要注销'})).toBeNull();
  const retry = await screen.findByRole('button', {name: '重试'}, {timeout: 10_000});
  // Has to come before the click, or the retry would meet the same refusal.
  speak();
  await userEvent.click(retry);
  await waitFor(() => expect(screen.getByText('已清楚风险，申请注销')).toBeVisible());
}, 15_000);
