import {xhr} from '../utils/request/clients';
import {get, post, type Ids} from '../utils/request/service';
import type {LiveTransitionInfo} from './liveRecords';

export const liveTransitionApi = {
  /** By the live's media id. */
  liveTransition: get<LiveTransitionInfo, Ids<'id'>>(xhr, '/live/liveTransition', ['id']),
  /** The address of a web room. */
  getLiveUrl: post<string, {id: number; type: number; status?: number}>(xhr, '/live/getLiveUrl', ['id', 'type', 'status']),
};
