import {act, fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';
import {launchCameraAsync, requestCameraPermissionsAsync} from 'expo-image-picker';
import {DeviceEventEmitter, Dimensions, NativeModules, Platform, StyleSheet, View, type ViewStyle} from 'react-native';

import {PAPER, SUBJECT} from '../../../school/data/ids';
import {open, openApp, pressBackKey} from './openApp';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(async () => ({granted: true})),
  launchCameraAsync: jest.fn(async () => ({canceled: true, assets: null})),
}));

// The iPhone has a notch, and a size that was new in 2024.
const phone = {width: 402, height: 874, scale: 3, fontScale: 1};
Dimensions.set({window: phone, screen: phone});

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

type Drawn = ReturnType<typeof screen.getByText>;

/** The room that everything around an element keeps free on this side. */
function roomAround(element: Drawn, side: 'paddingTop' | 'paddingBottom'): number {
  const own = (StyleSheet.flatten(element.props.style as ViewStyle) ?? {})[side];
  return (typeof own === 'number' ? own : 0) + (element.parent ? roomAround(element.parent, side) : 0);
}

test('a header stands below the clock and the camera', async () => {
  await start();
  await open('UserInfoDetail');
  expect(roomAround(await screen.findByText('个人中心'), 'paddingTop')).toBeGreaterThanOrEqual(Platform.OS === 'ios' ? 50 : 42);
});

test('what is written in stands above the keyboard, also where that shrinks the window', async () => {
  const KEYBOARD = 300;
  const top = phone.height - KEYBOARD;
  const move = (names: string[], height: number) =>
    act(async () => names.forEach((name) => DeviceEventEmitter.emit(name, {endCoordinates: {screenX: 0, screenY: phone.height - height, width: phone.width, height}})));
  const appEndsAt = (height: number) =>
    (View as unknown as {prototype: {measure: jest.Mock}}).prototype.measure.mockImplementation(
      (tell: (...box: number[]) => void) => tell(0, 0, phone.width, height, 0, 0),
    );

  await start();
  await open('MessageCenter');
  await userEvent.press((await screen.findAllByText('回复')).at(-1)!);
  const send = await screen.findByText('发送');
  const before = roomAround(send, 'paddingBottom');

  appEndsAt(phone.height);
  await move(['keyboardWillShow', 'keyboardDidShow'], KEYBOARD);
  expect(roomAround(send, 'paddingBottom') - before).toBe(KEYBOARD);
  await move(['keyboardWillHide', 'keyboardDidHide'], 0);
  expect(roomAround(send, 'paddingBottom')).toBe(before);
  if (Platform.OS === 'ios') return;

  appEndsAt(top);
  await move(['keyboardDidShow'], KEYBOARD);
  expect(roomAround(send, 'paddingBottom')).toBe(before);
  await move(['keyboardDidHide'], 0);
});

test('the way back closes the screen in front, and leaves what is open beneath', async () => {
  await start();
  await open('OpenClassList');
  await press('全部时间段');
  const options = (await screen.findAllByRole('radio')).length;
  await open('MessageCenter');
  await leave();
  expect(await screen.findAllByRole('radio')).toHaveLength(options);
});

test('the camera is asked for before it opens, also where the host keeps no list of permissions', async () => {
  await start();
  await open('UserInfoDetail');
  // The tap that opened the screen may have been one too many: for a moment it takes none.
  await waitFor(async () => {
    await userEvent.press(screen.getByText('头像'));
    expect(screen.getByText('拍照')).toBeOnTheScreen();
  });
  await userEvent.press(screen.getByText('拍照'));
  if (Platform.OS === 'android') await press('同意');
  await waitFor(() => expect(launchCameraAsync).toHaveBeenCalled());
  expect(requestCameraPermissionsAsync).toHaveBeenCalled();
});

test('the plan\'s month opens when its tasks are pulled down, and not by a tap that slips', async () => {
  await start();
  await open('StudyPlan');
  await press('跳过');
  const tasks = await screen.findByText(/^今日学习/);
  const touch = (name: string, pageY: number) => fireEvent(tasks, name, {nativeEvent: {pageX: 100, pageY}});
  await touch('touchStart', 300);
  await touch('touchEnd', 300.5);
  expect(screen.getByLabelText('展开日历')).toBeOnTheScreen();
  await touch('touchStart', 300);
  await fireEvent(tasks, 'scrollEndDrag', {nativeEvent: {contentOffset: {y: 0}}});
  expect(screen.getByLabelText('收起日历')).toBeOnTheScreen();
});
