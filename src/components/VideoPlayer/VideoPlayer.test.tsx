/*
 * Runs the whole player in a simulated browser and works it as a student, a phone or a page would:
 * by clicks, by events of the video element, by reported layouts and by calls on the player.
 * Results are read from the drawn buttons, from the player's state, and from calls to orientation
 * and to the phone's host. The mock of useInFront says whether the page is in front; it keeps its
 * answer from test to test, so a test that depends on it sets it first.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {useEffect} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import {useInFront} from '../../hooks/useInFront';
import {phone} from '../../host/phone';
import {renderView} from '../../testing/renderView';
import * as deviceUtils from '../../utils/device/deviceUtils';
import {orientation} from '../../utils/device/orientation';
import {StatusBar} from '../../utils/device/StatusBar';
import {goBack, showFullScreen, toggleLock} from './fullScreen';
import type {Player} from './Player';
import type {VideoPlayerProps, VideoPlayerRef} from './types';
import {usePlayerBox} from './usePlayerBox';
import VideoPlayer from './VideoPlayer';
import {changeLayout} from './videoUtils';

// Just this one hook is replaced; the rest of its module stays real.
jest.mock('../../hooks/useInFront', () => ({...jest.requireActual<object>('../../hooks/useInFront'), useInFront: jest.fn(() => true)}));
// The simulated browser doesn't implement these methods. play must give a promise, as a real one
// does.
Object.assign(HTMLMediaElement.prototype, {load: () => undefined, play: () => Promise.resolve(), pause: () => undefined});

/**
 * The awaited act lets effects and settled promises finish, so the player is attached before a
 * test goes on.
 */
async function open(props: VideoPlayerProps = {}) {
  const player: {current: unknown} = {current: null};
  await act(async () => void renderView(<VideoPlayer ref={(opened) => void (player.current = opened)} {...props} />));
  return player.current as Player;
}

test('the bars that a pause takes away stay under a finger, and so does the list of speeds', async () => {
  jest.useFakeTimers();
  const player = await open({initIsPaused: false});
  // Longer than the two seconds after which the player's timer fires.
  const aMoment = () => act(() => jest.advanceTimersByTime(5000));
  act(() => player.show('bars'));
  // A pause starts the timer that takes the bars away; the finger on the slider in the next step
  // must stop it.
  fireEvent.click(screen.getByLabelText('暂停'));
  fireEvent.mouseDown(screen.getByRole('slider'));
  aMoment();
  expect(screen.getByText('倍速')).toBeInTheDocument();

  // Playing starts a timer that would bring back the bars, and so close the list of speeds.
  // Opening the list has to cancel it.
  act(player.togglePlay);
  fireEvent.click(screen.getByText('倍速'));
  aMoment();
  expect(screen.getByText('2.0X')).toBeInTheDocument();
  // While the list is open the bars count as hidden, so this tap puts them in its place, and the
  // button for the speed can be pressed again.
  act(player.tapVideo);
  fireEvent.click(screen.getByText('倍速'));
  expect(screen.getByText('2.0X')).toBeInTheDocument();
  jest.useRealTimers();
});

// The number says how many ways back there are while the bars are hidden: none over a film that
// simply plays, one wherever the student might otherwise be stuck.
test.each([
  ['plays', {buffering: false}, 0],
  ['loads', {buffering: true}, 1],
  ['rests', {isPaused: true}, 1],
  ['rests behind the lock', {isPaused: true, isFullScreen: true, lockOrientation: true}, 1],
  ['asks about mobile data', {isNetworkChange: true}, 1],
  ['has ended', {isPaused: true, isEnd: true}, 1],
])('a film that %s, without its bars', async (_, state, waysBack) => {
  const player = await open({initIsPaused: false, onTapBackButton: () => undefined});
  // Buffering is cleared first, so that each row tests its own state alone.
  act(() => player.set({buffering: false, ...state}));
  expect(screen.queryAllByLabelText('返回')).toHaveLength(waysBack);
  // With the bars there must still be exactly one: the button of the bar takes the place of the
  // other, and doesn't join it.
  act(() => player.tapVideo());
  expect(screen.getAllByLabelText('返回')).toHaveLength(1);
});

const item = {id: 1, totalQuestionNum: 0, answeredQuestionNum: 0, knowledgeID: 1, subjectID: 1};
const nothing = () => undefined;
// The expected names come in two parts, first those over the film and then those after its end. In
// the last row that is next and share, then next again. A list without a callback for the next
// video gives no button.
test.each([
  ['neither a list nor a way to share', {}, []],
  ['a list that it does not change', {switchVideoList: {activeID: 1, videoList: [item]}}, []],
  ['both', {switchVideoList: {activeID: 1, videoList: [item]}, onTapNextButton: nothing, onTabShareButton: nothing}, ['下一个', '分享', '下一个']],
])('a page that gives %s', async (_, props, buttons) => {
  const player = await open(props);
  act(() => {
    player.updateLayout(812, 375, true);
    player.show('bars');
  });
  // Hidden buttons are counted too, and one without a label goes by its text.
  const shown = () => screen.queryAllByRole('button', {hidden: true}).map((button) => button.getAttribute('aria-label') ?? button.textContent);
  const overFilm = shown();
  act(player.onEnd);
  expect([...overFilm, ...shown()].filter((name) => name === '分享' || name === '下一个')).toEqual(buttons);
});

test('the phone stops a film and lets it go on, and its buttons follow', async () => {
  jest.useFakeTimers();
  const player = await open({videoURL: 'lesson.mp4', initIsPaused: false});
  const film = document.querySelector('video')!;
  // 4 means that enough has loaded to play on; no data ever arrives here, so it is set by hand.
  Object.defineProperty(film, 'readyState', {value: 4});
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const isPaused: Record<string, boolean> = {};
  // Sends the events in order, lets the time pass, and only then notes whether the player holds
  // itself paused. The wait gives a pause that is merely part of loading time to be told from a
  // real one.
  const look = (moment: string, names: string[], wait = 1000) => {
    act(() => {
      names.forEach((name) => (name === 'visibilitychange' ? document : film).dispatchEvent(new Event(name)));
      jest.advanceTimersByTime(wait);
    });
    isPaused[moment] = player.state.isPaused;
  };
  look('is still beginning', ['canplay']);
  look('plays', ['play']);
  // The element pauses here because data is lacking. The state must stay playing, or the film
  // wouldn't go on by itself.
  look('waits for the line', ['waiting', 'pause']);
  // A short wait: play follows soon after, and the gap between the two mustn't count as a pause.
  look('has what it waited for', ['canplay'], 100);
  look('goes on', ['play']);
  look('was stopped by a call', ['pause']);
  look('was started by a headset', ['play']);
  // A pause in the background is not taken over while the page is hidden; it shows in the state
  // once the page is seen again.
  visibility.mockReturnValue('hidden');
  look('was stopped by its notice, which can start it', ['visibilitychange', 'pause']);
  visibility.mockReturnValue('visible');
  look('is seen again', ['visibilitychange']);
  // Names the moments that ended paused; all others must have counted as playing.
  expect(Object.keys(isPaused).filter((moment) => isPaused[moment])).toEqual(['was stopped by a call', 'is seen again']);
  visibility.mockRestore();
  jest.useRealTimers();
});

test('a speed that is chosen while the film rests waits until it plays: an iPhone starts a film whose speed is set', async () => {
  const player = await open({videoURL: 'lesson.mp4'});
  const film = document.querySelector('video')!;
  const speeds: number[] = [];
  // Records each speed that is written, also one that equals the last; reading gives the latest,
  // or 1 at first.
  Object.defineProperty(film, 'playbackRate', {get: () => speeds.at(-1) ?? 1, set: (speed: number) => speeds.push(speed)});
  // At rest the choice goes into the state and no further; the effect in Video sets it when the
  // film plays.
  act(() => player.chooseRate({rate: 2, text: '2.0X'}));
  expect(speeds).toEqual([]);
  act(() => player.play());
  act(() => player.chooseRate({rate: 1.5, text: '1.5X'}));
  expect(speeds).toEqual([2, 1.5]);
});

// turns counts the calls that stand the phone upright, isHidden tells whether the status bar is
// still away.
test.each([
  ['small', {}, {turns: 1, isHidden: false}],
  ['as large as before, where its page always lies on its side,', {isLandscape: true}, {turns: 0, isHidden: true}],
])('a full-screen film is %s after a look at another app', async (_, props, expected) => {
  // The spy may still be there from before, with its calls, so the count starts afresh.
  const upright = jest.spyOn(orientation, 'lockToPortrait').mockClear();
  const player = await open(props);
  act(() => player.updateLayout(812, 375, true));
  // Hidden by hand, so that the result shows whether leaving the app brought it back.
  StatusBar.setHidden(true);
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  expect({turns: upright.mock.calls.length, isHidden: StatusBar.state.isHidden}).toEqual(expected);
  visibility.mockRestore();
});

test('a screen that opens above a full-screen film stands upright, also on an iPhone that is held on its side', async () => {
  phone.reset('ios');
  const [toSide, upright] = [jest.spyOn(orientation, 'lockToLandscape'), jest.spyOn(orientation, 'lockToPortrait')];
  const player = await open();
  showFullScreen(player);
  // The host alone can't turn it: the app holds it upright.
  expect(toSide).toHaveBeenCalledTimes(1);
  // The layout that the turned phone would report; nothing turns by itself here.
  act(() => player.updateLayout(812, 375, true));
  // Forgets what going to full screen asked of the host, so the list below holds just what leaving
  // it asked.
  phone.calls.length = 0;
  jest.mocked(useInFront).mockReturnValue(false);
  // The mock doesn't tell React that its answer changed. Any new state draws the player again, and
  // then the hook is asked.
  act(() => player.set({buffering: true}));
  expect(phone.calls.map(({operation, args}) => [operation, ...args])).toEqual([['setAppOrientationState', 0], ['switchLandscapeAndPortrait', '1']]);
  expect(upright).toHaveBeenCalledTimes(1);
  expect(player.state.isPaused).toBe(true);
});

/**
 * Carries the size alone, with the place at 0.
 */
const layout = (width: number, height: number) => ({nativeEvent: {layout: {x: 0, y: 0, width, height}}}) as LayoutChangeEvent;
const onItsSide = (player: Player) => changeLayout(player, layout(1024, 768));
const upright = (player: Player) => changeLayout(player, layout(768, 1024));
/**
 * Another page comes to the front, and the redrawing makes the player notice it.
 */
const leave = (player: Player) => {
  jest.mocked(useInFront).mockReturnValue(false);
  player.set({buffering: true});
};

// Each row gives the steps in order and the calls they must lead to. A tablet that was turned or
// held for the film is let go at the end; one that merely lay on its side was never held, so
// nothing is asked at all.
test.each([
  ['full screen, and back', 'android', [showFullScreen, onItsSide, goBack, upright, leave], ['lockToLandscape', 'lockToPortrait', 'release']],
  ['full screen, and another page above', 'android', [showFullScreen, onItsSide, leave], ['lockToLandscape', 'release']],
  ['it lay on its side, and back', 'android', [onItsSide, goBack, upright, leave], ['lockToPortrait', 'release']],
  ['it merely lay on its side', 'android', [onItsSide, leave], []],
  ['an iPad', 'ios', [upright, leave], ['setAppOrientationState 1']],
  ['an iPad that was locked on its side, and back', 'ios', [onItsSide, toggleLock, goBack], ['release', 'setAppOrientationState 1']],
] as const)('once a film is left, a tablet turns with the student\'s hands again: %s', async (_, platform, steps, expected) => {
  phone.reset(platform);
  jest.replaceProperty(deviceUtils, 'isPad', true);
  // Needed for each row, since leave in the one before has set it to false.
  jest.mocked(useInFront).mockReturnValue(true);
  const calls: string[] = [];
  // The names are written down and nothing is turned, so each layout comes from the steps alone.
  for (const name of ['lockToPortrait', 'lockToLandscape', 'release'] as const) jest.spyOn(orientation, name).mockImplementation(() => void calls.push(name));
  const player = await open();
  // One act for each step, so that the effects of one are done before the next begins.
  for (const step of steps) act(() => void step(player));
  // The host's calls are put behind the others whatever their time, so the order between the two
  // groups isn't tested.
  const toHost = phone.calls.filter(({operation}) => operation === 'setAppOrientationState').map(({operation, args}) => `${operation} ${String(args[0])}`);
  expect([...calls, ...toHost]).toEqual(expected);
  // Also gives isPad its real value back.
  jest.restoreAllMocks();
});

test('an iPad that is unlocked on a page that always lies on its side stays so', async () => {
  phone.reset('ios');
  jest.replaceProperty(deviceUtils, 'isPad', true);
  const [lie, release] = [jest.spyOn(orientation, 'lockToLandscape'), jest.spyOn(orientation, 'release')];
  const player = await open({isLandscape: true});
  act(() => toggleLock(player));
  // The second call unlocks. On such a page that mustn't release the screen, and both calls
  // together turn it once.
  act(() => toggleLock(player));
  expect([lie.mock.calls.length, release.mock.calls.length]).toEqual([1, 0]);
  jest.restoreAllMocks();
});

test('a large screen that keeps its side, whatever an app asks, lets the student leave a film', async () => {
  jest.useFakeTimers();
  jest.mocked(useInFront).mockReturnValue(true);
  const left = jest.fn();
  const player = await open({onTapBackButton: left});
  act(() => onItsSide(player));
  // The waits add up, so the tries come at 0, 500 and 1500 milliseconds. No upright layout ever
  // arrives: the first two tries go on waiting for it, and the third leaves the page.
  const leftAfter = [0, 500, 1000].map((wait) => {
    jest.advanceTimersByTime(wait);
    act(() => goBack(player));
    return left.mock.calls.length;
  });
  expect(leftAfter).toEqual([0, 0, 1]);
  jest.useRealTimers();
});

test('a film that comes when its page has long stood knows that it fills the screen', async () => {
  // Carries the ref and the layout handler out of the component, for the test to use.
  const held: {player?: VideoPlayerRef | null; onLayout?: (event: LayoutChangeEvent) => void} = {};
  function Page({hasFilm}: {hasFilm: boolean}) {
    const {player, onLayout} = usePlayerBox(hasFilm);
    // Without a dependency list this runs after each drawing, so held has the film's ref as soon
    // as there is one.
    useEffect(() => void Object.assign(held, {player: player.current, onLayout}));
    return hasFilm && <VideoPlayer ref={player} />;
  }
  const {show} = renderView(<Page hasFilm={false} />);
  // The only layout event comes before the film exists. usePlayerBox has to remember it and tell
  // the player later, since a page that keeps its size reports no second one.
  act(() => held.onLayout?.(layout(1024, 768)));
  await act(async () => show(<Page hasFilm />));
  expect(held.player?.isFullScreen).toBe(true);
});
