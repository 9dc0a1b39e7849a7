/*
 * Serves what surrounds live lessons: a class's coming lives, the begun lessons of a course,
 * handouts, the room's page, the news after a reservation, and drawn codes. Requests name a class,
 * a course, a lesson or a live; from a live the way leads through lessonOfLive to its lesson, and
 * from there to the course, teacher and handout. Nothing is stored here; lists and progress are
 * worked out from the state on each request.
 */
import {readFile} from 'node:fs/promises';
import {createRequire} from 'node:module';

import type {ClassLiveList} from '../src/services/classLiveApi.ts';
import type {CourseWare} from '../src/services/courseWareApi.ts';
import type {LiveRecordLesson, LiveRecordLessonList} from '../src/services/liveRecordApi.ts';
import type {SubscribeSuccessInfo} from '../src/services/publicLiveApi.ts';
import {subjects} from './bank/catalog.ts';
import {classIDOf, classOf} from './classes.ts';
import {textOf} from './clock.ts';
import {products} from './data/catalogue.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {findLive} from './lives.ts';
import {page} from './page.ts';
import {courseOf, coverOf, lessonOf, lessonsOf, teacherOf, type Lesson} from './study/lessons.ts';
import {studyLive} from './study/liveRecords.ts';
import {mayWatch} from './study/owned.ts';
import {studyCourse, watchedOf} from './study/progress.ts';
import {isNew, isOver} from './study/timetable.ts';

/** One handout stands for all; every required lesson has it. */
const handoutOf = ({root}: Asked, lesson: Lesson): CourseWare =>
  lesson.isRequired ? {fileName: `${lesson.title} 讲义.pdf`, fileSize: HANDOUT_SIZE, fileUrl: `${root}/static/handout.pdf`} : refuse(404, '暂无讲义');
/**
 * May stand below handoutOf, which reads it only when called, after the module has loaded.
 */
const HANDOUT_SIZE = 206_378;
const lessonOfLive = (asked: Asked, id: unknown): Lesson => lessonOf((findLive(asked, id) ?? refuse(404, '直播不存在')).lessonID);

/** The lessons of a live course that have begun, under their chapters. */
function records(asked: Asked): LiveRecordLesson[] {
  const course = courseOf(asked.path.id);
  const watched = watchedOf(asked, course);
  // -1 or nothing asks for all lessons, 1 for the required ones, 0 for the others.
  const wanted = Number(asked.query.isMustLearn ?? -1);
  const lessons = lessonsOf(course).flatMap((lesson) => {
    // A lesson without a live, or whose live hasn't begun, is left out below.
    const live = asked.state.lives.find(({lessonID}) => lessonID === lesson.id);
    const isWanted = wanted === -1 || lesson.isRequired === Boolean(wanted);
    return live && live.start <= Date.now() && isWanted ? [{lesson, live}] : [];
  });
  // The index counts the lessons that passed the filter, which the chapter headings rely on.
  return lessons.flatMap(({lesson, live}, index): LiveRecordLesson[] => {
    const progress = watched.find(({lessonID}) => lessonID === lesson.id)?.progress ?? 0;
    const {mediaId, start_time, end_time, hasFile, nickname} = studyLive(asked, live);
    // A lesson stops being new once some of it is watched. The recording has length 0 until the
    // live is over. Learners thin out along the course: of 1200, lesson number 3 shows 1200 / 4 =
    // 300.
    const record = {
      type: 'lesson',
      id: lesson.id,
      lessonId: lesson.id,
      title: lesson.title,
      isNew: isNew(live) && !progress,
      isMustLearn: lesson.isRequired,
      isAchieved: progress === 100,
      studyProgress: progress,
      recordVideoDuration: isOver(live) ? lesson.duration : 0,
      learnersNum: Math.round(course.learners / (lesson.number + 1)),
      ...{mediaId, start_time, end_time, hasFile, nickname, number: lesson.number},
    };
    // Compared with the previous lesson kept, not the previous one in the course, so a chapter
    // whose first lesson was filtered out still gets its heading. Lessons without a chapter get
    // none.
    const isFirst = lesson.chapter && lesson.chapter !== lessons[index - 1]?.lesson.chapter;
    return isFirst ? [{type: 'chapter', title: lesson.chapter}, record] : [record];
  });
}

/** The code that holds an address. */
async function drawCode(text: string): Promise<Response> {
  // Loaded on demand, so the server starts without the library.
  const {prepareZXingModule, writeBarcode} = await import('zxing-wasm/writer');
  // Resolved from the working directory, so the server has to be started where zxing-wasm can be
  // found. Handing over the bytes spares the library from locating the file by itself.
  const wasmBinary = await readFile(createRequire(`${process.cwd()}/`).resolve('zxing-wasm/writer/zxing_writer.wasm'));
  // fireImmediately makes this wait until the module is ready, before anything is drawn.
  await prepareZXingModule({overrides: {wasmBinary: wasmBinary.buffer as ArrayBuffer}, fireImmediately: true});
  const {svg} = await writeBarcode(text, {format: 'QRCode'});
  return new Response(svg, {headers: {'content-type': 'image/svg+xml'}});
}

/** What the pages of live lessons ask beside the rooms. */
export const liveLessons: Endpoints = {
  'GET /api/v1/edu/class/:id/getLiveList'(asked): ClassLiveList {
    const one = classOf(classIDOf(asked.path.id));
    // Lives on air stay in the list, since only those that are over are dropped; the earliest
    // comes first.
    const lives = asked.state.lives
      .filter((live) => one.courses.includes(live.courseID) && !isOver(live))
      .toSorted((first, other) => first.start - other.start)
      .map((live) => studyLive(asked, live));
    // startTime repeats start_time, so each live carries both spellings.
    return {
      courseList: lives.map((live) => ({...live, startTime: live.start_time})),
      subjectList: subjects.filter(({id}) => one.subjects.includes(id)).map(({id, name}) => ({id, name})),
    };
  },
  'GET /api/v1/edu/course/:id/getLiveRecordLessonList'(asked): LiveRecordLessonList {
    const list = records(asked);
    // Also refused when lessons have begun but none matches isMustLearn.
    if (!list.length) refuse(404, '暂无直播回放');
    // Progress is asked of the course and not added up from the list above.
    const {mustLearnStudyProgress, selectLearnStudyProgress} = studyCourse(asked, courseOf(asked.path.id));
    return {list, mustLearnProgress: mustLearnStudyProgress, selectLearnProgress: selectLearnStudyProgress};
  },

  'GET /api/v1/edu/course/:id/courseWare': (asked): CourseWare => handoutOf(asked, lessonOf(asked.path.id)),
  'GET /api/v1/live/liveFileNotAccess'(asked) {
    const {fileName: filename, fileSize} = handoutOf(asked, lessonOfLive(asked, asked.query.liveId));
    // Name and size may be known before buying; the address is left empty and comes from liveFile
    // alone.
    return {filename, fileSize, fileUrl: ''};
  },
  /** Only students of the course learn where it lies. */
  'GET /api/v1/live/liveFile'(asked): {url: string} {
    const lesson = lessonOfLive(asked, asked.query.liveId);
    // Checked before the handout is looked up, so a student without the course gets 406 even where
    // the lesson has no handout.
    if (!mayWatch({...asked, student: signedIn(asked)}, courseOf(lesson.courseID))) refuse(406, '您还没有购买该课程');
    return {url: handoutOf(asked, lesson).fileUrl};
  },

  'POST /api/v1/live/getLiveUrl': ({root, body}): string => `${root}/i/live/room/${body.id}`,
  'GET /i/live/room/:id'(asked) {
    const {title, courseID} = lessonOfLive(asked, asked.path.id);
    return page('直播间', `<div class="card"><strong>${title}</strong><p class="quiet">主讲 ${teacherOf(courseOf(courseID)).name}</p></div>`);
  },
  'GET /api/v1/live/getSubscribeSuccessInfo'(asked): SubscribeSuccessInfo {
    const live = findLive(asked, asked.query.id) ?? refuse(404, '直播不存在');
    const {category} = courseOf(live.courseID);
    // start_minutes holds whole seconds since 1970, as live.start is in milliseconds. The room's
    // address is encoded so that it can stand whole inside a query such as that of /qr/logo. The
    // title takes only hour and minute from the time's text, and the products are of type 1 in the
    // live's own category.
    return {
      start_minutes: Math.floor(live.start / 1000),
      promotion_type: 1,
      image_url: '',
      dynamic_qrcode: encodeURIComponent(`${asked.root}/i/live/room/${live.id}`),
      title: `微信扫码，${textOf(live.start).slice(11, 16)} 开播前提醒您`,
      recommend_product_list: products
        .filter((product) => product.type === 1 && product.category === category)
        .map((product) => ({id: product.id, image: coverOf(product, asked.root), title: product.name})),
    };
  },
  'GET /qr/logo': ({query}) => drawCode(query.url ?? ''),
};
