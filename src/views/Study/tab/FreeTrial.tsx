import {Image, Text, useWindowDimensions, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {PageLoading} from '../../../components/PageLoading';
import {shades} from '../../../components/shades';
import {navigate} from '../../../navigation';
import type {FreeLessonCourse} from '../../../services/freeLessonApi';
import {LiveCourseCard} from '../../../shared/lives/LiveCourseCard';
import {isPad} from '../../../utils/device/deviceUtils';
import {useStore} from '../../../utils/Store';
import {Placeholder} from './Placeholder';
import {openRecorded} from './RecordCourseCard';
import {SectionPager} from './SectionPager';
import {readingOf} from './sections';
import {StudyTikuCard} from './StudyTikuCard';
import {SubjectContinueRow} from './SubjectContinueRow';
import {trialLabels, type SubjectTab} from './SubjectTab';

const pages = [FreeLives, FreeCourses, FreeBanks];

/** What a student may use of an exam category without owning the subject. */
export function FreeTrial({tab}: {tab: SubjectTab}) {
  const index = useStore(tab, (state) => state.freeTrialSideScrollingLabelsSelectedIndex);
  return (
    <SectionPager
      labels={trialLabels}
      width={84}
      index={index}
      onChange={tab.selectTrial}
      renderPage={(place) => {
        const Page = pages[place]!;
        return <Page tab={tab} />;
      }}
    />
  );
}

function NoTrial({label, tab}: {label: string; tab: SubjectTab}) {
  const {loading, error} = readingOf(useStore(tab, (state) => state), label);
  return loading ? <PageLoading /> : <Placeholder name={label} error={error} onRetry={tab.refresh} />;
}

function FreeLives({tab}: {tab: SubjectTab}) {
  const styles = useStyles();
  const lives = useStore(tab, (state) => state.freeTrialFreePublicClasses).flatMap(({relate_info: live}) => live ?? []);
  if (!lives.length) return <NoTrial label={trialLabels[0]} tab={tab} />;
  return (
    <View style={styles.lives}>
      {lives.map((live, index) => (
        <Boundary key={live.webcastId ?? index} of={live}>
          <LiveCourseCard item={live} index={index} categoryList={[]} updateData={tab.updateData} />
        </Boundary>
      ))}
    </View>
  );
}

function FreeCourses({tab}: {tab: SubjectTab}) {
  const styles = useStyles();
  const {width, height} = useWindowDimensions();
  const columns = !isPad ? 2 : width > height ? 4 : 3;
  const courses = useStore(tab, (state) => state.freeTrialRecordingAuditionClass);
  if (!courses.length) return <NoTrial label={trialLabels[1]} tab={tab} />;
  return (
    <View style={styles.grid}>
      {courses.slice(0, 6).map((course) => (
        <View key={course.id} style={[styles.cell, {width: `${100 / columns}%`}]}>
          <FreeTrialCourseCard
            item={course}
            onPress={() => void tab.inClass((classID) => openRecorded({id: course.id, lastLessonID: course.lastLessonID ?? course.lessonID}, classID))}
          />
        </View>
      ))}
    </View>
  );
}

/** A recorded course with a lesson for everybody. */
function FreeTrialCourseCard({item: {picture, title, studentNum = 0}, onPress}: {item: FreeLessonCourse; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.cover}>{Boolean(picture) && <Image source={{uri: picture}} style={styles.picture} />}</View>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.learners}>{`${studentNum}人 已学习`}</Text>
    </Card>
  );
}

function FreeBanks({tab}: {tab: SubjectTab}) {
  const {freeTrialFreeQuestionBank: banks, selectedCategory, deadline} = useStore(tab, (state) => state);
  if (!banks.length) return <NoTrial label={trialLabels[2]} tab={tab} />;
  const open = (subjectID: number) =>
    tab.inClass((classID) =>
      navigate('Tiku', {categoryID: selectedCategory?.examID, subjectID, classID, isFreeTrial: Number(selectedCategory?.user_type) === 0}),
    );
  return (
    <View>
      <SubjectContinueRow tab={tab} />
      {banks.slice(0, 6).map((subject) => (
        <StudyTikuCard key={subject.id} item={subject} deadline={deadline} onPress={() => void open(subject.id)} />
      ))}
    </View>
  );
}

const useStyles = createStyles({
  lives: {paddingHorizontal: 15, paddingBottom: 28},
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 9, paddingBottom: 16},
  cell: {padding: 6},
  card: {padding: 10},
  cover: {aspectRatio: 109 / 67, overflow: 'hidden', borderRadius: 8, backgroundColor: shades.line},
  picture: {width: '100%', height: '100%'},
  title: {height: 40, marginTop: 8, fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  learners: {marginTop: 4, fontSize: 12, lineHeight: 18, color: shades.quietText},
});
