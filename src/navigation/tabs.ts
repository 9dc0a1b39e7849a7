import {emit} from '../utils/events';
import {navigateByName} from './navigationRef';
import {Home, NewStudy, QELTAStudy, QELTAUser, Study, Tab, Tim, User} from './routeNames';

const mainTabs: string[] = [Study, NewStudy, Home, User, Tim];

/** A partner's students have two tabs of their own: what leads others to a tab leads them to one of these. */
export const partnerTabs: Record<string, string | undefined> = {
  [Home]: QELTAStudy,
  [Study]: QELTAStudy,
  [NewStudy]: QELTAStudy,
  [Tim]: QELTAStudy,
  [User]: QELTAUser,
};

/** Closes what lies above the tabs and selects one. */
export function goMainTabWithName(name: string, params: object = {}): void {
  navigateByName(Tab);
  emit('goToMainTab', {name, params});
}

/** True, after switching to it, when the name is a tab. The partner edition's tabs do not count. */
export function isInTab(name: string, params: object = {}): boolean {
  const isTab = mainTabs.includes(name);
  if (isTab) goMainTabWithName(name, params);
  return isTab;
}
