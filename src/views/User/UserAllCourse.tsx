/*
 * Shows the student's recorded courses and lets a dialog narrow them to one category. Two requests
 * feed the screen: one for category 0, and one that is enabled only while a category above 0 is
 * chosen. The chosen id decides which of the two is listed, reloaded by useFresh and handed to
 * LoadState when there is nothing to list.
 */
import {useRef, useState} from 'react';

import {ArrayListSelectDialog, type ArrayListSelectDialogHandle} from '../../components/ArrayListSelectDialog';
import EmptyTip from '../../components/EmptyTip';
import FilterView from '../../components/FilterView';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {useFresh} from '../../hooks/useFresh';
import {useRequest} from '../../hooks/useRequest';
import {legacyUserApi} from '../../services/legacyUserApi';
import {CourseList} from './courses/CourseList';
import {openCourse, toShop} from './courses/openCourse';

/** All recorded courses of the student, by exam category. */
export default function UserAllCourse() {
  const dialog = useRef<ArrayListSelectDialogHandle>(null);
  const [topId, setTopId] = useState(0);
  const all = useRequest(() => legacyUserApi.getUserCourses(0), [], {quiet: true});
  const ofCategory = useRequest(() => legacyUserApi.getUserCourses(topId), [topId], {enabled: topId > 0, quiet: true});
  const shown = topId > 0 ? ofCategory : all;
  useFresh(shown.reload);
  // Taken from the unfiltered answer, so the choices stay the same whichever category is shown.
  // The dialog puts 全部 before them: index 1 means categories[0], while index 0 looks up
  // categories[-1], finds nothing and sets topId back to 0.
  const categories = all.data?.topCateList ?? [];

  return (
    <Page isFixed title="录播课" action={<FilterView onPress={() => dialog.current?.showOrDismiss(true)} />}>
      {shown.data?.courseInfo?.length ? (
        <CourseList data={shown.data.courseInfo} onPress={({id}) => openCourse(id)} />
      ) : (
        <LoadState {...shown}>
          <EmptyTip text="您还没有可以学习的课程~" button={toShop} />
        </LoadState>
      )}
      <ArrayListSelectDialog
        ref={dialog}
        array={['全部', ...categories.map(({name}) => name)]}
        onPress={(_, index) => setTopId(categories[index - 1]?.id ?? 0)}
      />
    </Page>
  );
}
