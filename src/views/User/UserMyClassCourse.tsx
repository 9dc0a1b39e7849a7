/*
 * Lists recorded courses from one of two sources, chosen by the route's parameters: those of an
 * exam category and subject when isNewStudy is true, otherwise those of the class. Both answers
 * are read through courseInfo, so the rest of the screen does not care which one was asked. A tap
 * opens the course together with the class.
 */
import EmptyTip from '../../components/EmptyTip';
import {HeaderButton} from '../../components/HeaderButton';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {useApp} from '../../hooks/useApp';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {checkLogin} from '../../navigation';
import {classApi} from '../../services/classApi';
import {CourseList} from './courses/CourseList';
import {openCourse, toShop} from './courses/openCourse';

/** The recorded courses of a class, or of an exam category and subject. */
export default function UserMyClassCourse() {
  const params = useParams<'UserMyClassCourse'>();
  const {classID = 0, isNewStudy, exam_type_id = 0, subject_id = 0} = params;
  const isPartner = useApp((app) => app.user.isQELTA);
  // Only a strict true selects the category request; a missing isNewStudy means the class. Each
  // parameter that either request uses is among the dependencies, so new parameters on the same
  // screen load a new list.
  const courses = useRequest(
    () => (isNewStudy === true ? classApi.postStudyCourseCourse({exam_type_id, subject_id}) : classApi.getMyCourseByClassId({id: classID})),
    [classID, isNewStudy, exam_type_id, subject_id],
    {quiet: true},
  );
  useFresh(courses.reload);
  const list = courses.data?.courseInfo ?? [];
  return (
    <Page
      isFixed
      title="班级录播课"
      action={!isPartner && <HeaderButton label="全部课程" onPress={() => checkLogin({routeName: 'UserAllCourse'})} />}
    >
      {list.length ? (
        <CourseList data={list} onPress={({id}) => openCourse(id, classID)} />
      ) : (
        <LoadState {...courses}>
          <EmptyTip text="您还没有可以学习的课程" button={toShop} />
        </LoadState>
      )}
    </Page>
  );
}
