/*
 * Puts a film screen and paged lists through failing requests, and checks what is shown and
 * whether another try brings the content. The list tests take their answers from an array, one for
 * each request, so the order of the array is the order of events.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {Text} from 'react-native';

import {queryClient} from '../hooks/queryClient';
import {usePagedList} from '../hooks/usePagedList';
import {renderScreen} from '../testing/renderScreen';
import {renderView} from '../testing/renderView';
import {useSchool} from '../testing/school';
import {PagedList} from './PagedList';

test('a film whose address does not come says why, can be tried again, and always has a way back', async () => {
  const speak = useSchool().reply('/video', () => Promise.reject({code: 500, msg: '视频正在转码'}));
  await renderScreen('StudyHelpVideo', {videoId: 1});
  const retry = await screen.findByText('重试');
  expect(screen.getAllByText('视频正在转码')[0]).toBeVisible();
  expect(screen.getByRole('heading')).toHaveTextContent('帮助视频');
  expect(screen.getByRole('button', {name: '返回'})).toBeVisible();

  speak();
  fireEvent.click(retry);
  await waitFor(() => expect(document.querySelector('video')).toBeInTheDocument());
});

test('a list whose first page failed can be tried again, and an odd row leaves the others alone', async () => {
  useSchool();
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  // The first request fails and the retry gets two rows. The second row has no title, which the
  // cast hides from the type checker, so `trim` throws while that row is drawn. Two rows are fewer
  // than the page size of 5, so no third page is due.
  const pages = [() => Promise.reject({code: 500, msg: '系统繁忙'}), async () => [{id: 1, title: ' 第一课'}, {id: 2}] as {id: number; title: string}[]];
  function Lessons() {
    const list = usePagedList(() => pages.shift()!(), [], {pageSize: 5});
    return <PagedList list={list} empty="暂无课程" keyExtractor={({id}) => String(id)} renderItem={({item}) => <Text>{item.title.trim()}</Text>} />;
  }
  renderView(
    <QueryClientProvider client={queryClient}>
      <Lessons />
    </QueryClientProvider>,
  );
  fireEvent.click(await screen.findByText('重试'));
  expect(await screen.findByText('第一课')).toBeVisible();
  // The row that threw must not take 第一课 off the screen with it.
  expect(screen.getByText('联系客服')).toBeVisible();
  complaint.mockRestore();
});

// Both answers carry the same message, so the code alone decides: after 504 the list still counts
// as empty, after 403 the refusal is shown instead.
test.each([
  ['gets lost', 504, '暂无课程'],
  ['is refused', 403, '无权查看'],
])('an empty list whose next answer %s says what is known of it', async (_, code, shown) => {
  const answers = [async () => [], () => Promise.reject({code, msg: '无权查看'})];
  function Lessons() {
    const list = usePagedList<{id: number}>(() => answers.shift()!(), [], {pageSize: 5, quiet: true});
    return (
      <>
        <PagedList list={list} empty="暂无课程" renderItem={() => null} />
        <Text onPress={list.reload}>{list.refreshing ? '刷新中' : '刷新'}</Text>
      </>
    );
  }
  renderView(
    <QueryClientProvider client={queryClient}>
      <Lessons />
    </QueryClientProvider>,
  );
  expect(await screen.findByText('暂无课程')).toBeVisible();
  fireEvent.click(screen.getByText('刷新'));
  // Waits for both signs. Before the reload has begun, 刷新中 is missing too, so its absence alone
  // could pass too early; the empty array proves that the second request was made.
  await waitFor(() => expect([answers.length, screen.queryByText('刷新中')]).toEqual([0, null]));
  expect(screen.getByText(shown)).toBeVisible();
});
