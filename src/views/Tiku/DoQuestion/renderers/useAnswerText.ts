import {useState} from 'react';

import type {Question} from '../types';

/** The text on screen. It starts as the question's first field and follows every new list of fields. */
export function useAnswerText({id, answers}: Question, empty = '') {
  const source = answers ?? id;
  const stored = answers?.[0]?.value || empty;
  const [shown, setShown] = useState({source, text: stored});
  const isOld = shown.source !== source;
  if (isOld) setShown({source, text: stored});
  return [isOld ? stored : shown.text, (text: string) => setShown({source, text})] as const;
}
