/*
 * Plays a first visit under the component name 'main', with no student, so `openApp` stores
 * neither a token nor a consent. The steps follow the app's own order up to the home page.
 */
import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {Platform} from 'react-native';

import {openApp} from './openApp';

const press = async (name: string) => userEvent.press((await screen.findAllByText(name))[0]!);

test('without the school\'s host a visitor consents, leaves the guide, and signs in', async () => {
  const school = await openApp({name: 'main'});
  if (Platform.OS === 'ios') {
    await press('同意');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  }
  await press('跳过');
  await press('立即登录');
  await userEvent.type(await screen.findByLabelText('请输入账号'), '13800000001');
  await userEvent.type(screen.getByLabelText('请输入密码'), 'pelimor123');
  await userEvent.press(screen.getByRole('checkbox'));
  await userEvent.press(screen.getByRole('button', {name: '登录'}));
  expect(await screen.findByText(/^继续(学习|练习)/)).toBeOnTheScreen();

  // Texts scale unless told not to, so a missing `allowFontScaling` counts as a fault too, also in
  // hidden elements.
  const scaled = screen.getAllByText(/./, {includeHiddenElements: true}).filter(({props}) => props.allowFontScaling !== false);
  expect(scaled).toEqual([]);
  expect(school.unknown).toEqual([]);
});
