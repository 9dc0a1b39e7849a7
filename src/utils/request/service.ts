import {NETWORK_FAILURE, type RequestClient, type RequestOptions} from './fetchRequest';
import {soundNumber} from './soundAnswer';

type Fields<Params> = readonly (keyof Params & string)[];

/** Copies the named fields that have a value and drops every other one. */
function pick(fields: readonly string[], params: object = {}): object {
  const given = params as Record<string, unknown>;
  return Object.fromEntries(fields.filter((field) => given[field] !== undefined).map((field) => [field, given[field]]));
}

/** Puts the parameters into the path in place of their ":names"; one that is missing goes as 0. */
const fill = (path: string, params: object = {}): string =>
  path.replace(/:(\w+)/g, (_, name) => encodeURIComponent(String((params as Record<string, unknown>)[name] || 0)));

/** Ids as routes and records hold them. */
export type Ids<Names extends string> = Record<Names, number | string>;

// `void` lets a request without parameters be called without an argument.
type Request<Params, Answer> = (params: Params) => Promise<Answer>;

/** A GET whose query holds the named fields; the path takes its ids by name: "/subjects/:subjectID/info". */
export const get =
  <Answer, Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []): Request<Params, Answer> =>
  (params) =>
    client<Answer>({url: fill(url, params as object), params: pick(fields, params as object)});

/** A POST whose JSON body holds the named fields. */
export const post =
  <Answer, Params = void>(
    client: RequestClient,
    url: string,
    fields: Fields<Params> = [],
    more?: Pick<RequestOptions, 'json' | 'isSignOut'>,
  ): Request<Params, Answer> =>
  (params) =>
    client<Answer>({method: 'post', url: fill(url, params as object), data: pick(fields, params as object), ...more});

/** The same as a form. */
export const postForm = <Answer, Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []) =>
  post<Answer, Params>(client, url, fields, {json: false});

/** Nothing is an empty list, and what is no list at all is no answer. */
const listOf =
  <Row, Params>(request: Request<Params, Row[]>): Request<Params, Row[]> =>
  async (params) => {
    const rows: unknown = (await request(params)) ?? [];
    return Array.isArray(rows) ? rows : Promise.reject(NETWORK_FAILURE);
  };

/** The same two for an answer that is a list: it always comes as one. */
export const getList = <Row, Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []) =>
  listOf(get<Row[], Params>(client, url, fields));
export const postList = <Row, Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []) =>
  listOf(post<Row[], Params>(client, url, fields));

/** A number may come as a text, and stays one where it would lose digits. A record in its place is no answer. */
const numberOf =
  <Params>(request: Request<Params, unknown>): Request<Params, number | undefined> =>
  async (params) => {
    const answer = await request(params);
    if (answer === undefined || answer === '') return undefined;
    return typeof answer !== 'object' && Number.isFinite(Number(answer)) ? (soundNumber(answer) as number) : Promise.reject(NETWORK_FAILURE);
  };

/** For an answer that is itself a number. */
export const getNumber = <Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []) =>
  numberOf(get<unknown, Params>(client, url, fields));
export const postNumber = <Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []) =>
  numberOf(post<unknown, Params>(client, url, fields));
