import type {RequestClient, RequestOptions} from './fetchRequest';

type Fields<Params> = readonly (keyof Params & string)[];

/** Copies the named fields that have a value and drops every other one. */
function pick(fields: readonly string[], params: object = {}): object {
  const given = params as Record<string, unknown>;
  return Object.fromEntries(fields.filter((field) => given[field] !== undefined).map((field) => [field, given[field]]));
}

// `void` lets a request without parameters be called without an argument.
type Request<Params, Answer> = (params: Params) => Promise<Answer>;

/** A GET whose query holds the named fields. */
export const get =
  <Answer, Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []): Request<Params, Answer> =>
  (params) =>
    client<Answer>({url, params: pick(fields, params as object)});

/** A POST whose JSON body holds the named fields. */
export const post =
  <Answer, Params = void>(
    client: RequestClient,
    url: string,
    fields: Fields<Params> = [],
    more?: Pick<RequestOptions, 'json' | 'isSignOut'>,
  ): Request<Params, Answer> =>
  (params) =>
    client<Answer>({method: 'post', url, data: pick(fields, params as object), ...more});

/** The same as a form. */
export const postForm = <Answer, Params = void>(client: RequestClient, url: string, fields: Fields<Params> = []) =>
  post<Answer, Params>(client, url, fields, {json: false});
