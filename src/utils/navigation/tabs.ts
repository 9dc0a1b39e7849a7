import {emit} from '../events';
import {Home, NewStudy, Study, Tab, Tim, User} from './routeNames';
import {navigateByName} from './navigationRef';

const mainTabs: string[] = [Study, NewStudy, Home, User, Tim];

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
