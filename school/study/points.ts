import {chapters, points, type BankPoint, type Section} from '../bank/catalog.ts';
import {courseOf, lessonsOf, type Lesson} from './lessons.ts';

/** The section of the book that a lesson teaches; nothing where its course has no book. */
export function sectionOfLesson(lesson: Lesson): Section | undefined {
  const {subjectID} = courseOf(lesson.courseID);
  const sections = chapters.filter((chapter) => chapter.subjectID === subjectID).flatMap((chapter) => chapter.sections);
  return sections[lessonsOf({id: lesson.courseID}).indexOf(lesson)];
}

export function pointsOf(lesson: Lesson): BankPoint[] {
  const ids = new Set(sectionOfLesson(lesson)?.questions.map(({knowledgeID}) => knowledgeID));
  return points.filter(({id}) => ids.has(id));
}
