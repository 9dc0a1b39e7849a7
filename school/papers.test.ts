/*
 * Takes papers, the daily practice and chapter practice through the app's own services against a
 * fresh school for each test. The tests follow a paper from opening over snapshots to handing in,
 * and then compare report, mistakes, records and statistics with one another. Expected numbers
 * come from sampleSheet, which answers each n-th question wrong, so they change with the sheet's
 * arguments. Requests that need another device or a rendered page go directly to school.fetch.
 */
import {examTempApi} from '../src/services/examTempApi';
import {questionDayApi} from '../src/services/questionDayApi';
import type {ExamPaper, ExamSubmitRecord} from '../src/services/questionRecords';
import {tikuApi} from '../src/services/tikuApi';
import {signInAs, useSchool} from '../src/testing/school';
import {questionsOn} from './bank/attempts';
import {papers, questions} from './bank/catalog';
import {dailyPaper, dailyPaperID} from './bank/daily';
import {sampleSheet} from './data/history';
import {PAPER, SUBJECT} from './data/ids';

const paper = papers.get(PAPER.mock)!;
const subjectID = SUBJECT.accounting;
/** The app doesn't send back what is right. */
const withoutKey = (sheet: ExamSubmitRecord): ExamSubmitRecord =>
  JSON.parse(JSON.stringify(sheet, (field, value: unknown) => (field === 'isTrue' ? undefined : value))) as ExamSubmitRecord;

test('A paper that was left goes on where it stood; a second device takes it over', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const heard: string[] = [];
  const examTempID = (await tikuApi.mockExamInfo({id: paper.id})).examTempInfo!.id!;
  // The watcher takes the place of an open connection and notes what it is sent. Its key joins the
  // student and the device of the newest attempt, so the paper has to be opened first.
  school.state.bank.watchers.set(`1001 ${school.state.bank.attempts.at(-1)!.device}`, new Set([(message) => heard.push(message)]));
  const second = questionsOn(paper)[1]!;
  const snapshot = {questionID: second.id, examTempID, answer: '[{"id":1,"checked":1}]', isCorrect: 0, remainTime: 5000} as const;
  // A renewed sign-in makes no other device.
  school.state.tokens.renewed = '1001';
  localStorage.setItem('X-TOKEN', 'renewed');
  await examTempApi.addExamTempRecord(snapshot);
  expect(heard).toEqual([]);

  // The token is the same and only the uuid differs, so the takeover below can come from nothing
  // but the device.
  const tablet = {'x-token': 'renewed', 'app-info': '{"uuid":"tablet"}'};
  const answer = await school.fetch(new Request(`http://localhost/api/v1/examMock/${paper.id}/info`, {headers: tablet}));
  const {result: reopened} = (await answer.json()) as {result: ExamPaper};
  // Positions count from 0: the snapshot was for the second question, so the paper goes on at 1
  // with the 5000 that were left.
  expect(reopened.examTempInfo).toEqual({id: examTempID, remainTime: 5000, lastPosition: 1});
  expect(reopened.part[0]?.question.map(({userAnswer}) => userAnswer).slice(0, 3)).toEqual(['', snapshot.answer, '']);
  expect(heard).toEqual(['{"op":"show_exam_device_changed_popup"}']);

  // The first device has lost the paper to the tablet, so the same snapshot that was accepted
  // before is now refused.
  await expect(examTempApi.addExamTempRecord(snapshot)).rejects.toMatchObject({code: 10001});
});

test('A paper handed in gives a report, its mistakes and a record, and leaves the chapters as they were', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  // Mistakes that are already in the student's book would mix with those of this paper, and the
  // comparison of ids below needs the paper's alone.
  await tikuApi.cleanErrorQuestion({subjectID});
  const before = await tikuApi.getSubjectStatistic({subjectID});
  await tikuApi.mockExamInfo({id: paper.id});

  // The sheet has each third question wrong and an answer time of 600. It goes without its key, so
  // the school has to mark the choices itself.
  const sheet = withoutKey(sampleSheet(paper, 3, 600));
  const recordID = (await tikuApi.addExamMockRecord({id: paper.id, ...sheet}))!;
  const {recordInfo, wrongSectionList} = await tikuApi.getExamMockSummary({id: paper.id, recordID});
  // Every third of 20 questions is wrong; the entry earns nothing, but is not marked.
  const mistakes = questionsOn(paper).filter(({questTypeID}, index) => (index + 1) % 3 === 0 && questTypeID !== 3 && questTypeID !== 8);
  // Of 20 questions, numbers 3, 6, 9, 12, 15 and 18 are wrong, which leaves 14 right. Types 3 and
  // 8 are not among the mistakes, so wrongQuestion may be less than 6.
  expect(recordInfo).toMatchObject({countQuestion: 20, wrongQuestion: mistakes.length, rightQuestion: 14, score: sheet.result.userScore});
  expect(wrongSectionList.reduce((sum, {questionCount}) => sum + questionCount, 0)).toBe(mistakes.length);

  // The lists may come in different orders; sorting the ids compares only what is in them.
  const ids = (list: {id: number}[]) => list.map(({id}) => id).toSorted();
  expect(ids(await tikuApi.getRecordErrors({examId: paper.id, recordId: recordID, type: 1}))).toEqual(ids(mistakes));
  expect(ids(await tikuApi.getErrorQuestion({subjectID}))).toEqual(ids(mistakes));
  expect((await tikuApi.getExamMockRecords({id: paper.id})).list).toMatchObject([{id: recordID, score: sheet.result.userScore, answerTime: 600, answeredQuestion: 20}]);

  const after = await tikuApi.getSubjectStatistic({subjectID});
  // The count of done questions belongs to the chapters. A paper raises only its own practiceNum
  // and lastScore.
  expect(after.doneQuestion).toBe(before.doneQuestion);
  expect(after.examMockInfo).toMatchObject({practiceNum: before.examMockInfo.practiceNum + 1, lastScore: sheet.result.userScore});
  expect(after.practiceExamRecord?.practiceID).toBe(paper.id);
  // Handing in has ended the attempt, so opening the paper again starts with the full time.
  expect((await tikuApi.mockExamInfo({id: paper.id})).examTempInfo?.remainTime).toBe(paper.timer);

  const headers = {'x-token': 'token-1001'};
  const card = await school.fetch(new Request(`http://localhost/tiku/v2/wap/exam/${paper.id}/paper?snapshotID=${recordID}&active=1`, {headers}));
  // The first group holds the chosen letters, the second the right ones. Questions without such
  // letters don't match, so the number of pairs must equal that of the questions with a key.
  const letters = [...(await card.text()).matchAll(/<span>([A-E-]+)<\/span><span class="blue">正确答案 ([A-E]+)</g)].map(([, chosen, right]) => [chosen, right]);
  const ofChoices = questionsOn(paper).filter(({answers = []}) => answers.some(({isTrue}) => isTrue !== undefined));
  // The index is counted after the filter. It agrees with the count over the whole paper only as
  // long as the questions without a key come after the choices.
  expect(letters.map(([chosen, right]) => chosen === right)).toEqual(ofChoices.map((_, index) => (index + 1) % 3 !== 0));
});

test.each([PAPER.past, PAPER.mockExam])('Who pauses paper %s goes on with it, beside its own score', async (id) => {
  signInAs(useSchool(), '1001');
  await tikuApi.mockExamInfo({id});
  const {practiceExamRecord, examMockInfo} = await tikuApi.getSubjectStatistic({subjectID});
  // The newest record comes first in the list. Opening a paper without handing it in must leave
  // that record's score as the last one, though the paper is now the one to go on with.
  const {list: [newest] = []} = await tikuApi.getExamMockRecords({id});
  expect([practiceExamRecord?.practiceID, examMockInfo.lastScore]).toEqual([id, newest?.score]);
});

test('The daily practice has ten questions, and counts as done for its own day and subject', async () => {
  signInAs(useSchool(), '1002');
  const [day, otherDay] = ['2026-05-06', '2026-05-07'];
  const daily = await questionDayApi.getPracticeInfo({examId: subjectID, day});
  expect(daily.part.flatMap(({question}) => question)).toHaveLength(10);

  // With each fifth of ten questions wrong, two are wrong and eight right, hence the 80% below.
  const sheet = sampleSheet(dailyPaper(dailyPaperID(subjectID, day)), 5, 90);
  await questionDayApi.practiceCommit({id: 1, ...sheet, examInfo: daily.examInfo, subjectId: subjectID, descJson: '[]'});
  const status = (date: string, subjectId: number) => questionDayApi.isAddRecord({examId: 1, day: date, subjectId});
  expect(await status(day, subjectID)).toMatchObject({isFinish: 1, isAdd: true, rightRate: '80%', totalDays: 1});
  // isFinish belongs to one day and one subject, while totalDays counts the student's days and
  // stays 1 whichever is asked for.
  expect(await status(otherDay, subjectID)).toMatchObject({isFinish: 0, isAdd: false, totalDays: 1});
  expect(await status(day, SUBJECT.law)).toMatchObject({isFinish: 0, totalDays: 1});
});

test('Practice moves a chapter on; clearing takes it back; a subject that is not bought only shows its free questions', async () => {
  signInAs(useSchool(), '1003');
  // A chapter's id is its subject's id times 100 plus its number, here the first.
  const chapterID = subjectID * 100 + 1;
  // Two chapters are read so that the second shows that practice in the first leaves it alone.
  const finished = async () => (await tikuApi.chapterList({subjectID})).map(({finishQuestion}) => finishQuestion).slice(0, 2);
  const [first] = await tikuApi.chapterQuestions({chapterID, questionTypeID: -1, mode: -1, version: 2});
  // Each option is checked exactly when it is right, so the answer bears out the correct: true
  // sent with it. It is kept as text and has to come back letter for letter.
  const answer = JSON.stringify(first?.answers?.map(({id, isTrue}) => ({id, checked: isTrue})));
  await tikuApi.questionRecord({questionID: first!.id, subjectID, answer, correct: true, questionMode: -1});

  expect(await finished()).toEqual([1, 0]);
  expect(await tikuApi.getQuestionAnswerRecord({questionId: first!.id})).toBe(answer);
  expect((await tikuApi.chapterQuestions({chapterID, questionTypeID: -1, mode: -1}))[0]).toMatchObject({isDone: 1, isCorrect: 1});
  expect((await tikuApi.getSubjectStatistic({subjectID})).practiceChapterRecord?.practiceID).toBe(chapterID);
  await tikuApi.cleanChapterRecord({chapterID, type: 1});
  expect(await finished()).toEqual([0, 0]);

  const closed = SUBJECT.economicLaw;
  expect(await tikuApi.checkSubjectAccess({subjectID: closed})).toBe(0);
  // A closed subject refuses its chapters, yet still gives out its free questions, which must all
  // be its own.
  await expect(tikuApi.chapterQuestions({chapterID: closed * 100 + 1, mode: -1})).rejects.toMatchObject({code: 41002});
  expect((await tikuApi.freeQuestion({subjectID: closed})).every(({id}) => questions.get(id)?.subjectID === closed)).toBe(true);
});
