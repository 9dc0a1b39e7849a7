/*
 * Checks that a screen loaded ahead is drawn without the fallback, and that a failed load is tried
 * again, since only a success is remembered.
 */
import {act, screen} from '@testing-library/react';
import {Suspense} from 'react';
import {Text} from 'react-native';

import {renderView} from '../../testing/renderView';
import {routerConfig} from '../routerConfig';
import {lazyScreen, loadAhead} from './lazyScreen';

test('a screen that another one leads to draws without waiting, also when its code failed to come at first', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({default: () => <Text>第一题</Text>});
  // The same function goes to `lazyScreen`, because loaded code is found by its loader.
  routerConfig.DoQuestion = {screen: load};
  const Screen = lazyScreen(load);
  await act(async () => loadAhead({leadsTo: ['DoQuestion']}));
  await act(async () => loadAhead({leadsTo: ['DoQuestion']}));
  renderView(
    <Suspense fallback={<Text>加载中</Text>}>
      <Screen />
    </Suspense>,
  );
  expect(screen.getByText('第一题')).toBeVisible();
  // One failure, one success; drawing adds no third call.
  expect(load).toHaveBeenCalledTimes(2);
});
