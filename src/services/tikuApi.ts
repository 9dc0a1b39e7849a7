/*
 * Describes the requests of the question bank, most of them built once at load time from a client,
 * a path and parameter names. A `:name` in a path matches a key of the parameters, and the list
 * after the path names those that the path does not hold. Paper and homework contents go through
 * `xhrNeedUUIDV1`, the clearing of paper answers through `xhrNeedUUID`, notes and error reports as
 * forms through `xhr2`, and the rest through `xhr`. Submitting a mock paper answers a record id,
 * which the reads of one record and its summary then take together with the paper's id.
 */
import {xhr, xhr2, xhrNeedUUID, xhrNeedUUIDV1} from '../utils/request/clients';
import {get, getList, getNumber, post, postForm, postNumber, type Ids} from '../utils/request/service';
import type {ExamPaper, ExamRecordDetail, ExamSubmitRecord, Question, QuestionStatistic} from './questionRecords';
import type {
  AnswerRecordItem,
  BookChapterEntry,
  ChapterEntry,
  ChapterInfo,
  ErrorBookConfig,
  HomeworkListItem,
  KnowledgePage,
  NoteListItem,
  PaperListItem,
  QuestionNote,
  RecordSummary,
  SectionEntry,
  SectionInfo,
  SimplePaperInfo,
  Subject,
  SubjectStatistic,
} from './tikuRecords';

/**
 * Every key is optional, so a caller can ask for questions without choosing a type, mode or
 * version. The knowledge point request uses this set as it is and adds `subjectID`, while chapters
 * and sections use the wider set below.
 */
type QuestionSet = Partial<Ids<'questionTypeID' | 'mode' | 'version'>>;
/**
 * Serves ordinary and curated chapters and sections with one request each: the config id is simply
 * left out for an ordinary one. Mind the spelling, which must match the path or list of each
 * request: `niceChapterConfigId` here and in the chapter and section lists, but
 * `niceChapterConfigID` in `getNiceChapterInfo` and `getNiceSectionInfo`.
 */
type CuratedSet = QuestionSet & Partial<Ids<'niceChapterConfigId'>>;
/**
 * One answered question, sent by `questionRecord` as soon as it stands alone, unlike a paper,
 * whose answers travel together in a `NewRecord`. `correct` is decided by the caller before
 * sending, and `knowledgeID` is the one field that may be missing.
 */
type PracticeAnswer = Ids<'questionID' | 'subjectID'> & {answer: string; correct: boolean; questionMode: number; knowledgeID?: number};
/**
 * A whole attempt at a paper or a homework. `id` is that of the paper or homework, not of the
 * record: it fills `:id` in the path, which is why the lists of sent fields leave it out. The
 * record's own id exists only once the server has answered.
 */
type NewRecord = Ids<'id'> & ExamSubmitRecord;
/** What a clearing takes away: 1 the answers, 2 the wrong questions, 3 the favourites. */
type Clearing = {type: 1 | 2 | 3};

/**
 * `as const` keeps the three names as literal types; a plain array would widen to `string[]` and
 * lose the tie to the keys of `QuestionSet`. A key added to that type has to be added here as
 * well.
 */
const questionSet = ['questionTypeID', 'mode', 'version'] as const;
/**
 * Built by spreading, so a name added to `questionSet` reaches the chapter and section requests
 * too. The result has four names: `questionTypeID`, `mode`, `version`, `niceChapterConfigId`.
 */
const curatedSet = [...questionSet, 'niceChapterConfigId'] as const;
/**
 * The fields of a homework attempt. `addExamMockRecord` spells out its own list, because a mock
 * paper may also carry `isSnapshot` and `snapshotID`; a field meant for both kinds of attempt must
 * be added in both places.
 */
const newRecord = ['examInfo', 'part', 'result', 'state'] as const;

/**
 * Here `version` is required, and `addMyNote` supplies it for callers that give none. The keys use
 * underscores, unlike the camel case `questionId` and `subjectId` with which `getMyQuestionNote`
 * reads the notes back, so one parameter object does not fit both.
 */
const addNote = postForm<string, Ids<'question_id' | 'subject_id'> & {version: string; content: string}>(
  xhr2,
  '/knew/home/practice/send_note',
  ['version', 'question_id', 'subject_id', 'content'],
);
/**
 * `id` is the note's own id, as found in `QuestionNote` or `NoteListItem`, not the id of the
 * question it was written for.
 */
const deleteNote = postForm<string, Ids<'id'> & {version: string}>(xhr2, '/knew/home/practice/del_note', ['id', 'version']);
/**
 * These spellings are the names of the form fields, `reporType` and the two forms of chapter id
 * included. Renaming one here means renaming it in the list of `saveError` and at every caller,
 * and it changes what is sent.
 */
type ReportedError = Ids<'chapterid' | 'subjectid' | 'question_id' | 'reporType' | 'report_chapterid'> & {
  reportdata: string;
  version: string;
};
const saveError = postForm<string, ReportedError>(xhr2, '/knew/home/practice/save_report_err.html', [
  'chapterid',
  'subjectid',
  'question_id',
  'reporType',
  'reportdata',
  'version',
  'report_chapterid',
]);
/** The older paths tell their own form by a version. */
type Unversioned<Params> = Omit<Params, 'version'> & {version?: string};
/**
 * Kept apart from `tikuApi` so that the method there can take a bare value instead of an object.
 * The answer is typed `unknown`, so a caller must narrow it first; `userApi` reads the same path
 * as a list of `Named`.
 */
const distributeSubject = get<unknown, Ids<'examType'>>(xhr, '/distribute/subject', ['examType']);

/** The question bank: subjects, chapters, questions, papers, and what the student answered and kept. */
export const tikuApi = {
  getSubjectInfo: get<{info: Subject}, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/info'),
  /** The subjects of an exam. */
  getSubjects: get<{subjects: Subject[]}, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/subjects'),
  getSubjectStatistic: get<SubjectStatistic, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/statistic'),
  /** 0: not bought, a free trial; 1 and 2: bought, the VIP papers stay closed; above 2: everything. */
  checkSubjectAccess: getNumber<Ids<'subjectID'>>(xhr, '/subjects/:subjectID/access'),
  getSubjectList: get<unknown, Ids<'cateID'>>(xhr, '/question/subjectList', ['cateID']),
  getSubjectOrderUrl: get<unknown, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/getOrderUrl'),
  // Wraps the exam type into the object that the request expects: `getDistributeSubject(5)` asks
  // with `{examType: 5}`. Text such as "5" is passed on as it is, without conversion to a number.
  getDistributeSubject: (examType: number | string) => distributeSubject({examType}),

  chapterList: getList<ChapterEntry, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/chapters'),
  getNiceChapters: getList<ChapterEntry, Ids<'subjectID' | 'niceChapterConfigId'>>(
    xhr,
    '/subjects/:subjectID/niceChapterConfigID/:niceChapterConfigId/getNiceChapters',
  ),
  sectionList: getList<SectionEntry, Ids<'chapterID'>>(xhr, '/chapters/:chapterID/sections'),
  niceSectionsList: getList<SectionEntry, Ids<'chapterID' | 'niceChapterConfigId'>>(
    xhr,
    '/chapters/:chapterID/niceChapterConfigID/:niceChapterConfigId/niceSections',
  ),
  getChapterInfo: get<ChapterInfo, Ids<'chapterID'>>(xhr, '/chapters/:chapterID/info'),
  getNiceChapterInfo: get<ChapterInfo, Ids<'chapterID' | 'niceChapterConfigID'>>(
    xhr,
    '/chapters/:chapterID/niceChapterConfigID/:niceChapterConfigID/info',
  ),
  getSectionInfo: get<SectionInfo, Ids<'sectionID'>>(xhr, '/sections/:sectionID/info'),
  getNiceSectionInfo: get<SectionInfo, Ids<'sectionID' | 'niceChapterConfigID'>>(
    xhr,
    '/sections/:sectionID/niceChapterConfigID/:niceChapterConfigID/info',
  ),
  getChapterQuestNum: get<unknown, Ids<'chapterID'>>(xhr, '/chapters/:chapterID/questionNum'),
  getSectionQuestNum: get<unknown, Ids<'sectionID'>>(xhr, '/sections/:sectionID/questionNum'),
  getChapterConfirmQuests: get<unknown, Ids<'chapterID' | 'status'>>(xhr, '/chapters/:chapterID/questions/status/:status'),
  getSectionConfirmQuests: get<unknown, Ids<'sectionID' | 'status'>>(xhr, '/sections/:sectionID/questions/status/:status'),
  getConfirmQuestChapters: get<unknown, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/chapters/confirm'),
  getConfirmQuestSections: get<unknown, Ids<'chapterID'>>(xhr, '/chapters/:chapterID/sections/confirm'),
  cleanChapterRecord: post<unknown, Ids<'chapterID'> & Clearing>(xhr, '/question/chapters/clean', ['chapterID', 'type']),
  cleanSectionRecord: post<unknown, Ids<'sectionID'> & Clearing>(xhr, '/question/sections/clean', ['sectionID', 'type']),
  batchCleanSectionRecord: post<unknown, {sectionIDList: number[]} & Clearing>(
    xhr,
    '/question/sections/batchClean',
    ['sectionIDList', 'type'],
  ),

  chapterQuestions: get<Question[], Partial<Ids<'chapterID'>> & CuratedSet>(xhr, '/chapters/:chapterID/questions', curatedSet),
  sectionQuestions: get<Question[], Partial<Ids<'sectionID'>> & CuratedSet>(xhr, '/sections/:sectionID/questions', curatedSet),
  knowledgeQuestions: get<Question[], Partial<Ids<'knowledgeID' | 'subjectID'>> & QuestionSet>(
    xhr,
    '/knowledge/:knowledgeID/question',
    [...questionSet, 'subjectID'],
  ),
  /** The questions most often answered wrongly. */
  errorProne: get<Question[], Partial<Ids<'questionType' | 'subjectID'>>>(
    xhr,
    '/question/errorProne',
    ['questionType', 'subjectID'],
  ),
  getErrorQuestion: get<Question[], Partial<Ids<'subjectID'>>>(xhr, '/subjects/:subjectID/errorQuestion'),
  getCollectQuestion: get<Question[], Partial<Ids<'subjectID'>>>(xhr, '/subjects/:subjectID/collectQuestion'),
  /** The wrong questions that belong to no chapter. */
  getErrorQuestionListBySubject: get<Question[], Partial<Ids<'subjectID'>>>(
    xhr,
    '/question/errors/getErrorQuestionListBySubject',
    ['subjectID'],
  ),
  /** `type`: 2 for a class homework, else 1. */
  getRecordErrors: get<Question[], Partial<Ids<'examId' | 'recordId' | 'type'>>>(
    xhr,
    '/examMock/:examId/record/:recordId/errors/:type',
  ),
  freeQuestion: get<Question[], Partial<Ids<'subjectID'>>>(xhr, '/subjects/:subjectID/freeQuestion'),
  questInfo: get<QuestionStatistic, Ids<'questionId'>>(xhr, '/question/info', ['questionId']),
  getQuestionDetail: get<Question, Ids<'questionID' | 'subjectID'>>(xhr, '/question/detail', ['subjectID', 'questionID']),
  getSubjectKnowledgeList: get<KnowledgePage, Ids<'subjectID' | 'page'> & Partial<Ids<'year'>>>(
    xhr,
    '/subjects/:subjectID/knowledgeList',
    ['page', 'year'],
  ),
  getKnowledgeInfo: get<unknown, Ids<'id'>>(xhr, '/knowledge/:id/info'),
  getNextKnowledgeInfo: get<{id?: number}, Ids<'id'>>(xhr, '/knowledge/:id/next'),
  knowledgeWeakness: get<KnowledgePage, Ids<'subjectID' | 'page' | 'pageSize'>>(
    xhr,
    '/subjects/:subjectID/knowledgeWeakness',
    ['page', 'pageSize'],
  ),

  mockExamList: get<{examMockList: PaperListItem[]}, Ids<'subjectID' | 'examType'> & {hasDone: 0 | 1}>(
    xhr,
    '/subjects/:subjectID/examMocks',
    ['examType', 'hasDone'],
  ),
  clearQuestionRecord: post<{res: unknown}, {exam_ids: number[]}>(xhrNeedUUID, '/api/v1/examMock/clearQuestionRecord', ['exam_ids']),
  mockExamInfo: get<ExamPaper, Partial<Ids<'id'>>>(xhrNeedUUIDV1, '/examMock/:id/info'),
  /** The paper as a practice: a plain list without a timer. */
  practiceMockExamInfo: get<Question[], Partial<Ids<'id' | 'questionConfigId'>>>(
    xhrNeedUUIDV1,
    '/examMock/:id/practiceInfo?questionConfigId=:questionConfigId',
  ),
  getSimpleExamInfo: get<SimplePaperInfo, Ids<'id'>>(xhr, '/examMock/:id'),
  /** Answers the new record's id. */
  addExamMockRecord: postNumber<NewRecord & {isSnapshot?: unknown; snapshotID?: number}>(xhr, '/examMock/:id/record', [
    'examInfo',
    'part',
    'state',
    'result',
    'isSnapshot',
    'snapshotID',
  ]),
  getExamMockRecords: get<{list?: AnswerRecordItem[]}, Ids<'id'>>(xhr, '/examMock/:id/records'),
  getExamMockRecord: get<ExamRecordDetail, Partial<Ids<'examId' | 'recordId'>>>(xhr, '/examMock/:examId/record/:recordId'),
  getExamMockSummary: get<RecordSummary, Ids<'id' | 'recordID'>>(xhr, '/examMock/:id/record/:recordID/summary'),

  getHomeworkInfo: get<ExamPaper, Partial<Ids<'id'>>>(xhrNeedUUIDV1, '/homework/:id/info'),
  getHomeworkPracticeInfo: get<Question[], Partial<Ids<'id'>>>(xhrNeedUUIDV1, '/homework/:id/practiceInfo'),
  getSimpleWorkInfo: get<SimplePaperInfo, Ids<'id'>>(xhr, '/homework/:id'),
  addHomeworkRecord: postNumber<NewRecord>(xhr, '/homework/:id/record', newRecord),
  getHomeworkRecords: get<{list?: AnswerRecordItem[]}, Ids<'id'>>(xhr, '/homework/:id/records'),
  getHomeworkRecord: get<ExamRecordDetail, Partial<Ids<'examId' | 'recordId'>>>(xhr, '/homework/:examId/record/:recordId'),
  getHomeworkSummary: get<RecordSummary, Ids<'id' | 'recordID'>>(xhr, '/homework/:id/record/:recordID/summary'),
  getHomeWorkList: get<{list: HomeworkListItem[]}, Ids<'subjectID'> & {hasDone: 0 | 1; homeworkType?: number}>(
    xhr,
    '/subjects/:subjectID/homeWorks',
    ['hasDone', 'homeworkType'],
  ),

  questionRecord: post<unknown, PracticeAnswer>(
    xhr,
    '/question/record',
    ['questionID', 'subjectID', 'correct', 'answer', 'questionMode', 'knowledgeID'],
  ),
  /** The saved answer as JSON text; empty when there is none. */
  getQuestionAnswerRecord: get<string, Ids<'questionId'>>(xhr, '/question/record/:questionId'),
  collectQuestion: post<unknown, Ids<'id'>>(xhr, '/question/favorites', ['id']),
  cancleCollectQuestion: post<unknown, Ids<'id'>>(xhr, '/question/unFavorites', ['id']),
  checkUserCollectedQuestion: get<boolean, Ids<'id'>>(xhr, '/question/collected/:id'),

  getMyQuestionNote: getList<QuestionNote, Ids<'questionId' | 'subjectId'>>(
    xhr,
    '/question/note/getMyQuestionNote',
    ['subjectId', 'questionId'],
  ),
  // The default stands before the spread, so a version in `note` wins: `{content: 'a', version:
  // 'old'}` keeps "old", while `{content: 'a'}` goes out with "new". To get the default, leave the
  // key out altogether, since a key that is present replaces it whatever its value. The type
  // follows the parameters of `addNote`, so a field added there is asked for here too.
  addMyNote: (note: Unversioned<Parameters<typeof addNote>[0]>) => addNote({version: 'new', ...note}),
  // Fills in the version by the same order of default and spread as `addMyNote`, so a note is
  // added and deleted under the same version unless a caller names another.
  deleteMyNote: (note: Unversioned<Parameters<typeof deleteNote>[0]>) => deleteNote({version: 'new', ...note}),
  getQuestionNoteList: get<{count: number; quesitonNoteList: NoteListItem[]}, Ids<'subjectId' | 'page' | 'pageSize'>>(
    xhr,
    '/question/note/getQuestionNoteList',
    ['subjectId', 'page', 'pageSize'],
  ),
  // Only `version` may be left out; the other six fields of `ReportedError` stay required. The
  // spread makes a new object, so the caller's report is not changed when "new" is filled in.
  saveReportErr: (report: Unversioned<ReportedError>) => saveError({version: 'new', ...report}),

  getErrorChapterList: getList<BookChapterEntry, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/chapters/errors'),
  errorQuestionCount: getNumber<Ids<'subjectID'>>(xhr, '/subjects/:subjectID/errorQuestionCount'),
  /** Empties the wrong-question book. */
  cleanErrorQuestion: get<unknown, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/cleanErrorQuestion'),
  removeErrorQuestRecord: post<unknown, Ids<'questionID'>>(xhr, '/question/errors/delete', ['questionID']),
  getUserErrorConfig: get<ErrorBookConfig>(xhr, '/question/errors/getUserErrorConfig'),
  postRecordUserErrorConfig: post<unknown, ErrorBookConfig>(xhr, '/question/errors/recordUserErrorConfig', ['rightNum']),
  getCollectChapterList: getList<BookChapterEntry, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/chapters/collections'),
};
