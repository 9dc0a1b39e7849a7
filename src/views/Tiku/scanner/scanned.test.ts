/*
 * Checks where the text of a code leads: to a recorded lesson, a web page or a toast. Each row
 * reads one text, compares the lookups it caused, then calls the returned function and looks at
 * the last call to the phone.
 */
import {phone} from '../../../host/phone';
import {signInAs, useSchool} from '../../../testing/school';
import {readCode} from './scanned';

const school = useSchool();
const root = 'http://localhost';

// Each row gives a name, the text, the ids looked up and what opens. For `/s/..` the id becomes
// empty, so nothing is looked up.
test.each([
  ['a short link of a book', `${root}/s/c23`, ['c23'], 'NativeRecordLesson'],
  ['a short link that nobody knows', `${root}/s/x9`, ['x9'], 'WebViewAct'],
  ['its query is no part of the link', `${root}/s/c23?from=book`, ['c23'], 'NativeRecordLesson'],
  ['an address that ends with a slash', `${root}/tiku/`, [], 'WebViewAct'],
  ['a way up', `${root}/s/..`, [], 'WebViewAct'],
  ['a way up with a query', `${root}/s/..?a=1`, [], 'WebViewAct'],
  ['a script', 'javascript:alert(1)', ['javascript%3Aalert(1)'], 'toast'],
  ['some text', '9787300000000', ['9787300000000'], 'toast'],
])('%s', async (_, text, links, opened) => {
  signInAs(school, '1001');
  // Empties both lists in place, since the rows share them.
  school.asked.length = phone.calls.length = 0;
  const open = await readCode(text);
  expect(school.asked.map((request) => request.replace(/.*\//, ''))).toEqual(links);
  // Nothing opens before the scanner has gone.
  expect(phone.calls.filter(({operation}) => !operation.startsWith('get'))).toEqual([]);
  open();
  // Lets the opening, which is not awaited, reach the phone.
  await new Promise((resolve) => setTimeout(resolve));
  expect(phone.calls.at(-1)).toMatchObject(opened === 'toast' ? {operation: 'showToast'} : {module: opened});
});

test('only the school\'s own pages learn who is signed in', async () => {
  signInAs(school, '1001');
  for (const url of [`${root}/tiku/`, 'https://elsewhere.test/tiku/']) {
    (await readCode(url))();
    await new Promise((resolve) => setTimeout(resolve));
  }
  const cookies = phone.calls.filter(({module}) => module === 'WebViewAct').map(({args}) => String(args[2]));
  // The first address is the school's and carries the token; the second is foreign and must not.
  expect(cookies.slice(-2).map((cookie) => cookie.includes('token-1001'))).toEqual([true, false]);
});
