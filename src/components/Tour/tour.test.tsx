/*
 * Runs whole tours through startTour and stopTour over a rendered page, and checks highlightOf by
 * itself. The helper start renders the page, counts the tours that have gone with onEnd and the
 * StudyBootstrapClickToEnd events with onClickToEnd. Tips and buttons are read from the screen as
 * a student would meet them. The texts come from registerCopilot, which runs before each test.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {Pressable, Text} from 'react-native';

import {renderView} from '../../testing/renderView';
import {registerCopilot} from '../../utils/copilotConfigList';
import {listen} from '../../utils/events';
import {highlightOf} from './highlight';
import {startTour, stopTour, type TourZone} from './startTour';

const box = {x: 100, y: 200, width: 40, height: 20};
/**
 * Out of order and with no box for zone 1, so the steps to expect are 2, 4 and 6.
 */
const zones: TourZone[] = [{zone: 6, box}, {zone: 4, box}, {zone: 2, box}, {zone: 1}];

const tips = () => screen.queryAllByText(/^\d\. /).map((tip) => tip.textContent);
const buttons = () => screen.getAllByRole('button').map((button) => button.textContent);
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));

/** Starts a tour over a page with a button of its own. */
function start(tourKey: string, ...steps: Parameters<typeof startTour>[1][]) {
  renderView(
    <Pressable role="button">
      <Text>签约</Text>
    </Pressable>,
  );
  const onEnd = jest.fn();
  const onClickToEnd = jest.fn();
  const subscription = listen('StudyBootstrapClickToEnd', onClickToEnd);
  stops.push(() => subscription.remove());
  // The calls are made one after another without waiting, so a later one meets the earlier while
  // it is still importing openTour.
  for (const each of steps) void startTour(tourKey, each).then(onEnd);
  return {onEnd, onClickToEnd};
}
/**
 * splice(0) empties the list as it hands out the entries, so no listener is removed twice.
 */
const stops: (() => void)[] = [];
afterEach(() => stops.splice(0).forEach((stop) => stop()));
beforeEach(registerCopilot);

test.each([
  ['normalStudyCopilotStep', '4. 这里是签署合同/阅读协议入口哦.'],
  ['vipStudyCopilotStep', '4. 这里是签署合同，签署完合同老师布置学习计划的入口哦'],
])('%s leads through what is on the screen, in order and under its own numbers, and keeps the page out of reach', async (key, fourth) => {
  const {onEnd, onClickToEnd} = start(key, async () => zones);
  await waitFor(() => expect(tips()).toEqual(['2. 这里显示您购买的课程名称']));
  // getAllByRole passes over what is hidden from assistive technology, so the missing 签约 shows
  // that the page is out of reach.
  expect(buttons()).toEqual(['跳过', '下一步']);
  press('下一步');
  expect(tips()).toEqual([fourth]);
  press('下一步');
  expect(tips()).toEqual(['6. 点击这里可以查看更多直播 录播 题库']);
  expect(buttons()).toEqual(['进入APP']);
  expect(onEnd).not.toHaveBeenCalled();

  press('进入APP');
  await waitFor(() => expect(onEnd).toHaveBeenCalled());
  expect(onClickToEnd).toHaveBeenCalledTimes(1);
  expect(buttons()).toEqual(['签约']);
});

test('a skip is told to the app, a stop by the page is not', async () => {
  const {onEnd, onClickToEnd} = start('normalStudyCopilotStep', zones);
  await screen.findByText(/^2\. /);
  act(stopTour);
  await waitFor(() => expect(onEnd).toHaveBeenCalledTimes(1));
  expect(onClickToEnd).not.toHaveBeenCalled();

  void startTour('normalStudyCopilotStep', zones).then(onEnd);
  await screen.findByText(/^2\. /);
  press('跳过');
  await waitFor(() => expect(onEnd).toHaveBeenCalledTimes(2));
  expect(onClickToEnd).toHaveBeenCalledTimes(1);
});

test('of two tours started at once only the newer shows', async () => {
  // The second call aborts the first during its import. The first then resolves without opening
  // anything, which is the one call of onEnd below.
  const {onEnd} = start('normalStudyCopilotStep', zones, [{zone: 3, box}]);
  await waitFor(() => expect(tips()).toEqual(['3. 购买多个课程在这里进行切换']));
  expect(onEnd).toHaveBeenCalledTimes(1);
  act(stopTour);
  await waitFor(() => expect(tips()).toEqual([]));
});

test.each([
  ['an unknown tour', 'examCopilotStep', zones],
  ['a tour without a control on the screen', 'normalStudyCopilotStep', [{zone: 1}]],
])('%s ends at once', async (_, key, steps) => {
  const {onEnd} = start(key, steps);
  await waitFor(() => expect(onEnd).toHaveBeenCalled());
  expect(buttons()).toEqual(['签约']);
});

// The middle of the box is (120, 210). An offset of 8 makes 40 by 20 into 48 by 28, and the corner
// moves by half of it, to (96, 196). The circle is 40 + 10 = 50 across, so its corner is at (120 -
// 25, 210 - 25).
test.each([
  [{}, {x: 100, y: 200, width: 40, height: 20, radius: 10}],
  [{maskOffset: 8}, {x: 96, y: 196, width: 48, height: 28, radius: 10}],
  [{maskOffset: 10, isCircle: true}, {x: 95, y: 185, width: 50, height: 50, radius: 25}],
])('the highlight of a control with %j stands round its middle', (look, highlight) => {
  expect(highlightOf(box, look)).toEqual(highlight);
});
