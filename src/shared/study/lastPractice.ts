/*
 * Turns the record of the last practice into the parameters for the answering screen, with no
 * request of its own. The kind of practice chooses one of three shapes, and the entry added to it
 * tells apart kinds that share a shape.
 */
import {PracticeType} from '../../navigation';
import {Entry, Mode, QuestionTypeEnum} from '../../services/questionEnums';
import type {ContinuePracticeInfo} from '../../services/tikuRecords';
import type {DoQuestionParams} from '../../views/Tiku/params';

/** What the answering screen takes to go on with the last practice; nothing for a kind that it doesn't know. */
export function lastPractice(last: ContinuePracticeInfo, subjectID: number): DoQuestionParams | undefined {
  const {practiceType, practiceID, practiceMode, niceChapterConfigId, lastPracticeName} = last;
  const whole = {questionTypeID: QuestionTypeEnum.All, mode: Mode.All, version: 2, subjectID};
  // The same id fills both fields, for a chapter as for a section; only the entry says which of
  // them is meant.
  const chapter = {...whole, chapterID: practiceID, sectionID: practiceID, niceChapterConfigId};
  // Only an exact 0 starts practicing mode: a record without a mode gives false.
  const paper = {id: practiceID, subjectID, startPracticingMode: practiceMode === 0, titleOfPracticeMode: lastPracticeName};
  switch (practiceType) {
    case PracticeType.PracticeChapter:
    case PracticeType.PracticeNiceChapter:
      return {...chapter, entry: Entry.Chapter};
    case PracticeType.PracticeSection:
    case PracticeType.PracticeNiceSection:
      return {...chapter, entry: Entry.Section};
    case PracticeType.PracticeKnowledge:
      return {...whole, knowledgeID: practiceID, entry: Entry.Knowledge};
    case PracticeType.PracticeExamMock:
      return {...paper, entry: Entry.ExamMock};
    case PracticeType.PracticeHomeWork:
      return {...paper, entry: Entry.ClassHomework};
    default:
      return undefined;
  }
}
