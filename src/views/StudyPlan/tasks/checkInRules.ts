import type {Live} from '../../../shared/lives/readLive';
import {inMilliseconds} from '../../../utils/dates/serverTime';

const wholeMinutes = (milliseconds: number) => Math.trunc(milliseconds / 60_000);

/** Whether a live, or another task with its hours, can be checked in yet. Less than a minute before its start is no matter. */
export function timeRuleOf(resourceType: number, {start, end}: Pick<Live, 'start' | 'end'>, now = Date.now()): 'ahead' | 'running' | undefined {
  if (resourceType !== 3 && resourceType !== 5) return undefined;
  if (wholeMinutes(now - inMilliseconds(start)) < 0) return 'ahead';
  return wholeMinutes(now - inMilliseconds(end)) < 0 ? 'running' : undefined;
}

const PLACE = 'targetProgress';

/** The school's question with the target in its place. The blank after it never ends a line: a comma may follow. */
export function targetParts(message: string, target: string): {text: string; isTarget: boolean}[] {
  if (!message.includes(PLACE)) return [{text: message, isTarget: false}];
  return message
    .split(/[{}]/)
    .filter(Boolean)
    .map((text) => (text === PLACE ? {text: ` ${target}\u00A0`, isTarget: true} : {text, isTarget: false}));
}
