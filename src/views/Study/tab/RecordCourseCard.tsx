import {Text, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {enterRecordLesson} from '../../../navigation';
import type {StudyRecordCourse} from '../../../services/classRecords';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {DaysLeft} from '../../../shared/courses/DaysLeft';

/** In whole percent. */
export const learned = ({learnNum, courseNum}: Pick<StudyRecordCourse, 'learnNum' | 'courseNum'>): number =>
  courseNum > 0 ? Math.min(100, Math.floor((learnNum * 100) / courseNum) || 0) : 0;

/** Opens a recorded course where the student left it. A record without a course opens nothing. */
export function openRecorded({id: courseID, lastLessonID: lessonID}: Pick<StudyRecordCourse, 'id' | 'lastLessonID'>, classroomID: number): void {
  if (courseID) void enterRecordLesson({courseID, classroomID, ...(lessonID && {lessonID})});
}

interface Props {
  item: StudyRecordCourse;
  onPress: (item: StudyRecordCourse) => unknown;
  /** Of the class. */
  deadline?: string;
  style?: StyleProp<ViewStyle>;
}

/** A recorded course of the chosen class, and how far the student is with it. */
export function RecordCourseCard({item, onPress, deadline, style}: Props) {
  const styles = useStyles();
  const percent = learned(item);
  return (
    <CourseRow title={item.title} picture={item.picture} style={style} onPress={() => void onPress(item)}>
      {Boolean(item.lastLessonName) && (
        <Text numberOfLines={1} style={styles.lesson}>
          {item.lastLessonName}
        </Text>
      )}
      {percent > 0 && <Text style={styles.percent}>{`已学${percent}%`}</Text>}
      <DaysLeft deadline={deadline} />
    </CourseRow>
  );
}

const useStyles = createStyles({
  lesson: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  percent: {fontSize: 12, lineHeight: 18, color: shades.accentText},
});
