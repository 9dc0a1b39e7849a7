/*
 * Loads the reserved lives in pages of six and leaves the drawing to LivePages; the empty
 * dependency list means that nothing in this screen starts the list over.
 */
import {Page} from '../../components/Page';
import {usePagedList} from '../../hooks/usePagedList';
import {examInfoApi} from '../../services/newsApi';
import {useCategories} from './category';
import {LivePages} from './LivePages';

/** The lives that the student has reserved. */
export default function MyReserve() {
  const categories = useCategories();
  const list = usePagedList((page) => examInfoApi.mySubscribe({page, size: 6}), []);
  return (
    <Page isFixed title="我的预约">
      <LivePages list={list} categoryList={categories} empty="暂无直播预约" />
    </Page>
  );
}
