import {useEffect, useState} from 'react';

import {useSignedIn} from '../../../hooks/useSignedIn';
import {isSignedOut} from '../../../utils/request/mayPass';
import {useStore} from '../../../utils/Store';
import {MorePages, type Page} from './MorePages';

/** Begins a list that grows by "点击加载更多", and shows what has come of it. */
export function useMorePages<Row>(load: (page: number) => Promise<Page<Row> | undefined>) {
  const [list] = useState(() => new MorePages(load));
  const pages = useStore(list, (state) => state);
  useEffect(() => void list.more(), [list]);
  useSignedIn(() => isSignedOut(pages.error) && list.more());
  return {...pages, reload: list.more};
}
