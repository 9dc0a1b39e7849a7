/*
 * Binds the study plan and homework report requests to the shared `xhr` client and types their
 * parameters and replies. Each entry pairs a path with a result type and, where the request takes
 * parameters, with the list of their names, which has to match the parameter type. Nothing is
 * stored here, so callers carry values from one reply to the next request. The homework requests
 * show this: the exercise id and answers read from the report have the shape that the two later
 * posts take.
 */
import type {AgreementArticle} from '../models/app/types';
import {xhr} from '../utils/request/clients';
import {get, getList, post, postList} from '../utils/request/service';
import type {KnowledgeStudy} from './eduApi';
import type {Question} from './questionRecords';
import type {
  PlanListDay,
  PreparationCategory,
  SavedApplication,
  StudyPlanBookInfo,
  StudySummary,
  StudyTaskList,
} from './studyPlanRecords';

/**
 * The two numbers share one scale but move separately: `status` 10 with `appendStatus` 1 is a
 * running plan while a class that joined later still waits for agreements. Both are plain numbers,
 * so the compiler won't point out an unhandled stage.
 */
export interface StudyPlanStatus {
  /** 0 no plan, 1 agreements, 2 application, 5 being made, 8 plan book published, 10 running. */
  status: number;
  /** The same for a class that joined later. */
  appendStatus: number;
  /**
   * May be absent as well as empty. `agreeUserAgreement` takes a single `articleID`, so several
   * open articles need one call apiece.
   */
  unAgreedArticleList?: AgreementArticle[];
  planNum?: number;
  contractNum?: number;
  showNewStudyPlanNotification?: boolean;
  wechatInfoList?: unknown[];
}
/**
 * `remindInfo` is typed as present even when `needRemind` is false, so test the flag and not the
 * object. Its `resourceID` and `resourceType` fit the parameters of `checkTaskByResource`.
 */
export interface CheckRemind {
  needRemind: boolean;
  remindInfo: {resourceID: number; resourceType: number; resourceName: string};
}
/** One key per answered question id; `answer` is the JSON text of the chosen options. */
type ReportAnswer = Record<string, {is_right: boolean; answer: string}>;
/**
 * Question 7 answered correctly gives `answer: {"7": {is_right: true, answer: "..."}}`, where the
 * inner `answer` is already JSON text, not an array.
 */
type Report = {exercises_id: number; answer: ReportAnswer};
/** A point that the student should revise. */
export interface KnowledgeRecommendation extends KnowledgeStudy {
  id: number;
  name: string;
}

/** Days travel as "YYYY-MM-DD", months as "YYYY-MM". */
export const studyPlanApi = {
  getStudyPlanStatus: get<StudyPlanStatus>(xhr, '/edu/studyPlan/getStudyPlanStatus'),
  getStudyPhaseList: get<StudyPlanBookInfo>(xhr, '/edu/studyPlan/getStudyPhaseList'),
  getStudyPlanMonthCalendarInfo: get<
    {
      startMonth: string;
      endMonth: string;
      /**
       * Match days as whole zero-padded strings: "03-05" at the end is found, "3-5" is not. The
       * type lets one day stand in several of these lists.
       */
      fullCheckedDays: string[];
      hasPlanDays: string[];
      recentUpdateDays: string[];
      hasStudyWeekReport: boolean;
    },
    {month: string}
  >(xhr, '/edu/studyPlan/getStudyPlanMonthCalendarInfo', ['month']),
  getStudyPlanDayCalendarInfo: get<{encourageText: string}, {day: string}>(xhr, '/edu/studyPlan/getStudyPlanDayCalendarInfo', ['day']),
  getStudyTaskList: get<StudyTaskList, {date: string}>(xhr, '/edu/studyPlan/getStudyTaskList', ['date']),
  getWeekStudyPlanList: get<{list: PlanListDay[]}, {start: string; end: string; type: 'w' | 'm'}>(
    xhr,
    '/edu/studyPlan/getWeekStudyPlanList',
    ['start', 'end', 'type'],
  ),
  getStudySummary: get<StudySummary, {endDate: string}>(xhr, '/edu/studyPlan/getStudySummary', ['endDate']),
  /** An empty `message`: check in at once. */
  getCheckInConfirmMessage: get<
    {message: string; targetProgress: string; totalDuration: string; watchDuration: string},
    {id: number}
  >(xhr, '/edu/studyPlan/getCheckInConfirmMessage', ['id']),
  setStudyPlanTaskCheckStatus: post<unknown, {id: number; isChecked: boolean}>(
    xhr,
    '/edu/studyPlan/setStudyPlanTaskCheckStatus',
    ['id', 'isChecked'],
  ),
  changeKnowledgeTeacher: post<unknown, {recordTeacherID: number; id: number}>(xhr, '/edu/studyPlan/changeKnowledgeTeacher', [
    'recordTeacherID',
    'id',
  ]),
  /** `resourceType`: 1 knowledge question, 2 its recorded lesson, 3 live lesson, 4 live homework, 6 mock exam. */
  getCheckRemind: get<CheckRemind, {resourceID: number; resourceType: number}>(xhr, '/edu/studyPlan/getCheckRemind', [
    'resourceID',
    'resourceType',
  ]),
  checkTaskByResource: post<unknown, {resourceID: number; resourceType: number}>(xhr, '/edu/studyPlan/checkTaskByResource', [
    'resourceID',
    'resourceType',
  ]),
  dontRemindToday: post<unknown>(xhr, '/edu/studyPlan/dontRemindToday'),
  preparationExamSubject: getList<PreparationCategory, {type: number}>(xhr, '/edu/studyPlan/preparationExamSubject', ['type']),
  preparationExamInfo: get<SavedApplication>(xhr, '/edu/studyPlan/preparationExamInfo'),
  submitStudentInfo: post<unknown>(xhr, '/edu/studyPlan/submitStudentInfo'),
  agreeUserAgreement: post<unknown, {articleID: number; classroomID?: number | string}>(xhr, '/edu/studyPlan/agreeUserAgreement', [
    'articleID',
    'classroomID',
  ]),
  openStudyPlan: post<unknown>(xhr, '/edu/studyPlan/openStudyPlan'),
  getHomeworkReportQuestions: get<
    {
      question_list: Question[];
      /**
       * `answer_map` has the type of `Report.answer`, so it can be sent back unconverted. An
       * unanswered question has no key, and looking it up gives undefined although the Record type
       * hides that. This inner `question_list` carries only `id` and `from_type`; the full records
       * are in the outer one.
       */
      exercises: {id: number; status: number; answer_map: ReportAnswer; question_list: {id: number; from_type: number}[]};
    },
    {homework_id: number}
  >(xhr, '/homework/getHomeworkReportQuestions', ['homework_id']),
  postFinishHomeworkReport: post<unknown, Report>(xhr, '/homework/finishHomeworkReport', ['exercises_id', 'answer']),
  postGetHomeworkReportCourse: postList<KnowledgeRecommendation, Report>(xhr, '/homework/getHomeworkReportCourse', ['exercises_id', 'answer']),
};

/**
 * Despite the name, the reply is a list of agreement articles with no stage number, unlike
 * `getStudyPlanStatus`.
 */
export const commonStudyPlanApi = {
  getCommonStudyPlanStatus: getList<AgreementArticle>(xhr, '/edu/studyPlan/getCommonStudyPlanStatus'),
};
