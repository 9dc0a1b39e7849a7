import type {ReactElement} from 'react';
import {FlatList, type FlatListProps, type ListRenderItemInfo} from 'react-native';

import type {PagedList as Pages} from '../hooks/usePagedList';
import {Boundary} from './Boundary';
import EmptyTip from './EmptyTip';
import {ListEndFooter} from './ListEndFooter';
import {LoadState} from './LoadState';
import {PageLoading} from './PageLoading';

interface Props<Row> extends Pick<FlatListProps<Row>, 'renderItem' | 'keyExtractor' | 'contentContainerStyle' | 'ListHeaderComponent' | 'style'> {
  /** What `usePagedList` gives. */
  list: Pages<Row>;
  /** Shown when the school has answered that there is nothing. */
  empty: string | ReactElement;
  /** Says at the end that there is no more, or that it is coming; a short list needs no such word. */
  hasEndNote?: boolean;
}

/**
 * A list that loads page by page: a ring at first, an empty view that can be pulled too, the next page at its end.
 * A first page that failed can be tried again, and a row that can't be drawn leaves the others alone.
 */
export function PagedList<Row>({list, empty, hasEndNote = false, renderItem, ...rows}: Props<Row>) {
  if (list.loading) return <PageLoading />;
  return (
    <FlatList
      {...rows}
      data={list.rows}
      renderItem={(row) => (
        <Boundary of={row.item}>
          <Row row={row} renderItem={renderItem} />
        </Boundary>
      )}
      refreshing={list.refreshing}
      onRefresh={() => void list.pull()}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.2}
      ListEmptyComponent={<LoadState {...list}>{typeof empty === 'string' ? <EmptyTip text={empty} /> : empty}</LoadState>}
      ListFooterComponent={hasEndNote && list.rows.length > 0 ? <EndNote list={list} /> : undefined}
    />
  );
}

function EndNote({list: {loadingMore, isEnd}}: {list: Pages<unknown>}) {
  if (loadingMore) return <ListEndFooter text="正在加载更多数据..." />;
  return isEnd ? <ListEndFooter /> : null;
}

/** Calls `renderItem` inside the boundary, for it reads the record, too. */
const Row = <Item,>({row, renderItem}: {row: ListRenderItemInfo<Item>; renderItem: FlatListProps<Item>['renderItem']}) => renderItem?.(row);
