/*
 * Saves the place of an opened practice or live lesson as a numbered study type plus JSON text,
 * and turns such a record back into navigation parameters or lesson fields. On the way out the
 * practice's entry picks the study type and the keys of the JSON; on the way back the study type
 * picks the screen, and the stored chapter type settles the cases that share one. Writer and
 * reader therefore have to change together: a key or number altered in one alone sends records to
 * the wrong place.
 */
import type {LiveCourseInfo} from '../views/Live/params';
import type {DoQuestionParams, RecordParams} from '../views/Tiku/params';
import {ChapterType, ExamType} from './examEnums';
import {Entry, Mode, QuestionTypeEnum} from './questionEnums';
import type {ContinueLearningRecord} from './studyRecordApi';
import {studyType} from './studyType';

/*
 * The school keeps what a student did last, and "继续" reopens it. What is written and how it is read
 * stand here side by side; records of earlier versions must stay readable.
 */

interface NewRecord {
  /**
   * The readers below don't use this number; they take the id out of the JSON text.
   */
  resourceID: number;
  jumpParameters: string;
  studyType: studyType;
}

/** What the JSON text of a record may hold. Numbers may come back as text. */
interface JumpParameters {
  id?: number | string;
  subjectID?: number | string;
  questType?: number | string;
  practiceMode?: number | string;
  chapterType?: number | string;
  niceChapterConfigId?: number | string;
  examType?: number | string;
  examID?: number;
  isExam?: boolean;
  isMock?: boolean;
  courseInfo?: LiveCourseInfo;
}

/** The error book or the favourites of a whole subject, opened as a chapter. */
const NO_CHAPTER = 13;
/**
 * Stands in the chapter type of a homework or mock exam opened without practising mode. The reader
 * compares with the practice types, so -1 gives `startPracticingMode` false.
 */
const AS_EXAM = -1;

/**
 * JSON.stringify drops undefined keys, so an absent `niceChapterConfigId` simply isn't written. An
 * id that is no number becomes NaN, which the text holds as null and `Number` later reads as 0.
 */
const record = (resourceID: unknown, type: studyType, jumpParameters: JumpParameters): NewRecord => ({
  resourceID: Number(resourceID),
  jumpParameters: JSON.stringify(jumpParameters),
  studyType: type,
});

export const liveLessonRecord = (mediaId: number | string, courseInfo: LiveCourseInfo): NewRecord =>
  record(mediaId, studyType.LiveLesson, {id: Number(mediaId), courseInfo});

/** The record of a practice that has been opened; nothing for those that cannot be reopened. */
export function practiceRecord(params: DoQuestionParams): NewRecord | undefined {
  const {subjectID, questionTypeID: questType, niceChapterConfigId, mode, startPracticingMode} = params;
  // Shared by homework and mock exams, whose branches add only the practice mode and the chapter
  // type.
  const paper = {id: params.id, subjectID, examType: 1, examID: Number(params.id), isExam: true, isMock: false};

  switch (params.entry) {
    case Entry.Chapter: {
      const id = Number(params.chapterID);
      // Chapter id -1 means no single chapter. With `Mode.WrongTopic` it yields chapter type 13
      // and `NoChapterErrorQuestionPractice`, while chapter 12 yields type 1 and
      // `ErrorQuestionPractice`.
      const chapterType = id === -1 ? NO_CHAPTER : ChapterType.Chapter;
      return record(id, chapterStudyType(id, mode), {id, subjectID, questType, practiceMode: mode, chapterType, niceChapterConfigId});
    }
    case Entry.Section: {
      const id = Number(params.sectionID);
      // The opening mode isn't kept: sections and knowledge points are stored, and reopened, with
      // `Mode.All`.
      const section = {id, subjectID, questType, practiceMode: Mode.All, chapterType: ChapterType.Section, niceChapterConfigId};
      return record(id, studyType.SectionPractice, section);
    }
    case Entry.Knowledge: {
      const id = Number(params.knowledgeID);
      const knowledge = {id, subjectID, questType, practiceMode: Mode.All, chapterType: ChapterType.Knowledge};
      return record(id, studyType.KnowledgePractice, knowledge);
    }
    case Entry.ClassHomework: {
      const chapterType = startPracticingMode ? ChapterType.HomeWorkPractice : AS_EXAM;
      return record(params.id, studyType.HomeworkPractice, {...paper, practiceMode: 2, chapterType});
    }
    case Entry.ExamMock: {
      const chapterType = startPracticingMode ? ChapterType.ExamPractice : AS_EXAM;
      return record(params.id, studyType.ExamMockPractice, {...paper, practiceMode: params.type, chapterType});
    }
    case Entry.EasyWrong: {
      // Here `id` is the subject and no `subjectID` is written, as in the two cases below. The
      // question type comes from `questionType`, not from `questionTypeID` as elsewhere.
      const easyWrong = {id: Number(subjectID), chapterType: ChapterType.Easywrong, questType: params.questionType};
      return record(subjectID, studyType.ProneErrorQuestionPractice, easyWrong);
    }
    case Entry.AllErrorQuestion: {
      // Chapters in error mode use the same study type, so `AllWrong` is what tells the reader
      // that `id` is a subject and not a chapter.
      const errorBook = {id: Number(subjectID), chapterType: ChapterType.AllWrong, practiceMode: Mode.WrongTopic};
      return record(subjectID, studyType.ErrorQuestionPractice, errorBook);
    }
    case Entry.AllCollectQuestion: {
      const favourites = {id: Number(subjectID), practiceMode: Mode.All, chapterType: ChapterType.AllCollect};
      return record(subjectID, studyType.CollectQuestionPractice, favourites);
    }
    default:
      return undefined;
  }
}

/**
 * Sorts a chapter practice by its mode. Whatever is neither `All` nor `WrongTopic`, a missing mode
 * included, counts as favourites, and only errors are split by chapter id -1.
 */
function chapterStudyType(chapterID: number, mode?: number): studyType {
  if (mode === Mode.All) return studyType.ChapterPractice;
  if (mode !== Mode.WrongTopic) return studyType.CollectQuestionPractice;
  return chapterID === -1 ? studyType.NoChapterErrorQuestionPractice : studyType.ErrorQuestionPractice;
}

type PracticeScreen = {routeName: 'DoQuestion'; params: DoQuestionParams} | {routeName: 'Record'; params: RecordParams};

/** The screen that reopens a practice; nothing for a record of another kind. */
export function practiceScreen(last: ContinueLearningRecord): PracticeScreen | undefined {
  // Text that isn't JSON throws here, so a caller has to expect an exception besides undefined.
  const jump = JSON.parse(last.jumpParameters) as JumpParameters;
  // Ids may be text, hence the conversions; a missing key gives NaN. That is harmless for
  // `subjectID` in whole-subject records, whose branches use `id` instead.
  const id = Number(jump.id);
  const subjectID = Number(jump.subjectID);
  const chapterType = Number(jump.chapterType);
  // A missing type, 0 or an empty text falls back to all types, whereas the text "0" is truthy and
  // stays 0.
  const questionTypeID = Number(jump.questType || QuestionTypeEnum.All);
  const {niceChapterConfigId} = jump;
  // The flag is spread in last, so it holds whatever the parameters contain.
  const reopen = (params: DoQuestionParams): PracticeScreen => ({routeName: 'DoQuestion', params: {...params, fromContinueLearning: true}});
  const results = (entry: string, type: ExamType): PracticeScreen => ({routeName: 'Record', params: {id, entry, type, subjectID}});
  const all = {questionTypeID, mode: Mode.All, version: 2};
  // Single chapters of the error book or favourites reopen with all question types, whatever type
  // was stored.
  const oneChapter = {questionTypeID: QuestionTypeEnum.All, version: 2, entry: Entry.Chapter};
  // A missing chapter type is NaN and matches neither, so such a record is taken for a whole
  // subject.
  const isChapter = chapterType === ChapterType.Chapter || chapterType === NO_CHAPTER;

  switch (last.studyType) {
    case studyType.ChapterPractice:
      return reopen({entry: Entry.Chapter, ...all, chapterID: id, subjectID, niceChapterConfigId});
    case studyType.SectionPractice:
      return reopen({entry: Entry.Section, ...all, sectionID: id, subjectID, niceChapterConfigId});
    case studyType.KnowledgePractice:
      return reopen({entry: Entry.Knowledge, ...all, knowledgeID: id, subjectID});
    case studyType.ProneErrorQuestionPractice:
      return reopen({entry: Entry.EasyWrong, questionType: questionTypeID, subjectID: id});
    case studyType.HomeworkPractice: {
      // A finished homework leads to its results, an unfinished one back to the questions; mock
      // exams do the same.
      if (last.isComplete) return results(Entry.ClassHomework, ExamType.Homework);
      const startPracticingMode = chapterType === ChapterType.HomeWorkPractice;
      return reopen({entry: Entry.ClassHomework, id, subjectID, startPracticingMode, titleOfPracticeMode: last.resourceName, type: 4});
    }
    case studyType.ErrorQuestionPractice:
    case studyType.CollectQuestionPractice: {
      const mode = Number(jump.practiceMode);
      // With `ErrorQuestionPractice`, id 12 and chapter type 1 reopen chapter 12, but id 12 and
      // chapter type 5 (`AllWrong`) open the error book of subject 12.
      if (isChapter) return reopen({...oneChapter, subjectID, chapterID: id, mode});
      const isErrorBook = last.studyType === studyType.ErrorQuestionPractice;
      return reopen(isErrorBook ? {entry: Entry.AllErrorQuestion, subjectID: id, mode} : {entry: Entry.AllCollectQuestion, subjectID: id});
    }
    case studyType.ExamMockPractice: {
      if (last.isComplete) return results(Entry.ExamMock, ExamType.ModelPaper);
      const startPracticingMode = chapterType === ChapterType.ExamPractice;
      const type = Number(jump.examType);
      return reopen({entry: Entry.ExamMock, id, subjectID, startPracticingMode, titleOfPracticeMode: last.resourceName, type});
    }
    case studyType.NoChapterErrorQuestionPractice:
      // Built without `reopen`, so these ids go on as the JSON holds them, and
      // `fromContinueLearning` isn't set.
      return {
        routeName: 'DoQuestion',
        params: {...oneChapter, mode: Mode.WrongTopic, chapterID: jump.id, subjectID: jump.subjectID},
      };
    default:
      return undefined;
  }
}

/** The lesson of a live record, as the lists hold one; an empty record when it was entered without a course. */
export function recordedLiveLesson({jumpParameters}: ContinueLearningRecord) {
  const {courseInfo: course} = JSON.parse(jumpParameters) as JumpParameters;
  // Both a missing course and an empty object end here, so callers must cope with absent fields.
  if (!course || !Object.keys(course).length) return {};
  return {
    id: course.courseId,
    uid: course.uid,
    cacheID: course.cacheID,
    title: course.courseName,
    number: course.lessonIndex,
    picture: course.courseImg,
    start_time: course.startTime,
    end_time: course.endTime,
    nickname: course.teacherName,
    mediaId: course.mediaId,
    free: course.free,
    courseID: course.courseId,
  };
}
