/*
 * Gathers the requests for papers, homework, mock exams and answer cards in one table. Part of it
 * is the very functions of `tikuApi` under the same names, so a change there shows here too; the
 * rest is prepared on the `xhr` client. The shared functions are picked up while this module
 * loads, so `tikuApi` has to be built by then, and an import from there back to here could break
 * that order.
 */
import {xhr} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';
import {tikuApi} from './tikuApi';
import type {HomeworkListItem, PaperSnapshotItem, PaperSubjectNode} from './tikuRecords';

/** Papers, homework and answer cards. What the question bank asks as well stands in `tikuApi`. */
export const examApi = {
  getHomeWorkList: tikuApi.getHomeWorkList,
  getClassHomeWorkList: get<{list: HomeworkListItem[]}, Ids<'id'> & {hasDone: 0 | 1; homeworkType: number; subjectId: number}>(
    xhr,
    '/classwork/:id',
    ['hasDone', 'homeworkType', 'subjectId'],
  ),
  /** Answer cards; -1 stands for all exams or all subjects. */
  list: post<{list: PaperSnapshotItem[]; count: number}, Ids<'parentID' | 'subjectID' | 'page' | 'pageSize'>>(xhr, '/paper/list', [
    'parentID',
    'subjectID',
    'page',
    'pageSize',
  ]),
  subject: getList<PaperSubjectNode>(xhr, '/paper/subject'),
  /** The class that opens a subject. */
  classroom: get<{productID: number; id: number}, Ids<'subjectID'>>(xhr, '/subjects/:subjectID/classroom'),
  /** Where a short link leads. */
  getRedirectUrl: get<{originPath?: string}, Ids<'id'>>(xhr, '/short/getRedirectUrl/:id'),

  mockExamList: tikuApi.mockExamList,
  mockExamInfo: tikuApi.mockExamInfo,
  addExamMockRecord: tikuApi.addExamMockRecord,
  getExamMockRecords: tikuApi.getExamMockRecords,
  // Callers here say `id` and `recordID`, `tikuApi` expects `examId` and `recordId`. Handing the
  // function on directly, like its neighbours, would lose both values.
  getExamMockRecord: ({id, recordID}: Ids<'id' | 'recordID'>) => tikuApi.getExamMockRecord({examId: id, recordId: recordID}),
  getHomeworkInfo: tikuApi.getHomeworkInfo,
  addHomeworkRecord: tikuApi.addHomeworkRecord,
  getHomeworkRecords: tikuApi.getHomeworkRecords,
  // Renames as for mock exams: homework 5 with record 9 goes out as `examId` 5 and `recordId` 9,
  // so the homework's id travels under the exam's name.
  getHomeworkRecord: ({id, recordID}: Ids<'id' | 'recordID'>) => tikuApi.getHomeworkRecord({examId: id, recordId: recordID}),
  getSimpleExamInfo: tikuApi.getSimpleExamInfo,
  getSimpleWorkInfo: tikuApi.getSimpleWorkInfo,

  getSnapshotExam: get<unknown, Ids<'snapshotID'>>(xhr, '/paper/getSnapshotExam', ['snapshotID']),
  getClassWorkSubjectList: get<unknown, Ids<'id'>>(xhr, '/classwork/:id/subjects'),
  examTypeExamList: get<unknown, Ids<'subjectID' | 'examType'>>(xhr, '/subjects/:subjectID/examType/:examType/examTypeExamList'),
  configMock: get<unknown, Ids<'id'>>(xhr, '/examMock/:id/configMock'),
  judge: get<unknown, Ids<'id'>>(xhr, '/examMock/:id/judge'),
  rank: post<unknown, Ids<'id' | 'page' | 'pageSize'>>(xhr, '/examMock/:id/rank', ['pageSize', 'page']),
  myRank: post<unknown, Ids<'id'>>(xhr, '/examMock/:id/myRank'),
  onePaperRecord: get<unknown, Ids<'snapshotID'>>(xhr, '/paper/onePaperRecord', ['snapshotID']),
};
