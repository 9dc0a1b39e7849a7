/*
 * Checks the permission gate through its ref, with a simulated phone that supplies the permission
 * states and records the calls made to it. The cases follow the gate's own order: a refusal for
 * good leads to the settings, the iPhone or a stored consent goes straight on, and otherwise the
 * explanation opens.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {createRef} from 'react';

import {phone} from '../../host/phone';
import {renderView} from '../../testing/renderView';
import type {AuthorityType} from '../../utils/device/appAuthority';
import AuthorityHoc, {type AuthorityHandle} from './AuthorityHoc';

/**
 * Renders the gate with a spy as its action. `press` does what a caller does, and `act` lets the
 * promises and state changes settle.
 */
function openGate(type: AuthorityType, more: {hideModal?: () => void; content?: string} = {}) {
  const ref = createRef<AuthorityHandle>();
  const onAgree = jest.fn();
  renderView(<AuthorityHoc ref={ref} type={type} handleArgee={onAgree} {...more} />);
  return {onAgree, press: () => act(async () => ref.current?.authority())};
}
const settingsOpened = () => phone.calls.some(({operation}) => operation === 'jumpToAppSetting');

// Each row puts a 2, refused for good, at one place that the type needs. Type 2 needs places 0 and
// 2, and its row shows that one refusal among them is enough.
test.each([
  [1, [2, 0, 0, 0, 0]],
  [2, [0, 0, 2, 0, 0]],
  [3, [0, 2, 0, 0, 0]],
  [4, [0, 0, 2, 0, 0]],
  [5, [0, 0, 0, 2, 0]],
  [6, [0, 0, 2, 0, 0]],
] as const)('a permission refused for good stops type %i and leads to the settings', async (type, states) => {
  phone.reset('ios');
  phone.answer('PermissionsRequestTool', 'getPermissionsListState', JSON.stringify(states));
  const {onAgree, press} = openGate(type);
  await press();
  await waitFor(() => expect(settingsOpened()).toBe(true));
  expect(onAgree).not.toHaveBeenCalled();
});

test('Android explains once, after the caller has closed its own sheet; the consent is kept for this type alone', async () => {
  const hideModal = jest.fn();
  const {onAgree, press} = openGate(4, {hideModal, content: 'card.png'});

  await press();
  expect(hideModal).toHaveBeenCalledTimes(1);
  fireEvent.click(await screen.findByRole('button', {name: '拒绝'}));
  // The refusal stored nothing, so the next press has to explain again.
  expect(localStorage.getItem('保存图片至手机本地')).toBeNull();

  await press();
  fireEvent.click(await screen.findByRole('button', {name: '同意'}));
  await waitFor(() => expect(onAgree).toHaveBeenCalledWith(4, 'card.png'));
  expect(localStorage.getItem('保存图片至手机本地')).toBe('1');

  await press();
  // With the consent stored the action runs without a dialog, and gets the type alone: the content
  // came only with the fresh consent.
  expect(onAgree).toHaveBeenLastCalledWith(4);
  // One call from the consent and one from the last press; the refusal made none.
  expect(onAgree).toHaveBeenCalledTimes(2);
});

test.each([
  [32, true],
  [33, false],
])('Android %i, which refuses the old permission for files, leads to the settings: %s', async (level, leads) => {
  phone.apiLevel = level;
  phone.answer('PermissionsRequestTool', 'getPermissionsListState', '[0,0,2,0,0]');
  // With the consent stored beforehand no dialog comes between. At level 33 the refused place 2 is
  // dropped, type 4 still needs place 1, which is 0, and the action runs once.
  localStorage.setItem('保存图片至手机本地', '1');
  const {onAgree, press} = openGate(4);
  await press();
  expect([settingsOpened(), onAgree.mock.calls.length]).toEqual([leads, leads ? 0 : 1]);
});

test.each([
  ['fails', () => Promise.reject(new Error('busy'))],
  ['says nothing', ''],
])('the iPhone is never asked, and a host that %s stops nobody', async (_, answer) => {
  phone.reset('ios');
  phone.answer('PermissionsRequestTool', 'getPermissionsListState', answer);
  const {onAgree, press} = openGate(2);
  await press();
  // The type alone, since no dialog gave a consent.
  expect(onAgree).toHaveBeenCalledWith(2);
  expect(screen.queryByRole('dialog')).toBeNull();
});
