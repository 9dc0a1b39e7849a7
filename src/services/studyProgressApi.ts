/*
 * Asks the server how far a student is in a service class and reports the time spent on a
 * recording. The exam years are read by class alone; the overview and the detail need one of those
 * years as well.
 */
import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';
import type {Flag} from './questionRecords';
import type {Named} from './userApi';

export interface CourseOverview {
  isMustLearn: Flag;
  /** Lessons expected. */
  count: number;
  /** 0: none are set yet. */
  actualCount: number;
  /** From 0 to 1. */
  studyProgress: number;
}
/** How far a student is with the courses of a class. */
export interface StudyProgressOverview {
  list?: (Named & {courseOverviewList: CourseOverview[]})[];
  statisticEndTime: string;
}
/** `classroomType` 2: the service class of a study plan. */
interface ServiceClass {
  classroomID: number;
  /**
   * A literal type, so another class type fails to compile. The caller still has to pass the 2,
   * because it is one of the listed parameters.
   */
  classroomType: 2;
}
interface WatchTime {
  currentTime: number;
  playSpeed: number;
  studyTime: number;
  mediaID: number;
  type: number;
}
/**
 * Shared by the two reads that need a year, so both name the same three parameters. `as const`
 * keeps the exact names; without it the type would be `string[]`.
 */
const ofYear = ['classroomID', 'examYear', 'classroomType'] as const;

export const studyProgressApi = {
  getExamYearList: get<{list?: Named[]} | undefined, ServiceClass>(xhr, '/edu/studyProgress/getExamYearList', ['classroomID', 'classroomType']),
  getStudyProgressOverview: get<StudyProgressOverview | undefined, ServiceClass & {examYear: number}>(
    xhr,
    '/edu/studyProgress/getStudyProgressOverview',
    ofYear,
  ),
  getStudyProgressDetail: get<unknown, ServiceClass & {examYear: number}>(xhr, '/edu/studyProgress/getStudyProgressDetail', ofYear),
  saveMediaWatchTime: post<unknown, WatchTime>(xhr, '/edu/studyProgress/saveMediaWatchTime', ['currentTime', 'playSpeed', 'studyTime', 'mediaID', 'type']),
};

export const serviceClassroomApi = {
  getUserServiceClassroomList: get<{list?: Named[]} | undefined>(xhr, '/edu/serviceClassroom/getUserServiceClassroomList'),
};
