/*
 * Leads students into live rooms, takes their reservations and lists their lives and replays. A
 * live is found in the state, and its course, teacher and lesson are reached through its courseID
 * and lessonID. Where a live stands comes from stateOf and isOver at each request, and mayWatch
 * decides alike for entering, for the page before the room and for reserving. Reservations are the
 * one thing written here.
 */
import type {LiveInfo, LiveRoomAccess, OwnLive, ReplayFilterOptions} from '../src/services/liveApi.ts';
import type {LiveTransitionInfo} from '../src/services/liveRecords.ts';
import type {KnowledgePointLink} from '../src/services/questionRecords.ts';
import {chapters, points} from './bank/catalog.ts';
import {textOf} from './clock.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {courseOf, coverOf, lessonOf, lessonsOf, portraitOf, teacherOf} from './study/lessons.ts';
import {hasReserved, reservationsOf, reserve, studyLive} from './study/liveRecords.ts';
import {classesOf, coursesOf, mayWatch} from './study/owned.ts';
import {isOver, platformOf, stateOf, type Live} from './study/timetable.ts';

/**
 * Accepts text or a number. A miss is undefined, and the caller chooses how to answer it.
 */
export const findLive = ({state}: Asked, id: unknown): Live | undefined => state.lives.find((live) => live.id === Number(id));

/** The way into a room. */
function enter(asked: Asked): LiveRoomAccess {
  // Comes first, so a guest is turned away before the live is looked up.
  const {nickname} = signedIn(asked).info;
  const live = findLive(asked, asked.query.id) ?? refuse(407, '直播服务暂不可用');
  const course = courseOf(live.courseID);
  // The order of the checks decides the code: a student without the course gets 406 even if the
  // live hasn't begun.
  if (!mayWatch(asked, course)) refuse(406, '您还没有购买该课程');
  // Only state 1 is shut out. State 2 may already enter, though reserving is still open, and a
  // live that is over passes to its replay.
  if (stateOf(live) === 1) refuse(405, '直播还未开始');
  // recordId tells a replay from a live: once live 12 is over it is record-12, before that it is
  // empty.
  return {
    title: lessonOf(live.lessonID).title,
    teacherName: teacherOf(course).name,
    livePlatform: platformOf(live),
    ccId: 'school',
    roomId: `room-${live.id}`,
    liveId: String(live.id),
    recordId: isOver(live) ? `record-${live.id}` : '',
    viewName: nickname,
    playPass: 'pass',
  };
}

/** The student's lives, in the order of their beginning. */
const ownLives = (asked: Asked): Live[] => {
  const ids = coursesOf(asked).map(({id}) => id);
  return asked.state.lives.filter(({courseID}) => ids.includes(courseID)).toSorted((one, other) => one.start - other.start);
};
/**
 * ownLives runs from the earliest on, so reversing it puts the latest replay first.
 */
const replays = (asked: Asked): Live[] => ownLives(asked).filter(isOver).toReversed();

export const liveRooms: Endpoints = {
  'GET /api/v1/edu/live/getLiveInfo'(asked): LiveInfo | undefined {
    const live = findLive(asked, asked.query.ID);
    // An unknown live is answered with nothing here, where the room and the transition page
    // refuse.
    if (!live) return undefined;
    const course = courseOf(live.courseID);
    return {
      course_name: course.title,
      courseId: course.id,
      title: lessonOf(live.lessonID).title,
      nickname: teacherOf(course).name,
      picture: coverOf(course, asked.root),
      start_time: textOf(live.start),
      end_time: textOf(live.end),
      livePlatform: platformOf(live),
    };
  },
  'GET /api/v1/live/appEnterLiveRoom': enter,
  'GET /new/api/live/getAccessToken': enter,

  'GET /api/v1/live/liveTransition'(asked): LiveTransitionInfo {
    const live = findLive(asked, asked.query.id) ?? refuse(404, '直播不存在');
    const course = courseOf(live.courseID);
    const teacher = teacherOf(course);
    const lesson = lessonOf(live.lessonID);
    // liveStatus knows only over or not, while realLiveStatus passes on the finer state. access
    // and flag are separate: the first says whether this student may watch, the second whether the
    // course is free.
    return {
      access: mayWatch(asked, course) ? 1 : 0,
      flag: course.isFree ? 1 : 0,
      needLogin: 1,
      courseId: course.id,
      courseName: lesson.title,
      picture: coverOf(course, asked.root),
      nickname: teacher.name,
      teacherPicture: portraitOf(teacher, asked.root),
      startTime: textOf(live.start),
      endTime: textOf(live.end),
      liveStatus: isOver(live) ? 2 : 1,
      realLiveStatus: stateOf(live),
      reserveStatus: hasReserved(asked, live) ? 1 : 0,
      reserveCount: reservationsOf(asked, live),
      about: `<p>${course.title}第 ${lesson.number} 讲：${lesson.title}。</p><p>课前请先预习讲义，课上带着问题听，课后完成本节作业。</p>`,
      accountIntro: teacher.about,
      forPeople: course.isFree ? '所有想了解会计考试的学员' : '已经报名本课程的学员',
      relationType: live.isOnWeb ? 2 : 1,
      livePlatform: platformOf(live),
    };
  },
  'POST /api/v1/live/liveSubscribe'(asked): string {
    const {uid} = signedIn(asked).info;
    const live = findLive(asked, asked.body.id) ?? refuse(404, '直播不存在');
    if (!mayWatch(asked, courseOf(live.courseID))) refuse(406, '您还没有购买该课程');
    // States 1 and 2 can be reserved; from 3 on the student is told to go straight in.
    if (stateOf(live) > 2) refuse(400, '直播已经开始，直接进入即可');
    reserve(asked, uid, live);
    return '预约成功，开播前会提醒您';
  },

  'GET /api/v1/users/preLive': (asked): OwnLive[] =>
    ownLives(asked)
      .filter((live) => !isOver(live))
      .map((live) => studyLive(asked, live)),
  'POST /api/v1/users/replayLive'(asked): OwnLive[] {
    const {page, pageSize, sortCourse, sortClassroom} = asked.body;
    // Looked for among the student's own classes. Any other class leaves this undefined, and then
    // no replay passes the filter below.
    const ofClass = classesOf(asked).find(({id}) => id === Number(sortClassroom))?.courses;
    // A missing or 0 course or class means no limit; when both are given, a replay must meet both.
    // The page is cut after the filter, so page 2 of size 10 holds matches 10 to 19.
    return replays(asked)
      .filter(({courseID}) => (!sortCourse || courseID === Number(sortCourse)) && (!Number(sortClassroom) || ofClass?.includes(courseID)))
      .slice((page - 1) * pageSize, page * pageSize)
      .map((live) => studyLive(asked, live));
  },
  'GET /api/v1/users/getLiveIdAndClassIdByReplayLive'(asked): ReplayFilterOptions {
    // Built from the replays, so the filters offer only courses and classes that have something to
    // show. The set keeps each course once, the one with the latest replay first.
    const ids = new Set(replays(asked).map(({courseID}) => courseID));
    return {
      liveIds: [...ids].map((id) => ({id, title: courseOf(id).title})),
      classroomIds: classesOf(asked)
        .filter((each) => each.courses.some((id) => ids.has(id)))
        .map(({id, title}) => ({id, title})),
    };
  },
  /** A live covers the knowledge points of its section. */
  'GET /api/v1/edu/knowledge/list'(asked): KnowledgePointLink[] {
    const live = findLive(asked, asked.query.resourceID);
    if (!live) return [];
    const {subjectID} = courseOf(live.courseID);
    const sections = chapters.filter((chapter) => chapter.subjectID === subjectID).flatMap((chapter) => chapter.sections);
    // Lessons and sections are paired by position, with sections counted across chapters: if the
    // first chapter has two sections, the fourth lesson takes the second section of the next
    // chapter. A lesson without a counterpart gives undefined, which ends in an empty list.
    const section = sections[lessonsOf(courseOf(live.courseID)).findIndex(({id}) => id === live.lessonID)];
    const ids = new Set(section?.questions.map(({knowledgeID}) => knowledgeID));
    // Filtering the catalogue keeps its order and names each point once, however many questions
    // use it.
    return points.filter(({id}) => ids.has(id)).map(({id, name}) => ({id, name}));
  },
};
