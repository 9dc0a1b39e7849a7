import dayjs from 'dayjs';

import type {TiKuShareBank} from '../../../services/shareQuestionApi';
import {readTime} from '../../../utils/dates/serverTime';

const NOT_OPEN = '0001-01-01 00:00:00';
/** What the first banks are called here, in the school's order. */
const titles = ['初级精品题库', '中级精品题库', '注会精品题库', '税务师精品题库'];

export const titleOf = ({title}: TiKuShareBank, index: number): string => titles[index] ?? title;

export function expiryOf(deadLine = NOT_OPEN): string {
  if (deadLine === NOT_OPEN) return '未开通';
  const end = readTime(deadLine);
  return `${end.format('YYYY.MM.DD')}${end.isAfter(dayjs()) ? '到期' : '已到期'}`;
}

/** Of a stranger's name only the end shows. */
export const maskedName = (name = ''): string => `***${name.slice(-4)}`;

/** The rows two by two; an odd last one stands alone. */
export const inPairs = <Row>(rows: readonly Row[]): Row[][] =>
  rows.flatMap((_, index) => (index % 2 ? [] : [rows.slice(index, index + 2)]));
