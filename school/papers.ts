/*
 * Takes a paper through its life: it is listed, opened as an exam or for practice, answered piece
 * by piece, handed in and looked back at. beginExam puts a running attempt into bank.attempts,
 * addExamTempRecord writes into it, and handIn drops it and appends a record to bank.handedIn.
 * Lists, cards and summaries are worked out from those records at each request. Mock papers and
 * homework share the same handlers under two addresses.
 */
import type {ExamPaper, ExamRecordDetail, ExamSubmitRecord, Question} from '../src/services/questionRecords.ts';
import type {UntestedPlacementExam} from '../src/services/studyPlanExamApi.ts';
import type {
  AnswerRecordItem,
  HomeworkListItem,
  PaperListItem,
  PaperSnapshotItem,
  PaperSubjectNode,
  RecordSummary,
  SimplePaperInfo,
} from '../src/services/tikuRecords.ts';
import {needsAccess, ownNotebook, paperOf} from './bank/asked.ts';
import {examForm, learnFrom, mistakesIn, questionsOn, summary, totalScore, type Attempt, type HandedIn} from './bank/attempts.ts';
import {chapters, exams, papers, questions, subjects, type Paper} from './bank/catalog.ts';
import {dailyPaper, isDaily} from './bank/daily.ts';
import {clearAnswers} from './bank/notebook.ts';
import {paperItem} from './bank/papers.ts';
import {paperPractice} from './bank/practices.ts';
import {timeText} from './clock.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {open, placedQuestion, withPictures} from './questions.ts';
import {accessTo} from './study/owned.ts';

/**
 * The first two are values of a paper's examType; the third is the code sent with a refusal when
 * the attempt has moved to another device.
 */
const PLACEMENT = 6;
const HOMEWORK = 7;
const OTHER_DEVICE = 10001;

/**
 * The id alone tells a daily paper from the others, so code that may meet both kinds, such as
 * card, has to look papers up here and not with paperOf.
 */
export const anyPaper = (id: number) => (isDaily(id) ? dailyPaper(id) : paperOf(id));

/** The student's handed-in papers, the newest first. */
export const ownRecords = ({state, student}: Asked): HandedIn[] =>
  state.bank.handedIn.filter(({uid}) => uid === student?.info.uid).toReversed();
/**
 * Searches the student's own records alone, so the id of somebody else's record ends in the same
 * 404 as one that does not exist.
 */
const recordOf = (asked: Asked): HandedIn =>
  ownRecords(asked).find(({id}) => id === Number(asked.path.recordID)) ?? refuse(404, '答题记录不存在');

/** Opens a paper as an exam, where it was left. Another device that has it open is told. */
export function beginExam(asked: Asked, paper: Paper): ExamPaper {
  const {bank} = asked.state;
  const {uid} = signedIn(asked).info;
  // A student has at most one running attempt per paper. A second call finds it with its answers,
  // time and place instead of starting again.
  const begun = bank.attempts.find((attempt) => attempt.uid === uid && attempt.paperID === paper.id);
  // With 2 attempts running and 3 papers handed in, the new id is 6. Handing that attempt in moves
  // it from one list to the other, so the sum stays 6 and the next attempt gets 7.
  const attempt: Attempt = begun ?? {
    // Also of those that have been handed in since: an answer that comes late belongs to none but its own.
    id: 1 + bank.attempts.length + bank.handedIn.length,
    uid,
    paperID: paper.id,
    remainTime: paper.timer,
    lastPosition: 0,
    answers: new Map(),
    device: asked.device,
  };
  if (!begun) bank.attempts.push(attempt);
  // A new attempt carries the asking device already, so this concerns resumed ones. The message
  // goes out before device is overwritten, because the watchers are found by the uid and the old
  // device.
  if (attempt.device !== asked.device) {
    bank.watchers.get(`${uid} ${attempt.device}`)?.forEach((tell) => tell(JSON.stringify({op: 'show_exam_device_changed_popup'})));
    attempt.device = asked.device;
  }
  return withPictures(examForm(paper, attempt), asked);
}

/** Takes a paper in and answers the record's id. */
export function handIn(asked: Asked, paper: Paper): number {
  const {bank} = asked.state;
  const {uid} = signedIn(asked).info;
  const sheet = asked.body as ExamSubmitRecord;
  // The id is the length of the list plus one, so a record must not be removed from handedIn, or
  // an id would be given twice. Appending at the end is also what lets ownRecords put the newest
  // first by reversing.
  const handedIn = {id: bank.handedIn.length + 1, uid, paperID: paper.id, createdAt: timeText(), sheet};
  bank.handedIn.push(handedIn);
  // Found by student and paper, whatever the device. The next beginExam then starts with the full
  // time and no answers.
  bank.attempts = bank.attempts.filter((attempt) => attempt.uid !== uid || attempt.paperID !== paper.id);
  learnFrom(ownNotebook(asked), handedIn);
  // A paper with an examType of 0 or less goes into learnFrom like the others but leaves no entry
  // among the practices.
  if (paper.examType > 0) ownNotebook(asked).practices.push(paperPractice(paper, true));
  return handedIn.id;
}

export const recordDetail = (asked: Asked, paper: Paper, {sheet}: HandedIn): ExamRecordDetail =>
  withPictures({exam: examForm(paper), record: {part: sheet.part, result: sheet.result, state: sheet.state}}, asked);

function examInfo(asked: Asked): ExamPaper {
  const paper = paperOf(asked.path.id);
  // Stands before the notebook is touched, so that a refusal here leaves no practice behind.
  needsAccess(asked, paper.subjectID);
  ownNotebook(asked).practices.push(paperPractice(paper, true));
  return beginExam(asked, paper);
}

function practiceInfo(asked: Asked): Question[] {
  const paper = paperOf(asked.path.id);
  needsAccess(asked, paper.subjectID);
  const own = ownNotebook(asked);
  // The mark stays until clearQuestionRecord takes it away. The set holds an id once, while
  // practices gets an entry at each opening.
  own.practisedPapers.add(paper.id);
  own.practices.push(paperPractice(paper, false));
  return open(asked, questionsOn(paper).map(({id}) => placedQuestion(id)));
}

function simpleInfo({state, path}: Asked): SimplePaperInfo {
  const paper = paperOf(path.id);
  const students = new Set(state.bank.handedIn.filter(({paperID}) => paperID === paper.id).map(({uid}) => uid));
  // Paper 200, handed in by two students, gives 300 + 6 + 2 = 308, as 200 % 97 is 6. A student who
  // hands it in twice counts once.
  return {
    name: paper.name,
    totalScore: totalScore(paper),
    totalQuestion: questionsOn(paper).length,
    timer: paper.timer,
    hitUserNum: 300 + (paper.id % 97) + students.size,
  };
}

const records = (asked: Asked): {list: AnswerRecordItem[]} => ({
  list: ownRecords(asked)
    .filter(({paperID}) => paperID === Number(asked.path.id))
    .map(({id, createdAt, sheet: {result, state}}) => {
      return {id, createdAt, score: result.userScore, answerTime: state.answerTime, answeredQuestion: result.doneNum};
    }),
});
const record = (asked: Asked): ExamRecordDetail => recordDetail(asked, paperOf(asked.path.id), recordOf(asked));
const recordSummary = (asked: Asked): RecordSummary => summary(paperOf(asked.path.id), recordOf(asked));
const submission = (asked: Asked): number => handIn(asked, paperOf(asked.path.id));

/** The subjects of the newest edition that the student has bought. */
function thisYears(asked: Asked): number[] {
  // The newest year is taken over all subjects before access is looked at, so a student who has
  // bought older editions alone gets an empty list.
  const year = Math.max(...subjects.map((subject) => Number(subject.year)));
  return subjects.filter((subject) => subject.year === year && accessTo(asked, subject.id)).map(({id}) => id);
}

/** One half of a list: the papers that are done, or the others. */
function half(asked: Asked, subjectIDs: number[], type: number): PaperListItem[] {
  signedIn(asked);
  // paperItem works out hasDone for the student, so the last filter has to follow the mapping.
  // Without hasDone in the query the number is NaN, which equals nothing, and the list is empty.
  return [...papers.values()]
    .filter(({subjectID, examType}) => subjectIDs.includes(subjectID) && examType === type)
    .map((paper) => paperItem(asked, paper))
    .filter(({hasDone}) => hasDone === Number(asked.query.hasDone));
}

const homework = (asked: Asked, subjectIDs: number[]): {list: HomeworkListItem[]} => ({
  list: half(asked, subjectIDs, HOMEWORK).map((item) => {
    const {createdAt = '', orderID = 0} = paperOf(item.id);
    return {...item, createdAt, orderID};
  }),
});

/** An answer card: one handed-in paper with its mistakes by chapter. */
function card(handedIn: HandedIn): PaperSnapshotItem {
  const {name, subjectID} = anyPaper(handedIn.paperID);
  // One entry per mistake, repeats included, since the repeats are what is counted. Mistakes in
  // chapters 3, 3 and 5 give rows with 2 and 1 and a maxErrQuesNum of 2; without mistakes there
  // are no rows and the 0 in Math.max stands.
  const places = mistakesIn(handedIn).map((id) => questions.get(id)?.chapterID);
  const chapterList = chapters
    .filter(({id}) => places.includes(id))
    .map((chapter) => ({name: chapter.name, errorQuestionNum: places.filter((id) => id === chapter.id).length}));
  return {
    name,
    subjectID,
    score: handedIn.sheet.result.userScore,
    createdAt: handedIn.createdAt,
    chapterList,
    maxErrQuesNum: Math.max(0, ...chapterList.map(({errorQuestionNum}) => errorQuestionNum)),
    snapshotID: handedIn.id,
    examMockID: handedIn.paperID,
  };
}

/** Mock papers, past papers and homework: sat against the clock, practised, and looked back at. */
export const paperEndpoints: Endpoints = {
  'GET /api/v1/subjects/:subjectID/examMocks': (asked): {examMockList: PaperListItem[]} => ({
    examMockList: half(asked, [Number(asked.path.subjectID)], Number(asked.query.examType)),
  }),
  'GET /api/v1/subjects/:subjectID/homeWorks': (asked) => homework(asked, [Number(asked.path.subjectID)]),
  /** A class has homework in all subjects that its student has bought. */
  'GET /api/v1/classwork/:id': (asked) => homework(asked, thisYears(asked)),
  'POST /api/v1/examMock/clearQuestionRecord'(asked): {res: boolean} {
    const own = ownNotebook(asked);
    for (const id of asked.body.exam_ids) {
      clearAnswers(own, questionsOn(paperOf(id)).map((question) => question.id));
      // The set holds numbers, and a delete with the id as text would miss without an error.
      own.practisedPapers.delete(Number(id));
    }
    return {res: true};
  },

  'GET /api/v1/examMock/:id/info': examInfo,
  'GET /api/v1/homework/:id/info': examInfo,
  'GET /api/v1/examMock/:id/practiceInfo': practiceInfo,
  'GET /api/v1/homework/:id/practiceInfo': practiceInfo,
  'GET /api/v1/examMock/:id': simpleInfo,
  'GET /api/v1/homework/:id': simpleInfo,
  'GET /api/v1/examMock/:id/records': records,
  'GET /api/v1/homework/:id/records': records,
  'POST /api/v1/examMock/:id/record': submission,
  'POST /api/v1/homework/:id/record': submission,
  'GET /api/v1/examMock/:id/record/:recordID': record,
  'GET /api/v1/homework/:id/record/:recordID': record,
  'GET /api/v1/examMock/:id/record/:recordID/summary': recordSummary,
  'GET /api/v1/homework/:id/record/:recordID/summary': recordSummary,
  'GET /api/v1/examMock/:id/record/:recordID/errors/:type': (asked): Question[] =>
    open(asked, mistakesIn(recordOf(asked)).map(placedQuestion), true),

  /** Keeps one answer of a running paper. */
  'POST /api/v1/question/addExamTempRecord'(asked) {
    const {questionID, examTempID, answer, remainTime} = asked.body;
    const {uid} = signedIn(asked).info;
    const attempt = asked.state.bank.attempts.find(({id}) => id === examTempID) ?? refuse(404, '答题已结束');
    // beginExam gives the attempt to the device that opened it last, and that one alone may write.
    // Both checks come before the first change.
    if (attempt.uid !== uid || attempt.device !== asked.device) refuse(OTHER_DEVICE, '该试卷已在其它设备上打开');
    // An empty answer takes the earlier one back, so the map holds no entry for a question left
    // blank.
    if (answer) attempt.answers.set(questionID, answer);
    else attempt.answers.delete(questionID);
    attempt.remainTime = remainTime;
    // Counts from 0. A question that is not on the paper gives -1, which becomes the first place.
    const place = questionsOn(anyPaper(attempt.paperID)).findIndex(({id}) => id === questionID);
    attempt.lastPosition = Math.max(0, place);
  },

  /** The first placement paper of this year's subjects that the student has not taken. */
  'GET /api/v1/edu/studyPlan/getUnTestedPlacementExamMock'(asked): UntestedPlacementExam {
    const taken = ownRecords(asked).map(({paperID}) => paperID);
    // Goes through the papers in the order of their map. A handed-in paper counts as taken, while
    // one that is merely running is still offered.
    const next = [...papers.values()].find(
      ({id, examType, subjectID}) => examType === PLACEMENT && thisYears(asked).includes(subjectID) && !taken.includes(id),
    );
    return next ? {examMockID: next.id, subjectID: next.subjectID} : {};
  },
  'POST /api/v1/edu/studyPlan/skipEntranceExamination': () => undefined,

  'POST /api/v1/paper/list'(asked): {list: PaperSnapshotItem[]; count: number} {
    const {parentID, subjectID, page, pageSize} = asked.body;
    // -1 lifts a restriction: subjectID -1 with parentID 3 keeps all subjects of exam 3, and -1
    // for both keeps every subject.
    const wanted = subjects.filter(({id, parentID: examID}) => [-1, id].includes(subjectID) && [-1, examID].includes(parentID));
    const cards = ownRecords(asked)
      .filter(({paperID}) => !isDaily(paperID))
      .map(card)
      .filter((each) => wanted.some(({id}) => id === each.subjectID));
    // Pages count from 1, so page 2 with a pageSize of 10 is slice(10, 20). count is taken before
    // the cut.
    return {list: cards.slice((page - 1) * pageSize, page * pageSize), count: cards.length};
  },
  'GET /api/v1/paper/subject': (): PaperSubjectNode[] =>
    exams.map((exam) => {
      const all = subjects.filter(({parentID}) => parentID === exam.id);
      // The newest year is found for each exam by itself, unlike in thisYears, so an exam whose
      // editions lag behind still shows its subjects. One without subjects gets no children.
      const newest = Math.max(...all.map(({year}) => Number(year)));
      const children = all.filter(({year}) => year === newest).map(({id, name}) => ({id, name}));
      return {id: exam.id, name: exam.name, children};
    }),
};
