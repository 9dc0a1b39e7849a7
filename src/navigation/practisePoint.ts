import {Entry, Mode, QuestionTypeEnum} from '../services/questionEnums';
import {push} from '.';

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
