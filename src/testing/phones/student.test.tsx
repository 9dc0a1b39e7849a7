import {act, screen, userEvent} from '@testing-library/react-native';
import {NativeModules, Platform} from 'react-native';

import {PAPER, SUBJECT} from '../../../school/data/ids';
import {open, openApp, pressBackKey} from './openApp';

/** The host's modules, as far as these tests look at them. */
const host = {
  AppSet: {saveToUid: jest.fn(), showToast: jest.fn()},
  ImShow: {checkImLoginStatus: async () => '1', addListener: jest.fn(), removeListeners: jest.fn()},
};
Object.assign(NativeModules, host);

const subjectID = SUBJECT.accounting;

async function start() {
  const school = await openApp({student: '1001'});
  await screen.findByText(/^继续(学习|练习)/);
  return school;
}

const press = async (name: string, role = 'button') => userEvent.press((await screen.findAllByRole(role as 'button', {name}))[0]!);

/** An iPhone has no back key. */
const leave = () => (Platform.OS === 'ios' ? press('返回') : act(async () => pressBackKey()));

test('the host learns who is signed in, and its messages have their tab', async () => {
  await start();
  expect(host.AppSet.saveToUid).toHaveBeenCalledWith('1001');
  expect(await screen.findByText('消息')).toBeOnTheScreen();
});

test('a chapter is practised, and the list knows', async () => {
  const school = await start();
  await open('Chapter', {subjectID});
  await press('练习第四章非流动资产');
  await userEvent.press((await screen.findAllByRole('radio'))[0]!);
  expect(await screen.findByText('答案解析')).toBeOnTheScreen();
  await leave();
  expect(await screen.findByText('进度：1/6')).toBeOnTheScreen();
  expect(school.unknown).toEqual([]);
});

test('a paper is handed in', async () => {
  const school = await start();
  const before = school.state.bank.handedIn.length;
  await open('DoQuestion', {entry: 'ExamMock', id: PAPER.mockExam, subjectID, type: 1});
  await userEvent.press((await screen.findAllByRole('radio'))[0]!);
  await press('交卷');
  await press('确认交卷');
  expect(await screen.findByRole('heading', {name: '成绩单'})).toBeOnTheScreen();
  expect(school.state.bank.handedIn).toHaveLength(before + 1);
  expect(school.state.bank.handedIn.at(-1)!.sheet.result.doneNum).toBe(1);
});
