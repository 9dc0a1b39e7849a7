/*
 * Mounts a part made by `late` three times over one shared loader, and notes what shows right
 * after each mount and again once pending promises have settled.
 */
import {act, render, screen} from '@testing-library/react';
import {Text} from 'react-native';

import {late} from './late';

test('something stands in its place until the part has loaded, and a failed load is tried again', async () => {
  const load = jest.fn(() => Promise.resolve(({name}: {name: string}) => <Text>{name}</Text>));
  // Only the first call fails; later ones fall back to the resolving default, so the second mount
  // loads.
  load.mockRejectedValueOnce(new Error('offline'));
  const Part = late(load);
  const show = async () => {
    const {unmount} = render(<Part name="新闻" meanwhile={<Text>稍候</Text>} />);
    const first = screen.queryByText('新闻') ? '新闻' : '稍候';
    await act(async () => undefined);
    const last = screen.queryByText('新闻') ? '新闻' : '稍候';
    unmount();
    return [first, last];
  };
  expect(await show()).toEqual(['稍候', '稍候']);
  expect(await show()).toEqual(['稍候', '新闻']);
  // What has loaded draws at once.
  expect(await show()).toEqual(['新闻', '新闻']);
});
