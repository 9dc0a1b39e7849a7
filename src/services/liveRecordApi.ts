import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';
import type {StudyLiveLesson} from './liveRecords';
import type {Flag} from './questionRecords';

/** An entry of a live course: a chapter heading, a "unit" that is not shown, or a lesson that has been held. */
export interface LiveRecordLesson extends Partial<StudyLiveLesson> {
  type?: string;
  lessonType?: string;
  isNew?: Flag;
  isMustLearn?: Flag;
  /** What a required lesson asks for has been done. */
  isAchieved?: Flag;
  /** Percent. */
  studyProgress?: number;
  /** Seconds. */
  recordVideoDuration?: number;
  learnersNum?: number;
  /** The replay lies on the phone. */
  cache?: Flag;
}
export interface LiveRecordLessonList {
  list?: LiveRecordLesson[];
  /** Shares from 0 to 1. */
  mustLearnProgress?: number;
  selectLearnProgress?: number;
}

export const liveRecordApi = {
  /** `isMustLearn`: 1 required lessons, 0 optional ones, -1 all. Code 404: there are none. */
  getLiveRecordLessonList: get<LiveRecordLessonList, Ids<'id' | 'isMustLearn' | 'classroomType' | 'classroomID'>>(
    xhr,
    '/edu/course/:id/getLiveRecordLessonList',
    ['isMustLearn', 'classroomType', 'classroomID'],
  ),
};
