/*
 * Serves the school's articles and its help for new students, as data for the app and as pages for
 * the web view. Both are built from the same fixed lists, so a link and the page behind it agree
 * on their ids. An article without a category shows under each one, and a type or category that is
 * 0 or no number turns that filter off.
 */
import type {NewsColumn, NewsGroup} from '../src/services/newsApi.ts';
import type {NoviceHelpGroup} from '../src/services/userApi.ts';
import {timeText} from './clock.ts';
import {articles, columns, questions} from './data/news.ts';
import {refuse, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';

const link = ({id, title}: (typeof articles)[number]) => `<p><a href="/info/article/${id}.html">${title}</a></p>`;
const card = (heading: string, body: string) => `<div class="card"><strong>${heading}</strong>${body}</div>`;
/**
 * The id is ten times the group's id plus the place: the third topic of group 2 gets 22. This
 * allows ten topics to a group; an eleventh in group 2 would get 30, the id of the first in group
 * 3.
 */
const topics = questions.flatMap((group) => group.topics.map((title, place) => ({id: group.id * 10 + place, group: group.id, title})));

/** The school's news, and its answers to new students. */
export const news: Endpoints = {
  'GET /info/api/wapColumnsList': (): NewsColumn[] => columns.map(({id, title}) => ({id, title})),
  'GET /info/api/wapIndexNewList': ({query}): NewsGroup[] =>
    columns.map((column) => ({
      cat_id: column.id,
      data: articles
        .filter(({column: own, category}) => own === column.id && (!category || !Number(query.type) || category === Number(query.type)))
        .map(({id, title, daysAgo, cover}) => ({
          id,
          title,
          column_title: column.title,
          column_url: column.path,
          created_at: timeText(daysAgo).slice(0, 10),
          cover: cover ? `/static/pictures/news-${cover}.png` : '',
          isTop: cover ? 1 : 0,
        })),
    })),
  'GET /info': () => page('会计资讯', columns.map(({id, title}) => card(title, articles.filter(({column}) => column === id).map(link).join(''))).join('')),
  'GET /info/:column/:file'({path}) {
    // parseInt reads '12.html' as 12, which fits the addresses made by link. A name that starts
    // with no number gives NaN, matches no article and ends in a 404. The column in the path plays
    // no part in the search.
    const {title, text, daysAgo} = articles.find(({id}) => id === parseInt(path.file ?? '', 10)) ?? refuse(404, '文章不存在');
    return page(title, `${card(title, `<p class="quiet">${timeText(daysAgo).slice(0, 10)}</p>`)}<div class="card">${text.map((each) => `<p>${each}</p>`).join('')}</div>`);
  },
  'GET /i/test/exam/:category/info': ({path}) =>
    page('考试资讯', card('考试资讯', articles.filter(({category}) => !Number(path.category) || !category || category === Number(path.category)).map(link).join(''))),

  'GET /api/v1/app/noviceHelp/getList': ({root}): {list: NoviceHelpGroup[]} => ({
    list: questions.map(({id, name}) => ({
      id,
      name,
      novice_help_list: topics.filter(({group}) => group === id).map((topic) => ({id: topic.id, title: topic.title, short_url: `${root}/i/help/${topic.id}`})),
    })),
  }),
  'GET /i/help/:id'({path}) {
    const {title} = topics.find(({id}) => id === Number(path.id)) ?? refuse(404, '页面不存在');
    return page(title, card(title, '<p>请在“我的”里打开对应的页面。仍有疑问时，在线客服每天 8:30 到 22:00 为您解答。</p>'));
  },
};
