/*
 * Draws a scrolling list of courses whose records name the same things differently.
 * StudyingCourseList is generic, so onPress hands back the caller's own record, while CourseCard
 * reads just the optional fields of ListedCourse and settles on a title, a cover and the lines of
 * facts. The flag isStudying passes through to the card and decides which facts it shows.
 */
import {FlatList, Image, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';

/** A course as the lists of students' courses and classes send it. */
interface ListedCourse {
  id?: number | string;
  course_id?: number | string;
  title?: string | null;
  course_title?: string | null;
  picture?: string | null;
  /**
   * The first entry's picture is the cover when the record has none of its own.
   */
  course?: {picture: string}[] | null;
  last_learn_time?: string | null;
  progress?: number;
  lessonNum?: number;
  /**
   * Added to studentNum for the number of learners shown.
   */
  memberStart?: number;
  studentNum?: number;
}

interface Props<Course> {
  data: readonly Course[];
  onPress: (course: Course) => void;
  onScroll?: () => void;
  /**
   * Called when the end of the content is within a twentieth of the visible length, so a caller
   * can load more.
   */
  onEndReached?: () => void;
  /** Cards tell how far the student is; else what the course holds. */
  isStudying?: boolean;
}

export function StudyingCourseList<Course extends ListedCourse>({data, onPress, onScroll, onEndReached, isStudying = false}: Props<Course>) {
  const styles = useStyles();
  // Rows are keyed by their place because both ids are optional. After a reordering, a place
  // therefore keeps its component and gets another course.
  return (
    <FlatList
      data={data}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={styles.list}
      onScroll={onScroll}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.05}
      renderItem={({item}) => (
        <Boundary of={item}>
          <CourseCard course={item} isStudying={isStudying} onPress={() => onPress(item)} />
        </Boundary>
      )}
    />
  );
}

function CourseCard({course, isStudying, onPress}: {course: ListedCourse; isStudying: boolean; onPress: () => void}) {
  const styles = useStyles();
  // With || an empty string also falls through to the nested picture; if that is missing too, the
  // cover stays a plain grey box.
  const picture = course.picture || course.course?.[0]?.picture;
  // A missing part counts as 0: memberStart 200 and studentNum 35 give 235, and without
  // memberStart it is 35.
  const learners = (course.memberStart || 0) + (course.studentNum || 0);
  // The texts serve as React keys below, so two lines of one card must not be equal; their
  // different openings see to that. A lessonNum of 0 or none drops its line instead of showing 0.
  const facts = isStudying
    ? [`上次学习:${course.last_learn_time ?? ''}`, `已学${course.progress ?? 0}%`]
    : [...(course.lessonNum ? [`总学习课时:${course.lessonNum}课时`] : []), `已有${learners}人学`];
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.title}>
          {course.title || course.course_title}
        </Text>
        {facts.map((fact) => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
      </View>
      <View style={styles.cover}>{Boolean(picture) && <Image source={{uri: picture ?? ''}} style={styles.picture} />}</View>
    </Card>
  );
}

const useStyles = createStyles({
  list: {gap: 12, padding: 15},
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  facts: {flex: 1, gap: 6},
  title: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  fact: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  cover: {width: 125, aspectRatio: 16 / 10, overflow: 'hidden', borderRadius: 8, backgroundColor: shades.line},
  picture: {width: '100%', height: '100%'},
});
