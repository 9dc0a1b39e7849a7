import {useQuery, useQueryClient} from '@tanstack/react-query';
import {useId} from 'react';

import {useFailure, type Failure, type ReadOptions} from './useFailure';

/** What a read can depend on. Whether a function has changed cannot be told: build it inside the read. */
export type DependsOn = readonly (string | number | boolean | null | undefined | (object & {call?: never}))[];

/**
 * Reads from the school for as long as the screen is open, and again when something in `dependsOn` changes.
 * Only the newest answer counts, none after closing. A failed reload keeps what was shown for the same choice.
 */
export function useRequest<Answer>(load: () => Promise<Answer>, dependsOn: DependsOn, {enabled = true, ...options}: ReadOptions = {}) {
  const client = useQueryClient();
  const queryKey = [useId(), ...dependsOn];
  const read = useQuery({
    queryKey,
    // An answer may be nothing, which the library would take for a mistake.
    queryFn: async () => ({answer: await load()}),
    // It may come from a link's param, which can be anything.
    enabled: Boolean(enabled),
  });
  useFailure(read, options);
  const {data, dataUpdatedAt, error, isFetching, isPending, refetch} = read;

  return {
    /** The same record again where the newest answer says nothing new. */
    data: data?.answer,
    /** The time of the newest answer, for what follows each of them. */
    answeredAt: dataUpdatedAt,
    error: error as Failure | null,
    /** Nothing to show yet. */
    loading: isPending && isFetching,
    fetching: isFetching,
    /** Resolves with the new answer, or with nothing when none has come. */
    async reload() {
      if (!enabled) return undefined;
      // A first answer that is still on its way may be out of date: it shows, and another one is asked for.
      if (client.isFetching({queryKey}) && !client.getQueryData(queryKey)) await refetch();
      const {data: newest, isSuccess} = await refetch();
      return isSuccess ? newest.answer : undefined;
    },
    /** Reads anew because the student asks for it, as by pulling a list down: rejects with the failure, whatever is quiet. */
    pull: async () => (await refetch({throwOnError: true})).data?.answer,
    /**
     * Shows what the student has just made of it, or what `change` makes of what is there. The school is asked only
     * where an answer was on its way, which may not know of it yet.
     */
    async show(change: Answer | ((now: Answer) => Answer)) {
      const isAsked = client.isFetching({queryKey}) > 0;
      await client.cancelQueries({queryKey});
      client.setQueryData<{answer: Answer}>(queryKey, (now) => {
        if (typeof change !== 'function') return {answer: change};
        return now && {answer: (change as (now: Answer) => Answer)(now.answer)};
      });
      // Who waits for the change need not wait for that answer.
      if (isAsked) void refetch();
    },
  };
}

/** What `useRequest` gives. */
export type Read<Answer = unknown> = ReturnType<typeof useRequest<Answer>>;

/** Several reads that one place shows, as `LoadState` takes them. */
export const together = (...reads: Read[]) => ({
  loading: reads.some(({loading}) => loading),
  fetching: reads.some(({fetching}) => fetching),
  error: reads.find(({error}) => error)?.error,
  answeredAt: Math.min(...reads.map(({answeredAt}) => answeredAt)),
  reload: () => Promise.all(reads.map(({reload}) => reload())),
});
