import {createSchool, type School} from '../../school/school';
import type {SchoolState} from '../../school/state';

export interface SentRequest {
  /** As "POST /api/v1/question/record"; the query stands with the body. */
  path: string;
  /** The query, the JSON, or the fields of a form. */
  body: Record<string, unknown>;
  token: string;
}

/** Answers for `reply`: the school refuses, or can't be reached. */
export const busy = () => Promise.reject({code: 500, msg: '服务繁忙'});
export const offline = () => Promise.reject(new Error('offline'));

export interface TestSchool extends School {
  /**
   * Answers requests whose address holds this part, in place of the school: with a result, or with what a function says,
   * which may wait, or refuse by throwing `{code, msg}`; an `Error` is a dead line. The newest reply counts. What `reply`
   * returns lets the school speak again.
   */
  reply: (part: string, answer: unknown) => () => void;
  /** Keeps back the answers to such requests, as the school gives them now, until what it returns is called. */
  hold: (part: string) => () => void;
  /** Answers what is asked from now on at once. What is held already stays so until its release. */
  holdNoMore: () => void;
  /** The requests whose address holds this part, oldest first. */
  sent: (part: string) => SentRequest[];
}

/** A school in the same process that answers every request of this test. */
export function useSchool(prepare?: (state: SchoolState) => void): TestSchool {
  const school = createSchool(prepare);
  const replies: {part: string; answer: unknown}[] = [];
  const held: {part: string; isOver: Promise<void>}[] = [];
  const requests: (SentRequest & {url: string})[] = [];

  async function answerOf(request: Request, body: SentRequest['body']): Promise<Response> {
    const reply = replies.find(({part}) => request.url.includes(part));
    if (!reply) return school.fetch(request);
    try {
      const result = typeof reply.answer === 'function' ? await reply.answer(body) : reply.answer;
      return result instanceof Response ? result : Response.json({code: 200, result});
    } catch (refusal) {
      if (refusal instanceof Error) throw refusal;
      return Response.json(refusal);
    }
  }

  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const body = await bodyOf(request);
    const {pathname} = new URL(request.url);
    requests.push({url: request.url, path: `${request.method} ${pathname}`, body, token: request.headers.get('x-token') ?? ''});
    const hold = held.find(({part}) => request.url.includes(part));
    const answer = await answerOf(request, body);
    await hold?.isOver;
    return answer;
  };

  return Object.assign(school, {
    reply(part: string, answer: unknown) {
      const reply = {part, answer};
      replies.unshift(reply);
      return () => drop(replies, reply);
    },
    hold(part: string) {
      let release = () => {};
      const hold = {part, isOver: new Promise<void>((resolve) => (release = resolve))};
      held.unshift(hold);
      return () => {
        drop(held, hold);
        release();
      };
    },
    holdNoMore: () => void held.splice(0),
    sent: (part: string) => requests.filter(({url}) => url.includes(part)).map(({path, body, token}) => ({path, body, token})),
  });
}

function drop<Entry>(list: Entry[], entry: Entry) {
  if (list.includes(entry)) list.splice(list.indexOf(entry), 1);
}

async function bodyOf(request: Request): Promise<SentRequest['body']> {
  if (request.method === 'GET') return Object.fromEntries(new URL(request.url).searchParams);
  const copy = request.clone();
  if (request.headers.get('content-type')?.startsWith('multipart/')) return Object.fromEntries((await copy.formData()) as unknown as Iterable<[string, unknown]>);
  return (await copy.json().catch(() => ({}))) as SentRequest['body'];
}

/** Signs a student in, as an earlier run of the app would have left it. */
export function signInAs(school: School, uid: string): string {
  const token = `token-${uid}`;
  school.state.tokens[token] = uid;
  localStorage.setItem('X-TOKEN', token);
  localStorage.setItem('uid', uid);
  return token;
}
