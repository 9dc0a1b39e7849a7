import {xhr} from '../utils/request/clients';
import {get, post, type Ids} from '../utils/request/service';

/** An agreement that waits for the student's signature. */
export interface WaitSignInfo {
  /** 3 a contract of the outside platform, else an article of the school's site. */
  sence: number;
  objectId: number;
  recordId: number | string;
  currentClassroomID?: number;
  currentTemplateID?: number;
}
type Page = {url: string} | undefined;

export const waitSignApi = {
  getUserWaiteSign: post<WaitSignInfo | undefined>(xhr, '/agreement/getUserWaiteSign'),
  getWaiteSign: post<unknown, Ids<'userId'>>(xhr, '/agreement/getWaiteSign', ['userId']),
  getInfoByRecord: post<unknown, Ids<'recordId'>>(xhr, '/agreement/getInfoByRecord', ['recordId']),
  /** The check of the student's identity, which comes before his first contract. */
  verifyPage: get<Page, WaitSignInfo>(xhr, '/edu/contract/verifyPage', ['currentClassroomID', 'currentTemplateID', 'recordId', 'objectId']),
  signSpecialPage: post<Page, Ids<'objectId' | 'recordId'>>(xhr, '/edu/contract/signSpecialPage', ['objectId', 'recordId']),
};
