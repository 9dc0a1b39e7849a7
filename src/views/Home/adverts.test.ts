/*
 * Checks how adverts are sorted into their places and what a tap on one opens. Navigation is
 * replaced by a recorder and the host by a fake phone, so each case can compare what was really
 * called with a single expected result.
 */
import {phone} from '../../host/phone';
import type {AdvertItem, AdvertTarget} from '../../services/advertApi';
import {appConfig} from '../../utils/request/appConfig';
import {distribute, openAdvert} from './adverts';

/**
 * Shared by all cases, so it is emptied at the start of each.
 */
const opened: unknown[] = [];
// Just `navigateByName` is replaced; the rest of the module stays real, so the paths that lead to
// it are tested as well.
jest.mock('../../navigation/navigationRef', () => ({
  ...jest.requireActual<object>('../../navigation/navigationRef'),
  navigateByName: (name: string, params: unknown) => opened.push([name, params]),
}));

/**
 * A bare id is enough, since `distribute` passes adverts on without looking into them.
 */
const advert = (id: number) => ({id}) as AdvertItem;
const ids = (adverts: AdvertItem[]) => adverts.map(({id}) => id);

test('blocks of free classes add up, of others the last one counts', () => {
  // Positions 4 and 8 both belong to the free classes and are joined. Positions 1 and 5 both
  // belong to the banner, where 5 wins because it comes later. Nothing has 3 or 7, so
  // `experienceClass` is empty.
  const ads = [4, 8, 1, 5].map((position_id) => ({position_id, advert_list: [advert(position_id)]}));
  const lists = distribute({ads});
  expect([ids(lists.freePublicClass), ids(lists.banner), ids(lists.experienceClass)]).toEqual([[4, 8], [5], []]);
});

const host = {native_module_name: 'AppSet', module_fun: 'goToReview'};
const none = {native_module_name: '', module_fun: ''};
const page = 'https://pelimor.test/a';
const target = (jump_type: number, app_resource_params: AdvertTarget['app_resource_params'], link_url = page): AdvertTarget => ({id: 1, jump_type, link_url, wx_mini_id: 'gh', app_resource_params});

// Each row holds a name, the advert, whether the student is signed in, and the result: a string is
// a call to the host, an array a navigation with its params, undefined means that nothing opens.
// The row with `isClear` also shows that this param is dropped on the way.
test.each<[string, AdvertTarget, boolean, unknown]>([
  ['a page opens for a visitor, too', target(1, {need_login: 1}), false, 'WebViewAct.setUrl'],
  ['an address that is a script opens nothing', target(1, {}, 'javascript:alert(1)'), false, undefined],
  ['a mini program', target(2, {}), false, 'AppSet.openMiniProgram'],
  ['a screen', target(3, {action: 'GoodList', params: {examId: 2, isClear: true}, native_params: none}), true, ['GoodList', {examId: 2}]],
  ['a screen that needs an account', target(3, {need_login: 1, action: 'GoodList', params: {}, native_params: none}), false, ['Login', {routeName: 'GoodList', pageParams: {}}]],
  ['a screen without params is a page', target(3, {action: 'GoodList', native_params: none}), true, 'WebViewAct.setUrl'],
  ['a page in place of a screen waits for the sign-in', target(3, {need_login: 1, action: 'GoodList', native_params: none}), false, ['Login', {routeName: 'Webview', pageParams: {url: page, needLogin: 1}}]],
  ['a screen without a host page is a page', target(3, {action: 'GoodList', params: {}}), true, 'WebViewAct.setUrl'],
  ['a host page on the list', target(3, {is_native_page: 1, native_params: host}), true, 'AppSet.goToReview'],
  ['a host page that is not on the list', target(3, {is_native_page: 1, native_params: {...host, module_fun: 'removeToken'}}), true, undefined],
])('%s', async (_, item, isSignedIn, expected) => {
  opened.length = 0;
  // Only `goToReview` is on the list, so the row with `removeToken` must end without a call.
  appConfig.ALLOWED_NATIVE_CALLS = ['AppSet.goToReview'];
  phone.answer('AppSet', 'goToReview', '');
  phone.answer('AppSet', 'openMiniProgram', '');
  phone.answer('WebViewAct', 'setUrl', '');
  if (isSignedIn) localStorage.setItem('X-TOKEN', 'token');
  await openAdvert(item);
  // These questions to the host can accompany an opening but open nothing themselves, so they
  // don't count.
  const quiet = ['canShanYanLogin', 'isWXAppInstalled'];
  const calls = phone.calls.filter(({operation}) => !quiet.includes(operation)).map(({module, operation}) => `${module}.${operation}`);
  // Calls and navigations are compared as one list, so a second opening fails the case just as a
  // missing one does.
  expect([...calls, ...opened]).toEqual(expected === undefined ? [] : [expected]);
});
