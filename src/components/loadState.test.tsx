import {fireEvent, screen, waitFor} from '@testing-library/react';

import {renderScreen} from '../testing/renderScreen';
import {useSchool} from '../testing/school';

test('a film whose address does not come says why, can be tried again, and always has a way back', async () => {
  useSchool();
  const school = globalThis.fetch;
  globalThis.fetch = (input, init) =>
    String(input).includes('/video') ? Promise.resolve(Response.json({code: 500, msg: '视频正在转码'})) : school(input, init);
  await renderScreen('StudyHelpVideo', {videoId: 1});
  const retry = await screen.findByText('重试');
  expect(screen.getAllByText('视频正在转码')[0]).toBeVisible();
  expect(screen.getByRole('heading')).toHaveTextContent('帮助视频');
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();

  globalThis.fetch = school;
  fireEvent.click(retry);
  await waitFor(() => expect(document.querySelector('video')).toBeInTheDocument());
});
