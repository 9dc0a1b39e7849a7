/*
 * Turns a class's flat list of lives into what the preview tab draws: subject filters first, then
 * day sections of the chosen filter's list, then a title for each day. The functions are pure and
 * share the day string cut from a live's start as their key.
 */
import type {ClassLiveList} from '../../../services/classLiveApi';
import type {StudyLiveLesson} from '../../../services/liveRecords';
import {readLive} from '../../../shared/lives/readLive';
import {addDays} from '../../../utils/dates/calendarDays';
import {TimeUtil} from '../../../utils/dates/TimeUtil';

/** Lives by day, in the order in which each day first occurs. */
export function daySections(lives: readonly StudyLiveLesson[]): {title: string; data: StudyLiveLesson[]}[] {
  const days = new Map<string, StudyLiveLesson[]>();
  for (const live of lives) {
    // "2024-05-06 19:00:00" gives "2024-05-06".
    const day = readLive(live).start.slice(0, 10);
    // Setting a key again keeps its place in the Map, so a later live of an earlier day joins that
    // day's section.
    days.set(day, [...(days.get(day) ?? []), live]);
  }
  return [...days].map(([title, data]) => ({title, data}));
}

/** "01月02日 明天". */
export function dayTitle(day: string, now: string): string {
  const word = day === now ? '今天' : day === addDays(now, 1) ? '明天' : '';
  return `${TimeUtil.formatTime(`${day} 00:00:00`, 'MM月DD日')} ${word}`;
}

export interface LiveSubjectFilter {
  id: number;
  name: string;
  list: StudyLiveLesson[];
}

/** The subjects to choose from, "全部" first. */
export const subjectFilters = ({courseList = [], subjectList = []}: ClassLiveList): LiveSubjectFilter[] => [
  {id: 0, name: '全部', list: courseList},
  ...subjectList.map(({id, name}) => ({id, name, list: courseList.filter(({subjectID}) => subjectID === id)})),
];
