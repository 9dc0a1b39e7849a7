import {soundNumber} from '../utils/request/soundAnswer';
import {withoutNull} from '../utils/request/withoutNull';
import type {RouteName, RouteParams} from '../views/routeParams';

type Plain = string | number | boolean;
type Action = (...args: never[]) => unknown;
type OthersAmong<Params> = Params extends object
  ? {[Name in keyof Params]-?: [NonNullable<Params[Name]>] extends [Plain] ? never : Name}[keyof Params]
  : never;
type OtherName = {[Name in RouteName]: OthersAmong<RouteParams[Name]>}[RouteName];

type ValueOf<Params, Name> = Params extends object ? (Name extends keyof Params ? Exclude<Params[Name], null | undefined> : never) : never;
type ShapeOf<Value> = unknown extends Value
  ? 'any'
  : [Value] extends [Action]
    ? 'action'
    : [Exclude<Value, Action>] extends [Plain]
      ? 'plain'
      : [Value] extends [readonly unknown[]]
        ? 'list'
        : [Extract<Value, Plain | Action | readonly unknown[]>] extends [never]
          ? 'record'
          : 'any';

/** Every param that may hold more than a text or a number, whatever its screen. The compiler tells when one is missing here. */
const shapes: {[Name in OtherName]: ShapeOf<{[Route in RouteName]: ValueOf<RouteParams[Route], Name>}[RouteName]>} = {
  address: 'record',
  arr: 'list',
  backAction: 'action',
  callBack: 'action',
  callback: 'action',
  categoryList: 'list',
  data: 'any',
  dataStatus: 'record',
  dayHours: 'list',
  electronicProtocolList: 'list',
  emitData: 'action',
  examInfo: 'record',
  examList: 'list',
  free: 'any',
  fromPage: 'any',
  imageArr: 'list',
  isFree: 'any',
  item: 'record',
  itemTitle: 'list',
  list: 'any',
  majorName: 'plain',
  needLogin: 'any',
  pageParams: 'any',
  passArr: 'list',
  refresh: 'plain',
  routeParams: 'any',
  selectQuestionTypeList: 'list',
  serviceID: 'action',
  subjectObject: 'record',
  unAgreedArticleList: 'list',
  wechatInfoList: 'list',
};

function isSound([name, value]: [string, unknown]): boolean {
  const shape = Object.hasOwn(shapes, name) ? shapes[name as OtherName] : 'plain';
  // Only the app itself can hand one over.
  if (shape === 'action') return typeof value === 'function';
  if (shape === 'list') return Array.isArray(value);
  if (shape === 'record') return typeof value === 'object' && !Array.isArray(value);
  return shape === 'any' || typeof value !== 'object';
}

/** Numbers that no answer of the school names, so that the client doesn't know them: a link may write them as texts. */
const numbers = ['fromNative', 'loginType', 'mode'];

/** What a page, a notice or a link hands to a screen: a value of a wrong kind counts as missing, as null does. */
export function soundParams(params: unknown): object | undefined {
  if (typeof params !== 'object' || !params) return undefined;
  const sound = Object.entries(withoutNull(params)).filter(isSound);
  return Object.fromEntries(sound.map(([name, value]) => [name, numbers.includes(name) ? soundNumber(value) : value]));
}
