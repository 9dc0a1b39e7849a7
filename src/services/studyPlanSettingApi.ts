import type {AgreementArticle} from '../models/app/types';
import {xhr} from '../utils/request/clients';
import {get, post} from '../utils/request/service';
import type {StudyHourRecord} from './studyPlanRecords';

/** One answer of the application; `key` names the field that travels with it. */
export interface StudentApplication {
  key: string;
  name?: string;
  idCard?: string;
  educationLevelID?: number;
  accountWorkYears?: number;
  preparationNum?: number;
  preparationExamSubject?: number[];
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

/** What a student answers before a plan is made. */
export const studyPlanSettingApi = {
  updateStudentInfo: post<Kept | undefined, StudentApplication>(xhr, '/edu/studyPlan/updateStudentInfo', [
    'key',
    'name',
    'idCard',
    'educationLevelID',
    'accountWorkYears',
    'preparationNum',
    'preparationExamSubject',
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
