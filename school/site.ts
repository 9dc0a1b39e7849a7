import type {Article} from '../src/services/commonApi.ts';
import {articles} from './data/articles.ts';
import {refuse, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {placedQuestion} from './questions.ts';

const articleOf = (id = ''): Article => articles[id] ?? refuse(404, '文章不存在');

const orders = [
  {name: '2026 初级会计职称 全科通关班', price: '1,280.00', state: '已支付', time: '2026-03-02 10:24'},
  {name: '初级会计实务 智能题库', price: '98.00', state: '已支付', time: '2026-02-18 21:07'},
  {name: '经济法基础 冲刺串讲', price: '199.00', state: '待支付', time: '2026-03-09 08:41'},
];

/** Pages and articles of the school's site. */
export const site: Endpoints = {
  'GET /api/v1/article/get': ({query}): Article => articleOf(query.id),
  'GET /i/article/:id'({path}) {
    const {title, content} = articleOf(path.id);
    return page(title, `<div class="card">${content}</div>`);
  },
  /** Here a question can be copied; in an exam without its analysis. */
  'GET /i/subject/:subjectID/question/:id/questionDetail'({path, query}) {
    const {question} = placedQuestion(path.id);
    const {content, answers = [], describe} = question.subQuests?.[Number(query.subIndex ?? NaN)] ?? question;
    const options = answers.filter(({isTrue}) => isTrue !== undefined).map((option, index) => `<p>${'ABCDE'.charAt(index)}. ${option.content}</p>`);
    const analysis = query.isMock === 'false' && describe?.content ? `<div class="card">${describe.content}</div>` : '';
    return page('题目', `<div class="card">${content}${options.join('')}</div>${analysis}`);
  },
  'GET /favicon.ico': () => new Response(null, {status: 204}),
  'GET /i/order/list': () =>
    page(
      '我的订单',
      orders
        .map(
          ({name, price, state, time}) =>
            `<div class="card"><strong>${name}</strong><div class="row"><span class="quiet">${time}</span><span>¥${price}</span></div>
             <div class="${state === '待支付' ? 'blue' : 'quiet'}">${state}</div></div>`,
        )
        .join(''),
    ),
};
