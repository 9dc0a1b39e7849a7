import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';

export interface KnowledgePoint {
  name: string;
  /** Importance, 0 to 5 stars. */
  weight: number;
  introduction: string;
  knowledgeVideo?: unknown;
  knowledgeLiveList?: unknown[];
  knowledgeQuestion?: unknown;
}
export interface RemindSubscription {
  /** 0 is read as 1. */
  type: number;
  /** 1 on, 2 off; 0 is read as off. */
  wechat_remind_status: number;
  robot_call_remind_status: number;
  /** Seconds since 1970; 0 when not set. */
  remind_time: number;
}
interface LessonEvaluation {
  conditionId: number;
  star: number;
  type: number;
  resourceId: number;
  teacherId: number;
  commentTeacher: string;
  /** `gotStatus` is 1 for mastered, 2 for not mastered. */
  knowledgeList: {knowledgeId: number; gotStatus: 1 | 2; sort: number}[];
}

/** Code 404 of the review and evaluation lists means that there is nothing yet. */
export const eduApi = {
  list: get<unknown[], {resourceID: number; type: number}>(xhr, '/edu/knowledge/list', ['resourceID', 'type']),
  detail: get<KnowledgePoint, {knowledgeID: number}>(xhr, '/edu/knowledge/detail', ['knowledgeID']),
  changeTeacher: post<unknown, {knowledgeID: number; recordTeacherID: number}>(xhr, '/edu/knowledge/changeTeacher', [
    'knowledgeID',
    'recordTeacherID',
  ]),
  getLessonKnowledgePoints: get<
    {isEvaluate: number; teacherName: string; teacherId: number; teacherAvatar: string; list: unknown[]},
    {resourceId: number; resourceType: string}
  >(xhr, '/edu/evaluate/getKnowledgeListByLessonId', ['resourceId', 'resourceType']),
  postAddEvaluate: post<unknown, LessonEvaluation>(xhr, '/edu/evaluate/addEvaluate', [
    'conditionId',
    'star',
    'type',
    'resourceId',
    'teacherId',
    'commentTeacher',
    'knowledgeList',
  ]),
  getEvaluateAllList: get<
    {userEvaluateList: unknown[]; count: number; star: number},
    {resourceId: number; type: string; page: number; pageSize: number}
  >(xhr, '/edu/evaluate/getEvaluateAllList', ['resourceId', 'type', 'page', 'pageSize']),
  getEvaluateContentList: get<{list: unknown[]; count: number}, {page: number; pageSize: number}>(
    xhr,
    '/edu/evaluate/getEvaluateContentList',
    ['page', 'pageSize'],
  ),
  getToEvaluatePlanTemplateList: get<{templateId: number; teacherId: number; examTypeId: number}[]>(
    xhr,
    '/edu/evaluate/getToEvaluatePlanTemplateList',
  ),
  /** The list itself is the body. */
  postAddPlanEvaluateInfo: (evaluations: object[]) =>
    xhr<unknown>({method: 'post', url: '/edu/evaluate/addPlanEvaluateInfo', data: evaluations}),
  getPlanEvaluateInfo: post<object | null, {templateIdList: number[]}>(xhr, '/edu/evaluate/getPlanEvaluateInfo', ['templateIdList']),
  getStudyReportRemind: get<object | null>(xhr, '/studyReport/remind'),
  getCat: get<{course_cat_id: number}[]>(xhr, '/studyReport/getCat'),
  getUserReviewList: get<{list: unknown[]; count: number}, {page: number; page_size: number; cat_id: number}>(
    xhr,
    '/studyReport/getUserReviewList',
    ['page', 'page_size', 'cat_id'],
  ),
  getUserReviewDetail: get<unknown[], {id: number}>(xhr, '/studyReport/getKnowledgeDetail', ['id']),
  getErrorQuestion: get<{id: number}[], {cat_id: number}>(xhr, '/studyReport/getErrorQuestion', ['cat_id']),
  getSubscribeInfo: get<RemindSubscription>(xhr, '/users/remind/subscribeInfo'),
  postRemindSubscribe: post<unknown, RemindSubscription>(xhr, '/users/remind/subscribe', [
    'type',
    'wechat_remind_status',
    'robot_call_remind_status',
    'remind_time',
  ]),
};
