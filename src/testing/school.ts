import {createSchool, type School} from '../../school/school';
import type {SchoolState} from '../../school/state';

/** A school in the same process that answers every request of this test. */
export function useSchool(prepare?: (state: SchoolState) => void): School {
  const school = createSchool(prepare);
  globalThis.fetch = (input, init) => Promise.resolve(school.fetch(new Request(input, init)));
  return school;
}

/** Signs a student in, as an earlier run of the app would have left it. */
export function signInAs(school: School, uid: string): string {
  const token = `token-${uid}`;
  school.state.tokens[token] = uid;
  localStorage.setItem('X-TOKEN', token);
  localStorage.setItem('uid', uid);
  return token;
}
