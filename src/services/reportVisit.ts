import {chinaTime} from '../utils/dates/chinaTime';
import {isIOS} from '../utils/device/deviceUtils';
import {harmless} from '../utils/harmless';
import {Storage} from '../utils/storage/Storage';
import {behaviorReportApi, type BehaviorRecord} from './behaviorReportApi';
import {presentStudent} from './presentStudent';

/** It is made anew at each start; all reports of one run of the app carry it. */
export const LAUNCH_ID = 'Bury_UUID';

export type Visit = Pick<BehaviorRecord, 'event_type' | 'url_path' | 'title'> &
  Partial<Pick<BehaviorRecord, 'area_id' | 'pl_id' | 'area_item' | 'params'>>;

async function report({event_type, url_path, title, area_id = '', pl_id = '', area_item = '', params = ''}: Visit) {
  const now = Date.now();
  const student = await presentStudent();
  await behaviorReportApi.report({
    event_type,
    user_id: Number(student) || 0,
    distinct_id: (await Storage.getStorageValue(LAUNCH_ID)) ?? '',
    client_type: 'app',
    os: isIOS() ? 'iOS' : 'android',
    url_path,
    title,
    view_time: Math.floor(now / 1000),
    open_time_str: chinaTime(now),
    close_time_str: '',
    is_login: Boolean(student),
    area_id,
    pl_id,
    area_item,
    params,
  });
}

/** Tells the school's statistics of a view or a tap: what happened comes from the screen, who, when and where from here. Nobody waits for it. */
export const reportVisit = (visit: Visit): void => void report(visit).catch(harmless);
