/*
 * Shows the courses that the student is working on, page by page, with a link to all courses
 * below. Each page is flattened by loadPage before usePagedList collects it, so the list deals in
 * courses and not in days. While there are no rows, LoadState takes the list's place.
 */
import {useRef} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {usePagedList} from '../../hooks/usePagedList';
import {navigate} from '../../navigation';
import {legacyUserApi} from '../../services/legacyUserApi';
import {StudyingCourseList} from '../../shared/courses/StudyingCourseList';
import {Toast} from '../../utils/Toast';
import {openCourse} from './courses/openCourse';

/** The school groups courses by the day on which they were studied. */
async function loadPage(page: number) {
  // The days keep their order and so do the courses within them: days with two courses and one
  // course give three rows. A course found under two days gives two rows. Without a list the page
  // is empty, and count is passed on as it came.
  const {list, count} = await legacyUserApi.getStudyRecord(page);
  return {list: (list ?? []).flatMap(({course}) => course), count};
}

/** The courses that the student has begun, in the school's order. */
export default function UserStudyingCourse() {
  const styles = useStyles();
  const courses = usePagedList(loadPage, [], {quiet: true});
  // A list that fits on the screen is at its end as it opens, which is no news.
  const hasScrolled = useRef(false);
  // Before the end this asks for the next page. At the end it shows a toast, but only once
  // onScroll has set the flag. The flag is a ref because nothing drawn depends on it, so scrolling
  // causes no new render.
  const onEndReached = () => {
    if (!courses.isEnd) courses.loadMore();
    else if (hasScrolled.current) Toast.show({text: '提示：已经到底啦~', position: 'top'});
  };
  return (
    <Page isFixed title="在学的课程">
      <Text style={styles.order}>
        {' 排序:'}
        <Text style={styles.chosen}>最近学习</Text>
      </Text>
      <View style={styles.list}>
        {courses.rows.length ? (
          <StudyingCourseList
            isStudying
            data={courses.rows}
            onPress={({course_id}) => openCourse(course_id)}
            onScroll={() => (hasScrolled.current = true)}
            onEndReached={onEndReached}
          />
        ) : (
          <LoadState {...courses} />
        )}
      </View>
      <Touchable role="link" style={styles.all} onPress={() => navigate('UserAllCourse')}>
        <Text style={styles.allText}>{'查看所有课程 >'}</Text>
      </Touchable>
    </Page>
  );
}

/**
 * The list takes all the height that is left, which keeps the sort line above it and the link
 * below it in view while the courses scroll.
 */
const useStyles = createStyles({
  order: {padding: 12, fontSize: 13, lineHeight: 18, color: shades.quietText, backgroundColor: shades.surface},
  chosen: {color: shades.accentText},
  list: {flex: 1},
  all: {alignItems: 'center', padding: 16},
  allText: {fontSize: 14, lineHeight: 20, color: shades.accentText},
});
