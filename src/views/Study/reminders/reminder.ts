import dayjs from 'dayjs';

import type {RemindSubscribeInfo, RemindSubscription} from '../../../services/eduApi';
import {chinaTime} from '../../../utils/dates/chinaTime';

/** The subscription with its own switches for each frequency; the school knows one pair only. */
export interface SubscribeInfo extends RemindSubscribeInfo {
  wechat_remind_status_for_plan: number;
  robot_call_remind_status_for_plan: number;
}

const DAILY = 1;
export const ON_PLAN_DAYS = 2;
const ON = 1;
const OFF = 2;
type Way = 'wechat_remind_status' | 'robot_call_remind_status';

/** Today at this time of day in China, in seconds. */
export const stringConvertToTimestamp = (hour: string, minute: string): number =>
  Date.parse(`${chinaTime().slice(0, 10)}T${hour}:${minute}:00+08:00`) / 1000;

const timeOf = (seconds: number) => chinaTime(seconds * 1000).slice(11, 16);
export const timestampConvertToString = (seconds: number): string => (seconds > 0 ? timeOf(seconds) : '请选择');
/** Where the wheels start. */
export const timestampConvertToSelectedTime = (seconds: number): string[] => (seconds > 0 ? timeOf(seconds).split(':') : ['00', '00']);

export const isVip = ({is_vip}: Pick<RemindSubscribeInfo, 'is_vip'>): boolean => Boolean(is_vip);

/** What the school tells, completed for a student who has not chosen yet. */
export function withDefaults(answer: RemindSubscribeInfo): SubscribeInfo {
  // Numbers may come as text.
  const told = Object.fromEntries(Object.entries(answer).map(([name, value]) => [name, Number(value) || 0])) as unknown as RemindSubscribeInfo;
  const type = told.type || DAILY;
  const switches = (way: Way) => {
    const status = told[way] || OFF;
    const isOfPlan = type === ON_PLAN_DAYS && status === ON;
    return {[way]: isOfPlan ? OFF : status, [`${way}_for_plan`]: isOfPlan ? ON : OFF};
  };
  const remind_time = told.remind_time || stringConvertToTimestamp('09', '00');
  return {...told, type, remind_time, ...switches('wechat_remind_status'), ...switches('robot_call_remind_status')} as SubscribeInfo;
}

const fieldOf = ({type}: SubscribeInfo, way: Way) => (type === ON_PLAN_DAYS ? (`${way}_for_plan` as const) : way);
export const isOn = (copy: SubscribeInfo, way: Way): boolean => copy[fieldOf(copy, way)] === ON;

/** On the days of a plan both ways go together. */
export function toggled(copy: SubscribeInfo, way: Way): SubscribeInfo {
  const status = isOn(copy, way) ? OFF : ON;
  if (copy.type !== ON_PLAN_DAYS) return {...copy, [way]: status};
  return {...copy, wechat_remind_status_for_plan: status, robot_call_remind_status_for_plan: status};
}

/** The sheet's button: what it offers, and whether there is anything to save. */
export function bottomButton(model: SubscribeInfo, copy: SubscribeInfo): {title: string; enabled: boolean} {
  const differs = (...fields: (keyof SubscribeInfo)[]) => fields.some((field) => copy[field] !== model[field]);
  const isMember = isVip(model);
  const isDaily = !isMember || copy.type !== ON_PLAN_DAYS;
  const hasDaily = copy.wechat_remind_status === ON || (isMember && copy.robot_call_remind_status === ON);
  const hasPlan = copy.wechat_remind_status_for_plan === ON && copy.robot_call_remind_status_for_plan === ON;

  if (model.is_subscribe !== 1) return {title: '开启提醒', enabled: isDaily ? hasDaily : hasPlan};
  const isChanged = isDaily
    ? differs('wechat_remind_status') || (isMember && differs('robot_call_remind_status')) || (differs('remind_time') && hasDaily)
    : differs('wechat_remind_status_for_plan', 'robot_call_remind_status_for_plan');
  const enabled = isChanged || (isMember && differs('type'));
  return {title: enabled ? '保存修改' : '已开启提醒', enabled};
}

/** What goes to the school. Calls are for members. */
export const subscriptionOf = (copy: SubscribeInfo): RemindSubscription => ({
  type: copy.type,
  wechat_remind_status: copy[fieldOf(copy, 'wechat_remind_status')],
  robot_call_remind_status: isVip(copy) ? copy[fieldOf(copy, 'robot_call_remind_status')] : OFF,
  remind_time: copy.remind_time,
});

/** The week before this one, from Monday to Sunday, as the report names it. */
export function weekString(now = dayjs()): string {
  const monday = now.subtract(((now.day() + 6) % 7) + 7, 'day');
  const sunday = monday.add(6, 'day');
  const until = sunday.format('M月D日');
  return `${monday.format('YYYY年M月D日')} ~ ${monday.year() === sunday.year() ? '' : `${sunday.year()}年`}${until}`;
}
