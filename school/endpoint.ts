import type {Student} from './data/students.ts';
import type {SchoolState} from './state.ts';

/** What a request brings to its endpoint. */
export interface Asked {
  state: SchoolState;
  /** The student whose token came with the request. */
  student: Student | undefined;
  token: string;
  /** The id of the phone or tablet; "" for one that names none. */
  device: string;
  query: Record<string, string>;
  /** JSON or form fields. */
  body: Record<string, any>; // eslint-disable-line @typescript-eslint/no-explicit-any -- each endpoint knows its own
  path: Record<string, string>;
  /** Where the school was asked, "http://localhost:8080". */
  root: string;
}

/** Endpoints by verb and path: `'GET /api/v1/users/info': ({student}): UserInfo => ...`. */
export type Endpoints = Record<string, (asked: Asked) => unknown>;

export class Refusal extends Error {
  code: number;
  constructor(code: number, msg: string) {
    super(msg);
    this.code = code;
  }
}

export function refuse(code: number, msg: string): never {
  throw new Refusal(code, msg);
}

/** The signed-in student; without one the request is refused as an expired sign-in. */
export const signedIn = ({student}: Asked): Student => student ?? refuse(401, '请先登录');
