/*
 * Answers the varied requests of the app's first tab: exam countdowns, teachers, lists of lives,
 * the student's orders, popups and a few fixed pages. The lists of lives follow one path: choose
 * from the lives, cut a page with pageOf, then shape the rows of that page alone. Popups are kept
 * in state.popups, where one endpoint removes a form and another switches off the request for a
 * review, so later reads no longer offer them.
 */
import type {AppMarketEvaluation, FamousTeacher, FormTask, OrderToPay, WindowPopInfo} from '../src/services/homeApi.ts';
import type {PublicLiveItem} from '../src/services/liveRecords.ts';
import type {ExamCountdown} from '../src/services/noticeApi.ts';
import type {CountedLives, TeacherLive} from '../src/services/publicLiveApi.ts';
import type {WaitSignInfo} from '../src/services/waitSignApi.ts';
import {teachers} from './data/catalogue.ts';
import {CATEGORY} from './data/ids.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {courseOf, portraitOf, teacherOf} from './study/lessons.ts';
import {hasReserved, openLives, publicLive, studyLive} from './study/liveRecords.ts';
import {isOver, type Live} from './study/timetable.ts';

/** There is always an exam to wait for. */
const daysLeft: Record<number, number> = {[CATEGORY.junior]: 45, [CATEGORY.intermediate]: 12};
/**
 * An id needs both a category and an entry in daysLeft; otherwise the result is undefined, which
 * examTimeAll drops from its list.
 */
const countdown = ({state}: Asked, id: unknown): ExamCountdown | undefined => {
  // Searches the children of the first root category alone.
  const category = state.categories[0]?.children?.find((each) => each.id === Number(id));
  // Tested against undefined below, so that 0 days left would still count as a countdown.
  const leftDay = daysLeft[Number(id)];
  return category && leftDay !== undefined ? {leftDay, examID: category.id, examSimpleName: category.simpleName} : undefined;
};

/**
 * Pages count from 1: page 2 of size 10 takes rows 10 to 19. A page past the end is empty, and so
 * is one with no size given, because NaN acts as 0 in slice.
 */
const pageOf = <Row>(all: Row[], number: unknown, size: unknown): Row[] => all.slice((Number(number) - 1) * Number(size), Number(number) * Number(size));
/**
 * The count is of the lives before paging, so the app can tell how many there are in all.
 */
const counted = (asked: Asked, lives: Live[], number: unknown, size: unknown): CountedLives => ({
  list: pageOf(lives, number, size).map((live) => publicLive(asked, live)),
  count: lives.length,
});

/** 0 all, 1 to come, 2 on air, 3 replays. */
const isAt = (timeType: number, live: Live) => {
  if (isOver(live)) return [0, 3].includes(timeType);
  // Here the live isn't over, so it is either to come or on air: one that began ten minutes ago
  // passes for 0 and 2, one that begins tomorrow for 0 and 1.
  return [0, live.start > Date.now() ? 1 : 2].includes(timeType);
};
const teacherLive = (asked: Asked, live: Live): TeacherLive => {
  // A live without an end time gets empty text, and one without a mediaId gets 0 below.
  const {mediaId, lessonId, lessonTitle, nickname, start_time, end_time = '', subscribeStatus} = studyLive(asked, live);
  // The picture is the teacher's portrait, not the cover of the course.
  const picture = portraitOf(teacherOf(courseOf(live.courseID)), asked.root);
  return {mediaId: mediaId ?? 0, lessonId, courseTitle: lessonTitle, nickname, picture, start_time, end_time, subscribeStatus};
};

/** Sample data names pictures and pages by their path alone. */
const withRoot = <Answer>(answer: Answer, root: string): Answer => JSON.parse(JSON.stringify(answer ?? null).replaceAll('"/', `"${root}/`)) as Answer;

/** What the first tab asks, beside adverts, goods and news. */
export const home: Endpoints = {
  'POST /api/v1/edu/notice/examTime': (asked): ExamCountdown | undefined => countdown(asked, asked.body.id),
  'GET /api/v1/edu/notice/examTimeAll': (asked): ExamCountdown[] => (asked.query.examIds ?? '').split(',').flatMap((id) => countdown(asked, id) ?? []),
  'GET /api/v1/edu/teacher/recommendedList': ({root}): FamousTeacher[] =>
    teachers.map((teacher) => ({ID: teacher.id, teacherName: `${teacher.name}老师`, about: teacher.about, faceURL: portraitOf(teacher, root)})),

  'GET /api/v1/distribute/famousRecommend': (): unknown[] => [],
  'GET /api/v1/live/public/freeLive': (asked): PublicLiveItem[] =>
    pageOf(openLives(asked, Number(asked.query.examId)), 1, asked.query.size).map((live) => publicLive(asked, live)),
  'POST /api/v1/live/public/freeList'(asked): CountedLives {
    const {examId, timeType, page: number, pageSize} = asked.body;
    // Filtered by time before counting, so the count belongs to the chosen timeType.
    return counted(asked, openLives(asked, Number(examId)).filter((live) => isAt(Number(timeType), live)), number, pageSize);
  },
  'GET /api/v1/live/public/mySubscribe'(asked): CountedLives {
    // hasReserved reads the student from what it is given, so the signed-in one is put there
    // first.
    const who = {...asked, student: signedIn(asked)};
    return counted(asked, asked.state.lives.filter((live) => hasReserved(who, live)), asked.query.page, asked.query.size);
  },
  'GET /api/v1/live/newHotPreLiveByPage'(asked): {list: TeacherLive[]; hasMore: boolean} {
    const {examTypeID, page: number, pageSize} = asked.query;
    // Paid lives that aren't over, the soonest first; examTypeID 0 lets each category through.
    // They are sorted before the page is cut, so that following pages carry on where the last one
    // ended.
    const lives = asked.state.lives
      .filter((live) => !isOver(live) && !courseOf(live.courseID).isFree && [0, courseOf(live.courseID).category].includes(Number(examTypeID)))
      .toSorted((one, other) => one.start - other.start);
    // With 25 lives and pages of 10, page 2 has more because 25 > 20, and page 3 hasn't because 25
    // < 30.
    return {list: pageOf(lives, number, pageSize).map((live) => teacherLive(asked, live)), hasMore: lives.length > Number(number) * Number(pageSize)};
  },

  'GET /api/v1/users/orders'(asked): {list: OrderToPay[]} {
    const {uid} = signedIn(asked).info;
    return {list: asked.state.orders.filter((order) => order.uid === uid)};
  },
  'POST /api/v1/app/device/openPush': () => undefined,
  'POST /api/v1/app/device/closePush': () => undefined,

  'GET /api/v1/pop/getWindowPopInfo': ({state, root}): WindowPopInfo => withRoot(state.popups.pictures, root),
  'POST /api/v1/agreement/getUserWaiteSign': ({state, student}): WaitSignInfo =>
    state.popups.toSign?.[student?.info.uid ?? ''] ?? refuse(404, '暂无待签署协议'),
  'GET /form/api/v1/web/form/task/list': ({state, student, root}): {list: FormTask[]} => ({list: student ? withRoot(state.popups.forms, root) : []}),
  'POST /form/api/v1/web/form/task/setUserFormStatus'({state, body}) {
    // A handled form leaves the list, so task/list stops offering it. The ids are compared
    // strictly: task_id must come in the same type as the form's id. An unknown id changes
    // nothing.
    state.popups.forms = state.popups.forms.filter(({id}) => id !== body.task_id);
  },
  'POST /api/v1/app/appMarket/evaluate': ({state}): AppMarketEvaluation => ({isPop: state.popups.wantsReview, popId: 5}),
  'GET /api/v1/pop/recordWindowPopData'({state}) {
    // Once recorded, appMarket/evaluate answers isPop with false.
    state.popups.wantsReview = false;
  },

  'GET /i/sprint': () => page('考前冲刺营', '<div class="card"><strong>最后三十天，跟着名师提分</strong><p>每晚一次直播，每周一套模考，错题由老师逐题讲解。</p></div>'),
  'GET /i/form/:id': () => page('补课时间登记', '<div class="card"><strong>您方便的时间</strong><p>工作日晚上 / 周末上午 / 周末下午</p><p class="quiet">老师会在一天内联系您安排补课。</p></div>'),
  'GET /i/studyPlan/article/:id': () => page('学习服务协议', '<div class="card"><strong>学习服务协议</strong><p>请阅读并在页面下方签署。</p></div>'),
  'GET /o/questionBack': () => page('产品建议', '<div class="card"><strong>您希望 Pelimor 怎样做得更好？</strong><p class="quiet">产品经理会阅读每一条建议。</p></div>'),
  'GET /app/file/:name': () =>
    page('防诈骗声明', '<div class="card"><strong>防止诈骗公告</strong><p>Pelimor 的老师不会用私人账户收款，也不会索要您的验证码。</p><p>凡是声称“包过”“内部题”的，都与 Pelimor 无关。</p></div>'),
};
