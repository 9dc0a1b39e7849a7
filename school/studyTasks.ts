import type {CheckRemind} from '../src/services/studyPlanApi.ts';
import type {Endpoints} from './endpoint.ts';

/** The tasks of the study plan that wait for a check-in. Nobody is reminded of one that nothing waits for. */
export const studyTasks: Endpoints = {
  'GET /api/v1/edu/studyPlan/getCheckRemind'({state, query}): Partial<CheckRemind> {
    const {resourceID, resourceType} = query;
    const task = state.studyTasks.find((each) => each.resourceID === Number(resourceID) && each.resourceType === Number(resourceType));
    return {needRemind: Boolean(task), remindInfo: task};
  },
  'POST /api/v1/edu/studyPlan/checkTaskByResource'({state, body}) {
    state.studyTasks = state.studyTasks.filter(({resourceID, resourceType}) => resourceID !== body.resourceID || resourceType !== body.resourceType);
  },
  'POST /api/v1/edu/studyPlan/dontRemindToday'({state}) {
    state.studyTasks = [];
  },
};
