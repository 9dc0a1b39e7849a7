import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';

type Contract = Ids<'currentClassroomID' | 'currentTemplateID'>;

/** Electronic contracts, which are signed on pages of an outside platform. */
export const contractApi = {
  /** 0: the student's identity is not verified yet. */
  isVerified: get<{is_verified: number} | undefined>(xhr, '/edu/contract/isVerified'),
  verifyPage: get<{url: string}, Contract>(xhr, '/edu/contract/verifyPage', ['currentClassroomID', 'currentTemplateID']),
  signPage: get<{sign_url: string}, Contract>(xhr, '/edu/contract/signPage', ['currentTemplateID', 'currentClassroomID']),
  waitSignList: get<unknown>(xhr, '/edu/contract/waitSignList'),
  viewPage: get<{view_url: string}, Ids<'contractID'>>(xhr, '/edu/contract/viewPage', ['contractID']),
};
