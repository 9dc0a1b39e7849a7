import {enterRecordLesson, push} from '../../../navigation';
import {practisePoint} from '../../../navigation/practisePoint';
import type {KnowledgeStudyItem} from '../../../services/eduApi';

/** A lesson or practice of a knowledge point; its ids tell which. */
export interface StudyItem extends KnowledgeStudyItem {
  courseID?: number;
  lessonID?: number;
  knowledgeID?: number;
  subjectID?: number;
  liveID?: number;
  lessonId?: number;
  teacherName?: string;
  teacherAvatar?: string;
  haveCourseNote?: boolean;
}

/** An entry may name more than one thing: each opens. */
export function openStudyItem({courseID, lessonID, knowledgeID, subjectID, liveID, lessonId}: StudyItem): void {
  if (lessonID) void enterRecordLesson({courseID, lessonID});
  if (knowledgeID) practisePoint(knowledgeID, subjectID);
  if (liveID) push('LiveTransition', {item: {mediaId: liveID, lessonId: lessonId || 0}});
}
