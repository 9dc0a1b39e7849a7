/*
 * Draws the web pages for printed papers: the card to fill in, a card handed in before, and a
 * subject's mistakes; it also resolves the short links. The blank card posts to its own address,
 * where the fields are turned back into given answers, judged and handed in as a sheet. With the
 * id of such a record, the first address shows what was chosen. The names of the form's fields are
 * the contract between the drawing and the reading, so both must change together.
 */
import type {Question} from '../src/services/questionRecords.ts';
import {ownNotebook, paperOf} from './bank/asked.ts';
import {questionsOn, sheetOf, type HandedIn} from './bank/attempts.ts';
import {questions, subjects} from './bank/catalog.ts';
import {judge, type Given} from './bank/judge.ts';
import {isMistake} from './bank/notebook.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {handIn, ownRecords} from './papers.ts';
import {placedQuestion} from './questions.ts';
import {courseOf} from './study/lessons.ts';

/**
 * Questions of this type take several letters; other choices get radio buttons.
 */
const MULTIPLE = 2;
/**
 * Goes by the options and not by the type: one option that states `isTrue`, even as false, is
 * enough. A question without options is none.
 */
const isChoice = ({answers = []}: Question) => answers.some(({isTrue}) => isTrue !== undefined);
/** The questions of a printed paper that its card has a row for. */
const rowsOf = (asked: Asked) => questionsOn(paperOf(asked.path.id)).filter(isChoice);
/**
 * 0 is A and 4 is E; from 5 on there is no letter.
 */
const letter = (place: number) => 'ABCDE'.charAt(place);

/** The card to fill in: a row of letters for each question. */
function blank(asked: Asked): Response {
  // The questions are filtered before they are numbered, so the rows count on without gaps.
  const rows = rowsOf(asked).map(({id, questTypeID, answers = []}, place) => {
    const boxes = answers.map((option, index) => {
      // For question 12 and its option 3, several answers give a box named "12.3" with the value
      // 1, and a single answer gives a radio button named "12" with the value 3. The shared name
      // lets the browser keep only one of the radio buttons.
      const kind = questTypeID === MULTIPLE ? `type="checkbox" name="${id}.${option.id}" value="1"` : `type="radio" name="${id}" value="${option.id}"`;
      return `<label><input ${kind}> ${letter(index)}</label>`;
    });
    return `<div class="row"><span class="quiet">第 ${place + 1} 题</span>${boxes.join(' ')}</div>`;
  });
  // The form has no `action`, so it posts to the address that showed it.
  return page(
    'Pelimor答题卡',
    `<form method="post" enctype="multipart/form-data"><div class="card"><strong>${paperOf(asked.path.id).name}</strong>${rows.join('')}</div>
     <button>提交答题卡</button></form>`,
  );
}

/** A card that was handed in: what was chosen, and with `active` 1 what was right. */
function filled(asked: Asked, {sheet}: HandedIn): Response {
  const hasKey = asked.query.active === '1';
  // Serves the key and the student's choice alike: true, false, true becomes "AC", and nothing
  // chosen becomes "-".
  const letters = (isIn: unknown[]) => isIn.map((is, index) => (is ? letter(index) : '')).join('') || '-';
  const rows = questionsOn({parts: sheet.part})
    // The app hands in no key.
    .map(({id, answers: given = []}) => ({given, question: placedQuestion(id).question}))
    .filter(({question}) => isChoice(question))
    .map(({given, question: {answers = []}}, place) => {
      const key = hasKey ? `<span class="blue">正确答案 ${letters(answers.map(({isTrue}) => isTrue))}</span>` : '';
      return `<div class="row"><span class="quiet">第 ${place + 1} 题</span><span>${letters(given.map(({checked}) => checked))}</span>${key}</div>`;
    });
  return page(hasKey ? '答题记录' : '答题卡', `<div class="card"><strong>得分 ${sheet.result.userScore}</strong>${rows.join('')}</div>`);
}

/** Printed papers are answered on pages of the site, which know the student by the phone's cookie. */
export const answerCards: Endpoints = {
  'GET /tiku/v2/wap/exam/:id/paper'(asked) {
    const {snapshotID} = asked.query;
    // Without a record's id the same address gives the empty card.
    if (!snapshotID) return blank(asked);
    // Looks only among the student's own records, so the id of another's record ends in a 404 as
    // well.
    return filled(asked, ownRecords(asked).find(({id}) => id === Number(snapshotID)) ?? refuse(404, '答题记录不存在'));
  },
  'POST /tiku/v2/wap/exam/:id/paper'(asked) {
    signedIn(asked);
    const paper = paperOf(asked.path.id);
    const chosen = ({id, questTypeID, answers = []}: Question): Given =>
      answers.map((option) => {
        // Reads the names that the blank card wrote. A radio button sends the option's id as text,
        // hence the `String`; a box that isn't ticked sends nothing and counts as 0.
        const isChosen = questTypeID === MULTIPLE ? asked.body[`${id}.${option.id}`] : asked.body[id] === String(option.id);
        return {id: option.id, checked: isChosen ? 1 : 0};
      });
    // Works on a copy of the paper without the questions that have no row, so they don't enter the
    // sheet; the paper itself stays whole. Only the verdict "right" counts as right.
    const sheet = sheetOf({...paper, parts: paper.parts.map((part) => ({...part, question: part.question.filter(isChoice)}))}, 0, (question) => {
      const given = chosen(question);
      return {given, isRight: judge(question, given) === 'right'};
    });
    // The sheet takes the place of the form's fields, as `handIn` reads it from the body.
    handIn({...asked, body: sheet}, paper);
    return page('Pelimor答题卡', `<div class="card"><strong>提交成功</strong><p>本次得分 ${sheet.result.userScore}，返回后可以在答题卡中查看记录。</p></div>`);
  },
  'GET /tiku/v2/wap/subject/:id/errorBook'(asked) {
    const own = ownNotebook(asked);
    // Goes through all questions and keeps those of this subject that the student's notebook
    // counts as mistakes.
    const mistakes = [...questions.values()].filter((placed) => placed.subjectID === Number(asked.path.id) && isMistake(own, placed));
    const cards = mistakes.map(({question}) => `<div class="card">${question.content}<div class="quiet">${question.describe?.content ?? ''}</div></div>`);
    return page(`${subjects.find(({id}) => id === Number(asked.path.id))?.name ?? ''}错题本`, cards.join('') || '<p class="quiet empty">暂无错题</p>');
  },

  /** The codes in the books are short links: "c23" leads to course 23. */
  'GET /api/v1/short/getRedirectUrl/:id'({path}): {originPath: string} {
    // The first element is the whole match and is skipped. Anything but a "c" with digits gives
    // null and so a 404.
    const [, id] = /^c(\d+)$/.exec(path.id ?? '') ?? refuse(404, '链接不存在');
    return {originPath: `/m/toCourseMedia/${courseOf(id).id}`};
  },
};
