/*
 * Draws a student's courses as cards by category, for a screen that hands in both the request and
 * the lists taken from its answer. Grouping, filtering and the lines on validity are worked out
 * anew at each render from those lists and one shared moment. A tap hands the course back to the
 * caller, who decides where it leads. When no group is left, LoadState takes the place of the
 * cards and holds the way to the shop.
 */
import {FlatList, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {LoadState} from '../../../components/LoadState';
import {PageLoading} from '../../../components/PageLoading';
import {ProgressBar} from '../../../components/ProgressBar';
import {RefreshControl} from '../../../components/RefreshControl';
import {shades} from '../../../components/shades';
import {useFresh} from '../../../hooks/useFresh';
import {useDayCount} from '../../../hooks/useMoments';
import {useOnePress} from '../../../hooks/useOnePress';
import type {Read} from '../../../hooks/useRequest';
import {goWebview} from '../../../navigation';
import type {Named} from '../../../services/userApi';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {appConfig} from '../../../utils/request/appConfig';
import {groupByCategory, statusLine, validityLine, type OwnedCourse} from './byCategory';

interface Props<Course> {
  /**
   * Gives the state, the reload and the pull. The courses come separately, so the caller can take
   * them from an answer of any shape.
   */
  read: Read;
  courses?: readonly Course[];
  categories?: readonly Named[];
  /** One category alone. */
  chosen?: number;
  /** Who has no such course is sent to the shop. */
  hasShop: boolean;
  onPress: (course: Course) => void;
}

/** A student's courses, a card for each category: until when they are open, and how much has been learned. */
export function CategoryCourses<Course extends OwnedCourse & {progress?: number}>({
  read,
  courses = [],
  categories = [],
  chosen,
  hasShop,
  onPress,
}: Props<Course>) {
  const styles = useStyles();
  useFresh(read.reload);
  // Status lines subtract this from the deadline in milliseconds and cut off the fraction: two and
  // a half days left read as 2 days, half a day gives 0 and reads as expired.
  const now = useDayCount();
  // The spinner follows this pull alone; a reload through useFresh doesn't turn it.
  const pull = useOnePress(read.pull);
  // Has to stay below the hooks, which React must meet in the same order at each render.
  if (read.loading) return <PageLoading />;
  // Compared with undefined and not merely tested for truth, because 0 is a filter too: it must
  // leave only a category numbered 0, not open the whole list.
  const groups = groupByCategory(courses, categories).filter(({id}) => chosen === undefined || id === chosen);
  // A course whose progress is undefined gets neither ribbon nor bar, while 0 gets both. The
  // ribbon stops at 100, so a progress of 104 reads as 100%.
  return (
    <FlatList
      data={groups}
      keyExtractor={({id}) => String(id)}
      contentContainerStyle={styles.list}
      refreshControl={<RefreshControl refreshing={pull.isBusy} onRefresh={pull.press} />}
      renderItem={({item: group}) => (
        <Card style={styles.group}>
          <Text role="heading" style={styles.title}>
            {group.title}
          </Text>
          {group.courses.map((course) => (
            <Boundary key={course.id} of={course}>
              <CourseRow
                title={course.title}
                picture={course.picture}
                ribbon={course.progress === undefined ? undefined : `已经学完${Math.min(course.progress, 100)}%`}
                style={styles.course}
                onPress={() => onPress(course)}
              >
                {course.progress !== undefined && <ProgressBar percent={course.progress} width={110} />}
                <Text style={styles.text}>{statusLine(course, now)}</Text>
                <Text style={styles.text}>{validityLine(course)}</Text>
              </CourseRow>
            </Boundary>
          ))}
        </Card>
      )}
      ListEmptyComponent={<LoadState {...read}>{hasShop && <ShopTip />}</LoadState>}
    />
  );
}

/**
 * The whole sentence is the link; the inner text only colours the name of the shop and has no
 * press of its own.
 */
function ShopTip() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Text role="link" style={styles.tip} onPress={() => void goWebview({url: `${appConfig.BASE_URL}/i/goodsStore/`})}>
        您还没有购买此类课程，到
        <Text style={styles.shop}> 产品商城 </Text>
        挑选一些课程学习吧！加油~
      </Text>
    </View>
  );
}

/**
 * The list grows to the full height even when it has no cards, which gives the tip room to stand
 * in the middle.
 */
const useStyles = createStyles({
  list: {flexGrow: 1, gap: 20, padding: 15},
  group: {padding: 0, paddingTop: 14, paddingBottom: 4},
  title: {paddingHorizontal: 14, fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  course: {marginHorizontal: 2, marginBottom: 0, boxShadow: 'none'},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  empty: {flex: 1, justifyContent: 'center', padding: 30},
  tip: {fontSize: 14, lineHeight: 24, textAlign: 'center', color: shades.quietText},
  shop: {color: shades.accentText},
});
