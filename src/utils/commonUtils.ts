import {hasOpenWheelPicker, openWheelPicker} from '../components/Wheel';
import {screenW} from './device/deviceUtils';
import {loadDistricts} from './places/districts';
import {navigationRef} from './navigation/navigationRef';
import {Toast} from './Toast';

export {console} from './console';
export {minutesAndSeconds as formatTime} from './dates/duration';
export {marginTop, paddingTop} from './device/statusBarRoom';
export {Storage} from './storage/Storage';
export {Toast};

export const DEVICE_WIDTH = screenW;

/** Whether version a is newer than b. */
export function compareVersion(a: string | number, b: string | number): boolean {
  if (!a || !b) return false;
  const [left, right] = [a, b].map((version) => String(version).split('.')) as [string[], string[]];
  for (let index = 0; index < Math.min(left.length, right.length); index++) {
    const difference = parseInt(left[index] ?? '', 10) - parseInt(right[index] ?? '', 10);
    if (difference !== 0) return difference > 0;
  }
  return left.length > right.length;
}

export const createAction =
  <Type extends string>(type: Type) =>
  <Payload>(payload: Payload) => ({type, payload});

const entities: Record<string, string> = {lt: '<', gt: '>', nbsp: ' ', amp: '&', quot: '"'};

/** In one pass: what an escaped "&amp;lt;" stands for is text, not a tag. */
export const escape2Html = (text: string): string =>
  text.replace(/&(lt|gt|nbsp|amp|quot);/gi, (_, name: string) => entities[name.toLowerCase()] ?? '');

const styleValue = /\bstyle\s*=\s*("[^"]*"|'[^']*')/gi;
/** Empty cells hold a table's columns in place, and players are always empty. */
const emptyPair = /<(?!(?:td|th|video|audio|iframe)\b)([a-z]+)(?:\s[^>]*)?>\s*<\/\1>/gi;

/** The HTML of a question stem without what disturbs its lines. */
export function formatQuestionStem(html?: string): string {
  if (!html) return '<p />';
  let stem = html.replace(styleValue, (style) => style.replace(/line-height.*;/i, '')).replace(/<br \/>/gi, '');
  for (let before = ''; before !== stem; ) {
    before = stem;
    stem = stem.replace(emptyPair, '');
  }
  return stem;
}

export function isEmpty(value: unknown): boolean {
  if (!value) return true;
  if (typeof value === 'string') return /^[ \t\r\n]*$/.test(value);
  return typeof value === 'object' && ((value as {length?: unknown}).length === 0 || Object.keys(value).length === 0);
}

export const getUserName = ({nickname, username}: {nickname?: string; username?: string}): string | undefined =>
  isEmpty(nickname) ? username : nickname;

/** Hides the middle of a phone number. */
export const simplePhoneNum = <Value>(mobile: Value): Value | string =>
  typeof mobile === 'string' ? mobile.replace(/^(\d{3})\d{4}(?=\d)/, '$1****') : mobile;

export function sizeFormat(bytes?: number): string {
  if (!bytes) return '0B';
  const size = bytes / 1024;
  return size > 1024 ? `${(size / 1024).toFixed(1)}MB` : `${Math.round(size)}KB`;
}

/** Where a player lands after a jump, in seconds. */
export const timeFastForward = (offset: number, now: number, end: number): number =>
  Math.max(0, Math.min(end, Math.floor(offset) + now));

interface Place {
  province: string;
  city: string;
  district: string;
}

const openScreen = () => navigationRef.current?.getCurrentRoute()?.key;

/** Asks for a province, city and district, starting at the given ones. */
export async function initSelectCityPicker(
  province: string,
  city: string,
  district: string,
  onConfirm: (place: Place) => unknown,
  onCancel?: () => unknown,
): Promise<void> {
  if (hasOpenWheelPicker()) return;
  const screen = openScreen();
  try {
    const data = await loadDistricts();
    // The list may come after the student has left.
    if (screen !== openScreen()) return void onCancel?.();
    openWheelPicker({
      title: '城市',
      data,
      selected: [province, city, district],
      onConfirm: ([chosen = '', itsCity = '', itsDistrict = '']) =>
        onConfirm({province: chosen, city: itsCity, district: itsDistrict}),
      onCancel,
    });
  } catch (failure) {
    Toast.showError(failure);
    onCancel?.();
  }
}
