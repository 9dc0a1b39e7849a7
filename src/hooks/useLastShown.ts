import {useState} from 'react';

/** What a read has brought. A list stays in sight while the answer for another choice is on its way, and goes with it. */
export function useLastShown<Answer>({data, loading}: {data: Answer | undefined; loading: boolean}): Answer | undefined {
  const [shown, setShown] = useState(data);
  if (!loading && data !== shown) setShown(data);
  return loading ? shown : data;
}
