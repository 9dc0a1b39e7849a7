import {xhr} from '../utils/request/clients';
import {get, getList, post} from '../utils/request/service';
import type {Flag, KnowledgePointLink, Question} from './questionRecords';

/** A lesson or practice that covers a knowledge point. */
export interface KnowledgeStudyItem {
  name: string;
  /** How far the student is with it. */
  studyInfo: string;
}
type RecordedItem = KnowledgeStudyItem & {courseID: number; lessonID: number};
type LiveItem = KnowledgeStudyItem & {
  liveID: number;
  lessonId?: number;
  teacherName?: string;
  teacherAvatar?: string;
  /** It has a handout. */
  haveCourseNote?: boolean;
};
type PracticeItem = KnowledgeStudyItem & {knowledgeID: number; subjectID: number};

/** What covers a knowledge point. */
export interface KnowledgeStudy {
  knowledgeVideo?: {videoList?: RecordedItem[]};
  knowledgeLiveList?: LiveItem[];
  knowledgeQuestion?: PracticeItem;
}
export interface KnowledgePointTeacher {
  teacherID: number;
  teacherName: string;
  teacherAvatar: string;
  /** 1 the usual teacher, 2 the one chosen last. */
  selectType: number;
}
export interface KnowledgePointDetail extends KnowledgeStudy {
  name: string;
  /** Importance, 0 to 5 stars. */
  weight: number;
  introduction: string;
  knowledgeVideo?: {teacherList?: KnowledgePointTeacher[]; videoList?: RecordedItem[]};
}

export interface RemindSubscription {
  /** 1 every day, 2 on days with a study plan; 0 is read as 1. */
  type: number;
  /** 1 on, 2 off; 0 is read as off. */
  wechat_remind_status: number;
  robot_call_remind_status: number;
  /** Seconds since 1970; 0 when not set. */
  remind_time: number;
}
export interface RemindSubscribeInfo extends RemindSubscription {
  is_vip: Flag;
  /** 1 yes, of all three. */
  is_subscribe: number;
  /** The account is bound to a WeChat. */
  bind_status: number;
  /** The student follows the school's account there. */
  subscribe_status: number;
}
/** The call to study that the study tab shows. */
export interface StudyReportRemindInfo {
  /** 1 days without study, 2 the same with a review on offer, 3 the report of last week. */
  type?: number;
  u_name: string;
  day?: number;
  avatar_url?: string;
  teacher_name: string;
  cat_info?: {cat_id: number; cat_name: string; course_duration: number; question_rate: number}[];
}

/** `gotStatus`: 1 not understood, 2 understood. */
interface JudgedPoint {
  knowledgeName: string;
  gotStatus: number;
}
export interface EvaluationKnowledgePoint {
  knowledgeId: number;
  knowledgeName: string;
  sort: number;
}
/** The lesson behind a question's explanation. */
export interface LessonEvaluationInfo {
  /** 0: the lesson has no teacher, and nothing to evaluate. */
  teacherID?: number;
  /** 1 the student may evaluate it, 2 he has. */
  isEvaluate: number;
  teacherName: string;
  teacherId: number;
  teacherAvatar: string;
  list?: EvaluationKnowledgePoint[];
}
export interface LessonEvaluationSubmit {
  conditionId: number;
  star: number;
  type: number;
  resourceId: number;
  teacherId: number;
  commentTeacher: string;
  knowledgeList: {knowledgeId: number; gotStatus: 1 | 2; sort: number}[];
}
export interface UserEvaluation {
  userPic: string;
  userName: string;
  createTime: string;
  /** Below 1: none given. */
  userStar: number;
  knowledgeList?: JudgedPoint[];
  userComment: string;
}
/** An evaluation that the student gave. */
export interface EvaluateContentItem {
  /** 0 a recorded lesson, 1 a live or its replay, else a question's explanation. */
  type: number;
  createTime: string;
  resourceName: string;
  teacherName: string;
  teacherAvatar: string;
  /** 0: the teacher was not rated. */
  star: number;
  commentTeacher?: string;
  evaluateContentKnowList?: (JudgedPoint & {sort: number})[];
}

/** A study plan to evaluate. */
export interface EvaluatePlanTemplate {
  templateId: number;
  /** The head teacher. */
  teacherId: number;
  teacherName: string;
  teacherAvatar: string;
  examTypeId: number;
  examTypeName?: string;
  /** 1 not yet, 2 evaluated. */
  evaluateStatus: number;
  endDate: string;
}
/** The tags are their numbers, joined by ",". */
export interface PlanEvaluateInfo {
  thisTab: number;
  thisTabSon: string;
  thisComment: string;
  nextTab: string;
  nextComment: string;
  teacherId: number;
  star: number;
  tabTeacher: string;
  commentTeacher: string;
  examTypeId: number;
  templateId: number;
}
export type GivenPlanEvaluation = PlanEvaluateInfo & Pick<EvaluatePlanTemplate, 'examTypeName' | 'teacherName' | 'teacherAvatar'>;

export interface ReviewCategory {
  course_cat_id: number;
  course_cat_name: string;
}
export interface WeeklyReview {
  id: number;
  cat_id: number;
  /** The week, as it is shown. */
  date_str: string;
  /** 1: the student studied in that week. */
  is_record: number;
  /** Minutes. */
  course_duration: number;
  /** Percent. */
  right_rate: number;
}
export interface ReviewKnowledgeEntry {
  name: string;
  knowledge?: KnowledgeStudy;
}
export type ReviewWrongQuestion = Pick<Question, 'id' | 'content' | 'describe'>;

/** Code 404 of the review and evaluation lists means that there is nothing yet. */
export const eduApi = {
  list: getList<KnowledgePointLink, {resourceID: number; type: number}>(xhr, '/edu/knowledge/list', ['resourceID', 'type']),
  detail: get<KnowledgePointDetail, {knowledgeID: number}>(xhr, '/edu/knowledge/detail', ['knowledgeID']),
  changeTeacher: post<unknown, {knowledgeID: number; recordTeacherID: number}>(xhr, '/edu/knowledge/changeTeacher', [
    'knowledgeID',
    'recordTeacherID',
  ]),
  getLessonKnowledgePoints: get<LessonEvaluationInfo, {resourceId: number; resourceType: string}>(
    xhr,
    '/edu/evaluate/getKnowledgeListByLessonId',
    ['resourceId', 'resourceType'],
  ),
  postAddEvaluate: post<unknown, LessonEvaluationSubmit>(xhr, '/edu/evaluate/addEvaluate', [
    'conditionId',
    'star',
    'type',
    'resourceId',
    'teacherId',
    'commentTeacher',
    'knowledgeList',
  ]),
  getEvaluateAllList: get<
    {userEvaluateList?: UserEvaluation[]; count: number; star: number},
    {resourceId: number; type: string; page: number; pageSize: number}
  >(xhr, '/edu/evaluate/getEvaluateAllList', ['resourceId', 'type', 'page', 'pageSize']),
  getEvaluateContentList: get<{list?: EvaluateContentItem[]; count: number}, {page: number; pageSize: number}>(
    xhr,
    '/edu/evaluate/getEvaluateContentList',
    ['page', 'pageSize'],
  ),
  getToEvaluatePlanTemplateList: getList<EvaluatePlanTemplate>(xhr, '/edu/evaluate/getToEvaluatePlanTemplateList'),
  /** The list itself is the body. */
  postAddPlanEvaluateInfo: (evaluations: PlanEvaluateInfo[]) =>
    xhr<unknown>({method: 'post', url: '/edu/evaluate/addPlanEvaluateInfo', data: evaluations}),
  getPlanEvaluateInfo: post<GivenPlanEvaluation[] | undefined, {templateIdList: number[]}>(xhr, '/edu/evaluate/getPlanEvaluateInfo', [
    'templateIdList',
  ]),
  getStudyReportRemind: get<StudyReportRemindInfo | undefined>(xhr, '/studyReport/remind'),
  getCat: getList<ReviewCategory>(xhr, '/studyReport/getCat'),
  getUserReviewList: get<{list?: WeeklyReview[]; count: number}, {page: number; page_size: number; cat_id: number}>(
    xhr,
    '/studyReport/getUserReviewList',
    ['page', 'page_size', 'cat_id'],
  ),
  getUserReviewDetail: getList<ReviewKnowledgeEntry, {id: number}>(xhr, '/studyReport/getKnowledgeDetail', ['id']),
  getErrorQuestion: getList<ReviewWrongQuestion, {cat_id: number}>(xhr, '/studyReport/getErrorQuestion', ['cat_id']),
  getSubscribeInfo: get<RemindSubscribeInfo>(xhr, '/users/remind/subscribeInfo'),
  postRemindSubscribe: post<unknown, RemindSubscription>(xhr, '/users/remind/subscribe', [
    'type',
    'wechat_remind_status',
    'robot_call_remind_status',
    'remind_time',
  ]),
};
