import {useInfiniteQuery, useQueryClient} from '@tanstack/react-query';
import {useId} from 'react';

import {Toast} from '../utils/Toast';
import {useFailure, type Failure} from './useFailure';

interface Options {
  key?: readonly unknown[];
  enabled?: boolean;
  /** A shorter page is the last one. */
  pageSize: number;
  onError?: (failure: Failure) => void;
}

/** Reads a list page by page. A page counts only once it has arrived, so the next try asks for the same one. */
export function usePagedList<Row>(
  request: (page: number) => Promise<Row[]>,
  {key = [], enabled = true, pageSize, onError = Toast.showError}: Options,
) {
  const client = useQueryClient();
  const list = {
    queryKey: [useId(), ...key],
    queryFn: ({pageParam}: {pageParam: number}) => request(pageParam),
    initialPageParam: 1,
    getNextPageParam: (last: Row[], pages: Row[][]) => (last.length < pageSize ? undefined : pages.length + 1),
  };
  const read = useInfiniteQuery({...list, enabled});
  useFailure(read, onError);
  const {data, isFetching, isFetchingNextPage, isPending, hasNextPage, fetchNextPage} = read;

  return {
    rows: data?.pages.flat() ?? [],
    loading: isPending && isFetching,
    refreshing: isFetching && !isPending && !isFetchingNextPage,
    isEnd: !hasNextPage,
    loadMore: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    /** Begins anew: the first page takes the place of all rows once it has come. */
    async reload() {
      if (!enabled) return;
      await client.cancelQueries(list);
      await client.infiniteQuery({...list, pages: 1}).catch(() => undefined);
    },
  };
}
