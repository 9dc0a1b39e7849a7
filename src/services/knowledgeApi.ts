import {xhr} from '../utils/request/clients';
import {post, type Ids} from '../utils/request/service';
import {tikuApi} from './tikuApi';

/** The knowledge points of a subject and year, by pages from 1. */
export const knowledgeApi = {
  getSubjectKnowledgeList: tikuApi.getSubjectKnowledgeList,
};

/** Knowledge points as the answering screen uses them. */
export const knowledgeQuestionApi = {
  knowledgeQuestions: tikuApi.knowledgeQuestions,
  getSubjectKnowledgeList: tikuApi.getSubjectKnowledgeList,
  getKnowledgeInfo: tikuApi.getKnowledgeInfo,
  knowledgeWeakness: tikuApi.knowledgeWeakness,
  nextKnowledge: tikuApi.getNextKnowledgeInfo,
  cleanKnowledgeRecord: post<unknown, Ids<'id'>>(xhr, '/knowledge/:id/clean'),
};
