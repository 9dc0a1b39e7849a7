/*
 * Shows one course of a class as a CourseRow and opens it on a press. The item's fields decide the
 * rest: the ribbon comes from the number of new lessons, the course type picks the page, and News
 * words a line as long as no progress is recorded. DaysLeft stands apart from that choice and
 * follows the deadline alone.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {enterRecordLesson, navigate} from '../../navigation';
import type {StudyCourse} from '../../services/classRecords';
import {CourseRow} from './CourseRow';
import {DaysLeft} from './DaysLeft';

interface Props {
  item: StudyCourse;
  isLast?: boolean;
  /** Handed on when the course opens. */
  fromStudyPlan?: boolean;
  classroomID?: number;
  classroomType?: number;
}

/** A course of a class, recorded or live: what is new in it, and how much there is to learn. */
export function StudyCourseCard({item, isLast = false, fromStudyPlan, classroomID, classroomType}: Props) {
  const styles = useStyles();
  const {courseID, courseTitle, courseType, updateNum, mustLearnStudyProgress, selectLearnStudyProgress} = item;
  // A progress of 0 counts as none. Progress of either kind takes away the whole row below, the 必学
  // mark included.
  const hasProgress = Boolean(mustLearnStudyProgress || selectLearnStudyProgress);
  // Whatever is not 'normal' opens as a live course. The item is spread between title and the
  // class values, so a field of the same name in it would replace title but yield to classroomID
  // and classroomType.
  const open = () =>
    courseType === 'normal'
      ? void enterRecordLesson({courseID, fromStudyPlan, classroomID})
      : navigate('LiveCourse', {title: courseTitle, ...item, classroomID, classroomType});

  return (
    <CourseRow
      title={courseTitle}
      picture={item.picture}
      ribbon={updateNum > 0 ? `${updateNum}个新的课时` : undefined}
      style={isLast && styles.last}
      onPress={open}
    >
      {!hasProgress && (
        <View style={styles.row}>
          {Boolean(item.isMustLearn) && <Text style={styles.must}>必学</Text>}
          <News item={item} />
        </View>
      )}
      <DaysLeft deadline={item.deadline} />
    </CourseRow>
  );
}

/** The newest lesson; before anything was learned, what lies ahead. */
function News({item}: {item: StudyCourse}) {
  const styles = useStyles();
  const {recentUpdateLessonTitle, recentStudyLessonTitle, mustLearnLessonNum, selectLearnLessonNum, lessonSum} = item;
  if (recentUpdateLessonTitle) {
    return (
      <Text numberOfLines={2} style={styles.text}>
        <Text style={styles.strong}>最近更新：</Text>
        {recentUpdateLessonTitle}
      </Text>
    );
  }
  // Something was learned and nothing is new: the forecast below is meant for a course that was
  // not begun.
  if (recentStudyLessonTitle) return null;
  // The split needs both kinds: 12 and 3 give "预计12必学课时 | 3选学课时", while 12 and 0 fall back to the
  // total in lessonSum.
  const both = mustLearnLessonNum > 0 && selectLearnLessonNum > 0;
  return (
    <Text numberOfLines={1} style={styles.text}>
      {both ? `预计${mustLearnLessonNum}必学课时 | ${selectLearnLessonNum}选学课时` : `预计${lessonSum ?? 0}课时`}
    </Text>
  );
}

const useStyles = createStyles({
  last: {marginBottom: 28},
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 6},
  must: {paddingHorizontal: 4, borderRadius: 3, fontSize: 10, lineHeight: 18, overflow: 'hidden', color: 'white', backgroundColor: '#D93A2B'},
  text: {flex: 1, fontSize: 12, lineHeight: 18, color: shades.quietText},
  strong: {fontWeight: '500', color: shades.text},
});
