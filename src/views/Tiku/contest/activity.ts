import {shades} from '../../../components/shades';
import type {MockActivityItem} from '../../../services/mockActivityApi';
import {inMilliseconds} from '../../../utils/dates/serverTime';

/** Before, within or after a stretch of time. */
export type Phase = 1 | 2 | 3;
const BEFORE = 1;
const AFTER = 3;

export interface Activity extends MockActivityItem {
  /** Of the exam. */
  statusTime: Phase;
  lectureTime?: Phase;
}

export function phaseOf(start: string, end: string, now: number): Phase {
  if (now < inMilliseconds(start)) return BEFORE;
  return now > inMilliseconds(end) ? AFTER : 2;
}

export const withPhases = (item: MockActivityItem, now: number): Activity => ({
  ...item,
  statusTime: phaseOf(item.startTime, item.endTime, now),
  lectureTime: item.live?.mediaId ? phaseOf(item.live.startTime, item.live.endTime, now) : undefined,
});

const HALF_MINUTE = 30_000;
/** When a contest's phases change, and once more soon after a start: by then also a school whose clock is behind has begun. */
export const turnsOf = ({live, ...exam}: MockActivityItem): number[] =>
  [exam, ...(live?.mediaId ? [live] : [])].flatMap(({startTime, endTime}) => {
    const start = inMilliseconds(startTime);
    return [start, start + HALF_MINUTE, inMilliseconds(endTime) + 1];
  });

/** Whether a lecture can be entered, only the school says, and what it said last is older than the present phase. */
export const isBehind = ({live, lectureTime}: Activity): boolean => Boolean(live && lectureTime && live.status < lectureTime);

/** A new subscriber is counted once, here or by the school. */
export const subscribed = (item: Activity): Activity =>
  item.isSubscribed ? item : {...item, isSubscribed: true, subscriberNum: item.subscriberNum + 1};

const BEGUN = 1;
const FINISHED = 2;
const [GREEN, BLUE, GREY] = ['#03B615', shades.accent, '#B7B7B7'];

export function examButton({statusTime, mockResultStatus}: Activity): {text: string; colour: string; opens: boolean} {
  if (statusTime === BEFORE) return {text: '等待考试', colour: GREY, opens: false};
  if (mockResultStatus === FINISHED) return {text: '查看报告', colour: BLUE, opens: true};
  return {text: mockResultStatus === BEGUN ? '继续考试' : '立即考试', colour: GREEN, opens: true};
}

export function mainText({statusTime, isSubscribed, mockResultStatus}: Activity): string {
  if (statusTime === BEFORE) return isSubscribed ? '已预约' : '预约';
  if (statusTime === AFTER) return '考试已结束';
  return mockResultStatus === FINISHED ? '已完成考试，查看报告' : '考试进行中';
}

export const lectureText = (phase?: Phase): string => ({1: '未直播', 2: '直播中', 3: '回放'})[phase ?? AFTER];

/** The exam's page in the mini program: for a first attempt, a continued one and the report alike. */
export const examPath = ({id, mockID, mockRecordID}: MockActivityItem): string =>
  `/webviewPackage/pages/examWebview/examWebview?mockID=${mockID}&practiceMode=3&activityID=${id}&mockRecordID=${mockRecordID}`;

export const categoryNames: Record<number, string> = {
  2: '初级会计职称',
  3: '中级会计职称',
  4: '注册会计职称',
  5: '管理会计职称',
  6: '税务师',
  7: '会计实操',
};
