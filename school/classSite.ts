/*
 * Serves the help centre, the class notices and the shop page. The help endpoints return data for
 * the app to draw, while the `/i/` routes build HTML with `page`. Menus and questions have no
 * stored IDs: both are numbered from 1 by their position, so reordering `help` changes what an
 * existing link opens.
 */
import type {HelpEntry} from '../src/services/helpCenterApi.ts';
import {bulletins, classIDOf, classOf} from './classes.ts';
import {products} from './data/catalogue.ts';
import {help} from './data/help.ts';
import {refuse, type Endpoints} from './endpoint.ts';
import {priceOf} from './goods.ts';
import {page} from './page.ts';

const escape = (text = '') => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
/**
 * ID 1 is the first menu. Zero, a number past the end or something that is no number finds nothing
 * and is refused with 404.
 */
const menuOf = (id: unknown) => help[Number(id) - 1] ?? refuse(404, '帮助分类不存在');

/** What a class's students read on the site, and the help centre. */
export const classSite: Endpoints = {
  'GET /api/v1/app/helpCenter/getHelpMenu': (): HelpEntry[] => help.map(({title}, index) => ({id: index + 1, title})),
  'POST /api/v1/app/helpCenter/getHelpQuestionList': ({body}): HelpEntry[] => menuOf(body.id).questions.map(([title], index) => ({id: index + 1, title})),
  /** Managed classes begin with a film. */
  'POST /api/v1/app/helpCenter/getVideoId': ({body}): {videoId: number} => ({videoId: Number(body.id) && classOf(body.id).isManaged ? 1 : 0}),
  'GET /i/study/helpDetail/:menu/:question'({path}) {
    // The question's number is also a position from 1 within its menu.
    const [title, answer] = menuOf(path.menu).questions[Number(path.question) - 1] ?? refuse(404, '问题不存在');
    return page('帮助中心', `<div class="card"><strong>${title}</strong><p>${answer}</p></div>`);
  },

  'GET /i/v2/study/class/:id/news': ({path}) =>
    page(
      '班级公告',
      bulletins(classOf(path.id))
        .map(({title, content, createdAt}) => `<div class="card"><strong>${title}</strong><p>${content}</p><div class="quiet">${createdAt.slice(0, 16)}</div></div>`)
        .join(''),
    ),
  'GET /i/im/qa/class/:id/:page'({path, query}) {
    const {title} = classOf(classIDOf(path.id));
    const whose = path.page === 'my' ? '我的问答' : '班级问答';
    return page(whose, `<div class="card"><strong>${title}</strong><p class="quiet">${escape(query.classroomName)}</p><p>在这里向老师提问，一般两小时内答复。</p></div>`);
  },
  'GET /i/v2/study/class/:id/news/:news'({path}) {
    // An unknown notice is not refused: the page keeps the general title and has no text.
    const news = bulletins(classOf(path.id)).find(({id}) => id === Number(path.news));
    return page('班级公告', `<div class="card"><strong>${news?.title ?? '班级公告'}</strong><p>${news?.content ?? ''}</p></div>`);
  },
  'GET /i/class/:id/qa/home': ({path}) => page('班级问答', `<div class="card"><strong>${classOf(path.id).title}</strong><p>在这里向老师提问，一般两小时内答复。</p></div>`),
  'GET /i/goodsStore': ({state}) =>
    page(
      '产品商城',
      products
        .filter(({type}) => type > 0)
        .map(({name, feature, goods}) => `<div class="card"><strong>${name}</strong><div class="row"><span class="quiet">${feature}</span><span class="blue">¥${goods[0] && priceOf(state, goods[0])}</span></div></div>`)
        .join(''),
    ),
};
// The same handler also answers the path with a slash at its end. This has to follow the object,
// from which it is read.
classSite['GET /i/goodsStore/'] = classSite['GET /i/goodsStore']!;
