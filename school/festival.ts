import type {LaunchAdvert} from '../src/services/appApi.ts';
import type {FestivalSkinConfig} from '../src/services/festivalApi.ts';
import type {Endpoints} from './endpoint.ts';
import {page} from './page.ts';

/** Sample data names pictures and pages by their path alone; the app needs the whole address. */
const withAddresses = <Answer>(answer: Answer, root: string): Answer =>
  JSON.parse(JSON.stringify(answer).replaceAll('"/', `"${root}/`)) as Answer;

/** The advert at the start and the dress of a festival. */
export const festival: Endpoints = {
  'GET /api/v1/app/startAdvertising/getAdvertising': ({state, root}): LaunchAdvert => withAddresses(state.advert, root),
  'POST /api/v1/app/startAdvertising/clickAdvertising': () => undefined,
  'GET /api/v1/app/festival/homeConfig': ({state, root}): FestivalSkinConfig => withAddresses(state.skin, root),
  'GET /i/festival': () => page('新春开学季', '<div class="card"><strong>全科课程 8 折起</strong><p>活动期间报名，开课前还送全套讲义。</p></div>'),
};
