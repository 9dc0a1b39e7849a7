import type {Named} from '../../../services/userApi';
import {inMilliseconds} from '../../../utils/dates/serverTime';

/** A course that a student owns, recorded or live. */
export interface OwnedCourse {
  id: number | string;
  title?: string;
  picture: string;
  is_activate?: unknown;
  activation_time?: string;
  deadline?: string;
  /** Its category. */
  topId: number | string;
}
interface CategoryGroup<Course> {
  id: number;
  title: string;
  courses: Course[];
}

/** Courses under their categories, by the categories' numbers. One whose category the school doesn't name is not shown. */
export const groupByCategory = <Course extends OwnedCourse>(courses: readonly Course[], categories: readonly Named[]): CategoryGroup<Course>[] =>
  [...new Set(categories.map(({id}) => id))]
    .sort((one, other) => one - other)
    .map((id) => ({
      id,
      title: categories.find((category) => category.id === id)?.name ?? '',
      courses: courses.filter(({topId}) => topId === id),
    }))
    .filter(({courses: {length}}) => length > 0);

const DAY = 86_400_000;

/** The last day counts as over. */
export function statusLine({is_activate, deadline = ''}: Pick<OwnedCourse, 'is_activate' | 'deadline'>, now: number): string {
  if (!is_activate) return '未激活 ';
  const days = Math.trunc((inMilliseconds(deadline) - now) / DAY);
  return days > 0 ? `已激活 | ${days}天后到期 ` : '已到期 ';
}

const dateOf = (time = '') => (time.startsWith('0000') ? '' : time.slice(0, 10));

/** Nothing for a course without dates. */
export function validityLine({activation_time, deadline}: Pick<OwnedCourse, 'activation_time' | 'deadline'>): string {
  const [from, to] = [dateOf(activation_time), dateOf(deadline)];
  return from || to ? `有效期:${from}至${to}` : '';
}
