import type {RouteName, RouteParams} from '../../views/routeParams';
import {withoutNull} from '../request/withoutNull';

type Plain = string | number | boolean | ((...args: never[]) => unknown);
type RecordsAmong<Params> = Params extends object
  ? {[Name in keyof Params]-?: [NonNullable<Params[Name]>] extends [Plain] ? never : Name}[keyof Params]
  : never;
type RecordName = {[Name in RouteName]: RecordsAmong<RouteParams[Name]>}[RouteName];

type ValueOf<Params, Name> = Params extends object ? (Name extends keyof Params ? Exclude<Params[Name], null | undefined> : never) : never;
type ShapeOf<Value> = unknown extends Value
  ? 'any'
  : [Value] extends [readonly unknown[]]
    ? 'list'
    : [Extract<Value, Plain | readonly unknown[]>] extends [never]
      ? 'record'
      : 'any';

/** Every param that may hold more than a text or a number, whatever its screen. The compiler tells when one is missing here. */
const shapes: {[Name in RecordName]: ShapeOf<{[Route in RouteName]: ValueOf<RouteParams[Route], Name>}[RouteName]>} = {
  address: 'record',
  arr: 'list',
  categoryList: 'list',
  data: 'any',
  dataStatus: 'record',
  dayHours: 'list',
  electronicProtocolList: 'list',
  examInfo: 'record',
  examList: 'list',
  free: 'any',
  fromPage: 'any',
  imageArr: 'list',
  isFree: 'any',
  item: 'record',
  itemTitle: 'list',
  list: 'any',
  needLogin: 'any',
  pageParams: 'any',
  passArr: 'list',
  routeParams: 'any',
  selectQuestionTypeList: 'list',
  subjectObject: 'record',
  unAgreedArticleList: 'list',
  wechatInfoList: 'list',
};

function isSound([name, value]: [string, unknown]): boolean {
  const shape = Object.hasOwn(shapes, name) ? shapes[name as RecordName] : 'plain';
  if (shape === 'list') return Array.isArray(value);
  if (shape === 'record') return typeof value === 'object' && !Array.isArray(value);
  return shape === 'any' || typeof value !== 'object';
}

/** What a page, a notice or a link hands to a screen: a value of a wrong kind counts as missing, as null does. */
export function soundParams(params: unknown): object | undefined {
  if (typeof params !== 'object' || !params) return undefined;
  return Object.fromEntries(Object.entries(withoutNull(params)).filter(isSound));
}
