/*
 * Answers the endpoints for subjects, chapters, sections and knowledge points by joining the
 * catalogue with one student's notebook. The chapter and section routes come in pairs, with and
 * without a set id, and each pair shares a handler. `inSet` narrows the questions before
 * `progress` counts them, so totals, finished questions and the choice of the next chapter or
 * section rest on the same questions. The statistic, the points to revise and the two books draw
 * on the notebook as well, and the statistic also on the papers handed in.
 */
import type {
  BookChapterEntry,
  ChapterEntry,
  ChapterInfo,
  CustomPaperSet,
  KnowledgePage,
  NiceChapterSet,
  SectionEntry,
  SectionInfo,
  Subject,
  SubjectStatistic,
} from '../src/services/tikuRecords.ts';
import type {YearSubjectMap} from '../src/services/yearSubjectApi.ts';
import {chapterOf, notebook, sectionOf} from './bank/asked.ts';
import {chapters, examOfCategory, exams, papers, points, questions, questionsOf, subjects, type BankQuestion, type Chapter} from './bank/catalog.ts';
import {isFavourite, isMistake, progress, type Notebook} from './bank/notebook.ts';
import {paperItem} from './bank/papers.ts';
import {isChapterKind, isPaperKind, noPractice} from './bank/practices.ts';
import {CURATED_SET, CUSTOM_SET} from './data/ids.ts';
import {refuse, type Asked, type Endpoints} from './endpoint.ts';
import {accessTo} from './study/owned.ts';

/**
 * The fixed page length of the knowledge list, and the fallback for the points to revise when the
 * query has no `pageSize`.
 */
const PAGE = 10;

/** The curated set holds the questions of the most important points; any other id means the whole chapter. */
export const inSet = (all: BankQuestion[], setID?: string): BankQuestion[] =>
  Number(setID) === CURATED_SET ? all.filter(({knowledgeID}) => points.find(({id}) => id === knowledgeID)?.importance === 5) : all;

/**
 * Goes through the sections, so a question that belongs to none of them is not counted in its
 * chapter.
 */
export const questionsIn = ({sections}: Chapter): BankQuestion[] => sections.flatMap((section) => section.questions);
/**
 * Takes the id as text from the path. A missing or non-numeric one becomes NaN, which equals
 * nothing, so the answer is an empty list and no error.
 */
const chaptersOf = (subjectID?: string) => chapters.filter((chapter) => chapter.subjectID === Number(subjectID));

/**
 * `all` must already be narrowed to the wanted set, since both numbers are counted from it: a
 * chapter of 40 questions with 6 in the curated set shows a total of 6 there.
 */
function entry(own: Notebook, {id, name}: {id: number; name: string}, all: BankQuestion[]): ChapterEntry {
  const {total, done} = progress(own, all);
  return {id, name, totalQuestion: total, finishQuestion: done};
}
/**
 * Drops chapters left without a question in the set, in step with `chapterInfo`, which skips them
 * when it looks for the next one.
 */
const chapterEntries = (asked: Asked): ChapterEntry[] =>
  chaptersOf(asked.path.subjectID)
    .map((chapter) => entry(notebook(asked), chapter, inSet(questionsIn(chapter), asked.path.setID)))
    .filter(({totalQuestion}) => totalQuestion > 0);
/**
 * Unlike chapters, sections with nothing in the set stay in the list, with a total of 0.
 */
const sectionEntries = (asked: Asked): SectionEntry[] =>
  chapterOf(asked.path.chapterID).sections.map((section) => ({
    ...entry(notebook(asked), section, inSet(section.questions, asked.path.setID)),
    isHidden: 0,
  }));

function chapterInfo({path}: Asked): ChapterInfo {
  const chapter = chapterOf(path.chapterID);
  const all = chaptersOf(String(chapter.subjectID));
  // Takes the first match in catalogue order, which is the nearest chapter only while ids rise
  // along the list. With chapters 3, 4 and 5, where 4 has nothing in the set, 3 leads to 5. After
  // the last one `nextChapter` is undefined.
  const following = all.find((next) => next.id > chapter.id && inSet(questionsIn(next), path.setID).length > 0);
  return {info: {name: chapter.name, nextChapter: following && {id: following.id}}};
}
function sectionInfo({path}: Asked): SectionInfo {
  const {chapter, section} = sectionOf(path.sectionID);
  // The sections of the whole subject form one row, so the last section of a chapter leads on into
  // a later chapter. This needs section ids that rise across chapters, not just within one.
  const all = chaptersOf(String(chapter.subjectID)).flatMap(({sections}) => sections);
  const following = all.find((next) => next.id > section.id && inSet(next.questions, path.setID).length > 0);
  return {info: {name: section.name, nextSection: following && {id: following.id}}};
}

function statistic(asked: Asked): SubjectStatistic {
  const subjectID = Number(asked.path.subjectID);
  const own = notebook(asked);
  const {total, done, right} = progress(own, questionsOf(subjectID));
  const practices = own.practices.filter((practice) => practice.subjectID === subjectID);
  // Undefined until the student has practised a paper; `lastScore` is then 0.
  const lastPaper = practices.findLast(isPaperKind);
  const mocks = [...papers.values()].filter((paper) => paper.subjectID === subjectID && paper.examType === 1);
  // Holds papers of every kind, because `lastScore` looks here for the last practised paper
  // without asking whether it is a mock. Only `scores` narrows to mocks.
  const handedIn = asked.state.bank.handedIn.filter(({uid}) => uid === asked.student?.info.uid);
  // One score for each sheet, so a mock found here twice weighs twice in the average but counts
  // once in `practiceNum`, which goes by distinct paper ids.
  const scores = handedIn
    .filter(({paperID}) => mocks.some(({id}) => id === paperID))
    .map(({paperID, sheet}) => ({paperID, score: sheet.result.userScore}));
  // The divisor is at least 1, so that a student without scores gets 0 and not NaN. Scores of 80,
  // 81 and 81 add up to 242, give 80.67 and go out as 80.7.
  const average = scores.reduce((sum, {score}) => sum + score, 0) / Math.max(scores.length, 1);
  return {
    totalQuestion: total,
    doneQuestion: done,
    rightQuestion: right,
    practiceRecord: practices.at(-1) ?? noPractice,
    practiceChapterRecord: practices.findLast(isChapterKind),
    practiceExamRecord: lastPaper,
    examMockInfo: {
      practiceNum: new Set(scores.map(({paperID}) => paperID)).size,
      totalNum: mocks.length,
      averageScore: Math.round(average * 10) / 10,
      // Stands beside the way back to that paper.
      lastScore: handedIn.findLast(({paperID}) => paperID === lastPaper?.practiceID)?.sheet.result.userScore ?? 0,
    },
  };
}

/** The points where the student fails most; whoever has none gets the most important ones. */
function pointsToRevise(asked: Asked): KnowledgePage {
  const own = notebook(asked);
  const ofSubject = points.filter(({subjectID}) => subjectID === Number(asked.path.subjectID));
  const mistakes = ({id}: {id: number}) =>
    questionsOf(Number(asked.path.subjectID)).filter((placed) => placed.knowledgeID === id && isMistake(own, placed)).length;
  // The sort is stable: points with equally many mistakes keep their catalogue order, so pages
  // fetched one after another fit together.
  const weak = ofSubject.filter((point) => mistakes(point) > 0).toSorted((one, other) => mistakes(other) - mistakes(one));
  // The fallback replaces the whole list and does not fill it up: a single weak point is enough to
  // leave the important ones out. `type` tells the app which list it got, 2 for weak points and 1
  // for important ones.
  const list = weak.length ? weak : ofSubject.filter(({importance}) => importance === 5);
  const size = Number(asked.query.pageSize ?? PAGE);
  // Pages count from 1, so page 3 with a size of 10 starts at index 20. `count` is the length of
  // the whole list, and a page past its end is empty.
  const start = (Number(asked.query.page ?? 1) - 1) * size;
  return {type: weak.length ? 2 : 1, count: list.length, list: list.slice(start, start + size)};
}

/** Chapters with the number of their questions that the student keeps in a book; -1 for those of papers only. */
const book = (asked: Asked, isIn: (own: Notebook, placed: BankQuestion) => boolean): {id: number; name: string; count: number}[] => {
  const own = notebook(asked);
  const subjectID = Number(asked.path.subjectID);
  // Starts from all questions and not from the chapters, because those outside every chapter would
  // otherwise be lost.
  const kept = [...questions.values()].filter((placed) => placed.subjectID === subjectID && isIn(own, placed));
  const count = (id: number) => kept.filter(({chapterID}) => chapterID === id).length;
  const ofChapters = chaptersOf(asked.path.subjectID).map(({id, name}) => ({id, name, count: count(id)}));
  // Questions outside the chapters are found by `chapterID` 0 but listed under -1. Like a chapter
  // with nothing kept, this entry is there even when its count is 0.
  return [...ofChapters, {id: -1, name: '未归入章节的题目', count: count(0)}];
};

/**
 * Subjects and exams are looked up in one list, so their ids must not overlap: a subject would
 * hide an exam with the same id.
 */
const subject = (id?: string): Subject => [...subjects, ...exams].find((each) => each.id === Number(id)) ?? refuse(404, '科目不存在');

/** Subjects, chapters and knowledge points, with what the student has done of them. */
export const subjectEndpoints: Endpoints = {
  'GET /api/v1/subjects/:subjectID/info': ({path}): {info: Subject} => ({info: subject(path.subjectID)}),
  'GET /api/v1/subjects/:examID/subjects': ({path}): {subjects: Subject[]} => ({
    subjects: subjects.filter(({parentID}) => parentID === Number(path.examID)),
  }),
  'GET /api/v1/distribute/subject': ({query}): Subject[] => exams.filter(({id}) => id === examOfCategory[query.examType ?? '']),
  'GET /api/v1/distribute/yearSubject': ({query}): YearSubjectMap =>
    Object.groupBy(subjects.filter(({parentID}) => parentID === examOfCategory[query.examType ?? '']), ({year}) => year) as YearSubjectMap,
  'GET /api/v1/subjects/:subjectID/statistic': statistic,
  'GET /api/v1/subjects/:subjectID/access': (asked): number => accessTo(asked, asked.path.subjectID),

  'GET /api/v1/subjects/:subjectID/chapters': chapterEntries,
  'GET /api/v1/subjects/:subjectID/niceChapterConfigID/:setID/getNiceChapters': chapterEntries,
  'GET /api/v1/chapters/:chapterID/sections': sectionEntries,
  'GET /api/v1/chapters/:chapterID/niceChapterConfigID/:setID/niceSections': sectionEntries,
  'GET /api/v1/chapters/:chapterID/info': chapterInfo,
  'GET /api/v1/chapters/:chapterID/niceChapterConfigID/:setID/info': chapterInfo,
  'GET /api/v1/sections/:sectionID/info': sectionInfo,
  'GET /api/v1/sections/:sectionID/niceChapterConfigID/:setID/info': sectionInfo,
  'GET /api/v1/subjects/:subjectID/chapters/errors': (asked): BookChapterEntry[] =>
    book(asked, isMistake).map(({count, ...chapter}) => ({...chapter, errorQuestion: count})),
  'GET /api/v1/subjects/:subjectID/chapters/collections': (asked): BookChapterEntry[] =>
    book(asked, isFavourite).map(({count, ...chapter}) => ({...chapter, collectQuestion: count})),

  'GET /api/v1/subjects/:subjectID/knowledgeList'({path, query}): KnowledgePage {
    const all = points.filter(({subjectID}) => subjectID === Number(path.subjectID));
    // The page length is fixed here; a `pageSize` in the query has no effect.
    const start = (Number(query.page ?? 1) - 1) * PAGE;
    return {count: all.length, list: all.slice(start, start + PAGE)};
  },
  'GET /api/v1/subjects/:subjectID/knowledgeWeakness': pointsToRevise,
  'GET /api/v1/knowledge/:id/next'({path}): {id?: number} {
    // The subject comes from the point itself, so that the search below stays within it.
    const {subjectID} = points.find(({id}) => id === Number(path.id)) ?? refuse(404, '知识点不存在');
    // After the last point of the subject `id` is undefined, and JSON leaves it out.
    return {id: points.find((point) => point.subjectID === subjectID && point.id > Number(path.id))?.id};
  },

  'GET /api/v1/subjects/:subjectID/classID/:classID/getNiceChaptersList': ({path}): NiceChapterSet[] =>
    chaptersOf(path.subjectID).length ? [{name: '高频考点', title: '五星考点集中练', nice_chapter_config_id: CURATED_SET, is_vip: 0}] : [],
  'GET /api/v1/question/config/list'(asked): {list: CustomPaperSet[]} {
    const chosen = [...papers.values()].filter((paper) => paper.subjectID === Number(asked.query.subjectId) && paper.examType === 5);
    const exam = chosen.map((paper) => paperItem(asked, paper));
    // All papers of exam type 5 go into a single set. Without any, the list is empty, so the app
    // gets no set with nothing in it.
    return {list: exam.length ? [{id: CUSTOM_SET, name: '名师专项卷', title: '计算与概念各个击破', exam}] : []};
  },
};
