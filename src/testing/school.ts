import {createSchool, type School} from '../../school/school';
import type {SchoolState} from '../../school/state';

interface TestSchool extends School {
  /**
   * Answers requests whose path holds this part, in place of the school: with a result, or with what a function says,
   * which may wait, or refuse by throwing `{code, msg}`. The answer of `reply` lets the school speak again.
   */
  reply: (path: string, answer: unknown) => () => void;
}

/** A school in the same process that answers every request of this test. */
export function useSchool(prepare?: (state: SchoolState) => void): TestSchool {
  const school = createSchool(prepare);
  const replies = new Map<string, unknown>();
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const path = [...replies.keys()].find((part) => request.url.includes(part));
    if (path === undefined) return school.fetch(request);
    const answer = replies.get(path);
    try {
      return Response.json({code: 200, result: typeof answer === 'function' ? await answer() : answer});
    } catch (refusal) {
      return Response.json(refusal);
    }
  };
  const reply = (path: string, answer: unknown) => {
    replies.set(path, answer);
    return () => void replies.delete(path);
  };
  return Object.assign(school, {reply});
}

/** Signs a student in, as an earlier run of the app would have left it. */
export function signInAs(school: School, uid: string): string {
  const token = `token-${uid}`;
  school.state.tokens[token] = uid;
  localStorage.setItem('X-TOKEN', token);
  localStorage.setItem('uid', uid);
  return token;
}
