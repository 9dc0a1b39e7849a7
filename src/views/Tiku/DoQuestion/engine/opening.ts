import {knowledgeQuestionApi} from '../../../../services/knowledgeApi';
import {questionApi} from '../../../../services/questionApi';
import {Entry, Mode, QuestionTypeEnum, type EntryName} from '../../../../services/questionEnums';
import {tikuApi} from '../../../../services/tikuApi';
import type {Letter} from '../../../../shared/study/outbox';
import type {DoQuestionParams} from '../../params';
import type {AnswerStatus, ExamPaper, ExamPart, ExamRecordDetail, Question} from '../types';
import {loadedStatus} from './card';
import {isAnew, isRecord, isSat} from './entries';
import type {Place} from './lastPlace';
import {flatten, mergeRecord, prepare, soundParts, startTime} from './paper';
import {paperWithUnsent, practiceWithUnsent} from './unsent';

/** What stands on the screen once the questions have come. */
export interface Opened {
  questions: Question[];
  /** One status for each question. */
  card: AnswerStatus[];
  curIndex: number;
  /** A list whose questions are all done says so. */
  isFinished: boolean;
  /** Headings of the answer card; a paper and its record have them. */
  parts: ExamPart[];
  paper?: ExamPaper;
  record?: Pick<ExamRecordDetail['record'], 'result' | 'state'>;
  /** Seconds. */
  timer: number;
  /** Seconds that the student has spent on a sat paper before. */
  spentBefore: number;
}

const hasNoChapter = ({entry, chapterID}: DoQuestionParams) => entry === Entry.Chapter && Number(chapterID) === -1;

/** Asks for what `entry` names. */
export function loadQuestions(params: DoQuestionParams): Promise<Question[] | ExamPaper | ExamRecordDetail> {
  const {entry, startPracticingMode, subjectID, day} = params;
  if (startPracticingMode) return questionApi[entry === Entry.ExamMock ? 'ExamPracticeMock' : 'ClassHomeworkPractice'](params);
  if (hasNoChapter(params)) return tikuApi.getErrorQuestionListBySubject(params);
  if (entry === Entry.QuestionDay || entry === Entry.QuestionDayRecord) return questionApi[entry]({examId: subjectID, day});
  const load = questionApi[entry as EntryName] as ((params: DoQuestionParams) => Promise<Question[] | ExamPaper>) | undefined;
  return load?.(params) ?? Promise.reject({code: 404});
}

/**
 * Lays the answer out as pages, under the student's own answers that the school has not got yet.
 * It fails for an answer that is no list of questions.
 */
export function openQuestions(answer: Awaited<ReturnType<typeof loadQuestions>>, params: DoQuestionParams, unsent: Letter[] = [], places?: Place[]): Opened {
  if (isRecord(params)) {
    const detail = answer as ExamRecordDetail;
    const parts = mergeRecord(detail);
    const questions = flatten(parts).map(prepare);
    const start = params.entry === Entry.QuestionDayRecord ? firstUndone(questions) : {curIndex: 0, isFinished: false};
    const card = questions.map((question) => loadedStatus(question, 'record'));
    return {questions, card, ...start, parts, record: detail.record, timer: 0, spentBefore: 0};
  }
  if (isSat(params)) {
    const exam = answer as ExamPaper;
    const paper = paperWithUnsent({...exam, part: soundParts(exam.part)}, unsent, places);
    const questions = flatten(paper.part).map(prepare);
    const lastPosition = paper.examTempInfo?.lastPosition ?? 0;
    const timer = startTime(paper, params.entry);
    return {
      questions,
      card: questions.map((question) => loadedStatus(question, 'exam')),
      curIndex: Math.min(Math.max(lastPosition, 0), questions.length - 1),
      isFinished: false,
      parts: paper.part,
      paper,
      timer,
      spentBefore: secondsBefore(timer, places?.find(({examTempID}) => examTempID === paper.examTempInfo?.id)),
    };
  }
  const loaded = ofType(answer as Question[], params);
  const questions = (isAnew(params) ? loaded : practiceWithUnsent(loaded, unsent)).map(prepare);
  return {questions, card: questions.map((question) => loadedStatus(question, 'practice')), ...firstUndone(questions), parts: [], timer: 0, spentBefore: 0};
}

/** Where the clock has gone on since, he sat the paper on another device. One that the school has set anew takes nothing back. */
const secondsBefore = (timer: number, {spent = 0, remainTime = 0}: Partial<Place> = {}) => spent + Math.max(0, remainTime - timer);

/** Some lists come whole, whatever type was asked for. */
const ofType = (questions: Question[], {questionTypeID}: DoQuestionParams) =>
  Number(questionTypeID) > 0 ? questions.filter(({questTypeID}) => questTypeID === Number(questionTypeID)) : questions;

function firstUndone(questions: Question[]) {
  const undone = questions.findIndex(({isDone}) => isDone === 0);
  return {curIndex: undone < 0 ? questions.length - 1 : undone, isFinished: undone < 0};
}

/** The types that a list holds, for the choice under its answer card. */
export const typesIn = (questions: Question[]): number[] =>
  [...new Set(questions.map(({questTypeID}) => questTypeID))].sort((one, other) => one - other);

/** The name of the chapter or section, and what follows it; 0: nothing. */
export async function lookUpPlace(params: DoQuestionParams): Promise<{name?: string; nextID: number}> {
  const {entry, chapterID = 0, sectionID = 0, knowledgeID = 0, niceChapterConfigId: niceChapterConfigID} = params;
  if (entry === Entry.Chapter && !hasNoChapter(params)) {
    const {info} = await (niceChapterConfigID
      ? tikuApi.getNiceChapterInfo({chapterID, niceChapterConfigID})
      : tikuApi.getChapterInfo({chapterID}));
    return {name: info.name, nextID: info.nextChapter?.id ?? 0};
  }
  if (entry === Entry.Section) {
    const {info} = await (niceChapterConfigID
      ? tikuApi.getNiceSectionInfo({sectionID, niceChapterConfigID})
      : tikuApi.getSectionInfo({sectionID}));
    return {name: info.name, nextID: info.nextSection?.id ?? 0};
  }
  if (entry === Entry.Knowledge) return {nextID: (await tikuApi.getNextKnowledgeInfo({id: knowledgeID})).id ?? 0};
  return {nextID: 0};
}

const placeKeys: Record<string, 'chapterID' | 'sectionID' | 'knowledgeID'> = {
  [Entry.Chapter]: 'chapterID',
  [Entry.Section]: 'sectionID',
  [Entry.Knowledge]: 'knowledgeID',
};

/** The same list of the next chapter, section or knowledge point. */
export const paramsOfNext = (params: DoQuestionParams, nextID: number): DoQuestionParams => {
  const key = placeKeys[params.entry];
  return key ? {...params, [key]: nextID} : params;
};

/** Forgets the answers given here. It fails where nothing names what to forget. */
export function clearSrv({entry, mode, chapterID, sectionID, knowledgeID}: DoQuestionParams): Promise<unknown> {
  const type = mode === Mode.WrongTopic ? 2 : mode === Mode.BookMark ? 3 : 1;
  if (entry === Entry.Chapter && chapterID) return tikuApi.cleanChapterRecord({chapterID, type});
  if (entry === Entry.Section && sectionID) return tikuApi.cleanSectionRecord({sectionID, type});
  if (entry === Entry.Knowledge && knowledgeID) return knowledgeQuestionApi.cleanKnowledgeRecord({id: knowledgeID});
  return Promise.reject();
}

/** A multiple choice of a sat paper holds the student until it has two answers, or none. */
export const holds = (question: Question | undefined, params: DoQuestionParams): boolean =>
  isSat(params) && question?.questTypeID === QuestionTypeEnum.MultiChoice && question.answers?.filter(({checked}) => checked).length === 1;
