/*
 * Sends one record of what a user did to the statistics service, through a client of its own. The
 * whole record travels as a single JSON text in the parameter `args`.
 */
import {BehavioralStatisticsXhr} from '../utils/request/clients';

export interface BehaviorRecord {
  event_type: 'tab' | 'click' | 'jump';
  /** 0 while nobody is signed in. */
  user_id: number;
  /** The launch id that Home makes. */
  distinct_id: string | null;
  client_type: 'app';
  os: 'iOS' | 'android';
  url_path: string;
  title: string;
  /** Seconds since 1970. */
  view_time: number;
  /** The same moment in China. */
  open_time_str: string;
  close_time_str: '';
  is_login: boolean;
  area_id: string;
  pl_id: number | null | '';
  area_item: string | number;
  params: string | number;
}

export const behaviorReportApi = {
  report(record: BehaviorRecord) {
    // Picking the fields by name keeps other properties of the object out of the report. A new
    // field must be added here and in the object below, or it is silently not sent.
    const {event_type, user_id, distinct_id, client_type, os, url_path, title, view_time} = record;
    const {open_time_str, close_time_str, is_login, area_id, pl_id, area_item, params} = record;
    const args = JSON.stringify({
      event_type, user_id, distinct_id, client_type, os, url_path, title, view_time,
      open_time_str, close_time_str, is_login, area_id, pl_id, area_item, params,
    });
    return BehavioralStatisticsXhr<unknown>({url: '/record/v1/doAppRecord.gif', params: {args}});
  },
};
