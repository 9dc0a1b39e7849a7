import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';

/** The lecture after a mock exam. */
export interface MockActivityLive {
  /** 0 or none: there is no lecture. */
  mediaId?: number;
  lessonId?: number;
  lessonTitle?: string;
  startTime: string;
  endTime: string;
  /** 1 not begun, 2 on air, 3 replay. */
  status: number;
}
export interface MockActivityItem {
  id: number;
  mockID: number;
  mockRecordID: number;
  mockName: string;
  startTime: string;
  endTime: string;
  /** The student's paper: 1 begun, 2 finished; any other value: not begun. */
  mockResultStatus: number;
  isSubscribed: boolean;
  subscriberNum: number;
  live?: MockActivityLive;
}
/** Another category with running contests. */
export interface OtherMockItem {
  examTypeID: number;
  name: string;
  count: number;
}

/** The mock-exam contest. Its papers are sat in a mini program. */
export const mockActivityApi = {
  getOngoingMockActivities: get<{list?: MockActivityItem[]; otherList?: OtherMockItem[]}, {examTypeID: number}>(
    xhr,
    '/activity/mockActivity/getOngoingMockActivities',
    ['examTypeID'],
  ),
  subscribeMockActivity: post<unknown, {id: number}>(xhr, '/activity/mockActivity/subscribeMockActivity', ['id']),
};
