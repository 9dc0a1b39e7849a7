/*
 * Offers a second try at a homework and then suggests what to study. The questions are picked from
 * the student's record, and the answers to them are stored under that record's id, so asking again
 * shows them as finished. The suggestions are worked out from the answers in the request and do
 * not read the stored ones.
 */
import type {studyPlanApi, KnowledgeRecommendation} from '../src/services/studyPlanApi.ts';
import {mistakesIn, questionsOn} from './bank/attempts.ts';
import {points, questions, type BankPoint} from './bank/catalog.ts';
import {TYPE} from './bank/read.ts';
import {signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {ownRecords} from './papers.ts';
import {placedQuestion, withPictures} from './questions.ts';
import {studyOf} from './study/pointStudy.ts';

type Report = Awaited<ReturnType<typeof studyPlanApi.getHomeworkReportQuestions>>;
export type ReportAnswers = Report['exercises']['answer_map'];

/**
 * Only these types are repeated; questions of other types are left out even when they were
 * answered wrongly.
 */
const choices: number[] = [TYPE.单选题, TYPE.多选题, TYPE.判断题];
const MISTAKE = 1;
const DONE_BEFORE = 3;
const ENOUGH = 5;

/** The last attempt at a homework: its mistakes, or without any a few of its questions. */
function toRepeat(asked: Asked, homeworkID: number): Report {
  const record = ownRecords(asked).find(({paperID}) => paperID === homeworkID);
  // Without a record the client gets an empty exercise with id 0, not an error.
  if (!record) return {question_list: [], exercises: {id: 0, status: 0, answer_map: {}, question_list: []}};
  const all = questionsOn({parts: record.sheet.part}).filter(({questTypeID}) => choices.includes(questTypeID));
  const mistakes = mistakesIn(record);
  const wrong = all.filter(({id}) => mistakes.includes(id));
  // With 7 mistakes the first 5 are taken; with none among the choice questions, the first 5 of
  // all choice questions.
  const chosen = (wrong.length ? wrong : all).slice(0, ENOUGH);
  // Kept by attempt and not by homework, so a record with another id starts with status 0 and no
  // answers.
  const kept = asked.state.bank.rePractices[record.id];
  return {
    question_list: withPictures(chosen.map(({id}) => placedQuestion(id).question), asked),
    exercises: {
      id: record.id,
      status: kept ? 1 : 0,
      answer_map: kept ?? {},
      question_list: chosen.map(({id}) => ({id, from_type: wrong.length ? MISTAKE : DONE_BEFORE})),
    },
  };
}

/** A homework's mistakes once more, and what helps against them. */
export const rePractice: Endpoints = {
  'GET /api/v1/homework/getHomeworkReportQuestions': (asked): Report => toRepeat(asked, Number(asked.query.homework_id)),
  'POST /api/v1/homework/finishHomeworkReport'(asked) {
    // Called for its check alone: the sign-in must hold before anything is stored.
    signedIn(asked);
    // exercises_id has to be the exercises.id sent by toRepeat, or the answers will not be found
    // again.
    asked.state.bank.rePractices[asked.body.exercises_id] = asked.body.answer as ReportAnswers;
  },
  'POST /api/v1/homework/getHomeworkReportCourse'(asked): KnowledgeRecommendation[] {
    const answers = Object.entries(asked.body.answer as ReportAnswers);
    // The answers are keyed by question id as text, hence Number. Two wrong answers on one point
    // leave a single entry, so it is suggested once.
    const weak = new Set(answers.flatMap(([id, {is_right}]) => (is_right ? [] : [questions.get(Number(id))?.knowledgeID])));
    return points.filter(({id}) => weak.has(id)).map((point: BankPoint) => ({id: point.id, name: point.name, ...studyOf(asked, point)}));
  },
};
