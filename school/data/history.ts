import type {ExamSubmitRecord, Question} from '../../src/services/questionRecords.ts';
import type {ContinueLearningRecord} from '../../src/services/studyRecordApi.ts';
import {learnFrom, questionsOn, totalScore} from '../bank/attempts.ts';
import {chapters, papers, type Paper} from '../bank/catalog.ts';
import {dailyPaper, dailyPaperID} from '../bank/daily.ts';
import {sampleAnswer, type Given, type GivenParts} from '../bank/judge.ts';
import {emptyNotebook, keepAnswer} from '../bank/notebook.ts';
import {chapterPractice, paperPractice} from '../bank/practices.ts';
import type {BankState} from '../bank/state.ts';
import {timeText} from '../clock.ts';
import type {Watched} from '../study/progress.ts';
import {COURSE, PAPER, SUBJECT} from './ids.ts';

const withAnswer = (question: Question, given: Given | GivenParts): Question => ({
  ...question,
  answers: question.subQuests ? [] : (given as Given).map((each, index) => ({...question.answers?.[index], ...each}) as never),
  subQuests: question.subQuests?.map((part, index) => withAnswer(part, (given as GivenParts)[index]?.answer ?? [])),
});

/** A paper as the app hands it in, with every `slip`th question wrong. */
export function sampleSheet(paper: Paper, slip: number, answerTime: number): ExamSubmitRecord {
  let place = 0;
  const part = paper.parts.map(({partInfo, question: questions}) => {
    const question = questions.map((each): Question => {
      const isRight = ++place % slip !== 0;
      const given = sampleAnswer(each, isRight);
      const marks = {isDone: 1, isCorrect: isRight ? 1 : 0, userScore: isRight ? (each.score ?? 0) : 0} as const;
      return {...withAnswer(each, given), ...marks, userAnswer: JSON.stringify(given)};
    });
    const sum = (value: (question: Question) => number) => question.reduce((total, each) => total + value(each), 0);
    const state = {
      totalScore: sum(({score = 0}) => score),
      userScore: sum(({userScore = 0}) => userScore),
      yesNum: sum(({isCorrect}) => Number(isCorrect)),
      doneNum: question.length,
    };
    return {partInfo, question, state};
  });
  const sum = (field: 'userScore' | 'yesNum' | 'doneNum') => part.reduce((total, {state}) => total + state[field], 0);
  const total = totalScore(paper);
  const tally = {doneNum: sum('doneNum'), userScore: sum('userScore'), yesNum: sum('yesNum')};
  return {
    part,
    examInfo: {examID: paper.id, totalScore: total},
    result: {...tally, questNum: questionsOn(paper).length, totalScore: total},
    state: {answerTime, curIdx: place - 1, isEnd: 1, isShowAnswer: 1, isSubmit: 1, time: Math.max(0, paper.timer - answerTime)},
  };
}

/** Student 1001 has practised for two weeks: by the same steps as in the app, so that every figure follows. */
export function sampleHistory(bank: BankState): void {
  const uid = '1001';
  const notebook = emptyNotebook();
  bank.notebooks[uid] = notebook;

  const practise = (chapterID: number, slip: number, count = Infinity) => {
    const chapter = chapters.find(({id}) => id === chapterID)!;
    notebook.opening += 1;
    notebook.practices.push(chapterPractice(chapter));
    chapter.sections
      .flatMap(({questions}) => questions)
      .slice(0, count)
      .forEach(({question}, index) => keepAnswer(notebook, question, sampleAnswer(question, (index + 1) % slip !== 0)));
  };
  const handIn = (paper: Paper, slip: number, answerTime: number, daysAgo: number) => {
    const sheet = sampleSheet(paper, slip, answerTime);
    const handedIn = {id: bank.handedIn.length + 1, uid, paperID: paper.id, createdAt: timeText(daysAgo), sheet};
    bank.handedIn.push(handedIn);
    learnFrom(notebook, handedIn);
    if (paper.examType > 0) notebook.practices.push(paperPractice(paper, true));
  };
  const paper = (id: number) => papers.get(id)!;

  practise(SUBJECT.law * 100 + 1, 2);
  practise(SUBJECT.intermediateAccounting * 100 + 1, 3);
  practise(SUBJECT.finance * 100 + 1, 3);
  handIn(paper(PAPER.mockExam), 3, 3120, 12);
  handIn(paper(PAPER.homework), 5, 840, 9);
  handIn(paper(PAPER.past), 4, 4020, 6);
  handIn(paper(PAPER.mockExam), 6, 2760, 3);
  for (const daysAgo of [4, 3, 1]) handIn(dailyPaper(dailyPaperID(SUBJECT.accounting, timeText(daysAgo))), 5, 420, daysAgo);
  practise(SUBJECT.accounting * 100 + 1, 4);
  practise(SUBJECT.accounting * 100 + 2, 5);
  practise(SUBJECT.accounting * 100 + 3, 3, 5);

  const question = (number: number) => SUBJECT.accounting * 1000 + number;
  for (const number of [1, 4, 14, 17, 20]) notebook.favourites.add(question(number));
  notebook.notes = [
    {id: 1, questionID: question(4), content: '谨慎性：资产收益不高估，负债费用不低估。保修、减值都算。', time: timeText(8)},
    {id: 2, questionID: question(14), content: '坏账准备先问“应该有多少”，再问“已经有多少”。', time: timeText(5)},
    {id: 3, questionID: question(17), content: '先进先出求结存，从最后一批往前数。', time: timeText(2)},
  ];
}

/** What the student would continue with: the chapter that is half done. */
export function sampleRecords(): {uid: string; record: ContinueLearningRecord}[] {
  const subjectID = SUBJECT.accounting;
  const id = subjectID * 100 + 3;
  const jumpParameters = JSON.stringify({id, subjectID, questType: -1, practiceMode: -1, chapterType: 1});
  return [{uid: '1001', record: {resourceID: id, jumpParameters, studyType: 3, isComplete: false}}];
}

/** Student 1001 has watched these many lessons of each course, one a day, and the last one in part. */
const watchedLessons: [courseID: number, count: number][] = [
  [COURSE.accounting2025, 16],
  [COURSE.intermediate, 2],
  [COURSE.finance, 1],
  [COURSE.law, 3],
  [COURSE.lawLive, 2],
  [COURSE.accountingLive, 4],
  [COURSE.accounting, 7],
];
export const sampleWatched = (): Watched[] =>
  watchedLessons.flatMap(([courseID, count], place) =>
    Array.from({length: count}, (_, index): Watched => {
      const isLast = index === count - 1;
      const daysAgo = watchedLessons.length - 1 - place + count - 1 - index;
      return {uid: '1001', lessonID: courseID * 100 + index + 1, progress: isLast && count < 16 ? 40 : 100, time: timeText(daysAgo)};
    }),
  );
