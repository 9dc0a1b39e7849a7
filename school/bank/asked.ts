import {refuse, signedIn, type Asked} from '../endpoint.ts';
import {accessTo} from '../study/owned.ts';
import {chapters, papers, type Chapter, type Paper, type Section} from './catalog.ts';
import {emptyNotebook, notebookOf, type Notebook} from './notebook.ts';

/** The notebook of who asks; a visitor's is empty. */
export const notebook = ({state, student}: Asked): Notebook =>
  student ? notebookOf(state.bank.notebooks, student.info.uid) : emptyNotebook();
/** The same for what only a student may do. */
export const ownNotebook = (asked: Asked): Notebook => notebookOf(asked.state.bank.notebooks, signedIn(asked).info.uid);

/** The app offers the subject for sale when it meets this refusal. */
export function needsAccess(asked: Asked, subjectID: number): void {
  signedIn(asked);
  if (accessTo(asked, subjectID) === 0) refuse(41002, '您还没有购买该科目的题库，购买后即可练习全部题目');
}

export const chapterOf = (id?: string): Chapter => chapters.find((chapter) => chapter.id === Number(id)) ?? refuse(404, '章节不存在');
export const sectionOf = (id?: string): {section: Section; chapter: Chapter} => {
  const chapter = chapters.find(({sections}) => sections.some((section) => section.id === Number(id)));
  const section = chapter?.sections.find((each) => each.id === Number(id));
  return chapter && section ? {chapter, section} : refuse(404, '小节不存在');
};
export const paperOf = (id?: string | number): Paper => papers.get(Number(id)) ?? refuse(404, '试卷不存在');
