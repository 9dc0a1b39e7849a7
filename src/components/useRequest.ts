import {useQuery, useQueryClient} from '@tanstack/react-query';
import {useId} from 'react';

import {Toast} from '../utils/Toast';
import {useFailure, type Failure} from './useFailure';

interface Options {
  /** What the request depends on: a change asks again and drops what was shown. */
  key?: readonly unknown[];
  enabled?: boolean;
  /** Takes the failure in place of the toast. */
  onError?: (failure: Failure) => void;
}

/**
 * Reads from the school for as long as the screen is open. Only the newest answer counts, none after closing.
 * A failed reload keeps what was shown, and its message becomes a toast.
 */
export function useRequest<Answer>(request: () => Promise<Answer>, {key = [], enabled = true, onError = Toast.showError}: Options = {}) {
  const client = useQueryClient();
  const queryKey = [useId(), ...key];
  const read = useQuery({
    queryKey,
    // An answer may be nothing, which the library would take for a mistake.
    queryFn: async () => ({answer: await request()}),
    enabled,
  });
  useFailure(read, onError);
  const {data, error, isFetching, isPending, refetch} = read;

  return {
    data: data?.answer,
    error: error as Failure | null,
    /** Nothing to show yet. */
    loading: isPending && isFetching,
    fetching: isFetching,
    async reload() {
      if (!enabled) return undefined;
      // A first answer that is still on its way may be out of date: it shows, and another one is asked for.
      if (client.isFetching({queryKey}) && !client.getQueryData(queryKey)) await refetch();
      return (await refetch()).data?.answer;
    },
  };
}
