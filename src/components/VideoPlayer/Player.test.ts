/*
 * Tests Player and its helpers for pans, connection and the back key without rendering anything.
 * The tests play the part of the video view: they call onLoad, onProgress, onError and onEnd
 * themselves, then read player.state and the currentTime written to the video. Timers are faked,
 * so waits are stepped through by hand. The host's answers and the connection come from phone, the
 * captions and the report at the end go to the school's mock.
 */
import type {VideoPlayer} from 'expo-video';

import {phone} from '../../host/phone';
import {useSchool} from '../../testing/school';
import {globalFlags} from '../../utils/globalFlags';
import {canGoBack} from './fullScreen';
import {followConnection, NetworkChanged} from './mobileData';
import {createPans} from './pans';
import {Player} from './Player';
import type {VideoPlayerProps} from './types';

const film = 'https://school.example/lesson.mp4';

function open(props: VideoPlayerProps = {}) {
  const player = new Player({videoURL: film, ...props});
  // A plain object that keeps whatever is written to currentTime, which is how a jump is seen.
  const video = {currentTime: 0} as VideoPlayer;
  player.attach(video);
  return {player, video};
}

beforeEach(() => {
  jest.useFakeTimers();
  // The flag is shared by all players, so an agreement left from one test could change the next.
  globalFlags.set({hasConfirmUseCellure: null});
});
afterEach(() => {
  // Puts the connection back, as a test may end on none or cellular.
  phone.emit('connection', 'wifi');
  jest.useRealTimers();
});

test('the page hears of progress once a second', () => {
  const onProgress = jest.fn();
  const {player} = open({onProgress});
  // 10.4 and 10.8 fall into the same whole second as 10.2 and are dropped. 11.1 starts a new one
  // and is reported, although only 0.9 seconds have passed.
  [10.2, 10.4, 10.8, 11.1].forEach(player.onProgress);
  expect(onProgress.mock.calls).toEqual([[{currentTime: 10.2}], [{currentTime: 11.1}]]);
});

test('another video goes on where the student left it, once it has loaded', () => {
  const {player, video} = open({videoTitle: '第一讲'});
  // No title is given here, so the old one stays. The jump to 125 waits for onLoad, before which
  // the video has no length to move in.
  player.updateVideo('https://school.example/2.mp4', 125);
  expect(player.state).toMatchObject({videoTitle: '第一讲', isPaused: false, currentTime: 125, showLastTimeDialog: false});
  player.onLoad(600);
  expect(video.currentTime).toBe(125);
  expect(player.state.showLastTimeDialog).toBe(true);
  jest.advanceTimersByTime(2000);
  expect(player.state.showLastTimeDialog).toBe(false);

  // Clears the 125 of the video before, which would otherwise still stand in the object.
  video.currentTime = 0;
  player.updateVideo('https://school.example/3.mp4', 0, '第三讲');
  player.onLoad(600);
  expect(video.currentTime).toBe(0);
  expect(player.state).toMatchObject({videoTitle: '第三讲', showLastTimeDialog: false});
});

test.each([
  ['its button', (player: Player) => player.togglePlay()],
  ['a headset', (player: Player) => player.play()],
])('a film that has failed loads anew with the next "play", by %s, and goes on where the student was or has moved it', (_, play) => {
  const {player, video} = open({initIsPaused: false});
  player.onLoad(600);
  player.onProgress(200);
  player.onError();
  // The counter rises with every fresh load, so comparing it tells a reload from a mere resume.
  const {load} = player.state;
  play(player);
  expect(player.state).toMatchObject({load: load + 1, isPaused: false});
  player.onLoad(600);
  expect(video.currentTime).toBe(200);

  player.onError();
  // Moving a failed film keeps the new place but does not load it; the next play does that.
  player.slide(300);
  expect(player.state).toMatchObject({load: load + 1, isPaused: true});
  play(player);
  // A move during the reload replaces the place to go on from, so onLoad jumps to 400 and not to
  // 300.
  player.slide(400);
  player.onLoad(600);
  expect(video.currentTime).toBe(400);
  // Once loaded, pausing and playing no longer load anew: the counter stays at the two reloads
  // made above.
  player.togglePlay();
  player.togglePlay();
  expect(player.state.load).toBe(load + 2);
});

test('captions that arrive after the next video has begun are dropped', async () => {
  const school = useSchool();
  school.reply('1.vtt', new Response('00:00.0 --> 00:09.0\n第一讲'));
  school.reply('2.vtt', new Response('00:00.0 --> 00:09.0\n第二讲'));
  // Holds the first answer back, so the second video's captions arrive before it.
  const release = school.hold('1.vtt');
  const {player} = open();
  player.updateVideo('https://school.example/1.mp4', 0, null, 'https://school.example/1.vtt');
  player.updateVideo('https://school.example/2.mp4', 0, null, 'https://school.example/2.vtt');
  const second = [{start: 0, end: 9, text: '第二讲'}];
  await jest.advanceTimersByTimeAsync(0);
  expect(player.state.captions).toEqual(second);
  // Now the late answer comes in, and it must not replace the captions of the video that plays.
  release();
  await jest.advanceTimersByTimeAsync(0);
  expect(player.state.captions).toEqual(second);
});

test('the end brings the cover back and is reported to the school', async () => {
  const school = useSchool();
  const {player, video} = open({videoCover: 'cover.jpg'});
  player.togglePlay();
  video.currentTime = 60;
  player.onEnd();
  expect(video.currentTime).toBe(0);
  expect(player.state).toMatchObject({isEnd: true, isPaused: true, isShowVideoCover: true});
  // The async form also lets promises settle between the timers, which the request needs.
  await jest.advanceTimersByTimeAsync(100);
  expect(school.asked).toContain('POST /api/v1/common/saveDebugLog');

  // As the button of a headset does.
  player.play();
  expect(player.state).toMatchObject({isEnd: false, isPaused: false, isShowVideoCover: false});
});

test('a lost connection stops a film of the school, not one on the phone', () => {
  const {player} = open({initIsPaused: false});
  // Differs from the first player only in its address on the phone itself, and so plays on.
  const {player: local} = open({initIsPaused: false, videoURL: 'http://localhost:8080/kept.mp4'});
  const stops = [player, local].map(followConnection);
  phone.emit('connection', 'none');
  expect([player, local].map(({state}) => state.isPaused)).toEqual([true, false]);
  // Without a connection the button cannot start the film.
  player.togglePlay();
  expect(player.state.isPaused).toBe(true);

  // A cable, or a phone that does not say: connected, and nothing to warn of.
  phone.emit('connection', 'other');
  player.togglePlay();
  player.onLoad(60);
  jest.advanceTimersByTime(2000);
  expect(player.state).toMatchObject({hasNetwork: true, isPaused: false, isNetworkChange: false});
  stops.forEach((stop) => stop());
});

test('one agreement to mobile data holds for every player', () => {
  const [first, second, unasked] = [{videoCover: 'cover.jpg'}, {}, {mobileNetNeedTip: false}].map((props) => open({initIsPaused: false, ...props}).player) as [Player, Player, Player];
  phone.emit('connection', 'cellular');
  // Stepping on by 2000 ms runs the timers that loading has set before the state is read.
  const load = (player: Player) => {
    player.onLoad(60);
    jest.advanceTimersByTime(2000);
    return player.state;
  };
  expect(load(first)).toMatchObject({isNetworkChange: true, isPaused: true});
  expect(load(unasked)).toMatchObject({isNetworkChange: false, isPaused: false});

  // 1 is the code that the button for going on sends. The second player then loads without a
  // question, although it was never asked.
  NetworkChanged(first, 1);
  expect(first.state).toMatchObject({isNetworkChange: false, isPaused: false, isShowVideoCover: false});
  expect(load(second)).toMatchObject({isNetworkChange: false, isPaused: false});
});

test('a phone that keeps its brightness to itself still tells its volume', async () => {
  // This promise never settles. If the volume were read only after the brightness, it would never
  // arrive.
  phone.answer('Upgrade', 'GettingBrightness', () => new Promise(() => undefined));
  phone.answer('Upgrade', 'GettingVolume', '0.2');
  const {player} = open();
  createPans(player).readLevels();
  await jest.advanceTimersByTimeAsync(0);
  expect(player.state.volume).toBe(0.2);
});

test('a volume pan counts from the phone\'s volume, asked once, and drops what comes before the answer', async () => {
  phone.answer('Upgrade', 'GettingVolume', '0.2');
  const {player} = open();
  const {listeners} = createPans(player);
  // This first pan asks for the volume and is applied when the answer comes: 0.2 + 0.1 = 0.30. The
  // 0.2 that follows finds the question still open and is dropped.
  listeners.onRightProgress(0.1);
  listeners.onRightProgress(0.2);
  await jest.advanceTimersByTimeAsync(0);
  listeners.onRightProgress(0.3);
  listeners.onRightProgressEnd(0.4);
  const calls = phone.calls.filter(({module}) => module === 'Upgrade').map(({operation, args}) => [operation, ...args]);
  expect(calls.map(([operation]) => operation)).toEqual(['GettingVolume', 'SettingVolume', 'SettingVolume', 'SettingVolume']);
  // Later values count from the same 0.2 and do not add up: 0.2 + 0.3 = 0.50 and 0.2 + 0.4 = 0.60.
  expect(calls.slice(1).map(([, level]) => Number(level).toFixed(2))).toEqual(['0.30', '0.50', '0.60']);
  expect(player.state.volume).toBeCloseTo(0.6);
});

test('a locked screen takes no pan, a short swipe no jump', () => {
  const onSliderValueChange = jest.fn();
  const {player, video} = open({onSliderValueChange});
  const {listeners} = createPans(player);
  player.onLoad(400);
  player.updateLayout(812, 375, true);
  player.set({lockOrientation: true});
  listeners.onProgressEnd(0.5);
  player.set({lockOrientation: false});
  // Unlocked, but too short to count, so the film stays at 0.
  listeners.onProgressEnd(0.01);
  expect(video.currentTime).toBe(0);

  listeners.onProgressEnd(0.5);
  expect(video.currentTime).toBe(300);
  // The same swipe that led from 0 to 300 now stops at 400, the length given to onLoad.
  listeners.onProgressEnd(0.5);
  expect(onSliderValueChange.mock.calls).toEqual([[300], [400]]);
});

test('a player that has nowhere to go back to leaves the back key to others', () => {
  const {player} = open();
  expect(canGoBack(player)).toBe(false);
  player.updateLayout(812, 375, true);
  expect(canGoBack(player)).toBe(true);
  // A page that is in landscape itself takes the way back away, even after the same layout; a back
  // handler of its own restores it.
  player.follow({isLandscape: true});
  expect(canGoBack(player)).toBe(false);
  player.follow({isLandscape: true, onTapBackButton: () => undefined});
  expect(canGoBack(player)).toBe(true);
});
