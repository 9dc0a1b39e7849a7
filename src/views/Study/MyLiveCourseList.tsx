import {Page} from '../../components/Page';
import {useRequest} from '../../hooks/useRequest';
import {checkLogin} from '../../navigation';
import {legacyLiveApi} from '../../services/legacyLiveApi';
import {CategoryCourses} from './center/CategoryCourses';

/** The live courses that the student has bought. */
export default function MyLiveCourseList() {
  const read = useRequest(() => legacyLiveApi.getUserLiveCourse(), [], {quietLater: true});
  return (
    <Page isFixed title="我的直播课程">
      <CategoryCourses
        hasShop
        read={read}
        // The school counts progress by lesson here, not by course.
        courses={read.data?.live?.map((course) => ({...course, progress: undefined}))}
        categories={read.data?.topCateList}
        onPress={({id}) => void checkLogin({routeName: 'StudyLiveCourse', params: {courseID: Number(id)}})}
      />
    </Page>
  );
}
