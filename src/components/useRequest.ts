import {useQuery} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useId} from 'react';

import {Toast} from '../utils/Toast';

interface Options {
  /** What the request depends on: a change asks again and drops what was shown. */
  key?: readonly unknown[];
  enabled?: boolean;
  /** Takes the failure in place of the toast. */
  onError?: (failure: {code?: number; msg?: string}) => void;
}

/**
 * Reads from the school for as long as the screen is open. Only the newest answer counts, none after closing.
 * A failed reload keeps what was shown, and its message becomes a toast.
 */
export function useRequest<Answer>(request: () => Promise<Answer>, {key = [], enabled = true, onError = Toast.showError}: Options = {}) {
  const id = useId();
  const {data, error, errorUpdatedAt, isFetching, isPending, refetch} = useQuery({
    queryKey: [id, ...key],
    // An answer may be nothing, which the library would take for a mistake.
    queryFn: async () => ({answer: await request()}),
    enabled,
  });

  const onFailure = useEffectEvent(onError);
  useEffect(() => {
    if (error) onFailure(error as {code?: number; msg?: string});
  }, [error, errorUpdatedAt]);

  return {
    data: data?.answer,
    error: error as {code?: number; msg?: string} | null,
    /** Nothing to show yet. */
    loading: isPending && isFetching,
    fetching: isFetching,
    reload: async () => (await refetch()).data?.answer,
  };
}
