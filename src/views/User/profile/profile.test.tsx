import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {phone} from '../../../host/phone';
import {navigate} from '../../../navigation';
import {renderScreen} from '../../../testing/renderScreen';
import {signInAs, useSchool} from '../../../testing/school';
import {saveField} from './saveField';

/** The school answers only when the test lets it, for paths that end in `path`. */
function hold(path: string) {
  const toSchool = globalThis.fetch;
  const held: ((isRefused?: boolean) => void)[] = [];
  globalThis.fetch = (address, init) =>
    new URL(String(address)).pathname.endsWith(path)
      ? new Promise((resolve) =>
          held.push((isRefused = false) => resolve(isRefused ? Response.json({code: 500, msg: '系统繁忙'}) : toSchool(address, init))),
        )
      : toSchool(address, init);
  return held;
}
beforeEach(() => localStorage.setItem('Agreement', '1'));

const exam = (name: string) => screen.getByRole('checkbox', {name});
const letGo = (held: (() => void) | undefined) => act(async () => held?.());

test('a tap never writes one exam over those that the school has stored', async () => {
  const school = useSchool(({students}) => void (students[0]!.info.passedExamIDList = [1, 2]));
  signInAs(school, '1001');
  const {info} = school.state.students[0]!;
  await renderScreen('SelectPassExam', {arr: [{id: 1, name: '初级'}, {id: 2, name: '中级'}, {id: 3, name: '注会'}]});
  await screen.findByText('注会');
  await screen.findByRole('checkbox', {name: '初级', checked: true});
  act(() => phone.back());

  const held = hold('/users/info');
  act(() => navigate('SelectPassExam', {arr: [{id: 1, name: '初级'}, {id: 3, name: '注会'}]}));
  await waitFor(() => expect(held).toHaveLength(1));
  expect(screen.queryByRole('checkbox', {name: '注会'})).toBeNull();
  await act(async () => held[0]!(true));
  fireEvent.click(await screen.findByRole('button', {name: '重试'}));
  await waitFor(() => expect(held).toHaveLength(2));
  expect(info.passedExamIDList).toEqual([1, 2]);

  await letGo(held[1]);
  await screen.findByRole('checkbox', {name: '初级', checked: true});
  fireEvent.click(exam('注会'));
  await waitFor(() => expect(info.passedExamIDList).toEqual([1, 2, 3]));
});

test('a change that waits for the line is dropped once another student has signed in', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const held = hold('/users/info/field');
  const saves = [saveField('sex', 1), saveField('name', '林小夏')];
  await waitFor(() => expect(held).toHaveLength(1));
  signInAs(school, '1002');
  held[0]!();
  expect(await Promise.all(saves)).toEqual([false, false]);
  expect(held).toHaveLength(1);
});

test('only the majors for what was typed last show', async () => {
  signInAs(useSchool(), '1001');
  await renderScreen('SelectMajor', {});
  const field = await screen.findByLabelText('请输入关键字搜索专业');
  const held = hold('/common/getMajor');
  fireEvent.change(field, {target: {value: '会计'}});
  await waitFor(() => expect(held).toHaveLength(1));
  fireEvent.change(field, {target: {value: '金融'}});
  await waitFor(() => expect(held).toHaveLength(2));
  await letGo(held[1]);
  expect(await screen.findByText('搜索结果')).toBeVisible();
  await letGo(held[0]);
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
  await waitFor(() => {
    fireEvent.click(pay);
    expect(phone.calls.filter(({operation}) => operation === 'goToPurchaseVC')).toHaveLength(2);
  });
});
