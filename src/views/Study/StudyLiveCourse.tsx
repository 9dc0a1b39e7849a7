/*
 * Shows one live course on two tabs, lessons to come and replays, with a bar to buy it for whoever
 * has no access. The outer component reads the course, drops its units and splits the rest by
 * time; the inner one draws that result and keeps the chosen tab. The moment of the split travels
 * with the two lists down to the rows. A tap on a row ends in one handler that builds the item for
 * goLive, while the buy button reads the course once more before it leads anywhere.
 */
import {useState} from 'react';
import {ScrollView, Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {Tabs} from '../../components/Pager/Tabs';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WholePicture} from '../../components/WholePicture';
import {useFresh} from '../../hooks/useFresh';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goLive, navigate} from '../../navigation';
import {askFirst} from '../../navigation/askFirst';
import type {CourseLesson, CourseLessonInfo} from '../../services/classRecords';
import {courseApi} from '../../services/courseApi';
import {formatLessonList} from '../../shared/lives/lessonList';
import {liveStatusUtils} from '../../shared/lives/liveTimes';
import {Toast} from '../../utils/Toast';
import {ClassroomBuyBar} from './classroom/ClassroomBuyBar';
import {LiveLessonItem} from './classroom/LiveLessonItem';

const TITLE = '课程学习';
/**
 * The place in this array is the value that the tab state holds: 0 shows the lessons to come, 1
 * the replays.
 */
const tabs = ['直播预告', '直播回放'];

/** A live course: its lessons to come and its replays by chapter. */
export default function StudyLiveCourse() {
  const {courseID = 0} = useParams<'StudyLiveCourse'>();
  const read = useRequest(
    async () => {
      const course = await courseApi.getCourseInfo(courseID);
      const now = Date.now();
      // Only units go; entries of any other type reach the split. A course without a list counts
      // as one with no lessons, so both tabs show their empty tips.
      const lessons = (course.list ?? []).filter(({type}) => type !== 'unit');
      return {course, now, ...liveStatusUtils.liveFilter(lessons, now)};
    },
    [courseID],
    {quietLater: true, onError: (failure) => Toast.showError(failure, 'top', 'fail')},
  );
  useFresh(read.reload);
  // An answer without courseInfo is treated like no answer. Past this line the course page reads
  // the picture and the price from courseInfo without asking again.
  if (!read.data?.course.courseInfo) return <LoadState {...read} title={TITLE} />;
  // The key makes another course number start a new page with its own tab, while a fresh answer
  // for the same course leaves the student on the tab he chose.
  return <Course key={courseID} {...read.data} pull={read.pull} />;
}

interface Props {
  course: CourseLessonInfo;
  /** When the school told of it: until the next answer every row stands as it did then. */
  now: number;
  prevue: CourseLesson[];
  playback: CourseLesson[];
  /** Reads the course anew; a lost answer rejects. */
  pull: () => Promise<Pick<Props, 'course'> | undefined>;
}

/**
 * A purchase goes through pull first: if the new answer has access 1, no chat opens, and the
 * reloaded data takes the bar away. Any other answer, also an undefined one, leads to ChatOnline.
 */
function Course({course, now, prevue, playback, pull}: Props) {
  const styles = useStyles();
  const {courseInfo} = course;
  const hasAccess = course.access === 1;
  const [tab, setTab] = useState(hasAccess && prevue.length ? 1 : 0);
  // Called once with the kind of entry while drawing; the function it returns is what a row calls
  // with its own lesson.
  const enter = (type: 'live' | 'playback') => (lesson: CourseLesson) => {
    const {liveId, start_time, end_time, free, livePlatform, number, nickname} = lesson;
    const ids = {liveID: liveId, mediaId: liveId, playbackId: liveId};
    const {id, title, picture} = courseInfo;
    // The id, title and picture are those of the course, not of the lesson. The lesson is known by
    // its liveId, which goes out under three names, and its start goes out under two.
    const item = {...ids, startTime: start_time, access: course.access, type, free, livePlatform, number, start_time, nickname, end_time, id, title, picture};
    void goLive(item);
  };
  // The school may have booked it only now.
  const buy = () => askFirst(pull, (newest) => newest?.course.access !== 1 && navigate('ChatOnline'));
  // The bottom padding goes only when the buy bar closes the page. A discount price that is absent
  // or not a number reaches the bar as 0.
  return (
    <Page isFixed title={TITLE} style={!hasAccess && {paddingBottom: 0}}>
      <WholePicture uri={courseInfo.picture} />
      <Tabs titles={tabs} index={tab} onChange={setTab} />
      <ScrollView contentContainerStyle={styles.list}>
        {tab === 0 && prevue.map((lesson) => <LiveLessonItem key={lesson.id} data={lesson} now={now} onPress={enter('live')} />)}
        {tab === 0 && !prevue.length && <EmptyTip text="暂无直播预告" />}
        {tab === 1 &&
          playback.length > 0 &&
          formatLessonList(playback).map(({chapter, list}, index) => (
            <Chapter key={index} chapter={chapter} lessons={list} now={now} onPress={enter('playback')} />
          ))}
        {tab === 1 && !playback.length && <EmptyTip text="暂无直播回放" />}
      </ScrollView>
      {!hasAccess && <ClassroomBuyBar price={Number(courseInfo.discountPrice) || 0} onBuy={buy} />}
    </Page>
  );
}

interface ChapterProps {
  chapter: CourseLesson | null;
  lessons: CourseLesson[];
  now: number;
  onPress: (lesson: CourseLesson) => void;
}

/** Lessons before the first chapter are always in sight, and say which of them can be tried. */
function Chapter({chapter, lessons, now, onPress}: ChapterProps) {
  const styles = useStyles();
  // Each chapter keeps its own state and starts closed, so several can stand open at once. The
  // state isn't used where there is no chapter, since nothing could be tapped to open it.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {chapter && (
        <Touchable aria-expanded={isOpen} style={styles.chapter} onPress={() => setOpen(!isOpen)}>
          <Text style={styles.title}>{chapter.title}</Text>
          <Icon type="AntDesign" name={isOpen ? 'up' : 'down'} style={styles.arrow} />
        </Touchable>
      )}
      {(isOpen || !chapter) &&
        lessons.map((lesson) => <LiveLessonItem key={lesson.id} data={lesson} now={now} free={chapter ? undefined : lesson.free} onPress={onPress} />)}
    </>
  );
}

const useStyles = createStyles({
  list: {flexGrow: 1, gap: 12, padding: 15},
  chapter: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 14, borderRadius: 8, backgroundColor: shades.surface},
  title: {flex: 1, fontSize: 16, lineHeight: 23, fontWeight: '500', color: shades.text},
  arrow: {fontSize: 14, color: shades.quietText},
});
