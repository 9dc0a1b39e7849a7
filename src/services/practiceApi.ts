/*
 * Turns the practice screens' calls into requests for the practice pages: lists to practise from,
 * records, access checks, notes and discussions. Except for getDistributeSubject, which is handed
 * on from tikuApi, they go out through legacyRequest. Placeholders such as :subjectId are filled
 * from the parameters, and the names in the key list become the query or the body. The private
 * requests above practiceApi take one object; its methods of the same purpose wrap them to accept
 * a bare id or to fill in defaults. Nothing is kept between calls.
 */
import {legacyRequest} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';
import {tikuApi} from './tikuApi';
import type {CustomPaperSet, KnowledgePage, NiceChapterSet} from './tikuRecords';

/**
 * A number and its text give the same address: getNote(7) and getNote('7') both ask for
 * /api/home/test/getNote/7.
 */
type Id = number | string;

/**
 * The subject goes into the path, so the key list names the paging alone. getRecommendKnows
 * supplies 5 and 1 when the caller gives no paging: subject 2 gives
 * /api/v1/subjects/2/knowledgeWeakness?pageSize=5&page=1.
 */
const weakPoints = get<KnowledgePage, Ids<'subjectId' | 'pageSize' | 'page'>>(
  legacyRequest,
  '/api/v1/subjects/:subjectId/knowledgeWeakness',
  ['pageSize', 'page'],
);
/**
 * Here the subject travels in the query. getCustomList accepts a year but drops it, and turns an
 * undefined class into 0: (2, undefined, 2026, 10, 1) gives
 * ?pageSize=10&page=1&subjectId=2&classId=0.
 */
const customSets = get<{list: CustomPaperSet[]}, Ids<'pageSize' | 'page' | 'subjectId' | 'classId'>>(
  legacyRequest,
  '/api/v1/question/config/list',
  ['pageSize', 'page', 'subjectId', 'classId'],
);
const note = get<unknown, Ids<'id'>>(legacyRequest, '/api/home/test/getNote/:id');
/**
 * Deleting is a GET with the id in the path, so there is no body to fill.
 */
const deleteNote = get<unknown, Ids<'id'>>(legacyRequest, '/api/home/test/delNote/:id');
const oneQuestion = get<unknown, Ids<'id'>>(legacyRequest, '/new/home/practice/getOneQuestion/questionId/:id');

/** The discussion of the earlier pages. */
const discussion = <Params extends object>(path: string, body: (params: Params) => object) => (params: Params) =>
  legacyRequest<unknown>({method: 'post', url: path, data: {apiVersion: 2, ...body(params)}});

/** An older service whose paths start at the site root. */
export const practiceApi = {
  /** Points to revise: the student's weak ones, or recommended ones. */
  getRecommendKnows: ({subjectId, pageSize = 5, page = 1}: {subjectId: Id; pageSize?: number; page?: number}) =>
    weakPoints({subjectId, pageSize, page}),
  /** The school's sets do not depend on the year. */
  getCustomList: (subjectId: Id, classId: Id | undefined, year: Id | undefined, pageSize: number, page: number) =>
    customSets({subjectId, classId: classId ?? 0, pageSize, page}),
  getNiceChaptersList: getList<NiceChapterSet, Ids<'subjectID'> & Partial<Ids<'classID'>>>(
    legacyRequest,
    '/api/v1/subjects/:subjectID/classID/:classID/getNiceChaptersList',
  ),

  getDistributeSubject: tikuApi.getDistributeSubject,
  getYearSubjects: get<unknown, Ids<'subjectID'>>(legacyRequest, '/api/v1/subjects/:subjectID/yearSubjects'),
  getSubjectInfo: get<unknown, Ids<'subjectId'>>(legacyRequest, '/new/api/subject/info?id=:subjectId'),
  getComplete: get<unknown, Ids<'subjectId'>>(legacyRequest, '/new/home/practice/getComplete/id/:subjectId'),
  getOwnLists: get<unknown>(legacyRequest, '/api/home/ownlists/'),
  getLastRecord: get<unknown>(legacyRequest, '/api/home/lastrecords/'),
  getTestLists: get<unknown, Ids<'subjectId' | 'provId'>>(legacyRequest, '/api/home/testlists/:subjectId/type/1/p/:provId'),
  getWorkLists: get<unknown, Ids<'subjectId' | 'type' | 'state'>>(
    legacyRequest,
    '/new/home/practice/work',
    ['subjectId', 'type', 'state'],
  ),
  getWorkNum: get<unknown, Ids<'subjectId' | 'type'>>(legacyRequest, '/new/home/practice/workNum?subjectId=:subjectId&type=:type'),
  checkGoodsAccess: get<unknown, Ids<'subjectId' | 'provId'>>(legacyRequest, '/api/home/checkaccess/:subjectId/p/:provId'),
  getSortInfos: get<unknown, Ids<'examId' | 'provId'>>(legacyRequest, '/api/home/sortinfos/:examId/p/:provId'),
  getQuestionLists: get<unknown>(legacyRequest, '/api/home/test/getPracticeLists'),
  getDiscuss: get<unknown, Ids<'id' | 'p'>>(legacyRequest, '/api/home/test/getDiscuss/:id/p/:p'),
  // There is no key list here: the caller's object is the body as it stands, so its field names
  // must already be the server's.
  replyDiscuss: (answer: object) => legacyRequest<unknown>({method: 'post', url: '/api/home/test/replyDiscuss', data: answer}),
  addDiscuss: post<unknown, Ids<'id'> & {content: string}>(legacyRequest, '/api/home/test/addDiscuss/:id', ['id', 'content']),
  getNote: (id: Id) => note({id}),
  addNote: post<unknown, Ids<'questionId'> & {content: string}>(legacyRequest, '/api/home/test/addNote/:questionId', ['content']),
  delNote: (id: Id) => deleteNote({id}),
  getOneQuestion: (id: Id) => oneQuestion({id}),
  getQuestionDiscuss: discussion<Ids<'questionId'> & {page?: number}>('/new/home/practice/get_user_pinglun.html', ({questionId, page = 1}) => {
    // The page travels as row_number, and discussion puts apiVersion in front: question 7 without
    // a page sends {"apiVersion":2,"row_number":1,"question_id":7}.
    return {row_number: page, question_id: questionId};
  }),
  addQuestionDiscuss: discussion<Ids<'questiondId' | 'subjectId'> & {content: string}>(
    '/new/home/practice/send_pinglun.html',
    ({questiondId, subjectId, content}) => ({question_id: questiondId, subjectId, content}),
  ),
  getQuestionOneDiscuss: get<unknown, Ids<'questionId' | 'discussId'>>(
    legacyRequest,
    '/new/home/practice/getOneDiscuss?questionId=:questionId&discussId=:discussId',
  ),
};
