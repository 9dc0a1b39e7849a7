/*
 * Renders articles, single questions and a student's orders as HTML that page() frames. Articles
 * also go out as plain data, through the same lookup as their page. Question markup is built apart
 * from its route, so other pages can use it with or without the analysis.
 */
import type {Article} from '../src/services/commonApi.ts';
import {articles} from './data/articles.ts';
import {products} from './data/catalogue.ts';
import {refuse, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {placedQuestion} from './questions.ts';

const articleOf = (id = ''): Article => articles[id] ?? refuse(404, '文章不存在');

/** A question as a page shows it, with its analysis unless it is part of an exam. */
export function questionCards(id: unknown, subIndex?: string, hasAnalysis = true): string {
  const {question} = placedQuestion(id);
  // A subIndex of "0" picks the first sub-question. Without one the index is NaN, which finds
  // nothing, so the question itself is shown, as it is for an index out of range.
  const {content, answers = [], describe} = question.subQuests?.[Number(subIndex ?? NaN)] ?? question;
  // Answers with an undefined isTrue are no options. They are dropped before the letters are
  // given, so the letters have no gaps.
  const options = answers.filter(({isTrue}) => isTrue !== undefined).map((option, index) => `<p>${'ABCDE'.charAt(index)}. ${option.content}</p>`);
  const analysis = hasAnalysis && describe?.content ? `<div class="card">${describe.content}</div>` : '';
  return `<div class="card">${content}${options.join('')}</div>${analysis}`;
}

/** Pages and articles of the school's site. */
export const site: Endpoints = {
  'GET /api/v1/article/get': ({query}): Article => articleOf(query.id),
  'GET /i/article/:id'({path}) {
    const {title, content} = articleOf(path.id);
    return page(title, `<div class="card">${content}</div>`);
  },
  /** Here a question can be copied. */
  'GET /i/subject/:subjectID/question/:id/questionDetail': ({path, query}) => page('题目', questionCards(path.id, query.subIndex, query.isMock === 'false')),
  'GET /favicon.ico': () => new Response(null, {status: 204}),
  /** What the student bought, the newest first. */
  'GET /i/order/list': ({state, student}) =>
    page(
      '我的订单',
      state.purchases
        .filter(({uid}) => uid === student?.info.uid)
        .toReversed()
        .map(({goodsID, time}) => {
          const product = products.find(({goods}) => goods.some(({id}) => id === goodsID));
          // A purchase keeps no price, so this is the one that the catalogue holds now.
          const price = product?.goods.find(({id}) => id === goodsID)?.salePrice;
          return `<div class="card"><strong>${product?.name}</strong><div class="row"><span class="quiet">${time.slice(0, 16)}</span><span>¥${price}</span></div>
             <div class="quiet">已支付</div></div>`;
        })
        .join('') || '<p class="quiet empty">还没有订单</p>',
    ),
};
