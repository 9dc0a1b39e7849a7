/*
 * Answers app-wide requests from a table of handlers keyed by method and path. A handler takes
 * what it needs from the request: the shared state, the body, the path's parameters or the root
 * address. The version and the contracts are read from the state, while shares and uploads are
 * pushed onto it. The push returns the new length, so the first image is number 1, and fetching it
 * takes 1 off again to find its place.
 */
import type {AgreementArticle, OemInfo} from '../src/models/app/types.ts';
import type {AppVersionInfo} from '../src/services/appApi.ts';
import type {StudyPlanStatus} from '../src/services/studyPlanApi.ts';
import {signedIn, type Endpoints} from './endpoint.ts';
import {planStatusOf} from './plan.ts';

const oem = {train_name: 'Pelimor', train_code: '', prov_id: '', realname: '', mobile: '', qq: '', new_prov_id: ''};

/** What the app as a whole asks, beside any area. */
export const app: Endpoints = {
  'GET /api/v1/common/getTrainInfo': (): OemInfo => ({
    ...oem,
    show_baodian: '',
    show_fxjh: '',
    show_jjsp: '',
    weixin_url: '',
    weixin_title: '',
    show_comment: '',
  }),
  'GET /api/v1/app/latest': ({state}): AppVersionInfo => state.version,
  'GET /api/v1/app/getVersionInfo': () => undefined,
  'POST /api/v1/app/device/saveDeviceInfo': (): {status: boolean} => ({status: true}),
  'POST /api/v1/app/device/getDeviceInfo': (): {id: number} => ({id: 1}),
  'POST /api/v1/app/device/saveUserDevice': () => undefined,
  'POST /api/v1/common/saveDebugLog': () => undefined,
  'POST /api/v1/marketing/urlShare/create': ({state, body}) => void state.shares.push({url: body.url, port: body.port}),
  'GET /api/v1/edu/studyPlan/getStudyPlanStatus'(asked): StudyPlanStatus {
    // Called for its check alone, as the result is dropped; it has to come before the status is
    // worked out.
    signedIn(asked);
    return planStatusOf(asked);
  },
  'GET /api/v1/edu/studyPlan/getCommonStudyPlanStatus': ({state}): AgreementArticle[] => state.contracts,
  'GET /api/v1/app/wechatInfo': ({root}): {qrURL: string; name: string} => ({qrURL: `${root}/static/wechat.png`, name: 'Pelimor 学习服务'}),
  'POST /api/v1/file/image': ({state, body, root}): {url: string} => ({url: `${root}/uploads/${state.uploads.push(body.file)}`}),
  'GET /uploads/:number': ({state, path}) => new Response(state.uploads[Number(path.number) - 1]),
};
