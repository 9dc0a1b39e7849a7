/*
 * Checks the bank's own content and the rules for marking and keeping answers. The first two tests
 * run over the real catalogue, so a slip in a subject's text can fail them. The notebook tests
 * take the catalogue's first question and feed answers to keepAnswer list by list.
 */
import type {Question} from '../../src/services/questionRecords';
import {questions} from './catalog';
import {sampleAnswer, judge} from './judge';
import {answered, clearAnswers, emptyNotebook, isMistake, keepAnswer, progress} from './notebook';
import {TYPE} from './read';

const all = [...questions.values()];
const everyQuestion = all.flatMap(({question}): Question[] => [question, ...(question.subQuests ?? [])]);

test('Every question can be answered: choices have a right and a wrong option, entries balance, each has an explanation', () => {
  const faults = everyQuestion.filter(({questTypeID, answers = [], describe}) => {
    const rights = answers.filter(({isTrue}) => isTrue).length;
    // Rows are split at ";" and fields at ",", with the amount third: "借,a,100;贷,b,60;贷,c,40"
    // gives 100 for either side.
    const amounts = (side: string) =>
      (answers[0]?.content ?? '').split(';').reduce((sum, row) => sum + (row.startsWith(side) ? Number(row.split(',')[2]) : 0), 0);
    // A comprehensive question may go without an explanation; its parts stand in everyQuestion and
    // are checked on their own.
    if (!describe?.content) return questTypeID !== TYPE.综合题;
    if (questTypeID === TYPE.单选题 || questTypeID === TYPE.判断题) return rights !== 1 || new Set(answers.map(({content}) => content)).size !== answers.length;
    if (questTypeID === TYPE.多选题) return rights < 2;
    // Without the first condition an entry with no rows would pass, as 0 equals 0.
    if (questTypeID === TYPE.分录题) return !(amounts('借') > 0 && amounts('借') === amounts('贷'));
    return questTypeID === TYPE.填空题 && !answers[0]?.content;
  });
  expect(faults.map(({id, content}) => `${id} ${content}`)).toEqual([]);
});

test.each(Object.entries(TYPE))('%s is marked by its own answers', (_, type) => {
  // The bank needs a top-level question of each type: with none, find gives undefined and the test
  // throws.
  const question = all.find((each) => each.question.questTypeID === type)!.question;
  const isMarked = !([TYPE.简答题, TYPE.分录题, TYPE.实务操作] as number[]).includes(type);
  expect(judge(question, sampleAnswer(question, true))).toBe(isMarked ? 'right' : 'open');
  expect(judge(question, sampleAnswer(question, false))).toBe(isMarked ? 'wrong' : 'open');
});

describe('A notebook', () => {
  const placed = all[0]!;
  const {question} = placed;
  // The verdicts below need a question that judge can mark; for one answered in words both samples
  // would be open.
  const [right, wrong] = [sampleAnswer(question, true), sampleAnswer(question, false)];

  function inNewList(notebook: ReturnType<typeof emptyNotebook>, ...answers: typeof right[]) {
    notebook.opening += 1;
    answers.forEach((answer) => keepAnswer(notebook, question, answer));
  }

  it('counts an answer once however often it changes while its list is open', () => {
    const notebook = emptyNotebook();
    inNewList(notebook, wrong, wrong, right);
    // The three answers start from the same earlier standing, so the last replaces the two wrong
    // ones: count is 1, not 3.
    expect(answered(notebook, question.id)).toMatchObject({verdict: 'right', count: 1, wrongCount: 0});
    expect(isMistake(notebook, placed)).toBe(false);
    inNewList(notebook, wrong);
    expect(answered(notebook, question.id)).toMatchObject({verdict: 'wrong', count: 2, wrongCount: 1});
    expect(progress(notebook, all.slice(0, 3))).toEqual({total: 3, done: 1, right: 0});
  });

  it('gives a mistake back after as many right answers as the student has set, in a row', () => {
    const notebook = {...emptyNotebook(), rightNum: 2};
    const isInBook = [wrong, right, wrong, right, right].map((answer) => {
      inNewList(notebook, answer);
      return isMistake(notebook, placed);
    });
    // rightSince runs 0, 1, 0, 1 and then reaches 2, which equals rightNum and takes the question
    // out.
    expect(isInBook).toEqual([true, true, true, true, false]);
  });

  it('starts afresh when it is cleared, and keeps its mistakes', () => {
    const notebook = emptyNotebook();
    inNewList(notebook, wrong);
    clearAnswers(notebook, [question.id]);
    expect(progress(notebook, [placed])).toEqual({total: 1, done: 0, right: 0});
    expect(isMistake(notebook, placed)).toBe(true);
    // Clearing set the kept opening to -1, so this answer counts as a new one although no new list
    // was opened.
    keepAnswer(notebook, question, right);
    expect(answered(notebook, question.id)).toMatchObject({verdict: 'right', count: 2, wrongCount: 1});
  });
});
