import type {RouteName, RouteParams} from '../../views/routeParams';

type Plain = string | number | boolean | ((...args: never[]) => unknown);
type RecordsAmong<Params> = Params extends object
  ? {[Name in keyof Params]-?: [NonNullable<Params[Name]>] extends [Plain] ? never : Name}[keyof Params]
  : never;

/** Every param that may hold a record or a list, whatever its screen. The compiler tells when one is missing here. */
const records: Record<{[Name in RouteName]: RecordsAmong<RouteParams[Name]>}[RouteName], true> = {
  address: true,
  arr: true,
  categoryList: true,
  data: true,
  dataStatus: true,
  dayHours: true,
  electronicProtocolList: true,
  examInfo: true,
  examList: true,
  free: true,
  fromPage: true,
  imageArr: true,
  isFree: true,
  item: true,
  itemTitle: true,
  list: true,
  needLogin: true,
  pageParams: true,
  passArr: true,
  routeParams: true,
  selectQuestionTypeList: true,
  subjectObject: true,
  unAgreedArticleList: true,
  wechatInfoList: true,
};

/** What a page, a notice or a link hands to a screen: a text or a number that comes as a record counts as missing. */
export function soundParams(params: unknown): object | undefined {
  if (typeof params !== 'object' || !params) return undefined;
  const isSound = ([name, value]: [string, unknown]) => value !== null && (typeof value !== 'object' || Object.hasOwn(records, name));
  return Object.fromEntries(Object.entries(params).filter(isSound));
}
