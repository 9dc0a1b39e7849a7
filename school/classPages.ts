/*
 * Answers two of a class's site pages, the questions page and a single notice, by looking up the
 * class and filling a card. A notice that is not found leaves the general title and an empty text.
 */
import {bulletins, classIDOf, classOf} from './classes.ts';
import type {Endpoints} from './endpoint.ts';
import {page} from './page.ts';

/** A class's pages on the school's site. */
export const classPages: Endpoints = {
  'GET /i/im/qa/class/:id/:page'({path, query}) {
    const {title} = classOf(classIDOf(path.id));
    const whose = path.page === 'my' ? '我的问答' : '班级问答';
    return page(whose, `<div class="card"><strong>${title}</strong><p class="quiet">${escape(query.classroomName)}</p><p>在这里向老师提问，一般两小时内答复。</p></div>`);
  },
  'GET /i/v2/study/class/:id/news/:news'({path}) {
    const news = bulletins(classOf(path.id)).find(({id}) => id === Number(path.news));
    return page('班级公告', `<div class="card"><strong>${news?.title ?? '班级公告'}</strong><p>${news?.content ?? ''}</p></div>`);
  },
};
/**
 * The ampersand goes first; otherwise the one in "&lt;" would be replaced too.
 */
const escape = (text = '') => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
