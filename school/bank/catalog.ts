/*
 * Builds the question bank once, when the module loads, and shares it through chapters, points,
 * questions and papers. For each subject the text is read into chapters, questionsOf gathers their
 * questions, and papersOf makes papers from those. A last pass adds the questions found in papers
 * alone. The order matters, as the later steps read what the earlier ones have filled.
 */
import type {ExamPart, Question} from '../../src/services/questionRecords.ts';
import type {KnowledgePoint, Subject} from '../../src/services/tikuRecords.ts';
import {CATEGORY, EXAM} from '../data/ids.ts';
import {subjectList} from '../data/subjects.ts';
import {papersOf} from './paperPlan.ts';
import {readSubject, type Remark} from './read.ts';

export interface BankQuestion {
  question: Question;
  subjectID: number;
  /** 0: a question that stands in papers only. */
  chapterID: number;
  sectionID: number;
  knowledgeID: number;
  remarks: Remark[];
}
export interface Section {
  id: number;
  name: string;
  questions: BankQuestion[];
}
export interface Chapter {
  id: number;
  name: string;
  subjectID: number;
  sections: Section[];
}
export interface BankPoint extends KnowledgePoint {
  subjectID: number;
}
export interface Paper {
  id: number;
  subjectID: number;
  name: string;
  examType: number;
  answerType: 1 | 2 | 3;
  /** Seconds allowed; 0: no limit. */
  timer: number;
  parts: ExamPart[];
  /** Homework only. */
  createdAt?: string;
  orderID?: number;
}

/**
 * Picking the fields by name keeps the subject's text and exam out of the list.
 */
export const subjects: Subject[] = subjectList.map(({id, parentID, name, shortName, year, isSprintOpen}) => ({
  id,
  parentID,
  name,
  shortName,
  year,
  isSprintOpen,
}));
/** The exam of a category; the daily practice names the exam itself. */
export const examOfCategory: Record<string, number> = {
  [CATEGORY.junior]: EXAM.junior,
  [CATEGORY.intermediate]: EXAM.intermediate,
  [EXAM.junior]: EXAM.junior,
  [EXAM.intermediate]: EXAM.intermediate,
};
/** An exam is asked for like a subject. */
export const exams: Subject[] = subjectList
  .filter(({parentID}, index, all) => all.findIndex((other) => other.parentID === parentID) === index)
  .map(({parentID, exam}) => ({id: parentID, parentID: 0, name: exam, shortName: exam, year: 0, isSprintOpen: 0}));

export const chapters: Chapter[] = [];
export const points: BankPoint[] = [];
/**
 * Keyed by question id, so ids must differ across subjects too: a later chapter question would
 * replace an earlier one with the same id.
 */
export const questions = new Map<number, BankQuestion>();
export const papers = new Map<number, Paper>();

for (const {id: subjectID, year, text} of subjectList) {
  const subject = readSubject(text, subjectID);
  // Point ids count from 1: the third point of subject 7 is 7003. A question's knowledgeID is the
  // same sum, so its point number has to count from 1 as well.
  points.push(...subject.points.map((point, index) => ({id: subjectID * 1000 + index + 1, subjectID, ...point})));
  for (const [place, {name, sections}] of subject.chapters.entries()) {
    // Subject 7's second chapter is 702, and that chapter's third section is 70203. A 101st
    // chapter would get 801, which belongs to subject 8.
    const id = subjectID * 100 + place + 1;
    const placed = sections.map((section, index): Section => {
      const sectionID = id * 100 + index + 1;
      return {
        id: sectionID,
        name: section.name,
        questions: section.questions.map(({question, point, remarks}) => {
          return {question, subjectID, chapterID: id, sectionID, knowledgeID: subjectID * 1000 + point, remarks};
        }),
      };
    });
    chapters.push({id, name, subjectID, sections: placed});
  }
  // This has to wait until the subject's chapters are pushed, since questionsOf searches that
  // list.
  const own = questionsOf(subjectID);
  for (const paper of papersOf(subjectID, year, own)) papers.set(paper.id, paper);
  for (const placed of own) questions.set(placed.question.id, placed);
}
// What stands in a paper only.
for (const {subjectID, parts} of papers.values()) {
  for (const question of parts.flatMap((part) => part.question)) {
    // A question that also stands in a chapter keeps its entry; overwriting it would set its
    // chapter and section to 0 and drop its remarks.
    if (!questions.has(question.id)) {
      questions.set(question.id, {question, subjectID, chapterID: 0, sectionID: 0, knowledgeID: 0, remarks: []});
    }
  }
}

/** The questions of a subject's chapters, in order. */
export function questionsOf(subjectID: number): BankQuestion[] {
  const sections = chapters.filter((chapter) => chapter.subjectID === subjectID).flatMap((chapter) => chapter.sections);
  return sections.flatMap((section) => section.questions);
}
