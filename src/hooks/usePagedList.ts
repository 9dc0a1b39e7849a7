import {useInfiniteQuery, useQueryClient} from '@tanstack/react-query';
import {useId} from 'react';

import {harmless} from '../utils/harmless';
import {Toast} from '../utils/Toast';
import {useFailure, type Failure, type ReadOptions} from './useFailure';
import type {DependsOn} from './useRequest';

/** A page that says whether more follows: by the number of all rows, or by a flag. */
type Page<Row> = {list: Row[]; count: number} | {list: Row[]; hasMore: boolean};
type Load<Answer> = (page: number) => Promise<Answer>;
interface FullPages extends ReadOptions {
  /** The pages say nothing: a full one means that more follows. */
  pageSize: number;
}

/**
 * Reads a list page by page, and anew when something in `dependsOn` changes. A page counts only once it has arrived,
 * so the next try asks for the same one; a failure keeps the rows.
 */
export function usePagedList<Row>(load: Load<Page<Row>>, dependsOn: DependsOn, options?: ReadOptions): PagedList<Row>;
export function usePagedList<Row>(load: Load<Row[]>, dependsOn: DependsOn, options: FullPages): PagedList<Row>;
export function usePagedList<Row>(
  load: Load<Page<Row> | Row[]>,
  dependsOn: DependsOn,
  {enabled = true, pageSize = 0, ...options}: Partial<FullPages> = {},
): PagedList<Row> {
  const client = useQueryClient();
  const list = {
    queryKey: [useId(), ...dependsOn],
    async queryFn({pageParam}: {pageParam: number}): Promise<Page<Row>> {
      const page = await load(pageParam);
      if (Array.isArray(page)) return {list: page, hasMore: page.length >= pageSize};
      return {...page, list: page?.list ?? []};
    },
    initialPageParam: 1,
    getNextPageParam: (last: Page<Row>, pages: Page<Row>[]) => (hasMoreAfter(last, pages) ? pages.length + 1 : undefined),
  };
  const read = useInfiniteQuery({...list, enabled: Boolean(enabled)});
  useFailure(read, options);
  const {data, dataUpdatedAt, error, isFetching, isFetchingNextPage, isPending, hasNextPage, fetchNextPage} = read;
  const reload = async () => {
    if (!enabled) return undefined;
    await client.cancelQueries(list);
    await client.infiniteQuery({...list, pages: 1}).catch(harmless);
    return (client.getQueryState(list.queryKey)?.error as Failure | null) ?? undefined;
  };

  return {
    rows: rowsOf(data?.pages),
    error: error as Failure | null,
    answeredAt: dataUpdatedAt,
    loading: isPending && isFetching,
    refreshing: isFetching && !isPending && !isFetchingNextPage,
    loadingMore: isFetchingNextPage,
    isEnd: !hasNextPage,
    loadMore: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    reload,
    async pull() {
      const failure = await reload();
      if (options.quiet && failure) Toast.showError(failure);
    },
  };
}

export interface PagedList<Row> {
  rows: Row[];
  error: Failure | null;
  /** The time of the newest answer, if one has come. */
  answeredAt: number;
  /** Nothing to show yet. */
  loading: boolean;
  refreshing: boolean;
  /** The next page is on its way. */
  loadingMore: boolean;
  isEnd: boolean;
  loadMore: () => void;
  /** Begins anew: the first page takes the place of all rows once it has come. Resolves with the failure when none has. */
  reload: () => Promise<Failure | undefined>;
  /** The same because the student asks for it, by pulling the list down: he hears of a failure, whatever is quiet. */
  pull: () => Promise<unknown>;
}

const rowsOf = <Row>(pages: Page<Row>[] = []): Row[] => pages.flatMap(({list}) => list);

/** Rows that were deleted meanwhile never come: an empty page ends a list that counts them still. */
const hasMoreAfter = <Row>(last: Page<Row>, pages: Page<Row>[]): boolean =>
  'hasMore' in last ? last.hasMore : last.list.length > 0 && rowsOf(pages).length < last.count;
