import type {Query} from '@tanstack/react-query';
import {useEffect, useRef} from 'react';

import {queryClient} from '../../hooks/queryClient';
import {useApp} from '../../hooks/useApp';
import {useSignedIn} from '../../hooks/useSignedIn';
import {isSignedOut} from '../../utils/request/mayPass';

/** The first refusal shows that a sign-in has expired. For so long before it the school may have answered as to a visitor. */
const SHORTLY = 10_000;

/**
 * Once a student has signed in, the open screens ask again for what the school had refused to a visitor, or had told him
 * without what it knows of the student.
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
    // After the sign-in page has closed: the screen beneath it asks for some of that by itself on the student's return.
    setTimeout(() => void queryClient.refetchQueries({type: 'active', predicate: isOutOfDate}, {cancelRefetch: false}));
  });
}
