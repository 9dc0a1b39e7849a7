import {DAY, evening, HOUR, MINUTE} from '../clock.ts';
import {courses, type Next} from '../data/catalogue.ts';
import {lessonsOf} from './lessons.ts';

/** A live lesson on the timetable. */
export interface Live {
  /** The media id, by which the app knows it. */
  id: number;
  lessonID: number;
  courseID: number;
  start: number;
  end: number;
  /** Held on a web page in place of the phone's player. */
  isOnWeb?: boolean;
}

const fullMinute = (moment: number, minutes = 1) => Math.ceil(moment / (minutes * MINUTE)) * minutes * MINUTE;
const nextStart: Record<Next, () => number> = {
  running: () => fullMinute(Date.now(), 5) - 30 * MINUTE,
  soon: () => fullMinute(Date.now() + 10 * MINUTE),
  later: () => fullMinute(Date.now() + 3 * HOUR, 30),
  tomorrow: () => evening(1),
};

/** Written when the school opens, so that there is always something to watch, to wait for and to look back on. */
export const timetable = (): Live[] =>
  courses.flatMap((course) => {
    const {next, held = 0} = course;
    if (!next) return [];
    const first = nextStart[next]();
    return lessonsOf(course).map(({id, courseID}, index): Live => {
      const start = index === held ? first : evening(2 * (index - held) + (next === 'tomorrow' && index > held ? 1 : 0));
      return {id: 300_000 + id, lessonID: id, courseID, start, end: start + 2 * HOUR};
    });
  });

/** 1 to come, 2 open early, 3 on air, 4 over and not yet cut, 5 with a replay. */
export function stateOf({start, end}: Live, now = Date.now()): 1 | 2 | 3 | 4 | 5 {
  if (now < start - HOUR / 2) return 1;
  if (now < start) return 2;
  if (now < end) return 3;
  return now < end + HOUR / 2 ? 4 : 5;
}
/** Rooms of two makes, which the phone opens differently; every third course has the second. */
export const platformOf = ({courseID}: Live): 1 | 2 => (courseID % 3 ? 1 : 2);
export const isOver = (live: Live): boolean => stateOf(live) > 3;
export const isNew = (live: Live): boolean => isOver(live) && Date.now() - live.end < 3 * DAY;
