/*
 * Shows replays in two steps: a first request brings the filter options, and the columns made from
 * them supply the parameters of a second request for the courses, grouped by subject. Until the
 * student picks something, the columns are derived afresh from the options; afterwards the picked
 * columns take their place. The second request waits until there are columns, so a failure of the
 * first one must be reported from the first.
 */
import {useState} from 'react';
import {SectionList, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import Linkage, {type LinkageColumn} from '../../../components/linkage';
import {LoadState} from '../../../components/LoadState';
import {PageLoading} from '../../../components/PageLoading';
import {shades} from '../../../components/shades';
import {useFresh} from '../../../hooks/useFresh';
import {useLastShown} from '../../../hooks/useLastShown';
import {useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {studyCourseApi} from '../../../services/studyCourseApi';
import {StudyCourseCard} from '../../../shared/courses/StudyCourseCard';
import {replayChoice, replayColumns} from './replayFilter';

interface Props {
  classId: number | string;
  fromStudyPlan: boolean;
  /** The exam year to begin with. */
  yearValue?: number;
  /** The courses of an exam category in place of the class's. */
  isNewStudy?: boolean;
  exam_type_id?: number;
}

/** A class's courses with replays, by subject. */
export function PlaybackTab({classId: classroomID, fromStudyPlan, yearValue, isNewStudy = false, exam_type_id = 0}: Props) {
  const styles = useStyles();
  // Goes into both requests and to each card, so all of them speak of the same kind of class.
  const classroomType = fromStudyPlan ? 2 : 1;
  const options = useRequest(
    () =>
      fromStudyPlan
        ? studyCourseApi.getCourseListGroupBySubjectOptionsV2({classroomID, classroomType, isMustLearn: 1})
        : studyCourseApi.getCourseListGroupBySubjectOptions({classroomID, classroomType}),
    [classroomID, classroomType, fromStudyPlan],
  );
  // Undefined means that nothing has been picked yet, which replayChoice treats differently from a
  // picked value of 0.
  const [chosen, setChosen] = useState<LinkageColumn[]>();
  // With yearValue 2025 the year column starts at 2025; without it, or with 0, at the first year
  // in the options.
  const columns = chosen ?? replayColumns(options.data, fromStudyPlan, yearValue);
  // Before a pick a value of 0 is sent as ALL; after one, 0 is sent as it stands.
  const {examYear, subjectID, isMustLearn} = replayChoice(columns, chosen !== undefined, fromStudyPlan, Boolean(options.data?.showMustLearnSelection));
  // What the callback reads has to be in the dependency list too, or a change of it would not
  // reach the request; courseTypeList is covered by fromStudyPlan.
  const groups = useRequest(
    () => {
      const courseTypeList: ('normal' | 'live')[] = fromStudyPlan ? ['normal', 'live'] : ['live'];
      const choice = {examYear, isMustLearn, courseTypeList, subjectID, classroomType};
      return isNewStudy
        ? studyCourseApi.newGetCourseListGroupBySubject({exam_type_id, ...choice})
        : studyCourseApi.getCourseListGroupBySubject({classroomID, ...choice});
    },
    [classroomID, classroomType, exam_type_id, examYear, fromStudyPlan, isMustLearn, isNewStudy, subjectID],
    {enabled: columns.length > 0, quiet: true},
  );
  // What he has learned there is no longer new.
  useFresh(groups.reload);
  const shown = useLastShown(groups);
  // SectionList needs the rows under the name data, and a subject without courses gets an empty
  // array there.
  const sections = (shown?.subjectList ?? []).map(({id, name, courseList}) => ({id, name, data: courseList ?? []}));
  // Once there is something to show, a further load of the courses leaves the list in place
  // instead of going back to the loading page.
  const isFirst = options.loading || (groups.loading && !shown);

  // The placeholders are cut to the number of columns, as the third column is not always there:
  // two columns take '' and 科目. When the options failed, the course request never started, so
  // LoadState gets the state of the options.
  return (
    <View style={styles.page}>
      {columns.length > 0 && (
        <Linkage dataList={columns} updateData={setChosen} placeholderTextArr={['', '科目', '类型'].slice(0, columns.length)} />
      )}
      {isFirst ? (
        <PageLoading />
      ) : sections.length ? (
        <SectionList
          sections={sections}
          stickySectionHeadersEnabled
          keyExtractor={({courseID}, index) => `${courseID} ${index}`}
          renderSectionHeader={({section}) => <Text style={styles.subject}>{section.name}</Text>}
          renderItem={({item}) => (
            <Boundary of={item}>
              <StudyCourseCard item={item} classroomID={Number(classroomID)} classroomType={classroomType} fromStudyPlan={fromStudyPlan} />
            </Boundary>
          )}
        />
      ) : (
        <LoadState {...(options.error ? options : groups)}>
          <EmptyTip img={ImageRes.sorry} text="暂无直播回放" />
        </LoadState>
      )}
    </View>
  );
}

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  subject: {paddingHorizontal: 15, fontSize: 15, lineHeight: 46, fontWeight: '600', color: shades.text, backgroundColor: shades.page},
});
