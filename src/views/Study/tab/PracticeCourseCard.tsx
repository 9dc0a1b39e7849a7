/*
 * Shows a practical course as a row with the days left and the study period, and hands the whole
 * item to the `StudyLink` screen on a press.
 */
import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useDayCount} from '../../../hooks/useMoments';
import {navigate} from '../../../navigation';
import type {PracticeCourseInfo} from '../../../services/classRecords';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {readTime} from '../../../utils/dates/serverTime';
import {TimeUtil} from '../../../utils/dates/TimeUtil';

interface Props {
  item: PracticeCourseInfo;
  isLast?: boolean;
}

/** A practical-training course, which is taken on pages of its own. */
export function PracticeCourseCard({item, isLast = false}: Props) {
  const styles = useStyles();
  const {title, picture, activationTime, deadline} = item;
  // The day comes from a hook, so a mounted card counts on as the day changes. Part days are cut
  // off: 4 days and 4 hours give 4. A difference that is NaN, as from an unreadable deadline,
  // becomes 0.
  const days = readTime(deadline).diff(useDayCount(), 'day') || 0;
  const date = (time: string) => TimeUtil.formatTime(time, 'YYYY.MM.DD');
  return (
    <CourseRow title={title} picture={picture} style={isLast && styles.last} onPress={() => navigate('StudyLink', {item})}>
      <Text style={styles.text}>{`已激活   ${days}天后到期`}</Text>
      <Text style={styles.text}>{`学习期：${date(activationTime)}-${date(deadline)}`}</Text>
    </CourseRow>
  );
}

const useStyles = createStyles({
  last: {marginBottom: 0},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
