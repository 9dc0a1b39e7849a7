/*
 * Plays a signed-in student on the phone edition, with the same tests for iPhone and Android and
 * the differences chosen by `Platform.OS`. The mocks, the window size and the host's modules stand
 * before the first `start`, because `openApp` imports the app only then. The tests go on through
 * `open`, which navigates, and `press`, which finds controls by role and name. The app stays the
 * same run throughout the file, so a test that changes something global puts it back.
 */
import NetInfo from '@react-native-community/netinfo';
import {act, fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';
import Constants from 'expo-constants';
import {launchCameraAsync, requestCameraPermissionsAsync} from 'expo-image-picker';
import {DeviceEventEmitter, Dimensions, NativeModules, Platform, ScrollView, StyleSheet, TextInput, View, type ViewStyle} from 'react-native';

import {PAPER, SUBJECT} from '../../../school/data/ids';
import {component, open, openApp, pressBackKey} from './openApp';

// The permission is granted, but the camera comes back cancelled with `assets: null`, so the app
// gets no picture to work on.
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(async () => ({granted: true})),
  launchCameraAsync: jest.fn(async () => ({canceled: true, assets: null})),
}));

// The iPhone has a notch, and a size that was new in 2024.
const phone = {width: 402, height: 874, scale: 3, fontScale: 1};
// The keyboard events below are reckoned from this height, and setup.js gives the safe area the
// same 402 by 874: change them together.
Dimensions.set({window: phone, screen: phone});

/** The host's modules, as far as these tests look at them. */
const host = {
  AppSet: {saveToUid: jest.fn(), showToast: jest.fn()},
  ImShow: {checkImLoginStatus: async () => '1', addListener: jest.fn(), removeListeners: jest.fn()},
};
Object.assign(NativeModules, host);
/** A web view takes its time. */
const askWebView = jest.spyOn(Constants, 'getWebViewUserAgentAsync').mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 100, 'WebView')));

const subjectID = SUBJECT.accounting;

/**
 * `openApp` returns once the app is rendered; the wait for 继续学习 or 继续练习 makes sure that the
 * signed-in home page is there before a test navigates.
 */
async function start() {
  const school = await openApp({student: '1001'});
  await screen.findByText(/^继续(学习|练习)/);
  return school;
}

/**
 * Waits for the control and takes the first where several share a name. `findAllByRole` throws
 * when none appears, so the `!` hides no empty list.
 */
const press = async (name: string, role = 'button') => userEvent.press((await screen.findAllByRole(role as 'button', {name}))[0]!);

/** An iPhone has no back key. */
const leave = () => (Platform.OS === 'ios' ? press('返回') : act(async () => pressBackKey()));

test('the host learns who is signed in, and its messages have their tab', async () => {
  await start();
  expect(host.AppSet.saveToUid).toHaveBeenCalledWith('1001');
  expect(await screen.findByText('消息')).toBeOnTheScreen();
});

test('a host that updates its view keeps the app that runs in it, with the open page', async () => {
  const school = await start();
  await open('MessageCenter');
  // A copy, since the school's own list may grow: compared with itself it would pass whatever was
  // asked.
  const asked = [...school.asked];
  const Application = component();
  await screen.rerender(<Application />);
  expect(await screen.findAllByText('回复')).not.toEqual([]);
  expect(school.asked).toEqual(asked);
});

test('all requests of the start share one web view, and none goes to a foreign server', async () => {
  await start();
  // The mocked answer takes 100 ms, so requests that begin together all find it pending. Keeping
  // only the finished answer would ask once for each of them.
  expect(askWebView).toHaveBeenCalledTimes(1);
  // Calls the function that the app handed to NetInfo. Were it left out, `?.()` would give
  // undefined, and the test would fail as well.
  const {reachabilityShouldRun} = jest.mocked(NetInfo.configure).mock.calls[0]![0];
  expect(reachabilityShouldRun?.()).toBe(false);
});

test('a connection of an unknown kind is one', async () => {
  await start();
  const {network} = await import('../../utils/request/network');
  const tell = jest.mocked(NetInfo.addEventListener).mock.calls[0]![0];
  const isOnline = async (type: string) => {
    await act(async () => tell({type, isConnected: false} as never));
    return network.isOnline();
  };
  // `isConnected` is false both times, so the type alone decides. Asking for 'unknown' last leaves
  // the shared app online for the tests that follow.
  expect([await isOnline('none'), await isOnline('unknown')]).toEqual([false, true]);
});

test('a chapter is practised, and the list knows', async () => {
  const school = await start();
  await open('Chapter', {subjectID});
  await press('练习第四章非流动资产');
  await userEvent.press((await screen.findAllByRole('radio'))[0]!);
  expect(await screen.findByText('答案解析')).toBeOnTheScreen();
  await leave();
  // One question of six is answered, and the list that was open beneath must show it after the way
  // back, without being opened anew.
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
  // One radio button was pressed, so one question counts as done, however many the paper has.
  expect(school.state.bank.handedIn.at(-1)!.sheet.result.doneNum).toBe(1);
});

type Drawn = ReturnType<typeof screen.getByText>;

/** The room that everything around an element keeps free on this side. */
function roomAround(element: Drawn, side: 'paddingTop' | 'paddingBottom'): number {
  // Flattening merges nested style arrays into one object. Only a numeric `paddingTop` or
  // `paddingBottom` counts: a percentage, the shorthand `padding` and margins add nothing.
  const own = (StyleSheet.flatten(element.props.style as ViewStyle) ?? {})[side];
  // Climbs to the root and adds up: 10 on the element and 34 on an ancestor make 44.
  return (typeof own === 'number' ? own : 0) + (element.parent ? roomAround(element.parent, side) : 0);
}

test('a page begins below the clock and the camera, and ends above the phone\'s own bar', async () => {
  await start();
  await open('UserStudyingCourse');
  // The limits follow the insets in setup.js: Android has 42 above and 48 below, an iPhone 59
  // above, of which 50 are enough here, and 34 below.
  expect(roomAround(await screen.findByText('在学的课程'), 'paddingTop')).toBeGreaterThanOrEqual(Platform.OS === 'ios' ? 50 : 42);
  expect(roomAround(await screen.findByText(/^查看所有课程/), 'paddingBottom')).toBeGreaterThanOrEqual(Platform.OS === 'ios' ? 34 : 48);
});

test('a question\'s hints stand above its tools, which stand above the phone\'s own bar', async () => {
  await start();
  await open('DoQuestion', {entry: 'ExamMock', id: PAPER.mockExam, subjectID, type: 1});
  // Reads `bottom` from the direct parent of the text. Without one the result is NaN, which is
  // greater than nothing, so the test fails instead of passing by chance.
  const foot = ({parent}: Drawn): number => Number(StyleSheet.flatten(parent!.props.style as ViewStyle)?.bottom);
  // The room below must be exactly the phone's own bar: 54 + 34 = 88 on an iPhone, 54 + 48 = 102
  // on Android.
  const tools = 54 + roomAround(await screen.findByText('答题卡'), 'paddingBottom');
  expect(tools).toBe(Platform.OS === 'ios' ? 88 : 102);
  expect(foot(screen.getByText(/^向左滑动/))).toBeGreaterThan(tools);
});

test('an iPhone\'s native screens, which it asks, know the look of the status bar', async () => {
  await start();
  const {StatusBar} = await import('../../utils/device/StatusBar');
  // A set folds equal looks into one, so comparing it with a single entry demands that all native
  // screens agree. Props that aren't set, as on Android, read 'undefined undefined'.
  const looks = () => new Set(screen.container.queryAll(({type}) => type === 'RNSScreen').map(({props}) => `${props.statusBarStyle} ${props.statusBarHidden}`));
  await open('Tiku', {subjectID});
  expect(looks()).toEqual(new Set([Platform.OS === 'ios' ? 'light false' : 'undefined undefined']));
  await open('Tab');
  await act(async () => StatusBar.setHidden(true));
  expect(looks()).toEqual(new Set([Platform.OS === 'ios' ? 'dark true' : 'undefined undefined']));
  // The status bar belongs to the app that later tests go on using, so it is shown again.
  await act(async () => StatusBar.setHidden(false));
});

const KEYBOARD = 300;
/**
 * `screenY` is the keyboard's upper edge: 874 - 300 = 574 when it shows, and 874, the foot of the
 * screen, when it hides.
 */
const keyboard = (names: string[], height: number) =>
  act(async () => names.forEach((name) => DeviceEventEmitter.emit(name, {endCoordinates: {screenX: 0, screenY: phone.height - height, width: phone.width, height}})));
const showKeyboard = () => keyboard(['keyboardWillShow', 'keyboardDidShow'], KEYBOARD);
const hideKeyboard = () => keyboard(['keyboardWillHide', 'keyboardDidHide'], 0);

type Tell = (x: number, y: number, width: number, height: number, left: number, top: number) => void;
/**
 * Stands in for a native `measure` and answers at once. The last two values are the place on the
 * screen, the two before them the size.
 */
const measured = (top: number, height: number) => (tell: Tell) => tell(0, 0, phone.width, height, 0, top);
/**
 * Sets the answer for every `View`, and it stays until set again. The full 874 means that the
 * keyboard covers the app; 574 means that the window has already shrunk.
 */
const appEndsAt = (height: number) => (View as unknown as {prototype: {measure: jest.Mock}}).prototype.measure.mockImplementation(measured(0, height));

test('a sheet ends above the phone\'s own bar, and what is written in it above the keyboard, also where that shrinks the window', async () => {
  await start();
  await open('MessageCenter');
  await userEvent.press((await screen.findAllByText('回复')).at(-1)!);
  const send = await screen.findByText('发送');
  const before = roomAround(send, 'paddingBottom');
  expect(before).toBeGreaterThanOrEqual(Platform.OS === 'ios' ? 34 : 48);

  appEndsAt(phone.height);
  await showKeyboard();
  // An iPhone's keyboard covers the phone's own bar.
  expect(roomAround(send, 'paddingBottom') - before).toBe(Platform.OS === 'ios' ? KEYBOARD - 34 : KEYBOARD);
  await hideKeyboard();
  expect(roomAround(send, 'paddingBottom')).toBe(before);
  if (Platform.OS === 'ios') return;

  // The app now ends at 574, just where the keyboard begins. Nothing is covered, so adding the
  // keyboard's height again would lift the sheet twice.
  appEndsAt(phone.height - KEYBOARD);
  await showKeyboard();
  expect(roomAround(send, 'paddingBottom')).toBe(before);
  await hideKeyboard();
});

test('the button at a page\'s foot stands above the keyboard, and on an iPhone the field in use above the button', async () => {
  appEndsAt(phone.height);
  await start();
  await open('EditAddress');
  const save = await screen.findByText('保存');
  const before = roomAround(save, 'paddingBottom');
  await showKeyboard();
  expect(roomAround(save, 'paddingBottom')).toBeGreaterThanOrEqual(KEYBOARD);
  // The upper limit allows the keyboard and the room from before, but not the keyboard counted
  // twice.
  expect(roomAround(save, 'paddingBottom')).toBeLessThanOrEqual(KEYBOARD + before);

  if (Platform.OS === 'ios') {
    const scroller = (ScrollView as unknown as {prototype: Record<string, jest.Mock>}).prototype;
    scroller.getInnerViewRef!.mockReturnValue({});
    // The scroller reaches from 94 to 494 on the screen, while the field, at 520 and 96 high, lies
    // wholly below that.
    scroller.getNativeScrollRef!.mockReturnValue({measure: measured(94, 400)});
    const field = {measure: measured(520, 96), measureLayout: (_: unknown, tell: Tell) => tell(0, 426, 0, 0, 0, 0)};
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
    await fireEvent(screen.getByLabelText('详细地址'), 'layout');
    // The field begins at 426 within the content (520 - 94) and ends at 522. With 12 to spare, its
    // foot meets the lower edge of the 400 high scroller at y = 134.
    await waitFor(() => expect(scroller.scrollTo).toHaveBeenCalledWith({y: 426 + 96 + 12 - 400}));
  }
  await hideKeyboard();
  expect(roomAround(save, 'paddingBottom')).toBe(before);
});

test('the way back closes the screen in front, and leaves what is open beneath', async () => {
  await start();
  await open('OpenClassList');
  await press('全部时间段');
  // The number of options shows later that the sheet is still open: a back step that also closed
  // it would leave no radio buttons to find.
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
  // On Android the app first shows a question of its own, which must be agreed to before the
  // camera is reached.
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
  // The finger moves by half a point only, so the calendar must stay folded and still offer 展开日历.
  await touch('touchEnd', 300.5);
  expect(screen.getByLabelText('展开日历')).toBeOnTheScreen();
  await touch('touchStart', 300);
  // The drag ends with the list at its very top, which is what tells pulling down from scrolling;
  // the label then turns to 收起日历.
  await fireEvent(tasks, 'scrollEndDrag', {nativeEvent: {contentOffset: {y: 0}}});
  expect(screen.getByLabelText('收起日历')).toBeOnTheScreen();
});
