/*
 * Describes what a student is practising as a `ContinuePracticeInfo`, and names what a study
 * record points to. The exported builders for chapters, sections, points and papers share
 * `practice` and override the fields in which they differ. The two kind checks read back the
 * `practiceType` that the builders set.
 */
import type {ContinuePracticeInfo} from '../../src/services/tikuRecords.ts';
import {chapters, papers, points, type BankPoint, type Chapter, type Paper, type Section} from './catalog.ts';

/** The kinds of a practice, as the app tells them apart. */
const KIND = {chapter: 1, section: 2, knowledge: 3, paper: 4, homework: 5, curatedChapter: 6, curatedSection: 7};

type Named = {id: number; name: string};
/**
 * The mode is -1 unless a caller spreads this first and then sets its own.
 */
const practice = (subjectID: number, practiceType: number, {id, name}: Named, title: string): ContinuePracticeInfo => ({
  subjectID,
  practiceType,
  practiceID: id,
  practiceMode: -1,
  niceChapterConfigId: 0,
  lastPracticeName: name,
  lastPracticeTypeName: title,
});

/**
 * A set ID of "12" makes this a curated chapter with config 12; a missing one or "0" gives an
 * ordinary chapter with config 0.
 */
export const chapterPractice = (chapter: Chapter, setID?: string): ContinuePracticeInfo => ({
  ...practice(chapter.subjectID, Number(setID ?? 0) ? KIND.curatedChapter : KIND.chapter, chapter, '章节练习'),
  niceChapterConfigId: Number(setID ?? 0),
});
export const sectionPractice = (section: Section, subjectID: number, setID?: string): ContinuePracticeInfo => ({
  ...practice(subjectID, Number(setID ?? 0) ? KIND.curatedSection : KIND.section, section, '章节练习'),
  niceChapterConfigId: Number(setID ?? 0),
});
export const pointPractice = (point: BankPoint): ContinuePracticeInfo => practice(point.subjectID, KIND.knowledge, point, '知识点练习');
/** A paper taken as a practice has the mode 0. */
export const paperPractice = (paper: Paper, isExam: boolean): ContinuePracticeInfo => ({
  ...practice(paper.subjectID, paper.examType === 7 ? KIND.homework : KIND.paper, paper, '模拟卷'),
  practiceMode: isExam ? 1 : 0,
});

export const isChapterKind = ({practiceType}: ContinuePracticeInfo): boolean =>
  [KIND.chapter, KIND.section, KIND.curatedChapter, KIND.curatedSection].includes(practiceType);
/**
 * Homework is not included: papers of exam type 7 get a kind of their own.
 */
export const isPaperKind = ({practiceType}: ContinuePracticeInfo): boolean => practiceType === KIND.paper;

/**
 * Kind 0 is not in `KIND`, so both checks above answer false for it.
 */
export const noPractice: ContinuePracticeInfo = {...practice(0, 0, {id: 0, name: ''}, ''), practiceMode: 0};

/** The name of what a continue-learning record reopens, by the kind of the record. */
export function resourceName(studyType: number, resourceID: number): string {
  const isIt = ({id}: {id: number}) => id === resourceID;
  const sections = () => chapters.flatMap((chapter) => chapter.sections);
  // These keys are study types, not the values of `KIND`: a chapter is 3 here and 1 there. Being
  // functions, only the chosen lookup runs. An unknown type or an ID that is not found gives ''.
  const names: Record<number, () => string | undefined> = {
    3: () => chapters.find(isIt)?.name,
    4: () => sections().find(isIt)?.name,
    5: () => points.find(isIt)?.name,
    6: () => '易错题',
    7: () => papers.get(resourceID)?.name,
    8: () => '错题本',
    9: () => '收藏夹',
    11: () => papers.get(resourceID)?.name,
    12: () => '错题本',
  };
  return names[studyType]?.() ?? '';
}
