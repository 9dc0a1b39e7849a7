import type {PagedList} from '../../hooks/usePagedList';

/** A page that fails empties its list, which then says that there is nothing. */
export const emptyOnFailure = <Row>(list: PagedList<Row>): PagedList<Row> =>
  list.error ? {...list, rows: [], error: null, loadMore: () => undefined} : list;
