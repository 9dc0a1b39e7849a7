/*
 * Plays the profile's screens against a simulated school, mostly where answers come late, fail or
 * get lost. The tests hold or replace the answer for one path, act on the screen meanwhile, then
 * release it and check what shows, what was sent and what the school has stored. A held request
 * has to be seen in `school.sent` before the next step, or the test wouldn't meet the overlap that
 * it is about.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {phone} from '../../../host/phone';
import {navigate} from '../../../navigation';
import {renderScreen} from '../../../testing/renderScreen';
import {busy, offline, signInAs, useSchool} from '../../../testing/school';
import {saveField} from './saveField';

beforeEach(() => localStorage.setItem('Agreement', '1'));

test('a tap never writes one exam over those that the school has stored', async () => {
  // The school has 1 and 2 as passed. The second visit below offers only 1 and 3, so the final [1,
  // 2, 3] proves that a tap builds on the stored list and not on the boxes in sight.
  const school = useSchool(({students}) => void (students[0]!.info.passedExamIDList = [1, 2]));
  signInAs(school, '1001');
  const {info} = school.state.students[0]!;
  await renderScreen('SelectPassExam', {arr: [{id: 1, name: '初级'}, {id: 2, name: '中级'}, {id: 3, name: '注会'}]});
  await screen.findByText('注会');
  await screen.findByRole('checkbox', {name: '初级', checked: true});
  act(() => phone.back());

  const speak = school.reply('/users/info', busy);
  const release = school.hold('/users/info');
  // The first visit has already asked this path, so only the growth by one shows that the second
  // visit's request is out.
  const before = school.sent('/users/info').length;
  act(() => navigate('SelectPassExam', {arr: [{id: 1, name: '初级'}, {id: 3, name: '注会'}]}));
  await waitFor(() => expect(school.sent('/users/info')).toHaveLength(before + 1));
  // Until the stored list is here there is no box to tap, neither while the request is held nor
  // after it has failed.
  expect(screen.queryByRole('checkbox', {name: '注会'})).toBeNull();
  await act(async () => release());
  const retry = await screen.findByRole('button', {name: '重试'});
  expect(screen.queryByRole('checkbox', {name: '注会'})).toBeNull();

  speak();
  fireEvent.click(retry);
  await screen.findByRole('checkbox', {name: '初级', checked: true});
  fireEvent.click(screen.getByRole('checkbox', {name: '注会'}));
  await waitFor(() => expect(info.passedExamIDList).toEqual([1, 2, 3]));
});

test('a change that waits for the line is dropped once another student has signed in', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const release = school.hold('/users/info/field');
  // Both saves are started at once, but only the first is sent; the second waits its turn behind
  // the held answer. After the change of student both resolve with false, and the count of
  // requests stays at one.
  const saves = [saveField('sex', 1), saveField('name', '林小夏')];
  await waitFor(() => expect(school.sent('/users/info/field')).toHaveLength(1));
  signInAs(school, '1002');
  release();
  expect(await Promise.all(saves)).toEqual([false, false]);
  expect(school.sent('/users/info/field')).toHaveLength(1);
});

test.each([false, true])('the code for another phone number goes to that one, and so does the account (its answer gets lost: %s)', async (isLost) => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('BindOrReplacePhoneNum', {mobile: '13800000001'});
  const fill = async (label: string, value: string) => fireEvent.change(await screen.findByLabelText(label), {target: {value}});
  await fill('请输入手机号码', '13900000001');
  await fill('请输入手机号码', '13900000002');
  fireEvent.click(screen.getByText('获取验证码'));
  await waitFor(() => expect(school.sent('/sendCode').map(({body}) => body.mobile)).toEqual(['13900000002']));
  await fill('请输入验证码', '1234');
  const {info} = school.state.students[0]!;
  // The number is stored before the connection fails: the change has happened, though its answer
  // never arrives. The screen has to close in this case as well.
  const bind = () => {
    info.mobile = '13900000002';
    return offline();
  };
  if (isLost) school.reply('/users/bindMobile', bind);
  fireEvent.click(screen.getByRole('button', {name: '确定'}));
  await waitFor(() => expect(screen.queryByText('修改手机号码')).toBeNull());
  expect(info.mobile).toBe('13900000002');
});

test('only the majors for what was typed last show', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('SelectMajor', {});
  const field = await screen.findByLabelText('请输入关键字搜索专业');
  const release = school.hold('/common/getMajor');
  fireEvent.change(field, {target: {value: '会计'}});
  await waitFor(() => expect(school.sent('/common/getMajor')).toHaveLength(1));
  // Only the first search stays held, so the second is answered before it. The late answer for 会计
  // must then not replace the results for 金融.
  school.holdNoMore();
  fireEvent.change(field, {target: {value: '金融'}});
  expect(await screen.findByText('搜索结果')).toBeVisible();
  await act(async () => release());
  expect([screen.queryAllByText('金融').length > 0, screen.queryByText('会计')]).toEqual([true, null]);
});

test('an iPhone buys coins on the host\'s page, as often as it is asked', async () => {
  phone.reset('ios');
  signInAs(useSchool(), '1001');
  await renderScreen('MyMoney');
  const pay = await screen.findByRole('button', {name: '确认支付'});
  fireEvent.click(pay);
  expect(await screen.findByText('提示：请选择需要充值的金额')).toBeVisible();
  fireEvent.click(screen.getByRole('radio', {name: /^998/}));
  // waitFor repeats its callback until the expectation holds, so each try clicks again until the
  // host has been called exactly twice.
  await waitFor(() => {
    fireEvent.click(pay);
    expect(phone.calls.filter(({operation}) => operation === 'goToPurchaseVC')).toHaveLength(2);
  });
});
