/*
 * Pins the requests of the question-bank services and the local list of tried free questions. The
 * table given to testRequests pairs the text of a request with the call that should send it, so a
 * changed path, key list or default needs its row changed too. Some calls go through questionApi,
 * which picks a loader by entry, and so cover the screen's way in as well as the service behind
 * it. The last test works on Storage instead and sends no request.
 */
import {testRequests} from '../testing/requests';
import {Storage} from '../utils/storage/Storage';
import {commentApi, CommentTarget} from './commentApi';
import {copyConfig} from './copyConfig';
import {examApi} from './examApi';
import {examTempApi} from './examTempApi';
import {knowledgeApi, knowledgeQuestionApi} from './knowledgeApi';
import {mockActivityApi} from './mockActivityApi';
import {countAsTried, triedFreeQuestions} from './practiceAnswers';
import {practiceApi} from './practiceApi';
import {questionApi} from './questionApi';
import {questionDayApi} from './questionDayApi';
import type {ExamSubmitRecord} from './questionRecords';
import {tikuApi} from './tikuApi';

/**
 * Stands for the answering screen's whole params. The Chapter loader puts chapterID into the path
 * and sends questionTypeID, mode and version; entry, sectionID and subjectID stay behind. The
 * Knowledge row adds knowledgeID 4 and does send subjectID, so surplus fields must do no harm in
 * either.
 */
const chapter = {entry: 'Chapter', chapterID: 3, sectionID: 3, subjectID: 2, questionTypeID: -1, mode: -1, version: 2};
/**
 * The cast is needed because result and state are empty and lack their required fields. The rows
 * expect different orders from this one object: the mock exam has state before result, the
 * homework result before state, the daily practice starts with part. So the order comes from each
 * request, not from this object.
 */
const paper = {part: [], examInfo: {examID: 5, totalScore: 100}, result: {}, state: {}} as unknown as ExamSubmitRecord;
/**
 * The inner answer is JSON text, so the body carries the string "[]" and not an empty list.
 */
const answer = {questionID: 7, subjectID: 2, correct: true, answer: '[]', questionMode: -1};
/**
 * The same examId 2 is read as a subject by QuestionDay and as an exam category by isAddRecord.
 */
const day = {examId: 2, day: '2026-03-01'};
/**
 * Without `as const` device would widen to number and lose its literal type. fromUserId is added
 * in the row as null, which must reach the body as null instead of being dropped.
 */
const reply = {content: 'c', targetUserID: 1, commentID: 4, device: 2 as const, commentContent: 'q'};

// A key reads as method, address and body; FORM marks a form-encoded body. Values are escaped in a
// path, so 'a/b' becomes a%2Fb. The rows also pin what a service adds by itself, such as
// version=new in the note forms or class 0 when getNiceChaptersList gets no class.
testRequests({
  'GET /api/v1/subjects/2/access': () => tikuApi.checkSubjectAccess({subjectID: 2}),
  'GET /api/v1/subjects/2/niceChapterConfigID/9/getNiceChapters': () => tikuApi.getNiceChapters({subjectID: 2, niceChapterConfigId: 9}),
  'GET /api/v1/sections/31/niceChapterConfigID/9/info': () => tikuApi.getNiceSectionInfo({sectionID: 31, niceChapterConfigID: 9}),
  'POST /api/v1/question/sections/batchClean {"sectionIDList":[31,32],"type":1}': () =>
    tikuApi.batchCleanSectionRecord({sectionIDList: [31, 32], type: 1}),
  'GET /api/v1/distribute/subject?examType=1': () => tikuApi.getDistributeSubject(1),
  'GET /api/v1/subjects/2/examMocks?examType=1&hasDone=0': () => tikuApi.mockExamList({subjectID: 2, examType: 1, hasDone: 0}),
  'POST /api/v1/examMock/clearQuestionRecord {"exam_ids":[5]}': () => tikuApi.clearQuestionRecord({exam_ids: [5]}),
  'POST /api/v1/examMock/5/record {"examInfo":{"examID":5,"totalScore":100},"part":[],"state":{},"result":{}}': () =>
    tikuApi.addExamMockRecord({id: 5, ...paper}),
  'POST /api/v1/homework/6/record {"examInfo":{"examID":5,"totalScore":100},"part":[],"result":{},"state":{}}': () =>
    tikuApi.addHomeworkRecord({id: 6, ...paper}),
  'FORM /knew/home/practice/send_note version=new&question_id=7&subject_id=2&content=n': () =>
    tikuApi.addMyNote({question_id: 7, subject_id: 2, content: 'n'}),
  'FORM /knew/home/practice/del_note id=8&version=new': () => tikuApi.deleteMyNote({id: 8}),
  'FORM /knew/home/practice/save_report_err.html chapterid=3&subjectid=2&question_id=7&reporType=4&reportdata=r&version=new&report_chapterid=4': () =>
    tikuApi.saveReportErr({chapterid: 3, subjectid: 2, question_id: 7, reporType: 4, reportdata: 'r', report_chapterid: 4}),
  'GET /api/v1/question/note/getQuestionNoteList?subjectId=2&page=1&pageSize=10': () =>
    tikuApi.getQuestionNoteList({subjectId: 2, page: 1, pageSize: 10}),

  // The answering screen hands its whole params to a loader.
  'GET /api/v1/chapters/3/questions?questionTypeID=-1&mode=-1&version=2': () => questionApi.Chapter(chapter),
  'GET /api/v1/knowledge/4/question?questionTypeID=-1&mode=-1&version=2&subjectID=2': () => questionApi.Knowledge({...chapter, knowledgeID: 4}),
  'GET /api/v1/examMock/5/practiceInfo?questionConfigId=0': () => questionApi.ExamPracticeMock({id: 5}),
  'GET /api/v1/examMock/5/record/11/errors/2': () => questionApi.WrongRecord({examId: 5, recordId: 11, type: 2}),
  'GET /api/v1/questionDayV2/info?examId=2&day=2026-03-01': () => questionApi.QuestionDay(day),
  'GET /api/v1/question/info?questionId=7': () => questionApi.GetQuestionInfo(7),
  'GET /api/v1/examMock/5/info': () => questionApi.StudyTest({id: 5}),

  'GET /api/v1/homework/5/record/11': () => examApi.getHomeworkRecord({id: 5, recordID: 11}),
  'GET /api/v1/classwork/3?hasDone=1&homeworkType=-1&subjectId=-1': () =>
    examApi.getClassHomeWorkList({id: 3, hasDone: 1, homeworkType: -1, subjectId: -1}),
  'GET /api/v1/short/getRedirectUrl/a%2Fb': () => examApi.getRedirectUrl({id: 'a/b'}),
  'POST /api/v1/paper/list {"parentID":-1,"subjectID":-1,"page":1,"pageSize":10}': () =>
    examApi.list({parentID: -1, subjectID: -1, page: 1, pageSize: 10}),

  'GET /api/v1/questionDayV2/isAddRecord?examId=2&day=2026-03-01&subjectId=0': () => questionDayApi.isAddRecord({...day, subjectId: 0}),
  'POST /api/v1/questionDayV2/1/record {"part":[],"result":{},"state":{},"examInfo":{"examID":5,"totalScore":100},"subjectId":2,"descJson":"[]"}': () =>
    questionDayApi.practiceCommit({id: 1, ...paper, subjectId: 2, descJson: '[]'}),
  'POST /api/v1/questionDay/1/monthRecord {"month":3,"year":2026}': () => questionDayApi.monthRecord({id: 1, month: 3, year: 2026}),

  'GET /api/v1/subjects/2/knowledgeList?page=1&year=2026': () => knowledgeApi.getSubjectKnowledgeList({subjectID: 2, page: 1, year: 2026}),
  'POST /api/v1/knowledge/4/clean {}': () => knowledgeQuestionApi.cleanKnowledgeRecord({id: 4}),
  'GET /api/v1/subjects/2/knowledgeWeakness?pageSize=5&page=1': () => practiceApi.getRecommendKnows({subjectId: 2}),
  'GET /api/v1/question/config/list?pageSize=10&page=1&subjectId=2&classId=0': () => practiceApi.getCustomList(2, undefined, 2026, 10, 1),
  'GET /api/v1/subjects/2/classID/0/getNiceChaptersList': () => practiceApi.getNiceChaptersList({subjectID: 2}),
  'POST /new/home/practice/send_pinglun.html {"apiVersion":2,"question_id":7,"subjectId":2,"content":"c"}': () =>
    practiceApi.addQuestionDiscuss({questiondId: 7, subjectId: 2, content: 'c'}),

  'POST /api/v1/question/addExamTempRecord {"questionID":7,"examTempID":1,"answer":"","isCorrect":0,"remainTime":60}': () =>
    examTempApi.addExamTempRecord({questionID: 7, examTempID: 1, answer: '', isCorrect: 0, remainTime: 60}),
  'GET /api/v1/question/copyConfig?subjectId=2': () => copyConfig.copyConfig({subjectId: 2}),
  'POST /api/v1/question/record {"questionID":7,"subjectID":2,"correct":true,"answer":"[]","questionMode":-1}': () =>
    tikuApi.questionRecord(answer),

  'GET /api/v1/activity/mockActivity/getOngoingMockActivities?examTypeID=2': () => mockActivityApi.getOngoingMockActivities({examTypeID: 2}),
  'POST /api/v1/activity/mockActivity/subscribeMockActivity {"id":3}': () => mockActivityApi.subscribeMockActivity({id: 3}),
  'FORM /new/api/VideoLikes/show?video_id=42 video_id=42': () => commentApi.getVideoLikes({video_id: 42}),
  'POST /api/v1/comment/reply {"content":"c","targetUserID":1,"commentID":4,"device":2,"commentContent":"q","fromUserId":null}': () =>
    commentApi.robotReply({...reply, fromUserId: null}),
  'POST /api/v1/comment/list {"CommentType":3,"Fk":7,"fkSub":2,"isNewVersion":1,"page":1,"pageSize":5}': () =>
    commentApi.getCommentList({CommentType: CommentTarget.Question, Fk: 7, fkSub: 2, isNewVersion: 1, page: 1, pageSize: 5}),
});

// The steps share one store, so the expectations below depend on the calls above them.
test('A free question counts once as tried, and only for its subject', async () => {
  // The calls are awaited one by one because countAsTried reads the whole list and then writes it
  // back; overlapping calls could overwrite each other's entry. The second 7 finds '7' in the list
  // and returns before writing.
  for (const questionID of [7, 7, 8]) await countAsTried(2, questionID);
  // Subject -1 returns before the store is read or written.
  await countAsTried(-1, 7);
  // The ids went in as numbers and come back as texts, in the order in which they were first
  // answered.
  expect(await triedFreeQuestions(2)).toEqual(['7', '8']);
  // The store hands back a text, which triedFreeQuestions parses. Were the array itself stored,
  // JSON.parse would see 7,8 and throw.
  expect(await Storage.get('TryTheQuestionIDForFree2')).toBe('["7","8"]');
  // Nothing was written for -1, so the default '[]' is parsed to an empty list.
  expect(await triedFreeQuestions(-1)).toEqual([]);
});
