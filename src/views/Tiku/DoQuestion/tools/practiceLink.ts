/*
 * Turns the params of a practice into a web address. The checks run from special to general: the
 * two record entries come first, then a set `type`, and only then the switch over the other
 * entries. Moving the `type` check up would send records that carry a type to `paperLink`.
 */
import {ChapterType, ExamType} from '../../../../services/examEnums';
import {Entry} from '../../../../services/questionEnums';
import {appConfig} from '../../../../utils/request/appConfig';
import type {DoQuestionParams} from '../../params';
import {paperLink} from '../../shareLink';
import {isHomework} from '../engine/entries';

/** The page of the school's site that opens the same practice; lists that have none lead to the site itself. */
export function practiceLink(params: DoQuestionParams): string {
  const {entry, type, _type, id, examId, recordId, subjectID, mode, day} = params;
  const page = `${appConfig.BASE_URL}/tiku/v2/wap`;
  // Shared by the lists that differ only in chapter type and target id; `practiceMode` is -1
  // unless the caller gives one.
  const chapter = (chapterType: ChapterType, target: unknown, practiceMode = -1) =>
    `${page}/chapter?chapterType=${chapterType}&practiceMode=${practiceMode}&id=${target}&subjectID=${subjectID}`;

  if (entry === Entry.WrongRecord) {
    const paper = `subID=${subjectID}&recordID=${recordId}&id=${examId}&isWork=${_type === ExamType.Homework}`;
    return `${page}/chapter?chapterType=${ChapterType.WrongProblems}&practiceMode=3&${paper}&isMock=false`;
  }
  if (entry === Entry.ClassHomeworkRecord) return `${page}/exam?practiceMode=2&examType=1&examID=${examId}&recordID=${recordId}&isMock=false`;
  // Homework overrides the given type, so the link is made with `ExamType.Homework`.
  if (type) return paperLink(id, subjectID, isHomework(params) ? ExamType.Homework : type);

  switch (entry) {
    case Entry.QuestionDay:
      return `${page}/daily/${examId}?date=${day}`;
    case Entry.QuestionDayRecord:
      return `${page}/daily/${examId}?hasDone=1&unShare=1&date=${day}`;
    case Entry.Chapter:
      // Any mode other than 0 or undefined gives practice mode 3.
      return chapter(ChapterType.Chapter, params.chapterID, mode ? 3 : -1);
    case Entry.Section:
      return chapter(ChapterType.Section, params.sectionID);
    case Entry.Knowledge:
      return chapter(ChapterType.Knowledge, params.knowledgeID);
    case Entry.EasyWrong:
      return chapter(ChapterType.Easywrong, subjectID);
    case Entry.ClassHomework:
    case Entry.ExamMock:
      // `id` stands in only when `examId` is null or undefined.
      return `${page}/exam?practiceMode=1&examType=-1&examID=${examId ?? id}&isExam=true&isMock=false`;
    case Entry.ExamMockRecord:
      return `${page}/exam?practiceMode=1&examType=1&examID=${examId}&recordID=${recordId}&isMock=false`;
    default:
      return appConfig.BASE_URL;
  }
}
