import {xhr} from '../utils/request/clients';
import {get, getList} from '../utils/request/service';

export interface ArticleAndPolicyItem {
  id: number;
  /** 1 an agreement, 2 an insurance policy, 3 a contract. */
  type: number;
  title: string;
  /** 2 agreed, 3 covered, 4 claims possible, 5 expired. */
  status: number;
  classroomID: number;
  classroomName: string;
  contractID?: number | string;
  /** Empty until the insurer has issued the policy. */
  policyNumber?: string;
  insureStartTime?: string;
  insureEndTime?: string;
  userName?: string;
}
export interface PolicyDetail
  extends Pick<ArticleAndPolicyItem, 'classroomName' | 'userName' | 'insureStartTime' | 'insureEndTime' | 'status' | 'policyNumber'> {
  claimSettlementStartTime?: string;
  claimSettlementEndTime?: string;
  /** The insurance's terms, as escaped HTML. */
  content?: string;
}

/** What a student has signed, and the insurance that the school took out for him. */
export const articleAndPolicyApi = {
  getArticleAndPolicyList: getList<ArticleAndPolicyItem>(xhr, '/edu/articleAndPolicy/getArticleAndPolicyList'),
  getArticleDetail: get<{content?: string} | undefined, {classroomID: number; id: number | string}>(
    xhr,
    '/edu/articleAndPolicy/getArticleDetail',
    ['classroomID', 'id'],
  ),
  getPolicyDetail: get<PolicyDetail | undefined, {classroomID: number}>(xhr, '/edu/articleAndPolicy/getPolicyDetail', ['classroomID']),
};
