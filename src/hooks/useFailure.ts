import {useEffect, useEffectEvent, useState} from 'react';

import {NETWORK_FAILURE} from '../utils/request/fetchRequest';
import {isRefusal} from '../utils/request/mayPass';
import {Toast} from '../utils/Toast';

/** What the school refuses a request with. */
export interface Failure {
  code?: number;
  msg?: string;
}

export interface ReadOptions {
  enabled?: boolean;
  /** No toast: the screen itself says that nothing has come. */
  quiet?: boolean;
  /** One toast at most: later reads start by themselves, and the screen has an answer to show or says why it has none. */
  quietLater?: boolean;
  /** Takes the failure in place of the toast. */
  onError?: (failure: Failure) => void;
}

/** Tells of each failure of a read, also when the same one happens again. */
export function useFailure(
  {data, error, errorUpdatedAt, errorUpdateCount}: {data: unknown; error: unknown; errorUpdatedAt: number; errorUpdateCount: number},
  {quiet = false, quietLater = false, onError = Toast.showError}: ReadOptions,
) {
  const onFailure = useEffectEvent((failure: Failure) => {
    if (!quiet && !(quietLater && (data || errorUpdateCount > 1))) onError(failure);
  });
  useEffect(() => {
    // An `Error` comes from code that couldn't read the answer: its words tell a student nothing.
    if (error) onFailure(error instanceof Error ? NETWORK_FAILURE : error);
  }, [error, errorUpdatedAt]);
}

/** What a read has brought. It stays while newer answers get lost; when the school refuses one it goes, until another answer comes. */
export function useUnlessRefused<Answer>({data, error, answeredAt}: {data: Answer; error: Failure | null; answeredAt: number}): Answer | undefined {
  /** The time of the answer that is gone. Kept, for the next lost answer takes the place of the refusal. */
  const [refused, setRefused] = useState(-1);
  if (error && isRefusal(error) && refused !== answeredAt) setRefused(answeredAt);
  return refused === answeredAt ? undefined : data;
}

const NOTHING = 404;

/** For reads where the school says by a failure that there is nothing: `load().catch(orNone)`. */
export const orNone = (failure: Failure): undefined => {
  if (failure.code !== NOTHING) throw failure;
};

/** The same where any refusal says so. */
export const orRefused = (failure: Failure): undefined => {
  if (!isRefusal(failure)) throw failure;
};
