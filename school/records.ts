/*
 * Keeps what students studied last and returns a student's newest entry as the point to continue
 * from. Entries go to the end of one shared list and are found again by position, so the number
 * returned on adding is the id that later marks an entry complete. Usage and crash reports are
 * only collected in the state.
 */
import type {ContinueLearningRecord} from '../src/services/studyRecordApi.ts';
import {resourceName} from './bank/practices.ts';
import {signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {findLive} from './lives.ts';
import {lessonOf} from './study/lessons.ts';

const LIVE_LESSON = 1;
function nameOf(asked: Asked, {studyType, resourceID}: ContinueLearningRecord): string {
  if (Number(studyType) !== LIVE_LESSON) return resourceName(Number(studyType), Number(resourceID));
  const live = findLive(asked, resourceID);
  return live ? lessonOf(live.lessonID).title : '';
}

/** What a student did last, and what the app tells of its use. */
export const records: Endpoints = {
  'GET /api/v1/users/continueLearning'(asked): ContinueLearningRecord {
    const last = asked.state.records.findLast(({uid}) => uid === signedIn(asked).info.uid);
    if (!last) return {resourceID: 0, jumpParameters: '{}', studyType: 0, haveStudyRecord: false};
    // The record is spread after the name, so a resourceName that it holds itself wins over the
    // one looked up.
    return {resourceName: nameOf(asked, last.record), ...last.record, haveStudyRecord: true};
  },
  'POST /api/v1/users/studyCenter/studyRecord/addRecord'(asked): number {
    const {resourceID, jumpParameters, studyType} = asked.body;
    return asked.state.records.push({uid: signedIn(asked).info.uid, record: {resourceID, jumpParameters, studyType, isComplete: false}});
  },
  'POST /api/v1/users/studyCenter/studyRecord/studyComplete'({state, body}) {
    // Ids count from 1, as push returned the new length: id 1 is index 0. An id outside the list
    // changes nothing.
    const kept = state.records[body.id - 1];
    if (kept) kept.record.isComplete = true;
  },
  'GET /record/v1/doAppRecord.gif': ({state, query}) => {
    state.behaviour.push(JSON.parse(query.args ?? '{}'));
    return new Response('ok');
  },
  'POST /api/v1/app/log/save': ({state, body}) => void state.crashes.push(body),
};
