import type {HomeworkListItem} from '../../../services/tikuRecords';
import {readTime} from '../../../utils/dates/serverTime';

export interface HomeworkMonthGroup {
  /** 1 to 12. */
  month: number;
  group: HomeworkListItem[];
}
export interface HomeworkYearSection {
  title: number;
  data: HomeworkMonthGroup[];
}

/** Homework by year and month, the latest first; within a month in the teacher's order. */
export function getMonthData(rows: HomeworkListItem[]): HomeworkYearSection[] {
  const months = new Map<string, {year: number; month: number; group: HomeworkListItem[]}>();
  for (const row of rows) {
    const createdAt = readTime(row.createdAt);
    // Without a date it stands among the newest, where nobody overlooks it.
    const time = createdAt.isValid() ? createdAt : readTime(Date.now());
    const [year, month] = [time.year(), time.month() + 1];
    const key = `${year} ${month}`;
    months.set(key, {year, month, group: [...(months.get(key)?.group ?? []), row]});
  }
  const sections: HomeworkYearSection[] = [];
  for (const {year, month, group} of [...months.values()].sort((one, other) => other.year - one.year || other.month - one.month)) {
    if (sections.at(-1)?.title !== year) sections.push({title: year, data: []});
    sections.at(-1)?.data.push({month, group: group.sort((one, other) => one.orderID - other.orderID)});
  }
  return sections;
}
