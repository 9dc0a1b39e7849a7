import type {OpenModuleRequest} from '../navigation/requests';
import {Store} from './Store';

/** What lives as long as the process and belongs to no screen. */
export const globalFlags = new Store({
  /** True once the student has chosen to play on over mobile data; no player asks again in this run. */
  hasConfirmUseCellure: null as true | null,
  /** What the tapped launch advert opens; Home takes it once. */
  LaunchScreenParams: null as OpenModuleRequest | null,
  /** The news page of the exam that Home shows. */
  LessonsAddress: '',
});
