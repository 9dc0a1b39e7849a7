import {useInfiniteQuery} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useId} from 'react';

import {Toast} from '../utils/Toast';

interface Options {
  key?: readonly unknown[];
  enabled?: boolean;
  /** A shorter page is the last one. */
  pageSize: number;
  onError?: (failure: {code?: number; msg?: string}) => void;
}

/** Reads a list page by page. A page counts only once it has arrived, so the next try asks for the same one. */
export function usePagedList<Row>(
  request: (page: number) => Promise<Row[]>,
  {key = [], enabled = true, pageSize, onError = Toast.showError}: Options,
) {
  const id = useId();
  const {data, error, errorUpdatedAt, isFetching, isFetchingNextPage, isPending, hasNextPage, fetchNextPage, refetch} =
    useInfiniteQuery({
      queryKey: [id, ...key],
      queryFn: ({pageParam}) => request(pageParam),
      initialPageParam: 1,
      getNextPageParam: (last: Row[], pages) => (last.length < pageSize ? undefined : pages.length + 1),
      enabled,
    });

  const onFailure = useEffectEvent(onError);
  useEffect(() => {
    if (error) onFailure(error as {code?: number; msg?: string});
  }, [error, errorUpdatedAt]);

  return {
    rows: data?.pages.flat() ?? [],
    loading: isPending && isFetching,
    refreshing: isFetching && !isPending && !isFetchingNextPage,
    isEnd: !hasNextPage,
    loadMore: () => {
      if (hasNextPage && !isFetching) void fetchNextPage();
    },
    reload: async () => void (await refetch()),
  };
}
