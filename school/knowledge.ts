/*
 * Looks up knowledge points and what to study for them, and keeps the teacher a student picks for
 * a point.
 */
import type {KnowledgePointDetail} from '../src/services/eduApi.ts';
import {points} from './bank/catalog.ts';
import {refuse, signedIn, type Endpoints} from './endpoint.ts';
import {introductionOf, studyOf} from './study/pointStudy.ts';

/**
 * Takes a number or its text; callers needn't check for a missing point, as that is refused with
 * 404.
 */
export const pointOf = (id: unknown) => points.find((point) => point.id === Number(id)) ?? refuse(404, '知识点不存在');

/** Knowledge points, and what the student can study for them. */
export const knowledge: Endpoints = {
  'GET /api/v1/edu/knowledge/detail'(asked): KnowledgePointDetail {
    const point = pointOf(asked.query.knowledgeID);
    return {name: point.name, weight: point.importance, introduction: introductionOf(point), ...studyOf(asked, point)};
  },
  'POST /api/v1/edu/knowledge/changeTeacher'(asked) {
    const {knowledgeID, recordTeacherID} = asked.body;
    // One choice per student and point; a later one replaces it.
    asked.state.bank.pointTeachers[`${signedIn(asked).info.uid} ${pointOf(knowledgeID).id}`] = recordTeacherID;
  },
};
