import {Entry, Mode, QuestionTypeEnum} from '../../services/questionEnums';
import type {DoQuestionParams} from './params';

interface Practice extends Pick<DoQuestionParams, 'subjectID' | 'categoryID' | 'niceChapterConfigId' | 'mode'> {
  entry: 'Chapter' | 'Section' | 'Knowledge' | 'Free';
  /** The chapter, section or knowledge point; the free questions have none. */
  id?: number;
}

/** What the answering screen takes to show the questions of a chapter, section or knowledge point, or the free ones. */
export function practiceOf({entry, id, ...choice}: Practice): DoQuestionParams {
  const all = {entry, questionTypeID: QuestionTypeEnum.All, mode: Mode.All, ...choice};
  if (entry === Entry.Free) return all;
  return {...all, version: 2, ...(entry === Entry.Knowledge ? {knowledgeID: id} : {chapterID: id, sectionID: id})};
}
