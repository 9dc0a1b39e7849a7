import type {ReactElement} from 'react';
import {FlatList, type FlatListProps} from 'react-native';

import EmptyTip from './EmptyTip';
import {ListEndFooter} from './ListEndFooter';
import {PageLoading} from './PageLoading';
import type {PagedList as Pages} from './usePagedList';

interface Props<Row> extends Pick<FlatListProps<Row>, 'renderItem' | 'keyExtractor' | 'contentContainerStyle' | 'ListHeaderComponent' | 'style'> {
  /** What `usePagedList` gives. */
  list: Pages<Row>;
  /** Shown when the school has answered that there is nothing. */
  empty: string | ReactElement;
  /** Says at the end that there is no more; a short list needs no such word. */
  hasEndNote?: boolean;
}

/** A list that loads page by page: a ring at first, an empty view that can be pulled too, the next page at its end. */
export function PagedList<Row>({list, empty, hasEndNote = false, ...rows}: Props<Row>) {
  if (list.loading) return <PageLoading />;
  return (
    <FlatList
      {...rows}
      data={list.rows}
      refreshing={list.refreshing}
      onRefresh={() => void list.reload()}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.2}
      ListEmptyComponent={typeof empty === 'string' ? <EmptyTip text={empty} /> : empty}
      ListFooterComponent={hasEndNote && list.isEnd && list.rows.length > 0 ? <ListEndFooter /> : undefined}
    />
  );
}
