/*
 * Reads three lists for the exam category chosen in the tab's store (lives, recorded courses and
 * question banks) and shows them as the pages of one pager. The requests live in the parent, which
 * hands each page its own read, so a single joint reload serves useFresh and the studyRefresh
 * event. A page with nothing to list falls back to the same loading sign or placeholder. Opening a
 * course or a bank goes through tab.inClass, which supplies the class ID that the next page needs.
 */
import {useState} from 'react';
import {Image, Text, useWindowDimensions, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {PageLoading} from '../../../components/PageLoading';
import {shades} from '../../../components/shades';
import {orNone} from '../../../hooks/useFailure';
import {useFresh} from '../../../hooks/useFresh';
import {together, useRequest, type Read} from '../../../hooks/useRequest';
import {navigate} from '../../../navigation';
import {advertApi, type AdvertItem} from '../../../services/advertApi';
import {freeLessonApi, type FreeLessonCourse} from '../../../services/freeLessonApi';
import type {PublicLiveItem} from '../../../services/liveRecords';
import {newestSubjects, yearSubjectApi, type YearSubjectMap} from '../../../services/yearSubjectApi';
import {LiveCourseCard} from '../../../shared/lives/LiveCourseCard';
import {isPad} from '../../../utils/device/deviceUtils';
import {useAppEvent} from '../../../utils/events';
import {useStore} from '../../../utils/Store';
import {Placeholder} from './Placeholder';
import {openRecorded} from './RecordCourseCard';
import {SectionPager} from './SectionPager';
import {StudyTikuCard} from './StudyTikuCard';
import {SubjectContinueRow} from './SubjectContinueRow';
import type {SubjectTab} from './SubjectTab';

/** What may be tried without owning the subject. */
const labels = ['公开课', '录播试听', '题库试用'] as const;

interface Props {
  tab: SubjectTab;
  /** The student owns the subject. The lists are read all the same. */
  isHidden: boolean;
}

/** What a student may use of an exam category without owning the subject. Each choice begins at the first label. */
export function FreeTrial({tab, isHidden}: Props) {
  // The place within labels. Apart from the pager, only a new mount puts it back to 0; a change of
  // examID alone leaves it where it was.
  const [index, select] = useState(0);
  // 0 stands for no chosen category and keeps the three requests below disabled.
  const examID = useStore(tab, ({selectedCategory}) => selectedCategory?.examID ?? 0);
  // An empty page says itself why nothing has come.
  const options = {quiet: true, enabled: examID > 0};
  // Takes the adverts of the first group in the answer; where any step of the chain is missing the
  // list is empty. A failure goes through orNone first: if that yields nothing the result is an
  // empty list, and if it throws, the request itself fails.
  const lives = useRequest(
    async () => (await advertApi.getAdvert({position_ids: '8', exam_id: examID}).catch(orNone))?.ads?.[0]?.advert_list ?? [],
    [examID],
    options,
  );
  // One page of six is asked for, and FreeCourses also cuts at six. To show more, both numbers
  // have to change.
  const courses = useRequest(
    async () => (await freeLessonApi.getHasFreeLessonCourseListByPage({examTypeID: examID, page: 1, pageSize: 6}).catch(orNone))?.list ?? [],
    [examID],
    options,
  );
  // The answer maps keys to lists of subjects; newestSubjects reduces it to the one list that
  // FreeBanks shows.
  const banks = useRequest(async () => newestSubjects(await yearSubjectApi.yearSubject({examType: examID}).catch(orNone)) ?? [], [examID], options);
  const {reload} = together(lives, courses, banks);
  useFresh(reload);
  useAppEvent('studyRefresh', reload);

  // This has to stay below the hooks, since React needs the same hooks in the same order on each
  // render. It is also why the lists are read while hidden.
  if (isHidden) return null;
  const pages = {
    公开课: <FreeLives read={lives} />,
    录播试听: <FreeCourses read={courses} tab={tab} />,
    题库试用: <FreeBanks read={banks} tab={tab} />,
  };
  // The keys of pages are the very words in labels, so a label has to be renamed in both places.
  return <SectionPager labels={labels} width={84} index={index} onChange={select} renderPage={(place) => pages[labels[place]!]} />;
}

interface NoTrialProps {
  label: (typeof labels)[number];
  read: Pick<Read, 'data' | 'fetching' | 'error' | 'reload'>;
}

function NoTrial({label, read: {data, fetching, error, reload}}: NoTrialProps) {
  // An empty array counts as data, so reading an empty list anew keeps the placeholder, and the
  // loading sign shows only before the first data.
  return fetching && !data ? <PageLoading /> : <Placeholder name={label} error={error ?? undefined} onRetry={reload} />;
}

function FreeLives({read}: {read: Read<AdvertItem[]>}) {
  const styles = useStyles();
  // Adverts without a live drop out here: of three adverts with one lacking relate_info, two cards
  // remain. If all lack it, the page counts as empty although adverts came.
  const lives = (read.data ?? []).flatMap(({relate_info: live}) => live ?? []);
  if (!lives.length) return <NoTrial label="公开课" read={read} />;
  /** A reserved live stays so on its card. */
  const update = (live: PublicLiveItem) => {
    // Both IDs have to agree. By webcastId alone, two lives that lack it would pass for the same
    // one, as undefined equals undefined.
    const isSame = (other?: PublicLiveItem) => other?.webcastId === live.webcastId && other?.id === live.id;
    // Builds a new list with a new advert for the match and leaves the old objects untouched. The
    // card's live is put back into its advert because the read holds adverts, not lives.
    void read.show((adverts) => adverts.map((advert) => (isSame(advert.relate_info) ? {...advert, relate_info: live} : advert)));
  };
  return (
    <View style={styles.lives}>
      {lives.map((live, index) => (
        <Boundary key={live.webcastId ?? index} of={live}>
          <LiveCourseCard item={live} index={index} categoryList={[]} updateData={update} />
        </Boundary>
      ))}
    </View>
  );
}

function FreeCourses({read, tab}: {read: Read<FreeLessonCourse[]>; tab: SubjectTab}) {
  const styles = useStyles();
  const {width, height} = useWindowDimensions();
  // A phone has two columns whichever way it is held. A tablet has four when wider than high,
  // otherwise three, so a cell takes 50%, 25% or a third of the width. The window's size comes
  // from a hook, so turning the device lays the grid out anew.
  const columns = !isPad ? 2 : width > height ? 4 : 3;
  if (!read.data?.length) return <NoTrial label="录播试听" read={read} />;
  // A press first gets the class from the tab and then opens the lesson last seen, or the course's
  // own lessonID when there is none.
  return (
    <View style={styles.grid}>
      {read.data.slice(0, 6).map((course) => (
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
  // Boolean keeps an empty picture string from being rendered as a bare text inside the View,
  // which React Native does not allow. The cover keeps its shape without a picture, so the cards
  // still line up.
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

function FreeBanks({read, tab}: {read: Read<YearSubjectMap[string]>; tab: SubjectTab}) {
  const {selectedCategory, deadline} = useStore(tab, (state) => state);
  if (!read.data?.length) return <NoTrial label="题库试用" read={read} />;
  // Number lets 0 and '0' both count as a free trial. Without a category it gives NaN, which is
  // not 0, so the flag is false.
  const open = (subjectID: number) =>
    tab.inClass((classID) =>
      navigate('Tiku', {categoryID: selectedCategory?.examID, subjectID, classID, isFreeTrial: Number(selectedCategory?.user_type) === 0}),
    );
  // The row for going on stands above the banks only when there are banks; an empty list has
  // already returned the placeholder.
  return (
    <View>
      <SubjectContinueRow tab={tab} />
      {read.data.slice(0, 6).map((subject) => (
        <StudyTikuCard key={subject.id} item={subject} deadline={deadline} onPress={() => void open(subject.id)} />
      ))}
    </View>
  );
}

/**
 * The grid's 9 and the cell's 6 add up to the 15 that the lives keep from the edge. The title's
 * height of 40 is two lines of 20, so cards with short and long titles are equally high.
 */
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
