import {useState} from 'react';

/** What a read has brought last: a list stays in sight until the answer for another choice takes its place. */
export function useLastShown<Answer>(answer: Answer | undefined): Answer | undefined {
  const [shown, setShown] = useState(answer);
  if (answer !== undefined && answer !== shown) setShown(answer);
  return answer ?? shown;
}
