/*
 * Plays the past of student 1001 through the question bank's own functions, so that notebook and
 * papers agree. `practise` answers chapters and `handIn` delivers papers, both writing to one
 * notebook that is put into the bank first. The watched lessons and the chapter to continue with
 * are built apart from it, from numbers alone.
 */
import type {ExamSubmitRecord} from '../../src/services/questionRecords.ts';
import type {ContinueLearningRecord} from '../../src/services/studyRecordApi.ts';
import {learnFrom, sheetOf} from '../bank/attempts.ts';
import {chapters, papers, type Paper} from '../bank/catalog.ts';
import {dailyPaper, dailyPaperID} from '../bank/daily.ts';
import {sampleAnswer} from '../bank/judge.ts';
import {emptyNotebook, keepAnswer} from '../bank/notebook.ts';
import {chapterPractice, paperPractice} from '../bank/practices.ts';
import type {BankState} from '../bank/state.ts';
import {timeText} from '../clock.ts';
import type {Watched} from '../study/progress.ts';
import {COURSE, PAPER, SUBJECT} from './ids.ts';

/** A paper as the app hands it in, with every `slip`th question wrong. */
export const sampleSheet = (paper: Paper, slip: number, answerTime: number): ExamSubmitRecord =>
  sheetOf(paper, answerTime, (question, place) => {
    // With slip 3, places 3, 6 and 9 are wrong; slip 1 would make all of them wrong.
    const isRight = place % slip !== 0;
    return {given: sampleAnswer(question, isRight), isRight};
  });

/** Student 1001 has practised for two weeks: by the same steps as in the app, so that every figure follows. */
export function sampleHistory(bank: BankState): void {
  const uid = '1001';
  // New on each call, while `handedIn` is only appended to, so a second run on the same bank would
  // double the papers.
  const notebook = emptyNotebook();
  bank.notebooks[uid] = notebook;

  // `count` limits the answers over the whole chapter, not per section. Counting from 1 keeps the
  // first answer right: slip 3 and count 5 give five answers with the third one wrong.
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
  // The same day chooses the paper and dates it. These follow the mock exam of 3 days ago, so a
  // higher paper number does not mean a later day.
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
  // 923903, the chapter that `sampleHistory` stops after five answers; `PAPER.mockPractice` has
  // the same number.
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
      // The last lessons fall on successive days down the list: the first course ends 6 days ago,
      // the last one today, with its seven lessons on days 6 to 0. The order of the rows therefore
      // decides what was watched latest.
      const daysAgo = watchedLessons.length - 1 - place + count - 1 - index;
      // The last lesson stops at 40, except in a course with 16 or more: the 16 of 2025 are all
      // complete.
      return {uid: '1001', lessonID: courseID * 100 + index + 1, progress: isLast && count < 16 ? 40 : 100, time: timeText(daysAgo)};
    }),
  );
