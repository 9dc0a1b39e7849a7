import type {Query} from '@tanstack/react-query';
import {useEffect, useRef} from 'react';

import {queryClient} from '../../hooks/queryClient';
import {useApp} from '../../hooks/useApp';
import {useSignedIn} from '../../hooks/useSignedIn';
import {isSignedOut} from '../../utils/request/mayPass';

/** Only the first refusal tells that a sign-in has expired: what was asked for shortly before went out as a visitor's, too. */
const SHORTLY = 10_000;

/**
 * What the school has refused while nobody was signed in, or told without anything of a student, is asked for again once
 * somebody has signed in, on all screens that are still open.
 */
export function useReadsAnew(): void {
  const isSignedIn = useApp((app) => app.login);
  const visit = useRef({from: 0, to: 0});
  useEffect(() => {
    if (isSignedIn) visit.current.to = Date.now();
    else visit.current.from = Date.now() - SHORTLY;
  }, [isSignedIn]);
  useSignedIn(() => {
    const {from, to} = visit.current;
    const isOutOfDate = ({state: {error, dataUpdatedAt, errorUpdatedAt}}: Query) => {
      const answeredAt = Math.max(dataUpdatedAt, errorUpdatedAt);
      return isSignedOut(error) || (answeredAt >= from && answeredAt <= to);
    };
    // By then the sign-in has closed, and the screen beneath it asks for some of that by itself.
    setTimeout(() => void queryClient.refetchQueries({type: 'active', predicate: isOutOfDate}, {cancelRefetch: false}));
  });
}
