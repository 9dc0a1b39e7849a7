/*
 * Tests `useRequest` and `usePagedList` against a fake school whose answers come when the test
 * lets them. `questions` records each call with its resolve and reject, so a test can answer late,
 * out of order or not at all; `step` makes one such move and gives the hooks time to draw. Indices
 * into `asked` follow the order of asking, and its length shows whether a hook asked again. What
 * the user is told is read from the toasts that `phone` records.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react';
import type {ReactNode} from 'react';

import {phone} from '../host/phone';
import {queryClient} from './queryClient';
import {usePagedList} from './usePagedList';
import {useRequest} from './useRequest';

/**
 * With this client's `retry: false` one refusal is one failure; TanStack's usual retries would ask
 * again by themselves and shift the indices of `asked`.
 */
const wrapper = ({children}: {children: ReactNode}) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
const refusal = {code: 500, msg: '系统繁忙'};

/** Does something, and lets the view hear of it: one timer follows the other there, however late a busy machine is. */
const step = (run: () => unknown) =>
  act(async () => {
    // Not awaited: the promise of a `reload` may settle only with an answer that a later step
    // gives, so waiting here would hang.
    void run();
    for (let turn = 0; turn < 5; turn += 1) await new Promise((resolve) => setTimeout(resolve, 1));
  });

/** A school that answers when the test says so, by the number of the question. */
function questions<Answer>() {
  const asked: {of: unknown; answer: (answer: Answer) => void; refuse: () => void}[] = [];
  // `usePagedList` gets this function itself and passes the page number, so `of` then holds the
  // page.
  const ask = (of?: unknown) =>
    new Promise<Answer>((resolve, reject) => {
      asked.push({of, answer: resolve, refuse: () => reject(refusal)});
    });
  return {asked, ask};
}

describe('a read', () => {
  test('shows the answer to its newest question alone', async () => {
    const {asked, ask} = questions<string>();
    const {result, rerender} = renderHook(({id}) => useRequest(() => ask(id), [id]), {wrapper, initialProps: {id: 1}});
    rerender({id: 2});
    await step(() => asked[1]!.answer('second'));
    await step(() => asked[0]!.answer('first'));
    expect(result.current).toMatchObject({data: 'second', loading: false});

    await step(result.current.reload);
    await step(result.current.reload);
    // Both questions now have the same id, so the order of asking has to settle which answer
    // counts.
    await step(() => asked[3]!.answer('newest'));
    await step(() => asked[2]!.answer('older'));
    expect(result.current.data).toBe('newest');
  });

  test('that is asked again before its first answer does not stop at that one', async () => {
    const {asked, ask} = questions<string>();
    const {result} = renderHook(() => useRequest(() => ask(), []), {wrapper});
    await step(result.current.reload);
    await step(() => asked[0]!.answer('before the change'));
    expect(result.current.data).toBe('before the change');
    // With `?.`, a reload that asked nothing shows up in the next `expect` instead of throwing
    // here.
    await step(() => asked[1]?.answer('after the change'));
    expect(result.current.data).toBe('after the change');
  });

  test('shows a change at once, and asks again only where an answer was on its way', async () => {
    const {asked, ask} = questions<number>();
    const {result} = renderHook(() => useRequest(() => ask(), []), {wrapper});
    // There is no count to change yet, so nothing is shown, and a new question, `asked[1]`, takes
    // over from the one on its way.
    await step(() => result.current.show((count) => count + 1));
    expect(result.current).toMatchObject({data: undefined, loading: true});
    await step(() => asked[1]!.answer(5));
    // Nothing is on its way now: 5 becomes 4 and the number of questions stays 2.
    await step(() => result.current.show((count) => count - 1));
    expect([result.current.data, asked.length]).toEqual([4, 2]);

    await step(result.current.reload);
    const shown = jest.fn();
    // Overtakes the reload and so asks a fourth time. Its promise must settle without waiting for
    // that answer, and the late 4 must not replace the 0.
    await step(() => result.current.show(0).then(shown));
    expect(shown).toHaveBeenCalled();
    await step(() => asked[2]!.answer(4));
    expect([result.current.data, asked.length]).toEqual([0, 4]);
  });

  test('that has nothing to ask yet stays silent, also when the student returns', async () => {
    const {asked, ask} = questions<string>();
    // A falsy value other than `false` has to count as disabled too. The reload is tried because
    // TanStack's own `refetch` runs even on a disabled query.
    const {result} = renderHook(() => useRequest(() => ask(), [], {enabled: 0 as never}), {wrapper});
    await step(result.current.reload);
    expect([asked, result.current.loading]).toEqual([[], false]);
  });

  test('that fails keeps what was shown and says why, each time', async () => {
    const {asked, ask} = questions<number>();
    const {result} = renderHook(() => useRequest(() => ask(), []), {wrapper});
    // 0 is falsy but still an answer, and has to outlast both failures.
    await step(() => asked[0]!.answer(0));
    for (const place of [1, 2]) {
      const newest = jest.fn();
      await step(() => result.current.reload().then(newest));
      await step(() => asked[place]!.refuse());
      // A failed reload resolves with undefined instead of rejecting.
      expect(newest).toHaveBeenCalledWith(undefined);
    }
    expect(result.current).toMatchObject({data: 0, fetching: false});
    expect(toasts()).toEqual([refusal.msg, refusal.msg]);
  });

  test('that is quiet later says once why it has nothing to show, and nothing over an answer', async () => {
    const {asked, ask} = questions<string>();
    const {result, rerender} = renderHook(({id}) => useRequest(() => ask(id), [id], {quietLater: true}), {wrapper, initialProps: {id: 1}});
    const failAgain = async () => {
      await step(result.current.reload);
      await step(() => asked.at(-1)!.refuse());
    };
    await step(() => asked[0]!.refuse());
    await failAgain();
    expect(toasts()).toEqual([refusal.msg]);

    // A new id starts afresh: once answered, its later failure stays silent, while id 3, refused
    // at first, is told again.
    rerender({id: 2});
    await step(() => asked.at(-1)!.answer('something'));
    await failAgain();
    expect(toasts()).toEqual([refusal.msg]);
    rerender({id: 3});
    await step(() => asked.at(-1)!.refuse());
    expect(toasts()).toEqual([refusal.msg, refusal.msg]);
  });
});

test('a list grows page by page, asks again for a page that failed, and begins anew with the first', async () => {
  const {asked, ask} = questions<string[]>();
  const {result} = renderHook(() => usePagedList(ask, [], {pageSize: 2}), {wrapper});
  const list = () => result.current;
  await step(() => asked[0]!.answer(['a', 'b']));
  await step(() => list().loadMore());
  // Page 2 is still on its way, so this asks nothing; the second 2 in the pages listed at the end
  // comes from the repeat after the refusal.
  await step(() => list().loadMore());
  await step(() => asked[1]!.refuse());
  expect(list()).toMatchObject({rows: ['a', 'b'], isEnd: false});
  await step(() => list().loadMore());
  await step(() => asked[2]!.answer(['c', 'd']));

  await step(() => list().loadMore());
  // Page 3 is still open when this asks for page 1. The old rows stay until the new first page
  // replaces them, and page 3 then comes too late to be added.
  await step(list().reload);
  expect(list()).toMatchObject({rows: ['a', 'b', 'c', 'd'], refreshing: true});
  await step(() => asked[4]!.answer(['new', 'a']));
  await step(() => asked[3]!.answer(['too late']));
  expect(list()).toMatchObject({rows: ['new', 'a'], refreshing: false, isEnd: false});
  expect(asked.map(({of}) => of)).toEqual([1, 2, 2, 3, 1]);
  expect(toasts()).toEqual([refusal.msg]);
});

test('a quiet list says why nothing new has come to who pulls it down, and to nobody else', async () => {
  const {asked, ask} = questions<string[]>();
  const {result} = renderHook(() => usePagedList(ask, [], {pageSize: 2, quiet: true}), {wrapper});
  await step(() => asked[0]!.answer([]));
  const heard = [];
  // `reload` leaves the toast count at 0; `pull` fails in the same way and brings it to 1.
  for (const read of [result.current.reload, result.current.pull]) {
    await step(read);
    await step(() => asked.at(-1)!.refuse());
    heard.push(toasts().length);
  }
  expect(heard).toEqual([0, 1]);
});

const full = ['a', 'b'];

// Without a count or flag the page size decides: 2 rows of 2 may have more behind them, 2 of 3 end
// the list. With `count`, 2 of 3 goes on and 2 of 2 ends. An empty page ends it although 0 is
// below 2, since asking on would bring no rows.
test.each<[string, () => ReturnType<typeof usePagedList<string>>, boolean]>([
  ['a full page', () => usePagedList(async () => full, [], {pageSize: 2}), false],
  ['a shorter page', () => usePagedList(async () => full, [], {pageSize: 3}), true],
  ['fewer rows than there are', () => usePagedList(async () => ({list: full, count: 3}), []), false],
  ['all rows', () => usePagedList(async () => ({list: full, count: 2}), []), true],
  ['an empty page, whatever the count says', () => usePagedList(async () => ({list: [], count: 2}), []), true],
  ['a page with the flag', () => usePagedList(async () => ({list: full, hasMore: true}), []), false],
  ['a page without the flag', () => usePagedList(async () => ({list: full, hasMore: false}), []), true],
])('after %s', async (_, useList, isEnd) => {
  const {result} = renderHook(useList, {wrapper});
  await waitFor(() => expect(result.current).toMatchObject({loading: false, isEnd}));
});
