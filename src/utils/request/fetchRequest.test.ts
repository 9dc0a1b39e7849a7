/*
 * Runs the request client against a replaced fetch and checks both directions: which address and
 * headers leave, and what the caller gets from an answer. The fake server records requests in a
 * shared list; before each test that list is emptied and a plain success is set, which a test may
 * replace before it sends. Where the client remembers something between requests, the tests load
 * its modules afresh, because that memory lasts as long as they do. Further groups cover failures,
 * silence and a refused token, which may end the student's sign-in.
 */
import {phone} from '../../host/phone';
import {commonApi} from '../../services/commonApi';
import {legacyLoginApi} from '../../services/legacyLoginApi';
import {loginApi} from '../../services/loginApi';
import {useSchool} from '../../testing/school';
import {listen} from '../events';
import {storeDispatcher} from '../storeDispatcher';
import {xhr} from './clients';
import {fetchRequest} from './fetchRequest';
import {getList, getNumber} from './service';

/**
 * A timeout, an unreadable body and a wrong kind of result are all expected to end in this same
 * failure.
 */
const NO_NETWORK = {msg: '网络错误，请检查网络!', code: 504};
const sent: {address: string; options: RequestInit}[] = [];
/**
 * Without an argument it reads the latest request, so call it after the request in question and
 * before the next.
 */
const headersOf = (request = sent.at(-1)) => request?.options.headers as Record<string, string>;

/** A server that gives the same answer to everything. */
function answer(body: unknown, status = 200) {
  // A Response is built for each call because its body can be read only once. A string goes out
  // unquoted, which lets a test send HTML or plain text.
  globalThis.fetch = async (address, options = {}) => {
    sent.push({address: String(address), options});
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), {status});
  };
}

beforeEach(() => {
  sent.length = 0;
  answer({code: 200});
});

test('every request tells who asks, with the values of that moment', async () => {
  localStorage.setItem('X-TOKEN', 'secret');
  localStorage.setItem('QELTAOEM', 'morvi');
  await xhr({url: '/users/info'});
  expect(headersOf()).toMatchObject({'x-token': 'secret', oem: 'morvi', 'App-Version': '3.5.0'});
  expect(headersOf()['User-Agent']).toMatch(/ IOS\/WEBVIEW$/);

  // The same client is used again after the storage is emptied: the token header disappears
  // altogether, while oem stays as an empty text.
  localStorage.clear();
  await xhr({url: '/users/info'});
  expect(headersOf()).toMatchObject({oem: ''});
  expect(headersOf()).not.toHaveProperty('x-token');
});

describe('what the phone tells of itself', () => {
  const device = () => JSON.parse(headersOf()['app-Info'] ?? '') as object;
  const known = {uuid: 'device-1', umengRegId: 'push-1'};

  /** The client as a new run of the app has it. */
  async function start() {
    let loaded = {phone, fetchRequest};
    // A separate module registry gives each run its own device memory. The phone has to come from
    // the same registry as the client, or the answers set on it would reach another copy.
    await jest.isolateModulesAsync(async () => {
      loaded = {...(await import('../../host/phone')), ...(await import('./fetchRequest'))};
    });
    return {phone: loaded.phone, ordinary: loaded.fetchRequest({baseURL: 'http://localhost'}), needing: loaded.fetchRequest({baseURL: 'http://localhost', needUUID: true})};
  }

  test('the device id travels once a client has asked the host for it, then with every client', async () => {
    const {phone, ordinary, needing} = await start();
    phone.answer('AppSet', 'getPushDeviceInfo', known);
    await ordinary({url: '/a'});
    // The push id is known already, but uuid stays empty until a client made with needUUID has
    // sent a request. After that the ordinary client sends it too.
    expect(device()).toMatchObject({uuid: '', umengRegId: 'push-1', platform: 0, encodeURI: true});
    await needing({url: '/a'});
    await ordinary({url: '/a'});
    expect(device()).toMatchObject({uuid: 'device-1'});
  });

  test('a phone that fails holds no request up, and is asked again', async () => {
    const {phone, needing} = await start();
    const refuse = () => Promise.reject(new Error('no push'));
    // Both operations reject, yet the request goes out with empty texts. The second request finds
    // the id, which shows that a failure is not remembered as an answer.
    for (const operation of ['getPushDeviceInfo', 'getPhoneModel']) phone.answer('AppSet', operation, refuse);
    await needing({url: '/a'});
    expect(device()).toMatchObject({uuid: '', phoneModel: ''});
    phone.answer('AppSet', 'getPushDeviceInfo', known);
    await needing({url: '/a'});
    expect(device()).toMatchObject(known);
  });

  test('a phone that stays silent costs the first requests a moment, and no later one; its late answer counts', async () => {
    const {phone, ordinary, needing} = await start();
    let tell = (_device: object) => {};
    // The promise stays open until the test calls tell, which stands for a phone that answers
    // late.
    phone.answer('AppSet', 'getPushDeviceInfo', () => new Promise<object>((resolve) => (tell = resolve)));
    phone.answer('AppSet', 'getPhoneModel', () => new Promise(() => undefined));
    jest.useFakeTimers();
    try {
      const first = Promise.all([ordinary({url: '/a'}), needing({url: '/b'})]);
      // Two seconds of fake time must be enough for both requests to leave without the phone's
      // answer.
      await jest.advanceTimersByTimeAsync(2000);
      expect(sent).toHaveLength(2);
      await first;
      // The clock is not moved here, so a client that waited for the phone once more would never
      // finish this line.
      await needing({url: '/c'});
      expect(device()).toMatchObject({uuid: ''});

      tell(known);
      // Moving the clock by zero lets the waiting promise callbacks run, so the late answer is
      // stored before the next request.
      await jest.advanceTimersByTimeAsync(0);
      await needing({url: '/d'});
      expect(device()).toMatchObject(known);
    } finally {
      // Restored even after a failed expectation, or later tests would wait on a clock that nobody
      // moves.
      jest.useRealTimers();
    }
  });
});

test('another site hears nothing of the student in its headers, and on a phone all but the sign-in', async () => {
  localStorage.setItem('X-TOKEN', 'secret');
  await fetchRequest({baseURL: 'https://reports.test'})({url: '/record'});
  expect(headersOf()).toEqual({});

  await jest.isolateModulesAsync(async () => {
    // The replacement passes the headers on untouched and must be set before the import that uses
    // it. The token is still missing for the other site, so it is held back apart from
    // headersForOthers.
    jest.doMock('./sending', () => ({headersForOthers: (headers: object) => headers}));
    const onPhone = (await import('./fetchRequest')).fetchRequest;
    await onPhone({baseURL: 'https://reports.test'})({url: '/record'});
    expect(headersOf()).toMatchObject({'App-Version': '3.5.0'});
    expect(headersOf()).not.toHaveProperty('x-token');
    await onPhone({baseURL: 'http://localhost'})({url: '/record'});
    expect(headersOf()).toHaveProperty('x-token', 'secret');
  });
});

// Keys with undefined or null are dropped, but 0 is a value: {a: 0} gives a=0, joined with & when
// the path already has a query.
test.each([
  ['no values', '/users/info', {}, '/users/info'],
  ['two values', '/list', {a: 1, b: 'x'}, '/list?a=1&b=x'],
  ['a path with a query', '/list?wap=1', {a: 0}, '/list?wap=1&a=0'],
  ['signs of the query itself', '/list', {word: 'a&b=c#d+e f'}, '/list?word=a%26b%3Dc%23d%2Be%20f'],
  ['Chinese, and keys without a value', '/list', {word: '会计', def: undefined, no: null}, '/list?word=%E4%BC%9A%E8%AE%A1'],
])('a query with %s', async (_, url, params, address) => {
  await xhr({url, params});
  expect(sent[0]?.address).toBe(`http://localhost/api/v1${address}`);
});

test('a form and a picture arrive so that the school can read them', async () => {
  const school = useSchool();
  const account = {mobile: '13800000001', code: '1234', newPassword: 'new-secret1'};
  await expect(legacyLoginApi.codeResetPassword(account)).resolves.toHaveProperty('token');
  expect(school.state.students[0]?.password).toBe('new-secret1');

  const toSchool = globalThis.fetch;
  // Only the picture's address is answered here; other requests pass to the school's fetch, saved
  // beforehand. The text "pixels" has six bytes, hence the size of 6.
  globalThis.fetch = async (address, options) => (address === 'blob:photo' ? new Response('pixels') : toSchool(address, options));
  await expect(commonApi.uploadImage('blob:photo')).resolves.toEqual({url: 'http://localhost/uploads/1'});
  expect(school.state.uploads[0]).toMatchObject({name: 'image.jpg', size: 6});
});

// A result of 0 gives way to data only when data holds something. Texts turn into numbers only
// where nothing is lost: "007" would lose its zeros, "9.50" its last digit, and eighteen digits
// exceed what a number holds exactly. A mobile number stays text although it would fit.
test.each([
  ['the result', {code: 200, result: {n: 1}, data: 2}, {n: 1}],
  ['the data beside an empty result', {code: 200, result: 0, data: {n: 1}}, {n: 1}],
  ['a result of 0 alone', {code: 200, result: 0}, 0],
  ['a result of 0 beside data that is null', {code: 200, result: 0, data: null}, 0],
  ['nothing for null', {code: 200, result: null}, undefined],
  ['a number for its text, where one belongs', {code: 200, result: {status: '10', list: [{score: '1.5'}], passedExamIDList: ['1', '2']}}, {status: 10, list: [{score: 1.5}], passedExamIDList: [1, 2]}],
  ['a text that is more than its number', {code: 200, result: {mobile: '13800000001', courseID: '007', id: '123456789012345678', price: '9.50'}}, {mobile: '13800000001', courseID: '007', id: '123456789012345678', price: '9.50'}],
  ['no null, however deep', {code: 200, result: {a: null, b: [null, {c: null, d: ''}], e: 0, f: false}}, {b: [{d: ''}], e: 0, f: false}],
  ['a result of false alone', {code: 200, result: false}, false],
  ['nothing', {code: 200}, undefined],
  ['a body without a code', {list: []}, {list: []}],
])('an answer gives %s', async (_, body, payload) => {
  answer(body);
  await expect(xhr({url: '/a'})).resolves.toEqual(payload);
});

// Null counts as an empty list, but an object in its place is a failure, so callers never receive
// something they cannot loop over.
test('a request for a list always gets one, or fails', async () => {
  const rows = getList<number>(xhr, '/a');
  answer({code: 200, result: null});
  await expect(rows()).resolves.toEqual([]);
  answer({code: 200, result: {}});
  await expect(rows()).rejects.toEqual(NO_NETWORK);
});

// The eighteen digits come back as text, because a number would round them; an empty text gives
// undefined, not 0.
test.each([
  ['12', 12],
  [0, 0],
  ['123456789012345678', '123456789012345678'],
  ['', undefined],
])('a request for a number that gets %j gives %j', async (result, number) => {
  answer({code: 200, result});
  await expect(getNumber(xhr, '/a')()).resolves.toBe(number);
});

// A refusal's code in the body outweighs the HTTP status: 403 within a 500 answer reaches the
// caller with its message. Code 0 is not passed on, and its message is lost.
test.each([
  ['a refusal, as the server put it', {code: 41001, msg: '未购买'}, 200, {code: 41001, msg: '未购买'}],
  ['a refusal, whatever the status', {code: 403, msg: '无权限'}, 500, {code: 403, msg: '无权限'}],
  ['code 0', {code: 0, msg: '?'}, 200, NO_NETWORK],
  ['a page in place of JSON', '<html>', 200, NO_NETWORK],
  ['a failed server without a code', {error: 'down'}, 502, NO_NETWORK],
])('a request fails with %s', async (_, body, status, failure) => {
  answer(body, status);
  await expect(xhr({url: '/a'})).rejects.toEqual(failure);
});

// With json: false a plain text is a success, so the status has to expose the error page. The last
// refusal comes with status 200 and is recognised by its body alone.
test('the old note paths answer with text; their error page and a refusal in JSON are failures', async () => {
  const sendNote = () => xhr({method: 'post', url: '/knew/home/practice/send_note', data: {}, json: false});
  answer('ok');
  await expect(sendNote()).resolves.toBe('ok');
  answer('<h1>Bad gateway</h1>', 502);
  await expect(sendNote()).rejects.toEqual(NO_NETWORK);
  answer({code: 500, msg: '内容包含敏感词'});
  await expect(sendNote()).rejects.toEqual({code: 500, msg: '内容包含敏感词'});
});

test('a server that stays silent for ten seconds counts as no network', async () => {
  jest.useFakeTimers();
  // This fetch settles only when its signal is aborted, so the test passes only if the client
  // itself gives up.
  globalThis.fetch = (_, options) =>
    new Promise((_resolve, reject) => options?.signal?.addEventListener('abort', () => reject(new Error('aborted'))));
  // The expectation is attached before the clock moves, so that the rejection finds a handler when
  // it comes.
  const outcome = expect(xhr({url: '/a'})).rejects.toEqual(NO_NETWORK);
  await jest.advanceTimersByTimeAsync(10_000);
  await outcome;
  jest.useRealTimers();
});

describe('a refused token', () => {
  const dispatched: string[] = [];
  const announced = jest.fn();
  // The fake dispatcher returns whatever promise is held here at that moment, so a test can keep a
  // sign-out running.
  let signOut = Promise.resolve();
  beforeAll(() => {
    storeDispatcher.setTopLevelNavigator((({type}: {type: string}) => (dispatched.push(type), signOut)) as never);
    listen('TokenOverdue', announced);
  });
  beforeEach(() => {
    dispatched.length = 0;
    announced.mockClear();
    answer({code: 401, msg: '请先登录'});
  });

  test('ends the sign-in when it is the one still stored', async () => {
    localStorage.setItem('X-TOKEN', 'old');
    await expect(xhr({url: '/a'})).rejects.toEqual({code: 401, msg: '请先登录'});
    expect(announced).toHaveBeenCalledTimes(1);
    expect(dispatched).toEqual(['app/setImIcon', 'app/LOGOUT', 'app/logout']);
    expect(localStorage.getItem('HAS_IM')).toBe('0');
  });

  // Requests a and b are refused side by side and c after them, all while the sign-out is still
  // open, and one announcement covers the three.
  test('is told once, however many requests it meets until the sign-out is over', async () => {
    localStorage.setItem('X-TOKEN', 'old');
    let end = () => {};
    signOut = new Promise((resolve) => (end = resolve));
    await Promise.allSettled([xhr({url: '/a'}), xhr({url: '/b'})]);
    await expect(xhr({url: '/c'})).rejects.toMatchObject({code: 401});
    expect(announced).toHaveBeenCalledTimes(1);
    end();
    // Waiting for the end keeps this sign-out from running on into the next tests, which expect
    // silence for other reasons.
    await signOut;
  });

  test.each([
    ['there was none', null, () => xhr({url: '/a'})],
    ['the student has signed in anew meanwhile', 'old', () => xhr({url: '/a'})],
    ['it is the sign-out that was refused', 'old', () => loginApi.mLogout()],
    ['another site refuses, which never saw it', 'old', () => fetchRequest({baseURL: 'https://reports.test'})({url: '/a'})],
  ])('ends nothing when %s', async (name, token, request) => {
    if (token) localStorage.setItem('X-TOKEN', token);
    const refuse = globalThis.fetch;
    globalThis.fetch = (...args) => {
      // The row's title decides this: with "anew" in it, the stored token changes after the
      // request has left with "old" and before the 401 arrives. Keep the word when renaming the
      // row.
      if (name.includes('anew')) localStorage.setItem('X-TOKEN', 'new');
      return refuse(...args);
    };
    await expect(request()).rejects.toMatchObject({code: 401});
    expect(announced).not.toHaveBeenCalled();
    expect(dispatched).toEqual([]);
  });
});

test('a developer build follows the server that the settings page chose', async () => {
  // The stored value is JSON, hence the inner quotes. It must be there before the import, because
  // clients.ts fixes its base addresses while it loads.
  localStorage.setItem('DEV_DEPENDENCIES_URL', '"https://other.test"');
  await jest.isolateModulesAsync(async () => {
    const clients = await import('./clients');
    await clients.xhr({url: '/a'});
    await clients.legacyRequest({url: '/a'});
  });
  expect(sent.map(({address}) => address)).toEqual(['https://other.test/api/v1/a', 'https://other.test/a']);
});
