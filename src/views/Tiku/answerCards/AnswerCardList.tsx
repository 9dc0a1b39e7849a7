/*
 * Shows the student's answer cards as a paged list with filter menus above it. The rows, paging
 * and menus come from the caller, while this component owns the way to a subject's wrong
 * questions: it asks the school for access, then opens the web page, the purchase dialog or an
 * error note.
 */
import {useRef, useState, type ReactNode} from 'react';
import {FlatList, StyleSheet} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import EmptyTip from '../../../components/EmptyTip';
import Linkage from '../../../components/linkage';
import {ListEndFooter} from '../../../components/ListEndFooter';
import Loading from '../../../components/loading';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import type {Failure} from '../../../hooks/useFailure';
import {fromHere} from '../../../navigation/fromHere';
import {tikuApi} from '../../../services/tikuApi';
import type {PaperSnapshotItem} from '../../../services/tikuRecords';
import {appConfig} from '../../../utils/request/appConfig';
import {isRefusal} from '../../../utils/request/mayPass';
import {Toast} from '../../../utils/Toast';
import {CARD_TITLE, cardHeader} from './cardHeader';
import {PaperRecordItem} from './PaperRecordItem';
import {SmartDialog, type SmartDialogHandle} from './SmartDialog';
import type {AnswerCards} from './useAnswerCards';

/** The handed-in answer cards under their filters. */
export function AnswerCardList({cards: {list, menus}, children}: {cards: AnswerCards; children?: ReactNode}) {
  const dialog = useRef<SmartDialogHandle>(null);
  // The ref blocks a second press at once; the state beside it only drives the spinner and would
  // still hold its old value until the next render.
  const isGoErrorBook = useRef(false);
  const [isChecking, setChecking] = useState(false);
  // The end is tested first, so a complete list never reads as failed or loading.
  const end = list.isEnd ? '没有更多数据' : list.error ? '加载失败，上拉重试' : '加载中...';

  const goErrorBook = async ({subjectID}: PaperSnapshotItem) => {
    if (isGoErrorBook.current) return Toast.showNote({text: '正在请求，请稍后！', position: 'bottom'});
    isGoErrorBook.current = true;
    setChecking(true);
    const here = fromHere();
    // Both outcomes become a plain value, undefined for access granted, so the lock and the
    // spinner below are cleared either way.
    const refusal = await tikuApi.checkSubjectAccess({subjectID}).then(
      () => undefined,
      (failure: Failure) => failure,
    );
    isGoErrorBook.current = false;
    setChecking(false);
    // Checked after the lock is released: if the student has moved on, nothing opens, but the next
    // press still works.
    if (!here.isHere()) return;
    if (!refusal) void here.goWebview({url: `${appConfig.BASE_URL}/tiku/v2/wap/subject/${subjectID}/errorBook`});
    else if (isRefusal(refusal)) dialog.current?.show(subjectID);
    else Toast.showError(refusal);
  };
  // An empty list shows its loading, error or empty state in the middle, so the footer is added
  // only when there are rows.
  return (
    <>
      <Page isFixed title={CARD_TITLE} header={cardHeader} action={children}>
        <Linkage {...menus} />
        <FlatList
          data={list.rows}
          keyExtractor={({snapshotID}) => String(snapshotID)}
          contentContainerStyle={styles.list}
          refreshing={list.refreshing}
          onRefresh={() => void list.reload()}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.5}
          ListEmptyComponent={
            <LoadState {...list}>
              <EmptyTip text="没有符合条件的答题卡" />
            </LoadState>
          }
          ListFooterComponent={list.rows.length ? <ListEndFooter text={end} /> : undefined}
          renderItem={({item}) => (
            <Boundary of={item}>
              <PaperRecordItem item={item} goErrorBook={goErrorBook} />
            </Boundary>
          )}
        />
        <Loading isVisible={isChecking} />
      </Page>
      <SmartDialog ref={dialog} />
    </>
  );
}

const styles = StyleSheet.create({list: {flexGrow: 1, gap: 12, padding: 15}});
