import type {KnowledgeStudyItem} from '../../services/eduApi';
import {enterRecordLesson, push} from '../../utils/navigation';
import {Entry, Mode, QuestionTypeEnum} from '../../utils/study/questionEnums';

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

/** The questions of one knowledge point. After the last one the student comes back to where he was. */
export const practisePoint = (knowledgeID: number, subjectID?: number | string, extra = 'KnowledgeDetail'): void =>
  push('DoQuestion', {
    knowledgeID,
    subjectID,
    mode: Mode.All,
    version: 2,
    questionTypeID: QuestionTypeEnum.All,
    entry: Entry.Knowledge,
    extra,
  });

/** An entry may name more than one thing: each opens. */
export function openStudyItem({courseID, lessonID, knowledgeID, subjectID, liveID, lessonId}: StudyItem): void {
  if (lessonID) void enterRecordLesson({courseID, lessonID});
  if (knowledgeID) practisePoint(knowledgeID, subjectID);
  if (liveID) push('LiveTransition', {item: {mediaId: liveID, lessonId: lessonId || 0}});
}
