import type {AgreementArticle} from '../models/app/types';
import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';
import type {StudyHourRecord} from './studyPlanRecords';

/** One answer of the application; `key` names the field that travels with it. */
export interface StudentApplication {
  key: string;
  name?: string;
  idCard?: string;
  sex?: number;
  /** "YYYY-MM-DD". */
  birthday?: string;
  educationLevelID?: number;
  majorName?: string;
  accountWorkYears?: number;
  preparationStatus?: number;
  preparationNum?: number;
  participateYearExam?: number;
  workdayStudyTime?: number;
  dayOffStudyTime?: number;
  preparationExamSubject?: number[];
  passExamSubject?: number[];
  obtainedCertificate?: number[];
  /** JSON text of province and city. */
  preparationCity?: string;
  /** "HH:mm". */
  alertTime?: string;
  serviceOption?: number;
}
/** With a `code` the answer was not kept: agreements wait. */
export interface Kept {
  code?: number;
  msg?: string;
  articleList?: AgreementArticle[];
}
/** The hours of each weekday; numbers may come as text. */
export type ExamStudyHour = Omit<StudyHourRecord, 'examId'> & {exam_id: number; examName: string};
export interface StudySetting {
  StudyHour?: ExamStudyHour[] | null;
  AlertTime: string;
  serviceOption: number;
}
/** Of a student who has answered nothing yet. */
export const noSetting: StudySetting = {AlertTime: '', serviceOption: 0};

/** What a student answers before a plan is made. */
export const studyPlanSettingApi = {
  updateStudentInfo: post<Kept | undefined, StudentApplication>(xhr, '/edu/studyPlan/updateStudentInfo', [
    'key',
    'name',
    'idCard',
    'sex',
    'birthday',
    'educationLevelID',
    'majorName',
    'accountWorkYears',
    'preparationStatus',
    'preparationNum',
    'participateYearExam',
    'workdayStudyTime',
    'dayOffStudyTime',
    'preparationExamSubject',
    'passExamSubject',
    'obtainedCertificate',
    'preparationCity',
    'alertTime',
    'serviceOption',
  ]),
  updateStudyHour: post<unknown, StudyHourRecord>(xhr, '/edu/studyPlan/updateStudyHour', [
    'examId',
    'monday',
    'tuesday',
    'wednesday',
    'thursday',
    'friday',
    'saturday',
    'sunday',
  ]),
  getUserStudySetting: get<StudySetting>(xhr, '/edu/studyPlan/getUserStudySetting'),
};
