import {useEffect, useEffectEvent} from 'react';

/** What the school refuses a request with. */
export interface Failure {
  code?: number;
  msg?: string;
}

/** Tells of each failure of a read, also when the same one happens again. */
export function useFailure({error, errorUpdatedAt}: {error: unknown; errorUpdatedAt: number}, onError: (failure: Failure) => void) {
  const onFailure = useEffectEvent(onError);
  useEffect(() => {
    if (error) onFailure(error);
  }, [error, errorUpdatedAt]);
}
