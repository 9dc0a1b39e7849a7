/*
 * Gathers requests that many parts can use: an article, the school's own details, a crash report
 * and an image upload. Paths for `legacyRequest` spell out `/api/v1`, those for `xhr` don't.
 */
import type {OemInfo} from '../models/app/types';
import {legacyRequest, xhr} from '../utils/request/clients';
import {get} from '../utils/request/service';

export interface Article {
  title: string;
  /** HTML. */
  content: string;
}

export const commonApi = {
  get: get<Article, {id: number}>(legacyRequest, '/api/v1/article/get', ['id']),
  getTrainInfo: get<OemInfo>(xhr, '/common/getTrainInfo'),
  /** The report that the host kept from the last crash. */
  saveErrorLog: (uuid: string, msg: string, appVersion: string, time: string) =>
    legacyRequest<unknown>({method: 'post', url: '/api/v1/app/log/save', data: {uuid, msg, appVersion, time}}),
  // `uri` points to the picture on the phone; type and name are the same for whatever picture is
  // sent.
  uploadImage: (uri: string) =>
    legacyRequest<{url: string}>({
      method: 'post',
      url: '/api/v1/file/image',
      json: false,
      data: {file: {uri, type: 'application/octet-stream', name: 'image.jpg'}},
    }),
};
