import type {PagedList} from '../../components/usePagedList';

/** A page that fails empties its list, which then says that there is nothing. */
export const emptyOnFailure = <Row>(list: PagedList<Row>): PagedList<Row> =>
  list.error ? {...list, rows: [], error: null, loadMore: () => undefined} : list;
