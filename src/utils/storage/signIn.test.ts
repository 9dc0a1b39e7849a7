/*
 * Checks that an answer counts only while the token is the one found when it was asked for, and
 * that a uid counts only beside a token. The cases write to localStorage directly, so the login
 * store's setters play no part.
 */
import {currentSignIn, signedInStudent} from './signIn';

const store = (token: string | null, uid: string | null) => {
  localStorage.clear();
  if (token) localStorage.setItem('X-TOKEN', token);
  if (uid) localStorage.setItem('uid', uid);
};

// The uid stays null throughout: the comparison looks at tokens alone, and null equals null for a
// visitor who stays one.
test.each([
  ['the same student', 'token-a', 'token-a', true],
  ['somebody else', 'token-a', 'token-b', false],
  ['a student who has left', 'token-a', null, false],
  ['a visitor who has signed in', null, 'token-a', false],
  ['a visitor', null, null, true],
])('an answer for %s', async (_, before, after, counts) => {
  store(before, null);
  const signIn = await currentSignIn();
  store(after, null);
  await expect(signIn.holds()).resolves.toBe(counts);
});

test.each([
  ['a student', 'token-a', '1001', '1001'],
  ['a new sign-in without a record', 'token-a', null, ''],
  ['a student whose sign-out was cut off', null, '1001', ''],
])('who is signed in: %s', async (_, token, uid, student) => {
  store(token, uid);
  await expect(signedInStudent()).resolves.toBe(student);
});
