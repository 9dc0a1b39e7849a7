/*
 * Lets the student pick an exam year and a class, then shows the progress of each course as a bar.
 * The choices load first; their first entries form the initial selection, and the progress request
 * depends on the two selected ids. A pick replaces the whole set of columns, which changes those
 * ids. The order of the columns, years before classes, is relied on wherever they are read.
 */
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles, shade} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import Linkage, {type LinkageColumn} from '../../../components/linkage';
import {LoadState} from '../../../components/LoadState';
import {PageLoading} from '../../../components/PageLoading';
import {shades} from '../../../components/shades';
import {WideButton} from '../../../components/WideButton';
import {useRequest} from '../../../hooks/useRequest';
import {navigate} from '../../../navigation';
import {serviceClassroomApi, studyProgressApi, type CourseOverview} from '../../../services/studyProgressApi';
import type {Named} from '../../../services/userApi';
import {barLook, hasNoRequired} from './numbers';

/**
 * Sent with both the exam years and the progress, so the two answers concern the same kind of
 * classroom.
 */
const classroomType = 2;
/**
 * Preselects the first entry: ids 7 and 9 give the value 7. An empty list gives 0, which canChoose
 * later keeps from being requested as a real choice.
 */
const column = (list: Named[]): LinkageColumn => ({value: list[0]?.id ?? 0, list: list.map(({id, name}) => ({name, value: id}))});

/** The classes, and the exam years of the first. */
async function loadChoices(): Promise<[years: LinkageColumn, classes: LinkageColumn]> {
  // Awaited before the years, because their request needs the id of the first class. A missing
  // answer becomes an empty list.
  const classes = (await serviceClassroomApi.getUserServiceClassroomList())?.list ?? [];
  const years = (await studyProgressApi.getExamYearList({classroomID: classes[0]?.id ?? 0, classroomType}))?.list ?? [];
  // StudyData takes the values apart in this order; swapping them would send a class id as the
  // exam year.
  return [column(years), column(classes)];
}

/** How far the student is with the required courses of his classes, by exam year. */
export function StudyData() {
  const styles = useStyles();
  const choices = useRequest(loadChoices, []);
  // Undefined until the student picks something; from then on it takes precedence over the loaded
  // choices.
  const [chosen, setChosen] = useState<LinkageColumn[]>();
  const columns = chosen ?? choices.data ?? [];
  // The defaults cover the renders before the choices arrive, when there are no columns to read.
  const [examYear = 0, classroomID = 0] = columns.map(({value}) => value);
  // The length check is needed because every() is true for an empty array, which would enable the
  // request before there are choices.
  const canChoose = columns.length > 0 && columns.every(({list}) => list.length > 0);
  const progress = useRequest(() => studyProgressApi.getStudyProgressOverview({classroomID, examYear, classroomType}), [classroomID, examYear], {enabled: canChoose});
  // The empty default keeps slice and replaceAll working below, where "2030-06-09 08:00" would be
  // shown as "2030.06.09".
  const {list = [], statisticEndTime = ''} = progress.data ?? {};

  // Comes after both useRequest calls, as hooks may not be skipped between renders.
  if (!choices.data) return <LoadState {...choices} />;
  // The title is looked up among the classes by the selected id and stays undefined if none
  // matches.
  const openDetails = () =>
    navigate('LiveAndBackList', {
      classId: classroomID,
      tabActive: 1,
      headerTitle: columns[1]?.list.find(({value}) => value === classroomID)?.name,
      fromStudyPlan: true,
      yearValue: examYear,
    });
  // The order of the cases matters. hasNoRequired is also true for undefined data, so loading and
  // failure have to be ruled out first, or they would read as a season without required courses. A
  // failure with data at hand keeps showing that data.
  return (
    <View style={styles.page}>
      {canChoose && <Linkage dataList={columns} updateData={setChosen} />}
      {progress.loading ? (
        <PageLoading />
      ) : progress.error && !progress.data ? (
        <LoadState {...progress} />
      ) : hasNoRequired(progress.data) ? (
        <EmptyTip text="当前考季还未给您制定必学课程哦" note={'此处仅展示必学课程下学习数据，如需\n查看全部课程，请前往首页学习模块....'} />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.list}>
            {list.map(({id, name, courseOverviewList = []}) => (
              <Card key={id} style={styles.subject}>
                <Text style={styles.title}>{name}</Text>
                <View style={styles.courses}>
                  {courseOverviewList.map((course, place) => (
                    <CourseBox key={place} course={course} />
                  ))}
                </View>
              </Card>
            ))}
            <Text style={styles.note}>
              注：此处仅展示必学课程下学习数据~预计课时数量仅供参考，最终以老师实际安排为准，如需查看全部课程，请前往首页学习模块~
            </Text>
            <Text style={styles.note}>{`数据来源 Pelimor大数据\n统计时间：截止至${statisticEndTime.slice(0, 10).replaceAll('-', '.')}`}</Text>
          </ScrollView>
          <View style={styles.foot}>
            <WideButton label="详细数据报告" onPress={openDetails} />
          </View>
        </>
      )}
    </View>
  );
}

function CourseBox({course}: {course: CourseOverview}) {
  const styles = useStyles();
  const {isMustLearn, actualCount, count, studyProgress} = course;
  // Decides how the bar looks: 0.6 gives "60%" inside a lifted bar, 0.3 a lifted bar without a
  // figure, and 0.125 gives "12.5%" beside a flat one.
  const {figure, place, isFlat} = barLook(course);
  const name = <Text style={styles.course}>{isMustLearn ? '必学课' : '选学课'}</Text>;
  // A count of 0 or none at all means there is nothing to measure, so the box shows no bar.
  if (!actualCount) {
    return (
      <View style={[styles.box, styles.unset]}>
        {name}
        <Text style={styles.quiet}>未制定</Text>
      </View>
    );
  }
  // Progress is a fraction: 0.125 becomes "12.5%", and 1.2 is capped at "100%" so that the bar
  // stays in its track. The tinted background and the bar share this width. The const assertion
  // keeps the percent type that a style's width asks for.
  const width = `${Math.min(100, studyProgress * 100)}%` as const;
  return (
    <View style={[styles.box, styles.unset]}>
      <View style={[styles.share, isMustLearn ? styles.mustShare : styles.moreShare, {width}]} />
      {name}
      <Text style={styles.quiet}>{`预计${count}个课时`}</Text>
      <View style={styles.track}>
        <View style={[styles.bar, isMustLearn ? styles.must : styles.more, !isFlat && styles.lifted, {width}]}>
          {place === 'inside' && <Text style={styles.inside}>{figure}</Text>}
        </View>
        {place === 'beside' && <Text style={styles.beside}>{figure}</Text>}
      </View>
    </View>
  );
}

const useStyles = createStyles({
  page: {flex: 1},
  list: {gap: 12, padding: 15},
  subject: {gap: 12},
  title: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.text},
  courses: {flexDirection: 'row', gap: 10},
  box: {flex: 1, gap: 4, padding: 12, borderRadius: 10, overflow: 'hidden'},
  unset: {backgroundColor: shades.inset},
  share: {position: 'absolute', top: 0, bottom: 0, left: 0},
  mustShare: {backgroundColor: shade('#FFF1EF', '#463634')},
  moreShare: {backgroundColor: shade('#EDF9F1', '#2F4034')},
  course: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: shades.text},
  quiet: {fontSize: 12, lineHeight: 17, color: shade('#5C6370', '#B7B7B7')},
  track: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 18, marginTop: 6},
  bar: {justifyContent: 'center', height: 16, borderRadius: 8},
  lifted: {boxShadow: '0 2px 6px #00000026'},
  must: {backgroundColor: shade('#CF3F33', '#B23A30')},
  more: {backgroundColor: shade('#15803D', '#1B7A41')},
  inside: {paddingRight: 8, fontSize: 11, textAlign: 'right', color: 'white'},
  beside: {fontSize: 11, color: shades.text},
  note: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  foot: {padding: 15, backgroundColor: shades.surface},
});
