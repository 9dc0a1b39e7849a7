/*
 * Turns the name of a section into its content. A section that is filled shows its cards, whatever
 * its reading says; an unfilled one shows that it waits, that it failed, or that there is nothing.
 * Live lessons go to the live room from here, while recorded courses and question banks go through
 * the callbacks of the parent.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {PageLoading} from '../../../components/PageLoading';
import {goLive} from '../../../navigation';
import type {StudyRecordCourse} from '../../../services/classRecords';
import {StudyCourseCard} from '../../../shared/courses/StudyCourseCard';
import {LiveLessonCard} from '../../../shared/lives/LiveLessonCard';
import {Toast} from '../../../utils/Toast';
import {Placeholder} from './Placeholder';
import {PracticeCourseCard} from './PracticeCourseCard';
import {RecordCourseCard} from './RecordCourseCard';
import {isFilled, readingOfSection, type SectionName, type Sections} from './sections';
import {StudyTikuCard} from './StudyTikuCard';

interface Props {
  name: SectionName;
  /** `loading`: the whole tab shows that it waits. */
  sections: Sections & {loading: boolean};
  /** Stands above the question banks. */
  continuing?: ReactNode;
  openCourse: (course: StudyRecordCourse) => unknown;
  openTiku: (subjectID: number) => unknown;
  onRetry: () => void;
}

/**
 * A lesson that can't be entered ends in a toast instead of an unhandled rejection; a failure
 * without `msg` leaves just the prefix.
 */
const enter = (live: object) =>
  void goLive(live).catch((failure: {msg?: string}) => Toast.show({text: `提示:${failure.msg ?? ''}`}));

/** The beginning of a section; "更多" leads to the rest. */
export function SectionPage({name, sections, continuing, openCourse, openTiku, onRetry}: Props) {
  const {recentLive, livePlayBackArr, studyRecordList, subjectInfoList, practiceList, deadline} = sections;
  // Follows the cut of the live list at four: of 6 lessons index 3 is the last one shown, of 2 it
  // is index 1.
  const isLast = (index: number, list: readonly unknown[]) => index === Math.min(4, list.length) - 1;
  if (!isFilled(sections, name)) {
    // Reached with nothing to show, so an error or a reload never replaces cards that are already
    // there.
    const {loading, error} = readingOfSection(sections, name);
    // The tab has its own sign of waiting; a second one here would double it.
    if (sections.loading) return null;
    return loading ? <PageLoading /> : <Placeholder name={name} error={error} onRetry={onRetry} />;
  }
  switch (name) {
    case '直播':
      return recentLive.slice(0, 4).map((live, index) => (
        <Boundary key={index} of={live}>
          <LiveLessonCard item={live} isLast={isLast(index, recentLive)} click={enter} />
        </Boundary>
      ));
    case '回放':
      return livePlayBackArr.map((course, index) => (
        <Boundary key={course.courseID} of={course}>
          <StudyCourseCard item={course} isLast={isLast(index, livePlayBackArr)} />
        </Boundary>
      ));
    case '录播':
      return studyRecordList.slice(0, 4).map((course) => (
        <Boundary key={course.id} of={course}>
          <RecordCourseCard item={course} onPress={openCourse} deadline={deadline} />
        </Boundary>
      ));
    // `continuing` appears just with a filled section, since an unfilled one has returned above.
    case '题库':
      return (
        <View>
          {continuing}
          {subjectInfoList.slice(0, 6).map((subject) => (
            <StudyTikuCard key={subject.id} item={subject} deadline={deadline} onPress={() => openTiku(subject.id)} />
          ))}
        </View>
      );
    case '实训':
      // The list is shown whole, so the last card is found by its full length and not by `isLast`.
      return practiceList.map((course, index) => (
        <Boundary key={index} of={course}>
          <PracticeCourseCard item={course} isLast={index === practiceList.length - 1} />
        </Boundary>
      ));
  }
}
