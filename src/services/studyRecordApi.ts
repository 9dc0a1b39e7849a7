import {xhr} from '../utils/request/clients';
import {get, post, postNumber} from '../utils/request/service';

/** What the student did last, so that it can be reopened. */
export interface ContinueLearningRecord {
  resourceID: number | string;
  /** JSON text. */
  jumpParameters: string;
  studyType: number;
  resourceName?: string;
  /** 2: the live lesson is on air. */
  liveStatus?: number;
  isComplete?: boolean;
  haveStudyRecord?: boolean;
}

export const studyRecordApi = {
  continueLearning: get<ContinueLearningRecord>(xhr, '/users/continueLearning'),
  /** Answers the new record's id. */
  addRecord: postNumber<{resourceID: number; jumpParameters: string; studyType: number}>(
    xhr,
    '/users/studyCenter/studyRecord/addRecord',
    ['resourceID', 'jumpParameters', 'studyType'],
  ),
  studyComplete: post<unknown, {id: number}>(xhr, '/users/studyCenter/studyRecord/studyComplete', ['id']),
};
