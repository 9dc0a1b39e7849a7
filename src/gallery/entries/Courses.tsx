/*
 * Shows the course cards, the list of courses in study, the goods items and the view for a student
 * who is not logged in, with made-up data. One base course and one base product are spread into
 * variants, so each variant names just the fields in which it differs. Dates are counted from the
 * current time to keep the deadlines ahead.
 */
import dayjs from 'dayjs';
import {View} from 'react-native';

import {ListEndFooter} from '../../components/ListEndFooter';
import {UnLogin} from '../../components/UnLogin';
import {WholePicture} from '../../components/WholePicture';
import {StudyCourseCard} from '../../shared/courses/StudyCourseCard';
import {StudyingCourseList} from '../../shared/courses/StudyingCourseList';
import {ProductItem} from '../../shared/goods/ProductItem';
import {appConfig} from '../../utils/request/appConfig';
import {PracticeCourseCard} from '../../views/Study/tab/PracticeCourseCard';
import {State} from '../State';

const picture = `${appConfig.BASE_URL}/static/pictures/course-basics.png`;
/**
 * Local time as text; a negative count lies in the past, so inDays(-30) is thirty days ago.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD HH:mm:ss');
/**
 * The deadline is worked out once, when the module loads. The 20 lessons are the 12 required and 8
 * optional ones together.
 */
const course = {
  courseID: 1,
  courseTitle: '初级会计实务 精讲班',
  courseType: 'normal',
  picture,
  updateNum: 2,
  mustLearnStudyProgress: 0,
  selectLearnStudyProgress: 0,
  mustLearnLessonNum: 12,
  selectLearnLessonNum: 8,
  lessonSum: 20,
  isMustLearn: true,
  deadline: inDays(12),
};
/**
 * Prices are strings with two decimals. The second teacher has an empty faceUrl, to show an item
 * where one portrait is absent.
 */
const product = {
  id: 1,
  name: '2027 初级会计职称 全科通关班',
  feature: '名师直播精讲，配套智能题库，不过续学',
  teacherList: [
    {faceUrl: `${appConfig.BASE_URL}/static/pictures/teacher-1.png`, teacherName: '林老师'},
    {faceUrl: '', teacherName: '欧阳老师'},
  ],
  saleNum: 12345,
  price: '1680.00',
  salePrice: '1280.50',
  goodsNum: 1,
  checkedGoods: 501,
  hasDiscount: false,
  hasCoupon: true,
  productType: 1,
};

export default function CoursesEntry() {
  // The class cards cover an update count of 2, a recent lesson title with a count of 0, and
  // progress of 0.3 without a picture. The two courses in study differ in shape: one has title and
  // picture at the top level, the other has course_title and its picture inside course.
  return (
    <>
      <State name="封面">
        <WholePicture uri={picture} />
      </State>
      <State name="班级里的课程">
        <StudyCourseCard item={course} />
        <StudyCourseCard item={{...course, updateNum: 0, recentUpdateLessonTitle: '第三章 存货的期末计量', isMustLearn: false, deadline: inDays(90)}} />
        <StudyCourseCard item={{...course, updateNum: 0, mustLearnStudyProgress: 0.3, picture: ''}} isLast />
      </State>
      <State name="实训课程">
        <PracticeCourseCard item={{title: '出纳岗位实训', picture, activationTime: inDays(-30), deadline: inDays(60)}} />
      </State>
      <State name="在学的课程">
        <View style={{height: 260}}>
          <StudyingCourseList
            data={[{title: '经济法基础', picture, last_learn_time: '2026-12-30', progress: 42}, {course_title: '财务管理', course: [{picture}]}]}
            isStudying
            onPress={() => undefined}
          />
        </View>
        <ListEndFooter />
      </State>
      <State name="商品">
        <ProductItem item={product} />
        <ProductItem item={{...product, salePrice: '0.00', hasDiscount: true, hasCoupon: false, productType: 2, saleNum: 88}} />
      </State>
      <State name="未登录">
        <UnLogin gotoLogin={() => undefined} />
      </State>
    </>
  );
}
