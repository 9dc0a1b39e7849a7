/*
 * Offers mock-exam contests by category and lets students subscribe to them. The contests are a
 * fixed list whose times are worked out anew for each request, so their state does not age. item
 * joins a contest with its lecture from state.lives and with the subscriptions, which lie in
 * state.bank.contestants as "uid id" marks written by the subscribe request.
 */
import type {MockActivityItem, MockActivityLive, OtherMockItem} from '../src/services/mockActivityApi.ts';
import {DAY, evening, HOUR, textOf} from './clock.ts';
import {CATEGORY, LIVE} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {lessonOf} from './study/lessons.ts';
import {isOver, stateOf} from './study/timetable.ts';

interface Contest {
  id: number;
  category: number;
  name: string;
  /**
   * A function, not a number, so that the start moves along with the clock however long the server
   * runs.
   */
  start: () => number;
  hours: number;
  /** The lecture that explains it. */
  live?: number;
}
const {junior, intermediate} = CATEGORY;
/** There is always one to wait for, one to sit and one to look back on. */
const contests: Contest[] = [
  {id: 1, category: junior, name: '初级会计全真模考 第三场', start: () => Date.now() - HOUR, hours: 30, live: LIVE.free},
  {id: 2, category: junior, name: '初级会计全真模考 第四场', start: () => evening(3), hours: 3},
  {id: 3, category: junior, name: '初级会计全真模考 第二场', start: () => Date.now() - 6 * DAY, hours: 48, live: LIVE.over},
  {id: 4, category: intermediate, name: '中级会计联考', start: () => Date.now() - HOUR, hours: 72},
];

/**
 * Gives undefined for a contest without a lecture, as well as for one whose lecture is not among
 * the lives.
 */
function lectureOf({state}: Asked, {live: id}: Contest): MockActivityLive | undefined {
  const live = state.lives.find((each) => each.id === id);
  if (!live) return undefined;
  // isOver is asked first and yields 3. Of the rest, a live whose stateOf is 3 becomes 2 and the
  // others 1, so the numbers of stateOf must not be passed on as they are.
  const status = isOver(live) ? 3 : stateOf(live) === 3 ? 2 : 1;
  return {mediaId: live.id, lessonId: live.lessonID, lessonTitle: lessonOf(live.lessonID).title, startTime: textOf(live.start), endTime: textOf(live.end), status};
}

const item = (asked: Asked, each: Contest): MockActivityItem => {
  const {contestants} = asked.state.bank;
  // Called once, so that start and end rest on the same moment. Contest 3 began 144 hours ago and
  // lasts 48, so it ended 96 hours ago.
  const start = each.start();
  // Contest 3 is the one with a record and a result, fixed by its id, so changing ids in the list
  // affects this too. Contest 2 starts from 860 + 74 = 934 subscribers, plus its marks. The space
  // in endsWith keeps contest 1 from counting marks of a contest 11.
  return {
    id: each.id,
    mockID: 700 + each.id,
    mockRecordID: each.id === 3 ? 9 : 0,
    mockName: each.name,
    startTime: textOf(start),
    endTime: textOf(start + each.hours * HOUR),
    mockResultStatus: each.id === 3 ? 2 : 0,
    isSubscribed: contestants.has(`${asked.student?.info.uid} ${each.id}`),
    subscriberNum: 860 + each.id * 37 + [...contestants].filter((mark) => mark.endsWith(` ${each.id}`)).length,
    live: lectureOf(asked, each),
  };
};

/** The mock-exam contests. */
export const contest: Endpoints = {
  'GET /api/v1/activity/mockActivity/getOngoingMockActivities'(asked): {list: MockActivityItem[]; otherList: OtherMockItem[]} {
    const category = Number(asked.query.examTypeID);
    // The Set names each other category once, however many contests it has.
    const others = [...new Set(contests.map((each) => each.category))].filter((other) => other !== category);
    return {
      list: contests.filter((each) => each.category === category).map((each) => item(asked, each)),
      otherList: others.map((examTypeID) => {
        const running = contests.filter((each) => each.category === examTypeID);
        return {examTypeID, name: running[0]?.name ?? '', count: running.length};
      }),
    };
  },
  'POST /api/v1/activity/mockActivity/subscribeMockActivity'(asked) {
    const {uid} = signedIn(asked).info;
    const {id} = contests.find((each) => each.id === asked.body.id) ?? refuse(404, '活动不存在');
    // A second subscription adds the same mark and changes nothing.
    asked.state.bank.contestants.add(`${uid} ${id}`);
  },
};
