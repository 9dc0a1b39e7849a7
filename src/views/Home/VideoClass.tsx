/*
 * Pages through the recorded courses of one exam, six at a time, and draws each as a
 * LessonCourseItem; a different exam id is a dependency of the list and loads it anew.
 */
import {Page} from '../../components/Page';
import {PagedList} from '../../components/PagedList';
import {usePagedList} from '../../hooks/usePagedList';
import {useParams} from '../../hooks/useParams';
import {freeLessonApi} from '../../services/freeLessonApi';
import {LessonCourseItem} from './sections/LessonCourseItem';

/** All recorded courses of an exam that have a free lesson. */
export default function VideoClass() {
  // Without an exam in the route, 0 is sent as its id.
  const {examID: examTypeID = 0} = useParams<'VideoClass'>();
  const list = usePagedList((page) => freeLessonApi.getHasFreeLessonCourseListByPage({examTypeID, page, pageSize: 6}), [examTypeID]);
  return (
    <Page isFixed title="视频课">
      <PagedList
        list={list}
        empty="暂无视频课"
        contentContainerStyle={{flexGrow: 1, paddingTop: 15}}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <LessonCourseItem item={item} />}
      />
    </Page>
  );
}
