/*
 * Checks how answers are judged, named, turned into text, scored and laid back over a paper. The
 * builders `choice`, `written` and `group` make small questions from short strings, and the tests
 * pass them to the pure functions of the card, paper, question and scoring modules. The later
 * tests follow an answer the whole way: it is written as text or handed in without the school's
 * data, then put back by `flatten` or `mergeRecord`, and finally shown as a status. The tests
 * share no changing state, so their order does not matter.
 */
import {QuestionTypeEnum} from '../../../../services/questionEnums';
import type {ExamPart, Question, QuestionOption} from '../types';
import {answeredStatus, loadedStatus, resultMark} from './card';
import {flatten, mergeRecord} from './paper';
import {
  answerText,
  compareChoices,
  formatUserAnswersQuestion,
  getRightAnswer,
  getUserAnswer,
  getUserAnswerCorrect,
  questionIsCorrect,
  subQuestionIsCorrect,
  userAnswerOf,
  withAnalysis,
} from './questionUtils';
import {dailyTally, formatExamAnswerData, resultOf} from './scoring';

const {SingleChoice, MultiChoice, ShortAnswer, Judge, Comprehensive, Journalizing, Completion, Practical} = QuestionTypeEnum;

/** "AC|AB": six options, of which A and C are right; A and B are chosen. */
function choice(letters: string, more: Partial<Question> = {}): Question {
  // Without anything after the bar nothing is chosen and the question is not done. `isCorrect` is
  // worked out from the same options so that it fits them, and `more` comes last and can override
  // any of it.
  const [right = '', chosen = ''] = letters.split('|');
  const answers = [...'ABCDEF'].map((letter, index): QuestionOption => ({
    id: index + 1,
    content: `选项${letter}`,
    isTrue: right.includes(letter) ? 1 : 0,
    checked: chosen.includes(letter) ? 1 : 0,
  }));
  return {id: 1, questTypeID: MultiChoice, content: '', answers, isDone: chosen ? 1 : 0, isCorrect: compareChoices(answers).res, ...more};
}
/**
 * Each content makes one field, and all fields get the same value. Without contents the list of
 * answers is empty, which stands for a question with nothing to fill in.
 */
const written = (questTypeID: number, value?: string, ...contents: string[]): Question => ({
  id: 2,
  questTypeID,
  content: '',
  answers: contents.map((content, index) => ({id: index + 1, content, value})),
});
const group = (subQuests: Question[], more: Partial<Question> = {}): Question => ({id: 9, questTypeID: Comprehensive, content: '', subQuests, ...more});

// `corNum` counts the right options among the chosen ones. `isPart` needs at least one right
// choice, one still missing and no wrong one: "AC|A" has it, "AC|AB" loses it by B, though
// `corNum` is 1 in both.
test.each([
  ['AC|A', {res: false, isPart: true, corNum: 1}, 'wrong'],
  ['AC|AB', {res: false, isPart: false, corNum: 1}, 'wrong'],
  ['AC|ABC', {res: false, isPart: false, corNum: 2}, 'wrong'],
  ['AC|', {res: false, isPart: false, corNum: 0}, 'undo'],
  ['AC|AC', {res: true, isPart: false, corNum: 2}, 'right'],
  // The sixth option has no letter, but it counts.
  ['AF|A', {res: false, isPart: true, corNum: 1}, 'wrong'],
  ['AC|F', {res: false, isPart: false, corNum: 0}, 'wrong'],
])('%s is judged', (letters, expected, status) => {
  const question = choice(letters);
  expect(compareChoices(question.answers)).toEqual(expected);
  expect(getUserAnswerCorrect(question)).toBe(status);
});

test('answers are named by letters or by their text, and a fill-in is judged by its first blank', () => {
  // F is the sixth option and has no letter, so "AF" is named just "A".
  expect([getRightAnswer(choice('AF|BC')), getUserAnswer(choice('AF|BC'))]).toEqual(['A', 'BC']);
  const blanks = written(Completion, '100 ', '100', '200');
  expect([getRightAnswer(blanks), getUserAnswer(blanks)]).toEqual(['100200', '100 100 ']);
  // Both blanks hold "100 ". The first matches 100 once the space is ignored, and that is enough
  // here, although the second should be 200. The status below is still wrong: the question carries
  // no `isCorrect`, and the status does not follow from this judgement.
  expect(questionIsCorrect(blanks)).toBe(true);
  expect(getUserAnswerCorrect(blanks)).toBe('wrong');
});

test('an emptied text earns nothing, also where the reference answer is empty', () => {
  // Trimmed, the blank text would equal the empty reference answer, so a plain comparison would
  // call it right. Inside a group the callback says that every part is done, so the part cannot be
  // passed over as unanswered.
  const emptied = written(Journalizing, ' ', '');
  expect(questionIsCorrect(emptied)).toBe(false);
  expect(subQuestionIsCorrect(group([emptied]), () => true).isCorrect).toBe(false);
});

test('a journal entry is answered, and judged, by what stands in its rows', () => {
  const entry = '借,库存现金,100;贷,银行存款,100';
  const status = (value: string) => answeredStatus(written(Journalizing, value, entry), 'exam');
  // Rows are split by ";" and columns by ",". Separators alone are no answer, but a single word in
  // one column makes the entry done.
  expect([status(',,;,,'), status(',,;贷,,')]).toEqual(['undo', 'done']);
  // An empty extra row is left out of the judgement, while one that holds only the side counts as
  // a row too many.
  expect([`${entry};,,`, `${entry};贷,,`].map((value) => questionIsCorrect(written(Journalizing, value, entry)))).toEqual([true, false]);
});

test.each([
  ['its rows in another order', '贷,应交税费,39000;借,银行存款,339000;贷,主营业务收入,300000', true],
  ['amounts with their cents', '借,银行存款,339000.;贷,主营业务收入,300000.00;贷,应交税费,39000.0', true],
  ['another amount', '借,银行存款,339000;贷,主营业务收入,30000.00;贷,应交税费,39000', false],
  ['two amounts exchanged', '借,银行存款,339000;贷,主营业务收入,39000;贷,应交税费,300000', false],
  ['an amount that is none', '借,银行存款,339000;贷,主营业务收入,300.00.0;贷,应交税费,39000', false],
  ['another account', '借,库存现金,339000;贷,主营业务收入,300000;贷,应交税费,39000', false],
  ['debit and credit exchanged', '贷,银行存款,339000;借,主营业务收入,300000;借,应交税费,39000', false],
  ['a row missing', '借,银行存款,339000;贷,主营业务收入,300000;,,', false],
  ['a row twice', '借,银行存款,339000;贷,主营业务收入,300000;贷,应交税费,39000;贷,应交税费,39000', false],
])('a journal entry with %s', (_, value, isRight) => {
  // Amounts are compared as numbers, so "339000." and "39000.0" fit, and "300.00.0" fits nothing.
  // Each row needs a partner of its own: the doubled 39000 leaves one row over. Exchanging 300000
  // and 39000 still adds up to 339000, so a balanced entry alone is not enough.
  const question = written(Journalizing, value, '借,银行存款,339000;贷,主营业务收入,300000;贷,应交税费,39000');
  expect(questionIsCorrect(question)).toBe(isRight);
  expect(subQuestionIsCorrect(group([question]), () => true).isCorrect).toBe(isRight);
});

test('a part without a field leaves nothing to answer in a case', () => {
  // Only the choice can be answered, and it is. The other two parts have no field, and if they
  // counted as open the case could never go over to its analysis.
  expect(withAnalysis(group([choice('A|A'), written(ShortAnswer), {id: 3, questTypeID: Practical, content: ''}]))).toMatchObject({isAnalysisMode: true});
});

test('an answer travels as text and comes back by position', () => {
  const options = (chosen: string) => [...'ABCDEF'].map((letter, index) => ({id: index + 1, checked: chosen.includes(letter) ? 1 : 0}));
  // With nothing chosen `userAnswerOf` gives an empty text, but `answerText` still lists all six
  // options as unchecked. A question without answers becomes the JSON of an empty string.
  expect(userAnswerOf(choice('A|'))).toBe('');
  expect(JSON.parse(answerText(choice('A|')))).toEqual(options(''));
  expect(answerText(written(Practical))).toBe('""');

  const parent = group([choice('B|', {id: 11}), written(ShortAnswer, undefined, '参考'), {...written(Practical), id: 13}]);
  const answered = {...parent, subQuests: [choice('B|B', {id: 11}), ...parent.subQuests!.slice(1)]};
  const text = userAnswerOf(answered);
  // The practical part has no field and is left out. Parts of a case keep `isTrue` and `content`
  // in the text, unlike a choice on its own, and a value that was never set is written as an empty
  // one.
  expect(JSON.parse(text)).toEqual([
    {questionID: 11, answer: options('B').map((option) => ({...option, isTrue: option.id === 2 ? 1 : 0}))},
    {questionID: 2, answer: [{id: 1, value: '', content: '参考'}]},
  ]);
  // The same text with its ids as strings instead of numbers. Both forms must find their part
  // again.
  const keptByAnEarlierVersion = text.replace(/"(questionID|id)":(\d+)/g, '"$1":"$2"');
  for (const kept of [text, keptByAnEarlierVersion]) expect(getUserAnswerCorrect(formatUserAnswersQuestion(parent, kept).subQuests![0]!)).toBe('right');
  // No option has the id 77, yet A comes back as chosen: options are matched by their position,
  // not by id.
  expect(formatUserAnswersQuestion(choice('AC|'), '[{"id":77,"checked":1}]').answers).toEqual(choice('AC|A').answers);
});

const HALF = 8191;
const PAIR = 9239;
const PAIR_TOP = 9241;
// The subject decides what an incomplete choice earns. Three of four right options give 3 × 0.5 =
// 1.5, and a wrong option takes everything. In a group, three right parts without points of their
// own earn 2 each, so 6, not 7.5 from an even split of 10. Four would make 8 that way, but a group
// marked as right gets its full 10.
test.each([
  ['half a point for each', choice('ABCD|ABC', {score: 2}), HALF, 1.5],
  ['pairs only where two are right', choice('ABCD|ABC', {score: 2}), PAIR, 1.5],
  ['a point in a pair', choice('AB|A', {score: 2}), PAIR_TOP, 1],
  ['nothing in any other subject', choice('ABCD|ABC', {score: 2}), 1, 0],
  ['nothing beside a wrong option', choice('AB|AC', {score: 2}), PAIR, 0],
  ['all of it', choice('AB|AB', {score: 2}), 1, 2],
  ['a comprehensive question by its parts', group([choice('A|A'), choice('B|B'), choice('C|C'), choice('D|')], {score: 10}), PAIR, 6],
  ['a part by its own points', group([choice('A|A', {score: 4}), choice('B|')], {score: 10}), PAIR, 4],
  ['right as a whole', group([choice('A|A'), choice('B|B'), choice('C|C'), choice('D|D')], {score: 10, isCorrect: true}), PAIR, 10],
  ['a pair in a part', group([choice('AB|A'), choice('C|')], {score: 10}), PAIR, 1],
  ['no pair in a part', group([choice('AB|A'), choice('C|')], {score: 10}), PAIR_TOP, 0],
])('points: %s', (_, question, subjectID, points) => {
  expect(formatExamAnswerData([{partInfo: {id: 1, name: ''}, question: [question]}], subjectID)[0]!.state.userScore).toBe(points);
});

test('a paper is handed in without what the school knows', () => {
  const statistic = {userStatistic: {answerCount: 1, wrongCount: 0}};
  const question = [choice('A|A', {score: 2, content: '<p>题干</p>', describe: {content: '解析'}, statistic, userAnswer: '[]'}), group([choice('B|')], {score: 3})];
  const parts = formatExamAnswerData([{partInfo: {id: 2, name: '多选题'}, question}], 1);
  const [first, second] = parts[0]!.question;
  // The text, the explanation, the statistics and `isTrue` are gone, and the true `isCorrect` has
  // become 1. `toEqual` would fail on any further field that has a value.
  expect(first).toEqual({
    id: 1,
    questTypeID: MultiChoice,
    answers: [...'ABCDEF'].map((letter, index) => ({id: index + 1, checked: letter === 'A' ? 1 : 0})),
    isDone: 1,
    isCorrect: 1,
    score: 2,
    userScore: 2,
    userAnswer: '[]',
  });
  expect(second!.isDone).toBe(0);
  // Options within a part of a case keep their `isTrue`, unlike those of a plain choice.
  expect(second!.subQuests![0]!.answers![1]).toEqual({id: 2, isTrue: 1, checked: 0});
  // The total is 2 + 3 = 5, from the questions' own scores. The result below takes its total of
  // 100 from the argument instead, while the earned 2 points stay as they are.
  expect(parts[0]!.state).toEqual({totalScore: 5, userScore: 2, yesNum: 1, doneNum: 1});
  expect(resultOf(parts, 100)).toEqual({doneNum: 1, questNum: 2, totalScore: 100, userScore: 2, yesNum: 1});
});

test('a daily practice counts what was answered wrongly, not what was left out', () => {
  // One right, one wrong and one left open: the open one is found in neither number.
  const parts = formatExamAnswerData([{partInfo: {id: 2, name: '多选题'}, question: [choice('A|A'), choice('A|B'), choice('A|')]}], 1);
  expect(dailyTally(parts)).toEqual([{question_type: 2, right: 1, wrong: 1}]);
});

test('a reopened paper has the answers and the points that it was left with', () => {
  const subs = [choice('A|A', {id: 11}), choice('B|B', {id: 12})];
  // The school's own note of the part may be out of date, or missing.
  const saved = group(subs, {score: 10, userAnswer: userAnswerOf(group(subs)), partIndex: 3});
  // The kept text of the group still holds A and B, but its parts are blank and nothing says that
  // it is done. That makes `restoreAnswer` rebuild them.
  const fresh = {...saved, subQuests: [choice('A|', {id: 11}), choice('B|', {id: 12})]};
  const [reopened] = flatten([{partInfo: {id: 7, name: ''}, question: [fresh]}]);
  // The old `partIndex` of 3 gives way to 0, the part's position in the list that was passed in.
  expect(reopened).toMatchObject({isDone: 1, isCorrect: true, partIndex: 0, subQuests: [{isDone: 1}, {isDone: 1}]});
  // Some papers come with their answered questions marked as done.
  const [marked] = flatten([{partInfo: {id: 7, name: ''}, question: [{...choice('A|'), isDone: 1, userAnswer: userAnswerOf(choice('A|B'))}]}]);
  // Marked as done, but with no option checked: the mark alone does not stop the kept B from being
  // put back.
  expect(getUserAnswer(marked!)).toBe('B');
  // Text that cannot be parsed leaves the question as it came, instead of breaking the whole
  // paper.
  expect(flatten([{partInfo: {id: 7, name: ''}, question: [{...fresh, userAnswer: '{broken'}]}])[0]!.isDone).toBeUndefined();
});

/** What the school has, without the answers, and what was handed in, without the texts. */
const asked = (id: number) => choice('A|', {id, content: `题${id}`});
/**
 * Only ids and checked marks are filled in, so a text or `isTrue` that shows up after merging must
 * come from the school's paper. The cast allows for a missing id.
 */
const handedIn = (id: number | undefined, chosen: string) =>
  ({id, questTypeID: MultiChoice, isDone: 1, answers: choice(`A|${chosen}`).answers?.map((option) => ({id: option.id, checked: option.checked}))}) as Question;
const part = (name: string, ...question: Question[]): ExamPart => ({partInfo: {id: 1, name}, question});

// An answer is taken by position if its id fits or is missing, otherwise it is looked up by id in
// all parts. In the second row question 1 meets id 3 at its place and finds its A one further on.
// In the third row id 9 belongs to no question and is dropped, and question 1 stays empty.
test.each([
  ['unchanged', [handedIn(1, 'A'), handedIn(2, 'B')], [handedIn(3, 'C')], ['题1 A', '题2 B', '题3 C']],
  ['in another order and another part', [handedIn(3, 'C'), handedIn(1, 'A')], [handedIn(2, 'B')], ['题1 A', '题2 B', '题3 C']],
  ['with a question that has gone, and one that is new', [handedIn(9, 'D'), handedIn(2, 'B')], [handedIn(3, 'C')], ['题1 ', '题2 B', '题3 C']],
  ['without ids', [handedIn(undefined, 'A'), handedIn(undefined, 'B')], [handedIn(undefined, 'C')], ['题1 A', '题2 B', '题3 C']],
])('a record shows each answer under its own question: %s', (_, first, second, shown) => {
  const exam = {examInfo: {examID: 1, totalScore: 2}, part: [part('单选', asked(1), asked(2)), part('多选', asked(3))]};
  const merged = mergeRecord({exam, record: {part: [part('单选', ...first), part('多选', ...second)], result: {} as never, state: {} as never}});
  expect(merged.map(({partInfo}) => partInfo.name)).toEqual(['单选', '多选']);
  const questions = merged.flatMap(({question}) => question);
  expect(questions.map((question) => `${question.content} ${getUserAnswer(question)}`)).toEqual(shown);
  expect(questions.every(({answers}) => answers?.[0]?.isTrue === 1)).toBe(true);
});

test('a part of a comprehensive question keeps its answer when the parts are put in another order', () => {
  const exam = {examInfo: {examID: 1, totalScore: 2}, part: [part('综合', group([asked(1), asked(2)]))]};
  const record = {part: [part('综合', group([handedIn(2, 'B'), handedIn(1, 'A')]))], result: {} as never, state: {} as never};
  // The group matches as a whole, but its parts are swapped. Merging them by position would give B
  // and A, so they are matched by id once more within the group.
  expect(mergeRecord({exam, record})[0]!.question[0]!.subQuests!.map(getUserAnswer)).toEqual(['A', 'B']);
});

/**
 * Done but not right, as a text can be that nobody has judged. Most views must show it as done,
 * not as wrong.
 */
const done = {isDone: 1, isCorrect: 0} as const;
test.each([
  // question: a paper, a record, a loaded practice; then after an answer in a practice and in a paper
  ['a right choice', choice('AC|AC', {userAnswer: '[]'}), ['done', 'right', 'right', 'right', 'done']],
  ['half of a choice', choice('AC|A', {userAnswer: '[]'}), ['done', 'wrong', 'wrong', 'wrong', 'done']],
  ['a choice taken back', choice('AC|'), ['undo', 'undo', 'undo', 'undo', 'undo']],
  ['a text', {...written(ShortAnswer, '我的回答', '参考'), ...done, userAnswer: '[]'}, ['done', 'done', 'done', 'done', 'done']],
  ['a journal entry', {...written(Journalizing, '借,,;,,', ''), ...done, userAnswer: '[]'}, ['done', 'done', 'done', 'done', 'done']],
  ['a comprehensive question, its second part', group([choice('A|'), choice('B|B')], {...done, userAnswer: '[]'}), ['done', 'done', 'wrong', 'done', 'done']],
  ['a practical task', {...written(Practical), ...done}, ['undo', 'undo', 'wrong', 'undo', 'undo']],
])('the answer card shows %s', (_, question, expected) => {
  // The same question can look different in each view: half of a choice is only done in a paper,
  // but wrong in a record. The practical task is marked as done without having any answer, so it
  // shows as open everywhere but in a loaded practice, which goes by the mark.
  const shown = [loadedStatus(question, 'exam'), loadedStatus(question, 'record'), loadedStatus(question, 'practice')];
  expect([...shown, answeredStatus(question, 'practice'), answeredStatus(question, 'exam')]).toEqual(expected);
});

// Unlike the card, this line knows no open state: an unanswered judgement counts as wrong. A
// written answer stays normal even if it equals the reference, and so does a case with a written
// part, while a case made of choices needs every part right.
test.each([
  [choice('A|A', {questTypeID: SingleChoice}), 'right'],
  [choice('A|', {questTypeID: Judge}), 'wrong'],
  [written(ShortAnswer, '好', '好'), 'normal'],
  [group([choice('A|A'), choice('B|B')]), 'right'],
  [group([choice('A|A'), choice('B|')]), 'wrong'],
  [group([choice('A|'), written(Journalizing, '', '')]), 'normal'],
])('the progress line marks a question', (question, mark) => expect(resultMark(question)).toBe(mark));
