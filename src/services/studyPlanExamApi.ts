import {xhr} from '../utils/request/clients';
import {get, getList, getNumber, post} from '../utils/request/service';
import type {Flag} from './questionRecords';
import type {UnCheckTaskSection} from './studyPlanRecords';

/** A placement paper that waits; without an `examMockID` none is left. */
export interface UntestedPlacementExam {
  examMockID?: number;
  subjectID?: number;
}

/** A paper of the placement test. */
export interface PlacementExamEntry {
  id: number;
  subjectID: number;
  name: string;
  questionNum: number;
  score: number;
  /** 2: done. */
  status: number;
}

/** The placement test of the study plan, its open tasks, and the student's WeChat. */
export const studyPlanExamApi = {
  getPlacementExamMock: getList<PlacementExamEntry>(xhr, '/edu/studyPlan/getPlacementExamMock'),
  getUnTestedPlacementExamMock: get<UntestedPlacementExam | undefined>(xhr, '/edu/studyPlan/getUnTestedPlacementExamMock'),
  skipEntranceExamination: post<unknown>(xhr, '/edu/studyPlan/skipEntranceExamination'),
  /** How many tasks of past days wait for a check-in. */
  getUnCheckTaskNum: getNumber(xhr, '/edu/studyPlan/getUnCheckTaskNum'),
  getUnCheckTask: getList<UnCheckTaskSection, {startDate: string}>(xhr, '/edu/studyPlan/getUnCheckTask', ['startDate']),
  /** `code`: what WeChat gave for the student's consent. */
  postBindWxInfoToPelimor: post<unknown, {code: string}>(xhr, '/studyPlanCollect/BindWxInfoToPelimor', ['code']),
  getSubscribeStudyPlanInfo: get<unknown>(xhr, '/studyPlanCollect/getSubscribeStudyPlanInfo'),
  postStudyPlanSubscribe: post<unknown, {isSubscribe: Flag; isSubscribeNotRemind: Flag}>(xhr, '/studyPlanCollect/studyPlanSubscribe', [
    'isSubscribe',
    'isSubscribeNotRemind',
  ]),
  postSendMsgToWxUser: post<unknown, {openId: string}>(xhr, '/studyPlanCollect/sendMsgToWxUser', ['openId']),
};
