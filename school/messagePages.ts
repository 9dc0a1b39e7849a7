/*
 * Serves the web pages that messages open: a lesson, a question or a class question with the talk
 * about it, a film, and a teacher's two lists. Handlers build cards of HTML and pass them to
 * page(). For the talk, a route hands over a test on the replies, and the replies of all inboxes
 * that pass it are shown.
 */
import type {InteractiveMessage} from '../src/services/messageCenterApi.ts';
import {classOf} from './classes.ts';
import {openQuestions, questionNotices} from './data/mailboxes.ts';
import type {Asked, Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {questionCards} from './site.ts';
import {courseOf, lessonOf} from './study/lessons.ts';

/** What the student wrote there, and the answer. A page brings no sign-in: the comment's number says whose it is. */
function talkOn({state}: Asked, isThere: (reply: InteractiveMessage) => boolean): string {
  const talk = Object.values(state.inboxes).flatMap(({replies}) => replies.filter(isThere));
  // The replacement runs on the joined text and cuts out short codes between ASCII colons, such as
  // :smile:. The full-width colon after a name is not touched by it.
  return talk
    .map(({userNickName, commentContent, sendNickName, replyContent}) => `<div class="card"><p>${userNickName}：${commentContent}</p><p class="blue">${sendNickName}：${replyContent}</p></div>`)
    .join('')
    .replaceAll(/:\w+:/g, '');
}

const film = '<video controls playsinline poster="/static/video/lesson.jpg" src="/static/video/lesson.mp4" style="width:100%;border-radius:10px"></video>';
/**
 * The mark follows the student's name on the quiet line. It stays empty in the teacher's list,
 * while the notices add whether they urge or ask.
 */
const card = ({student, content}: (typeof openQuestions)[number], mark = '') => `<div class="card"><span class="quiet">${student}${mark}</span><p>${content}</p></div>`;

/** The pages of the site that messages lead to. */
export const messagePages: Endpoints = {
  'GET /i/study/course/:course/lesson/:lesson'(asked) {
    const {title} = lessonOf(asked.path.lesson);
    const course = courseOf(asked.path.course);
    // Path values are text and fk is a number, so without Number() the strict comparison would
    // never match.
    const talk = talkOn(asked, ({type, fk}) => type === 1 && fk === Number(asked.path.lesson));
    return page(course.title, `${film}<div class="card"><strong>${title}</strong></div>${talk}`);
  },
  'GET /tiku/v2/wap/msg/tikuPage': (asked) =>
    page('题目', questionCards(asked.query.qid) + talkOn(asked, ({type, fk}) => type === 2 && fk === Number(asked.query.qid))),
  'GET /tiku/v2/wap/msg/wapTikuVideo': () => page('视频解析', film),
  'GET /i/class/:id/qa/id/:question'(asked) {
    const {title} = classOf(asked.path.id);
    return page('班级问答', `<div class="card"><strong>${title}</strong></div>${talkOn(asked, ({commentID}) => commentID === Number(asked.path.question))}`);
  },
  'GET /i/im/qa/teacher': () => page('我的待办', openQuestions.map((question) => card(question)).join('')),
  'GET /i/im/qa/notification': () => page('消息通知', questionNotices.map((notice) => card(notice, notice.status === 2 ? ' 催办' : ' 提问')).join('')),
};
