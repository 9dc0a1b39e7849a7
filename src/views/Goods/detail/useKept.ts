import {useState} from 'react';

/** Remembers each list that the school has answered, for as long as the page is open; empty ones are asked for again. */
export function useKept<Asked extends object, Row>(request: (asked: Asked) => Promise<Row[]>) {
  const [kept] = useState(() => new Map<string, Row[]>());
  return async (asked: Asked): Promise<Row[]> => {
    const key = JSON.stringify(asked);
    const list = kept.get(key) ?? (await request(asked)) ?? [];
    if (list.length) kept.set(key, list);
    return list;
  };
}
