import type {ExamCategory, UserInfo} from '../models/app/types';
import {harmless} from '../utils/harmless';
import {xhr} from '../utils/request/clients';
import {NETWORK_FAILURE} from '../utils/request/fetchRequest';
import {get, getList, getNumber, post} from '../utils/request/service';
import {currentSignIn} from '../utils/storage/signIn';
import {storeDispatcher} from '../utils/storeDispatcher';
import type {RecordedCourse} from './classRecords';
import {loginApi} from './loginApi';

/** A class that the student belongs to. */
export interface StudyClass {
  id: number;
  title: string;
  /** "closed" for an ended class. */
  status: string;
  /** "": no end. */
  deadline: string;
  /** Of a closed class: its students have moved to another, or may move. */
  flag?: unknown;
  migartionFlag?: unknown;
  createdAt: string;
  /** The exam category. */
  catId: number;
  /** 1: a managed class. */
  manageModule: number;
  /** Above 0: it has a service class, with a chat group. */
  serviceClassId: number;
  groupId: string;
  groupName: string;
}
export interface StudyResource {
  class?: StudyClass[];
  course: {id: number; title: string; createdAt: string; courseType: 'exam' | 'live' | 'normal'; subjectID?: number}[];
}
export interface Named {
  id: number;
  name: string;
}
export interface CourseTree {
  courseInfo: RecordedCourse[];
  topCateList: Named[];
}
export interface InfoDict {
  educationLevel: Named[];
  jobRank: Named[];
  examType: Named[];
  companyType: Named[];
  userIndustry: Named[];
}
interface Page {
  page: number;
  pageSize: number;
}
/** Questions that new students ask, by subject. */
export interface NoviceHelpGroup {
  id: number;
  name: string;
  /** Each opens a page of the site. */
  novice_help_list?: {id: number; title: string; short_url: string}[];
}

const readUserInfo = get<UserInfo | undefined>(xhr, '/users/info');
/** A record without a student is none: his answers would go out under nobody's name. */
async function askUserInfo(): Promise<UserInfo> {
  const record = await readUserInfo();
  if (!record?.uid) throw NETWORK_FAILURE;
  return record;
}
const hasNumber = async (mobile: string) => (await askUserInfo()).mobile === mobile;

const bindMobile = post<unknown, {mobile: string; code: string}>(xhr, '/users/bindMobile', ['mobile', 'code']);

export const userApi = {
  askUserInfo,
  /** The same for a screen. The app hears of it, too: its own request may have got lost. */
  async getUserInfo(): Promise<UserInfo> {
    const {holds} = await currentSignIn();
    const record = await askUserInfo();
    if (await holds()) storeDispatcher.dispatch({type: 'app/hearUserInfo', payload: record}).catch(harmless);
    return record;
  },
  modifyUserField: post<unknown, {field: string; value: string}>(xhr, '/users/info/field', ['field', 'value']),
  setUserExamType: post<unknown, {id: number}>(xhr, '/users/examType', ['id']),
  /** The first root's `children` are the exam categories. */
  getOemExamTypeList: getList<ExamCategory>(xhr, '/distribute/examType'),
  getDistributeSubject: getList<Named, {examType: number}>(xhr, '/distribute/subject', ['examType']),
  /** Code 404: neither classes nor courses. */
  studyResource: get<StudyResource>(xhr, '/users/studyResource'),
  getUserCourses: get<CourseTree, {topId: number}>(xhr, '/users/myCourse', ['topId']),
  getBalance: getNumber(xhr, '/users/balance'),
  getAvailabelCoupon: get<{list: unknown[]}, Page>(xhr, '/users/coupon/availabel', ['page', 'pageSize']),
  /** When the answer gets lost, the number may be the student's all the same. The school refuses to bind it a second time. */
  async bindMobile(account: {mobile: string; code: string}): Promise<unknown> {
    try {
      return await bindMobile(account);
    } catch (failure) {
      if (await hasNumber(account.mobile).catch(harmless)) return undefined;
      throw failure;
    }
  },
  /** Whether the number belongs to somebody else. */
  isNumberTaken: async (mobile: string): Promise<boolean> => (await loginApi.mobileIsBind({mobile})) && !(await hasNumber(mobile)),
  infoDict: get<InfoDict>(xhr, '/users/infoDict'),
  getNewComers: get<{list?: unknown[]}>(xhr, '/activity/newComers/getNewComers'),
  /** A refusal means that there is no offer. */
  checkNewComers: get<unknown>(xhr, '/activity/newComers/checkNewComers'),
  getNoviceHelpList: get<{list?: NoviceHelpGroup[]}, {page: number; size: number}>(xhr, '/app/noviceHelp/getList', ['page', 'size']),
};
