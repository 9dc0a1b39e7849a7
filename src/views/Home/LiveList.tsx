/*
 * Fetches the lives of one exam page by page, six at a time, and passes them through `publicLive`
 * to LivePages for drawing. The route gives the exam id and, if it has one, the category list.
 */
import {Page} from '../../components/Page';
import {usePagedList} from '../../hooks/usePagedList';
import {useParams} from '../../hooks/useParams';
import {preLiveApi} from '../../services/publicLiveApi';
import {publicLive} from './content';
import {LivePages} from './LivePages';
import {ReserveButton} from './ReserveButton';

/** All lives of the famous teachers for an exam. */
export default function LiveList() {
  const {id = 0, list: categories} = useParams<'LiveList'>();
  const list = usePagedList(
    async (page) => {
      // Without an answer the page is empty and `hasMore` is false, so the list ends there.
      const answer = await preLiveApi.newHotPreLiveByPage({examTypeID: id, page, pageSize: 6});
      return {list: (answer?.list ?? []).map(publicLive), hasMore: Boolean(answer?.hasMore)};
    },
    [id],
  );
  return (
    <Page isFixed title="名师直播课" action={<ReserveButton />}>
      <LivePages list={list} categoryList={Array.isArray(categories) ? categories : []} categoryID={id} empty="暂无直播课" />
    </Page>
  );
}
