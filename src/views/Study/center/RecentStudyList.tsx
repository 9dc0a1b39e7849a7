/*
 * Shows recent learning by day, put together from two services that are asked side by side. Their
 * states are joined for the loading page and the empty view, while mergeDays takes the two answers
 * separately and makes one entry for each day. Every day then lists recorded courses, lives and
 * question banks in that order, and a tap on a row opens the matching place.
 */
import {FlatList, Image, Text, View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import {LoadState} from '../../../components/LoadState';
import {PageLoading} from '../../../components/PageLoading';
import {ProgressBar} from '../../../components/ProgressBar';
import {RefreshControl} from '../../../components/RefreshControl';
import {shades} from '../../../components/shades';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {orNone} from '../../../hooks/useFailure';
import {useFresh} from '../../../hooks/useFresh';
import {useOnePress} from '../../../hooks/useOnePress';
import {together, useRequest} from '../../../hooks/useRequest';
import ImageRes from '../../../image/ImageRes';
import {enterRecordLesson, goLive, navigate} from '../../../navigation';
import {legacyUserApi} from '../../../services/legacyUserApi';
import {CourseRow} from '../../../shared/courses/CourseRow';
import {mergeDays, type RecentStudyDay} from './recentStudy';

/** What the student learned lately, day by day. A tap goes on where he left it. */
export function RecentStudyList() {
  const styles = useStyles();
  const isDark = useDarkMode();
  // What one of the two services can't tell now is left out.
  const record = useRequest(() => legacyUserApi.getStudyRecord(1).catch(orNone), [], {quiet: true});
  const recent = useRequest(() => legacyUserApi.getRecentStudy().catch(orNone), [], {quiet: true});
  // Only the state and the reload come from the joined request; the data is read from each of the
  // two, because mergeDays needs to know which is which.
  const read = together(record, recent);
  useFresh(read.reload);
  // Both are pulled at once and the spinner waits for the slower one, though a rejection of either
  // ends the wait early.
  const pull = useOnePress(() => Promise.all([record.pull(), recent.pull()]));
  if (read.loading) return <PageLoading />;
  // If one service has a course on Monday and the other an exam on Monday and a live on Sunday,
  // two days come out, and Monday holds both course and exam. Each day's text occurs once, which
  // is what lets it serve as the key.
  return (
    <FlatList
      data={mergeDays(record.data, recent.data)}
      keyExtractor={({time}) => time}
      contentContainerStyle={styles.list}
      refreshControl={<RefreshControl refreshing={pull.isBusy} onRefresh={pull.press} />}
      renderItem={({item}) => (
        <Boundary of={item}>
          <Day day={item} />
        </Boundary>
      )}
      ListEmptyComponent={
        <LoadState {...read}>
          <EmptyTip img={isDark ? ImageRes.study_empty_img_dark : ImageRes.study_empty_img} text="最近暂无学习" />
        </LoadState>
      }
    />
  );
}

/**
 * Each of the three lists is an array even when the day has nothing of its kind, so an empty one
 * simply draws no rows.
 */
function Day({day: {time, course, live, exam}}: {day: RecentStudyDay}) {
  const styles = useStyles();
  // Progress of a live is rounded up before it is shown: 12.1 reads as 13%, and the slightest
  // start as 1%.
  return (
    <View>
      <Text role="heading" style={styles.day}>
        {time}
      </Text>
      {course.map(({course_id, course_title, picture, progress, last_learn_lesson}) => {
        // With a last lesson the course opens there; without one only the course number is passed
        // on.
        const lesson = last_learn_lesson ? {lessonID: last_learn_lesson} : undefined;
        return (
          <CourseRow
            key={course_id}
            title={course_title}
            picture={picture}
            badge="录播课"
            onPress={() => void enterRecordLesson({courseID: Number(course_id), ...lesson})}
          >
            <Learned percent={progress} />
          </CourseRow>
        );
      })}
      {live.map(({webcastId, liveName, picture, teacherName, progress}) => (
        <CourseRow key={webcastId} title={liveName} picture={picture} badge="直播课" onPress={() => void goLive({mediaId: webcastId})}>
          <Text style={styles.text}>{`主讲老师:${teacherName ?? ''}`}</Text>
          <Learned percent={Math.ceil(progress)} />
        </CourseRow>
      ))}
      {exam.map(({subjectId, examName, picture, learnName}, index) => (
        <CourseRow key={index} title={examName} picture={picture} badge="题库" onPress={() => navigate('Tiku', {subjectID: subjectId})}>
          <Text numberOfLines={2} style={styles.text}>{`上次学到：${learnName ?? ''}`}</Text>
        </CourseRow>
      ))}
    </View>
  );
}

/**
 * The line of text and the bar take the same number, so they can't disagree.
 */
function Learned({percent}: {percent: number}) {
  const styles = useStyles();
  // An absent or unreadable percentage counts as 0, and 130 is shown as 100.
  const shown = Math.min(percent || 0, 100);
  return (
    <>
      <View style={styles.row}>
        <Image source={ImageRes.learned_icon} style={styles.icon} />
        <Text style={styles.text}>{`已学${shown}%`}</Text>
      </View>
      <ProgressBar percent={shown} width={110} />
    </>
  );
}

const useStyles = createStyles({
  list: {flexGrow: 1, paddingBottom: 20},
  day: {paddingHorizontal: 15, fontSize: 12, lineHeight: 40, color: shades.quietText},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {width: 14, height: 14},
  text: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
