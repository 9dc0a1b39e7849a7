/*
 * Lists the practice courses that the calling screen passes in the route params; it makes no
 * request of its own.
 */
import {FlatList, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import EmptyTip from '../../components/EmptyTip';
import {Page} from '../../components/Page';
import {useParams} from '../../hooks/useParams';
import {PracticeCourseCard} from './tab/PracticeCourseCard';

/** The student's courses in real bookkeeping. */
export default function PracticeCourse() {
  const {data} = useParams<'PracticeCourse'>();
  // Anything but an array becomes an empty list, which shows the tip. It also keeps courses.length
  // valid for isLast: with three courses, index 2 is the last.
  const courses = Array.isArray(data) ? data : [];
  return (
    <Page isFixed title="实训课程">
      <FlatList
        data={courses}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={<View style={{height: 15}} />}
        renderItem={({item, index}) => (
          <Boundary of={item}>
            <PracticeCourseCard item={item} isLast={index === courses.length - 1} />
          </Boundary>
        )}
        ListEmptyComponent={<EmptyTip text="暂无更多实训" />}
      />
    </Page>
  );
}
