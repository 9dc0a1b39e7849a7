import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useApp} from '../../../hooks/useApp';
import {enterRecordLesson} from '../../../navigation';
import type {FreeLessonCourse} from '../../../services/freeLessonApi';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {isPad} from '../../../utils/device/deviceUtils';

interface Props {
  item: FreeLessonCourse;
  /** Hears of a tap before the lesson opens. */
  clickFunc?: (item: FreeLessonCourse) => void;
}

const LONGEST = 37;
const shortened = (title = '') => `${title.slice(0, LONGEST)}${isPad && title.length > LONGEST ? '..' : ''}`;

/** A recorded course whose free lesson everybody may watch, and how far the student has come. */
export function LessonCourseItem({item, clickFunc}: Props) {
  const styles = useStyles();
  const isSignedIn = useApp((app) => app.login);
  // The list may still be the one that was read for the student who has left.
  const lastTime = isSignedIn && item.lastLearnLesson?.lastWatchTime;
  return (
    <CourseRow
      title={shortened(item.title)}
      picture={item.picture}
      badge="免费试听"
      onPress={() => {
        clickFunc?.(item);
        void enterRecordLesson({lessonID: item.lessonID, courseID: item.id});
      }}
    >
      <Text style={styles.facts}>
        {`${item.studentNum ?? 0} 已学  `}
        {lastTime ? <Text style={styles.reached}>{`学习到 ${lastTime}`}</Text> : '未学习'}
      </Text>
    </CourseRow>
  );
}

const useStyles = createStyles({
  facts: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  reached: {color: shades.accentText},
});
