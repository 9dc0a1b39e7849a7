/*
 * Opens lists of questions and keeps what a student does with them: answers, mistakes, favourites
 * and notes. Most lists go through open, which filters them by mode and type and decides whether
 * old answers are shown. The routes for chapters, sections and points check access first, then
 * open the list, and only then note the practice, so a refused request leaves no practice behind.
 * Changes are made directly on the notebook that ownNotebook returns.
 */
import type {CopyConfig} from '../src/services/copyConfig.ts';
import type {Question, QuestionStatistic} from '../src/services/questionRecords.ts';
import type {ErrorBookConfig, NoteListItem, QuestionNote} from '../src/services/tikuRecords.ts';
import {chapterOf, needsAccess, notebook, ownNotebook, sectionOf} from './bank/asked.ts';
import {points, questions, questionsOf, type BankQuestion} from './bank/catalog.ts';
import {siteFigures} from './bank/classmates.ts';
import {afresh, answered, asLeft, clearAnswers, isMistake, keepAnswer, removeMistakes} from './bank/notebook.ts';
import {chapterPractice, pointPractice, sectionPractice} from './bank/practices.ts';
import {TYPE, typeNames} from './bank/read.ts';
import {timeText} from './clock.ts';
import {refuse, type Asked, type Endpoints} from './endpoint.ts';
import {inSet, questionsIn} from './subjects.ts';

const FREE = 6;
/**
 * Stands for no filter, both for the mode and for the question type.
 */
const ALL = -1;
const MODE = {undone: 1, done: 2, mistakes: 3, favourites: 4};

/**
 * The bank is keyed by number, while ids from a path or query are text, hence the conversion.
 * Callers get a question or the request ends with 404, so they need no check of their own.
 */
export const placedQuestion = (id: unknown): BankQuestion => questions.get(Number(id)) ?? refuse(404, '题目不存在');
const idsOf = (all: BankQuestion[]) => all.map(({question}) => question.id);

/** Pictures stand in the questions by their path. */
export const withPictures = <Answer>(answer: Answer, {root}: Asked): Answer =>
  JSON.parse(JSON.stringify(answer).replaceAll('src=\\"/', `src=\\"${root}/`)) as Answer;

/** Opens a list, as the student left it. From the books of mistakes and favourites each question is answered anew. */
export function open(asked: Asked, all: BankQuestion[], isAnew = false): Question[] {
  const own = ownNotebook(asked);
  // Raised before the filter runs, so an opening that ends in 404 is counted too.
  own.opening += 1;
  const mode = Number(asked.query.mode ?? ALL);
  // The type comes under either of two names, and questionTypeID wins when both are sent.
  const type = Number(asked.query.questionTypeID ?? asked.query.questionType ?? ALL);
  // In a book the old answer would give the solution away, so these lists come without it.
  const isBook = isAnew || mode === MODE.mistakes || mode === MODE.favourites;
  const isWanted = (placed: BankQuestion) => {
    if (mode === MODE.mistakes) return isMistake(own, placed);
    if (mode === MODE.favourites) return own.favourites.has(placed.question.id);
    // Any verdict other than undone counts as done, whether the answer was right or wrong.
    const isDone = answered(own, placed.question.id).verdict !== 'undone';
    // Mode 2 compares with true and keeps the done questions; mode 1 compares with false and keeps
    // the undone ones.
    return mode === ALL || isDone === (mode === MODE.done);
  };
  // A type of 0 or below lets every type through.
  const list = all.filter((placed) => (type <= 0 || placed.question.questTypeID === type) && isWanted(placed));
  // Nothing to show is an error to the caller, not an empty list. Code after a call of open
  // therefore runs only when there are questions.
  if (!list.length) refuse(404, '暂无题目');
  // withPictures rebuilds the list through JSON, so the answer shares no objects with the bank or
  // the notebook.
  return withPictures(list.map((placed) => (isBook ? afresh(placed) : asLeft(own, placed))), asked);
}
/**
 * A missing mode becomes NaN, which is in neither book, and so counts as practice.
 */
const isPractice = ({query}: Asked) => ![MODE.mistakes, MODE.favourites].includes(Number(query.mode));
/**
 * The query is replaced as a whole: a mode or question type sent by the client has no effect on a
 * book. The mode is text again because open expects it as it comes from a query.
 */
const book = (asked: Asked, mode: number, all: BankQuestion[]) => open({...asked, query: {mode: String(mode)}}, all);
const ofSubject = (subjectID: unknown) => [...questions.values()].filter((placed) => placed.subjectID === Number(subjectID));

function statisticOf(asked: Asked, id: unknown): QuestionStatistic {
  const {question, knowledgeID} = placedQuestion(id);
  const {count, wrongCount} = answered(notebook(asked), question.id);
  const site = siteFigures(question);
  // The student's own answers are added to the site's: 500 answers with 120 wrong, and 3 of his
  // with 1 wrong, give 503 and 121. userStatistic holds his share alone.
  return {
    statistic: {...site, answerCount: site.answerCount + count, wrongCount: site.wrongCount + wrongCount},
    userStatistic: {answerCount: count, wrongCount},
    KnowledgeList: points.filter(({id}) => id === knowledgeID).map(({id, name}) => ({id, name})),
  };
}

/** Only a plain practice (type 1) has answers of its own to clear. */
function clear(asked: Asked, all: BankQuestion[]) {
  // A body without a type counts as type 1. For other types the request succeeds and changes
  // nothing.
  if (Number(asked.body.type ?? 1) === 1) clearAnswers(ownNotebook(asked), idsOf(all));
}

export const questionEndpoints: Endpoints = {
  'GET /api/v1/chapters/:chapterID/questions'(asked): Question[] {
    const chapter = chapterOf(asked.path.chapterID);
    const {niceChapterConfigId} = asked.query;
    // The result is not used, so this check can stop the request only by throwing. It stands
    // before open, which already changes the notebook.
    needsAccess(asked, chapter.subjectID);
    const list = open(asked, inSet(questionsIn(chapter), niceChapterConfigId));
    // Looking through mistakes or favourites is not noted as a practice of the chapter.
    if (isPractice(asked)) ownNotebook(asked).practices.push(chapterPractice(chapter, niceChapterConfigId));
    return list;
  },
  'GET /api/v1/sections/:sectionID/questions'(asked): Question[] {
    const {chapter, section} = sectionOf(asked.path.sectionID);
    const {niceChapterConfigId} = asked.query;
    needsAccess(asked, chapter.subjectID);
    // The set is applied before open, so mode and type filter only what the set has left.
    const list = open(asked, inSet(section.questions, niceChapterConfigId));
    if (isPractice(asked)) ownNotebook(asked).practices.push(sectionPractice(section, chapter.subjectID, niceChapterConfigId));
    return list;
  },
  'GET /api/v1/knowledge/:id/question'(asked): Question[] {
    const point = points.find(({id}) => id === Number(asked.path.id)) ?? refuse(404, '知识点不存在');
    needsAccess(asked, point.subjectID);
    const list = open(asked, questionsOf(point.subjectID).filter(({knowledgeID}) => knowledgeID === point.id));
    ownNotebook(asked).practices.push(pointPractice(point));
    return list;
  },
  /** The questions that the whole school fails most often. */
  'GET /api/v1/question/errorProne'(asked): Question[] {
    needsAccess(asked, Number(asked.query.subjectID));
    // The share of wrong answers, not their number: 120 of 400 is 0.3 and ranks above 150 of 600
    // with 0.25.
    const rate = ({question}: BankQuestion) => {
      const {answerCount, wrongCount} = siteFigures(question);
      return wrongCount / answerCount;
    };
    // toSorted returns a new array; sorting in place could disturb the order of the bank's own
    // list.
    const worst = questionsOf(Number(asked.query.subjectID)).toSorted((one, other) => rate(other) - rate(one));
    // The 15 are cut before open filters by mode and type, so fewer may come back. The last
    // argument asks for questions without old answers.
    return open(asked, worst.slice(0, 15), true);
  },
  'GET /api/v1/subjects/:subjectID/freeQuestion': (asked): Question[] => {
    const own = notebook(asked);
    own.opening += 1;
    // Goes past open and needsAccess: mode and type play no part, and a subject without questions
    // gives an empty list instead of 404.
    return withPictures(questionsOf(Number(asked.path.subjectID)).slice(0, FREE).map((placed) => asLeft(own, placed)), asked);
  },

  'GET /api/v1/subjects/:subjectID/errorQuestion': (asked): Question[] => book(asked, MODE.mistakes, ofSubject(asked.path.subjectID)),
  'GET /api/v1/question/errors/getErrorQuestionListBySubject': (asked): Question[] =>
    book(asked, MODE.mistakes, ofSubject(asked.query.subjectID).filter(({chapterID}) => chapterID === 0)),
  'GET /api/v1/subjects/:subjectID/errorQuestionCount': (asked): number =>
    ofSubject(asked.path.subjectID).filter((placed) => isMistake(notebook(asked), placed)).length,
  'GET /api/v1/subjects/:subjectID/cleanErrorQuestion': (asked) =>
    removeMistakes(ownNotebook(asked), idsOf(ofSubject(asked.path.subjectID))),
  'POST /api/v1/question/errors/delete': (asked) => removeMistakes(ownNotebook(asked), [Number(asked.body.questionID)]),
  'GET /api/v1/question/errors/getUserErrorConfig': (asked): ErrorBookConfig => ({rightNum: ownNotebook(asked).rightNum}),
  'POST /api/v1/question/errors/recordUserErrorConfig'(asked) {
    ownNotebook(asked).rightNum = Number(asked.body.rightNum);
  },

  'GET /api/v1/question/info': (asked): QuestionStatistic => statisticOf(asked, asked.query.questionId),
  'GET /api/v1/question/detail'(asked): Question {
    const {questionID} = asked.query;
    // The statistic comes after the spread so that it replaces any the question already carries.
    return withPictures({...asLeft(notebook(asked), placedQuestion(questionID)), statistic: statisticOf(asked, questionID)}, asked);
  },
  /** One film stands for every explanation. */
  'GET /api/v1/videos/question/:id': ({path, root}): {playURL: string; playNum: number} => ({
    playURL: `${root}/static/video/lesson.mp4`,
    playNum: 200 + (Number(path.id) % 700),
  }),
  'POST /api/v1/question/record'(asked) {
    // The answer arrives as JSON text. An empty one would make JSON.parse throw, so it is read as
    // an empty string instead.
    keepAnswer(ownNotebook(asked), placedQuestion(asked.body.questionID).question, JSON.parse(asked.body.answer || '""'));
  },
  'GET /api/v1/question/record/:id': (asked): string => answered(ownNotebook(asked), Number(asked.path.id)).answer,
  'POST /api/v1/question/chapters/clean': (asked) => clear(asked, questionsIn(chapterOf(asked.body.chapterID))),
  'POST /api/v1/question/sections/clean': (asked) => clear(asked, sectionOf(asked.body.sectionID).section.questions),
  'POST /api/v1/question/sections/batchClean': (asked) =>
    clear(asked, asked.body.sectionIDList.flatMap((id: string) => sectionOf(id).section.questions)),
  'POST /api/v1/knowledge/:id/clean': (asked) =>
    clear(asked, [...questions.values()].filter(({knowledgeID}) => knowledgeID === Number(asked.path.id))),
  'GET /api/v1/question/copyConfig': (): CopyConfig => ({
    copyTimeStart: timeText(1),
    copyTimeEnd: timeText(-1),
    questionTypeIds: [TYPE.单选题, TYPE.多选题, TYPE.判断题],
  }),

  'GET /api/v1/subjects/:subjectID/collectQuestion': (asked): Question[] =>
    book(asked, MODE.favourites, ofSubject(asked.path.subjectID)),
  'GET /api/v1/question/collected/:id': (asked): boolean => notebook(asked).favourites.has(Number(asked.path.id)),
  'POST /api/v1/question/favorites': (asked) => void ownNotebook(asked).favourites.add(placedQuestion(asked.body.id).question.id),
  'POST /api/v1/question/unFavorites': (asked) => void ownNotebook(asked).favourites.delete(Number(asked.body.id)),

  'GET /api/v1/question/note/getMyQuestionNote': (asked): QuestionNote[] =>
    notebook(asked)
      .notes.filter(({questionID}) => questionID === Number(asked.query.questionId))
      .map(({id, content}) => ({id, content})),
  'GET /api/v1/question/note/getQuestionNoteList'(asked): {count: number; quesitonNoteList: NoteListItem[]} {
    const {subjectId, page, pageSize} = asked.query;
    // placedQuestion ends the whole request with 404 if a note's question is not in the bank;
    // send_note makes the same check before it stores a note.
    const isOfSubject = ({questionID}: {questionID: number}) => placedQuestion(questionID).subjectID === Number(subjectId);
    // Notes are appended as they are written, so turning the list round puts the newest first.
    const all = notebook(asked).notes.filter(isOfSubject).toReversed();
    // Pages count from 1: page 2 with a size of 10 starts at index 10 and ends before 20.
    const start = (Number(page) - 1) * Number(pageSize);
    const list = all.slice(start, start + Number(pageSize)).map(({id, questionID, content, time}) => {
      const {questTypeID, content: questionContent} = placedQuestion(questionID).question;
      return {id, questionId: questionID, questionType: typeNames[questTypeID] ?? '', questionContent, content, time};
    });
    // The count covers all notes of the subject, not just this page, so that the client can work
    // out the number of pages.
    return {count: all.length, quesitonNoteList: withPictures(list, asked)};
  },
  // The older paths answer with a plain text.
  'POST /knew/home/practice/send_note'(asked) {
    const {notes} = ownNotebook(asked);
    // A deleted note's id never comes again.
    const id = 1 + Math.max(Date.now(), ...notes.map((note) => note.id));
    notes.push({id, questionID: placedQuestion(asked.body.question_id).question.id, content: asked.body.content, time: timeText()});
    return new Response('ok');
  },
  'POST /knew/home/practice/del_note'(asked) {
    // Holds the notebook and not its notes, because the next step puts a new array in their place.
    const own = ownNotebook(asked);
    own.notes = own.notes.filter(({id}) => id !== Number(asked.body.id));
    return new Response('ok');
  },
  'POST /knew/home/practice/save_report_err.html'({state, body}) {
    state.bank.reports.push(body);
    return new Response('ok');
  },
};
