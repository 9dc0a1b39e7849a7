import {legacyRequest} from '../utils/request/clients';
import {get} from '../utils/request/service';
import type {RecordedCourse} from './classRecords';
import type {LiveRoomAccess} from './liveApi';
import type {Named} from './userApi';

/** A live course that the student owns. */
export type PurchasedLiveCourse = Pick<RecordedCourse, 'id' | 'title' | 'picture' | 'is_activate' | 'activation_time' | 'deadline' | 'topId'>;

export const legacyLiveApi = {
  getAccessToken: get<LiveRoomAccess, {id: number | string}>(legacyRequest, '/new/api/live/getAccessToken', ['id']),
  getUserLiveCourse: get<{live: PurchasedLiveCourse[]; topCateList: Named[]}>(legacyRequest, '/knew/home/user/live'),
  liveFile: ({liveId}: {liveId: number | string}) => legacyRequest<{url: string}>({url: `/api/v1/live/liveFile?liveId=${liveId}`}),
  liveFileNotAccess: ({liveId}: {liveId: number | string}) =>
    legacyRequest<{filename: string; fileSize: number; fileUrl: string}>({url: `/api/v1/live/liveFileNotAccess?liveId=${liveId}`}),
};
