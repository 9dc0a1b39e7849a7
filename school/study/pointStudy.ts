/*
 * Gathers what helps a student with one knowledge point: videos, exercises and lives, with his
 * progress, and a text that places the point in the book. A point is tied to a lesson only through
 * its first question: that question's section has a place among the subject's sections, and the
 * lesson at the same place in the course is the one. The sections must therefore be listed here in
 * the order in which lessons.ts makes lessons of them.
 */
import type {KnowledgePointDetail, KnowledgeStudy} from '../../src/services/eduApi.ts';
import {notebook} from '../bank/asked.ts';
import {chapters, questionsOf, type BankPoint} from '../bank/catalog.ts';
import {progress} from '../bank/notebook.ts';
import {courses, teachers, type Course, type Teacher} from '../data/catalogue.ts';
import type {Asked} from '../endpoint.ts';
import {lessonsOf, portraitOf, teacherOf, type Lesson} from './lessons.ts';
import {watchedOf} from './progress.ts';
import {isOver, stateOf} from './timetable.ts';

const questionsAbout = ({id, subjectID}: BankPoint) => questionsOf(subjectID).filter(({knowledgeID}) => knowledgeID === id);

/** The lesson of a course that a point belongs to: lessons follow the sections of the book. */
export function lessonAbout(course: Course, point: BankPoint): Lesson | undefined {
  const sections = chapters.filter(({subjectID}) => subjectID === point.subjectID).flatMap((chapter) => chapter.sections);
  // If the section is the fifth of its subject, the index is 4 and the lesson's number 5. A point
  // without questions gives -1, and a course may be too short; both end in undefined.
  return lessonsOf(course)[sections.findIndex(({id}) => id === questionsAbout(point)[0]?.sectionID)];
}
const ofSubject = ({subjectID}: BankPoint, kind: Course['kind']) => courses.filter((course) => course.subjectID === subjectID && course.kind === kind);

/** A subject's own teacher, and the head teacher, who has recorded everything once more. */
const teachersOf = (point: BankPoint): Teacher[] => [...ofSubject(point, 'normal').map(teacherOf), ...teachers.slice(-1)];

/** What covers a point, with how far the student is. */
export function studyOf(asked: Asked, point: BankPoint): KnowledgeStudy & Pick<KnowledgePointDetail, 'knowledgeVideo'> {
  const [usual] = teachersOf(point);
  const chosen = asked.state.bank.pointTeachers[`${asked.student?.info.uid} ${point.id}`];
  // A choice counts only while that teacher is still offered. Otherwise the first one stands in:
  // the teacher of the subject's first normal course, or the head teacher if it has none.
  const teacher = teachersOf(point).find(({id}) => id === chosen) ?? usual!;
  const about = questionsAbout(point);
  const {done} = progress(notebook(asked), about);
  // In teacherList, selectType is 2 for the chosen teacher, 1 for the usual one while nothing is
  // chosen, and 0 for the others. Comparing with usual by identity works because teachersOf hands
  // out the catalogue's own objects.
  return {
    knowledgeVideo: {
      teacherList: teachersOf(point).map((each) => ({
        teacherID: each.id,
        teacherName: each.name,
        teacherAvatar: portraitOf(each, asked.root),
        selectType: each.id === chosen ? 2 : each === usual && !chosen ? 1 : 0,
      })),
      videoList: ofSubject(point, 'normal').flatMap((course) => {
        const lesson = lessonAbout(course, point);
        const watched = watchedOf(asked, course).find(({lessonID}) => lessonID === lesson?.id);
        const studyInfo = watched ? `已学习${watched.progress}%` : '未学习';
        // Courses without a lesson on the point drop out. The teacher's name is the selected
        // one's, while the course and lesson ids don't depend on that choice.
        return lesson ? [{courseID: course.id, lessonID: lesson.id, name: `${lesson.title}（${teacher.name}）`, studyInfo}] : [];
      }),
    },
    knowledgeQuestion: {knowledgeID: point.id, subjectID: point.subjectID, name: `${point.name}专项练习`, studyInfo: `已做${done}/${about.length}题`},
    knowledgeLiveList: ofSubject(point, 'live').flatMap((course) => {
      const live = asked.state.lives.find(({lessonID}) => lessonID === lessonAbout(course, point)?.id);
      if (!live) return [];
      // An ended live is sorted out first, so only the others are asked whether they are on air.
      const studyInfo = isOver(live) ? '直播已结束，可看回放' : stateOf(live) === 3 ? '正在直播' : '即将开播';
      const {name: teacherName} = teacherOf(course);
      const teacherAvatar = portraitOf(teacherOf(course), asked.root);
      // The lesson surely exists here, as the live was found by its id.
      return [{liveID: live.id, lessonId: live.lessonID, name: lessonAbout(course, point)!.title, studyInfo, teacherName, teacherAvatar, haveCourseNote: true}];
    }),
  };
}

/**
 * Tables go first and whole, since removing only their tags would leave the text of the cells
 * behind. The match is lazy, so text between two tables stays, and the s flag lets a table run
 * over several lines.
 */
const plain = (html = '') => html.replace(/<table.*?<\/table>/gs, '').replace(/<[^>]+>/g, '').replaceAll('&nbsp;', ' ');

/** Where a point stands in the book, and what its questions teach. */
export function introductionOf(point: BankPoint): string {
  const about = questionsAbout(point);
  const section = chapters.flatMap((chapter) => chapter.sections).find(({id}) => id === about[0]?.sectionID);
  // At most the first three questions speak. Those with no text left are dropped, so that no blank
  // lines get into the result.
  const lessons = about.slice(0, 3).map(({question}) => plain(question.describe?.content)).filter(Boolean);
  return [`“${point.name}”出自“${section?.name ?? '综合练习'}”，题库中有 ${about.length} 道题考查它。`, ...lessons].join('\n');
}
