/*
 * Asks about the app itself and the phone it runs on: its newest version, the launch advert, the
 * registration for push notices with their receipts, and the lists that a district, an industry or
 * a major is picked from. Nearly every entry is a request function built once from a client, a
 * path and the names of its fields.
 */
import type {PushDeviceInfo} from '../host/AppSet';
import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';

export interface LaunchAdvert {
  /**
   * May be missing, while `clickAdvertising` requires a number: check it before a tap is reported.
   */
  id?: number;
  /** Empty: no advert. */
  picture?: string;
  url?: string;
}
/**
 * What `getLastVersion` answers; the answer of `versionInfo` stays untyped.
 */
export interface AppVersionInfo {
  versionCode: string;
  updateDescription: string;
  /** A forced update. */
  mustInstall: boolean;
  downloadURL: string;
  versionName: string;
  updateTime: string;
  showType: number;
}
/**
 * Serves as an industry too, in `IndustryGroup`.
 */
interface District {
  id: number;
  name: string;
}
/**
 * Three levels deep, and only the innermost has an id: the two above it are told apart by name.
 */
export interface Province {
  name: string;
  children: {name: string; children: District[]}[];
}
export interface IndustryGroup {
  name: string;
  children: District[];
}
/**
 * The facts from the host may be missing one by one, but `platform` stays required.
 */
type Device = Partial<PushDeviceInfo> & {platform: 0 | 1};

export const appApi = {
  versionInfo: get<unknown, {versionCode: string}>(xhr, '/app/getVersionInfo', ['versionCode']),
  /** `platform` is 1 on iOS, else 0. */
  getLastVersion: get<AppVersionInfo, {platform: 0 | 1}>(xhr, '/app/latest', ['platform']),
  getAdvertising: get<LaunchAdvert | undefined>(xhr, '/app/startAdvertising/getAdvertising'),
  clickAdvertising: post<unknown, {id: number}>(xhr, '/app/startAdvertising/clickAdvertising', ['id']),
  /** Answers whether push notices are on. */
  saveDeviceInfo: post<{status: boolean | number}, Device>(xhr, '/app/device/saveDeviceInfo', [
    'uuid',
    'systemVersion',
    'phoneModel',
    'brand',
    'receiveType',
    'regId',
    'umengRegId',
    'appVersion',
    'platform',
  ]),
  getDeviceInfo: post<{id: number}, {uuid: string}>(xhr, '/app/device/getDeviceInfo', ['uuid']),
  saveUserDevice: post<unknown, {id: number}>(xhr, '/app/device/saveUserDevice', ['id']),
  successReceiveMessage: post<unknown, {id: number}>(xhr, '/app/successReceiveMessage', ['id']),
  successReadMessage: post<unknown, {id: number}>(xhr, '/app/successReadMessage', ['id']),
  getPushContent: get<{type: string; resource: unknown}, {pushID: number}>(xhr, '/app/getPushContent', ['pushID']),
  getWechatInfo: get<{qrURL: string; name: string}>(xhr, '/app/wechatInfo'),
  // The id becomes part of the path: 12 asks for `/videos/question/12`.
  GetQuestionVideoInfo: ({id}: {id: number}) => xhr<{playURL?: string; playNum: number}>({url: `/videos/question/${id}`}),
  getAllDistrict: get<{districtList: Province[]}>(xhr, '/common/getAllDistrict'),
  getAllUserIndustry: get<{userIndustry: IndustryGroup[]}>(xhr, '/common/getAllUserIndustry'),
  getMajor: get<{list: {name: string}[]}, {keyword: string}>(xhr, '/common/getMajor', ['keyword']),
};
