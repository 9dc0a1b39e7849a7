/*
 * Draws recorded courses as a scrolling list of cards with progress, days left and the study
 * period. CourseList wraps each card in a Boundary of its own and passes the whole course to
 * onPress, so the caller decides what a tap does. The cards take the current day from useDayCount
 * to work out what is left.
 */
import {FlatList, StyleSheet, Text} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import {ListEndFooter} from '../../../components/ListEndFooter';
import {shades} from '../../../components/shades';
import {useDayCount} from '../../../hooks/useMoments';
import type {RecordedCourse} from '../../../services/classRecords';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {daysLeft} from '../../../shared/lives/liveTimes';
import {TimeUtil} from '../../../utils/dates/TimeUtil';

/**
 * Without onEndReached the list simply ends. Screens that have all their courses at once leave it
 * out.
 */
interface Props {
  data: readonly RecordedCourse[];
  onPress: (course: RecordedCourse) => void;
  onEndReached?: () => void;
}

/** Recorded courses: how far the student is, and until when they are open. */
export function CourseList({data, onPress, onEndReached}: Props) {
  // Rows are keyed by place, so courses with the same id do not clash. In return, a row's state
  // belongs to its place and not to its course.
  return (
    <FlatList
      data={data}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={layout.list}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.05}
      renderItem={({item}) => (
        <Boundary of={item}>
          <CourseCard course={item} onPress={() => onPress(item)} />
        </Boundary>
      )}
      ListFooterComponent={ListEndFooter}
    />
  );
}

/**
 * Written with dots and without a time of day, as in 2027.01.08.
 */
const dateOf = (time: string) => TimeUtil.formatTime(time, 'YYYY.MM.DD');

function CourseCard({course, onPress}: {course: RecordedCourse; onPress: () => void}) {
  const styles = useStyles();
  const {title, course_title, picture, progress, last_learn_time, activation_time, deadline} = course;
  // Only a positive count is shown as days: 3 gives "3 天后到期", while 0 and below give 已到期. A
  // progress of 0 is still shown once the course has a last learning time, as only undefined hides
  // it.
  const days = daysLeft(deadline, useDayCount());
  return (
    <CourseRow title={title || course_title} picture={picture} onPress={onPress}>
      {last_learn_time && progress !== undefined && <Text style={styles.text}>{`已学${progress}%`}</Text>}
      <Text style={styles.text}>{`已激活 | ${days > 0 ? `${days} 天后到期` : '已到期'}`}</Text>
      <Text style={styles.text}>{`学习期: ${dateOf(activation_time)} — ${dateOf(deadline)}`}</Text>
    </CourseRow>
  );
}

const layout = StyleSheet.create({list: {paddingTop: 15}});
const useStyles = createStyles({text: {fontSize: 12, lineHeight: 18, color: shades.quietText}});
