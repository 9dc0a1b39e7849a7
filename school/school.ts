/*
 * Joins the endpoint tables into one Hono server over a single state object. A table maps "VERB
 * /path" to a function. For each matched request the path is logged, the token is turned into a
 * student, the body is read, and the function's result is wrapped as {code, msg, result} unless it
 * is a Response already. A Refusal becomes JSON with its own code, and requests that no route
 * matches are noted as unknown.
 */
import {Hono} from 'hono';
import {compress} from 'hono/compress';
import {getCookie} from 'hono/cookie';
import {cors} from 'hono/cors';

import {account} from './account.ts';
import {activities} from './activities.ts';
import {adverts} from './adverts.ts';
import {answerCards} from './answerCards.ts';
import {app} from './app.ts';
import {classEndpoints} from './classes.ts';
import {classSite} from './classSite.ts';
import {comments} from './comments.ts';
import {contest} from './contest.ts';
import {courseEndpoints} from './courses.ts';
import {dialogs} from './dialogs.ts';
import {dictionaries} from './dictionaries.ts';
import {Refusal, type Asked, type Endpoints} from './endpoint.ts';
import {enrolment} from './enrolment.ts';
import {evaluations} from './evaluations.ts';
import {festival} from './festival.ts';
import {goodsEndpoints} from './goods.ts';
import {home} from './home.ts';
import {knowledge} from './knowledge.ts';
import {lessonEvaluations} from './lessonEvaluations.ts';
import {liveLessons} from './liveLessons.ts';
import {liveRooms} from './lives.ts';
import {makeupLessons} from './makeupLessons.ts';
import {messagePages} from './messagePages.ts';
import {messages} from './messages.ts';
import {migration} from './migration.ts';
import {news} from './news.ts';
import {page} from './page.ts';
import {paperEndpoints} from './papers.ts';
import {plan} from './plan.ts';
import {profile} from './profile.ts';
import {questionDay} from './questionDay.ts';
import {questionEndpoints} from './questions.ts';
import {records} from './records.ts';
import {reminders} from './reminders.ts';
import {rePractice} from './rePractice.ts';
import {shop} from './shop.ts';
import {site} from './site.ts';
import {createState, type SchoolState} from './state.ts';
import {studyTasks} from './studyTasks.ts';
import {subjectEndpoints} from './subjects.ts';
import {videos} from './videos.ts';
import {weeklyReviews} from './weeklyReviews.ts';

// A path by name stands before the one that takes any id in its place.
const questionBank: Endpoints[] = [rePractice, subjectEndpoints, questionEndpoints, paperEndpoints, questionDay, comments, knowledge, answerCards, evaluations, contest];
const catalogue: Endpoints[] = [classEndpoints, courseEndpoints, goodsEndpoints, shop, liveRooms, adverts];
const studyTab: Endpoints[] = [migration, reminders];
const classesAndLives: Endpoints[] = [classSite, lessonEvaluations, liveLessons, makeupLessons, weeklyReviews];
/**
 * Routes are registered in this order and the first match answers, so moving an area can let an
 * :id route take a fixed path of another.
 */
const areas: Endpoints[] = [account, profile, activities, app, dialogs, dictionaries, enrolment, festival, home, messages, messagePages, news, plan, records, site, studyTasks, videos, ...questionBank, ...catalogue, ...studyTab, ...classesAndLives];

const deviceOf = (appInfo = '{}') => (JSON.parse(appInfo) as {uuid?: string}).uuid ?? '';

export interface School {
  state: SchoolState;
  /** Paths that were asked for and that nobody answers. */
  unknown: string[];
  /** Every request in order, as "GET /path". */
  asked: string[];
  /**
   * Answers a request within the process, with no port to listen on.
   */
  fetch: (request: Request) => Response | Promise<Response>;
  server: Hono;
}

/** A small school. A test may change its state before it opens, or while it runs. */
export function createSchool(prepare: (state: SchoolState) => void = () => undefined): School {
  const state = createState();
  // The state must be changed in place, for nothing is taken from a return value. The handlers
  // read the same object at each request, so later changes show at once.
  prepare(state);
  const server = new Hono();
  const school: School = {state, unknown: [], asked: [], fetch: (request) => server.fetch(request), server};

  // These stand before the routes, since Hono runs middleware in the order of registration. cors()
  // answers OPTIONS preflights itself, so they don't get into the log.
  server.use('*', compress(), cors());
  for (const [route, answer] of areas.flatMap((area) => Object.entries(area))) {
    // "GET /i/order/list" splits at its space into the verb "GET" and the path "/i/order/list".
    const [verb = '', path = ''] = route.split(' ');
    server.on(verb, path, async (context) => {
      const {req} = context;
      // Logged before the answer is made, so refused and failing requests count too. It is the
      // real path, with the id in it, not the route's pattern.
      school.asked.push(`${verb} ${req.path}`);
      // Only the site's own pages take the phone's cookie for a sign-in.
      const token = (req.header('x-token') ?? (/^\/(tiku|i)\//.test(req.path) && getCookie(context, 'token'))) || '';
      const isForm = req.header('content-type')?.startsWith('multipart/');
      // A body that is empty or isn't JSON becomes {}, so a handler finds its fields undefined
      // instead of failing here.
      const body = verb === 'GET' ? {} : isForm ? await req.parseBody() : await req.json().catch(() => ({}));
      // A token that state.tokens doesn't hold finds no student. The request goes on all the same,
      // and the handler decides whether it needs one.
      const student = state.students.find(({info}) => info.uid === state.tokens[token]);
      try {
        const device = deviceOf(req.header('app-info'));
        const asked = {state, student, token, device, query: req.query(), body, path: req.param(), root: new URL(req.url).origin} as Asked;
        const result = await answer(asked);
        if (result instanceof Response) return result;
        // An undefined result drops out of the JSON, which leaves only code and msg.
        return context.json({code: 200, msg: '', result});
      } catch (failure) {
        // The HTTP status stays 200 here; the refusal shows in the body's code alone.
        if (failure instanceof Refusal) return context.json({code: failure.code, msg: failure.message});
        // Anything else is a real failure and goes on to Hono's error handler.
        throw failure;
      }
    });
  }
  server.notFound(({req, json}) => {
    // No route handler ran, so the request is logged here. Pages under /i/ get HTML with HTTP
    // status 404, the others JSON that has the 404 in its code.
    const path = `${req.method} ${req.path}`;
    school.asked.push(path);
    school.unknown.push(path);
    console.warn(`The school has no answer for ${path}`);
    return req.path.startsWith('/i/') ? page('Pelimor', '<p class="quiet empty">此页面即将开放</p>', 404) : json({code: 404, msg: `${req.path} 不存在`});
  });
  return school;
}
