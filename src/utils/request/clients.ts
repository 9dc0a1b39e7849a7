import {appConfig} from './appConfig';
import {fetchRequest} from './fetchRequest';

const {BASE_URL, BEHAVIOR_REPORT_URL} = appConfig;

/** The current interface; nearly every service uses it. */
export const xhr = fetchRequest({baseURL: `${BASE_URL}/api/v1`});
export const xhrNeedUUIDV1 = fetchRequest({baseURL: `${BASE_URL}/api/v1`, needUUID: true});
/** Older paths, directly under the site root. */
export const legacyRequest = fetchRequest({baseURL: BASE_URL});
export const xhr2 = legacyRequest;
export const xhrNeedUUID = fetchRequest({baseURL: BASE_URL, needUUID: true});
export const BehavioralStatisticsXhr = fetchRequest({baseURL: BEHAVIOR_REPORT_URL});
