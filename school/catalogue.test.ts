/*
 * Checks that the sample catalogue holds together and that the school's endpoints agree with each
 * other about purchases, lives, progress and prices. The first test reads the data alone; the
 * others start a school with `useSchool` and ask it through the app's own API clients. Where the
 * answer depends on the student, `signInAs` comes before the request. Several tests then change
 * `school.state` directly and ask again, which shows that the answers are worked out from the
 * current state.
 */
import {screen, waitFor} from '@testing-library/react';

import {LiveShow} from '../src/host/LiveShow';
import {NativeRecordLesson} from '../src/host/services';
import {advertApi} from '../src/services/advertApi';
import {classApi} from '../src/services/classApi';
import {liveLessonRecord} from '../src/services/continueLearning';
import {courseApi} from '../src/services/courseApi';
import {eduApi} from '../src/services/eduApi';
import {freeLessonApi} from '../src/services/freeLessonApi';
import {goodsApi} from '../src/services/goodsApi';
import {homeApi} from '../src/services/homeApi';
import {legacyUserApi} from '../src/services/legacyUserApi';
import {liveApi} from '../src/services/liveApi';
import {liveRecordApi} from '../src/services/liveRecordApi';
import {liveTransitionApi} from '../src/services/liveTransitionApi';
import {popupApi} from '../src/services/popupApi';
import {studyCourseApi} from '../src/services/studyCourseApi';
import {studyRecordApi} from '../src/services/studyRecordApi';
import {tikuApi} from '../src/services/tikuApi';
import {userApi} from '../src/services/userApi';
import {filterList} from '../src/shared/goods/filterList';
import {signInAs, useSchool} from '../src/testing/school';
import {MINUTE} from './clock';
import {classes, courses, packages, products, samplePurchases} from './data/catalogue';
import {CATEGORY, CLASS, COURSE, GOODS, LIVE, OTHER_CLASS, PACKAGE, PRODUCT, SUBJECT} from './data/ids';
import {lessonOf, lessonsOf} from './study/lessons';

/**
 * Turns an answer into a number, 200 when it is fulfilled and the failure's code when it is
 * refused, so that both outcomes can be compared with `toBe`.
 */
const code = (answer: Promise<unknown>) => answer.then(() => 200, (failure: {code: number}) => failure.code);

test('everything that the catalogue names exists', () => {
  const known = <Entry extends {id: number}>(all: Entry[]) => new Set(all.map(({id}) => id));
  const goods = products.flatMap((product) => product.goods);
  // Collects the IDs themselves rather than a yes or no, so a failure prints what is missing.
  // Goods without a class add nothing, because `flatMap` drops the empty array. A course is listed
  // when it has no lessons.
  const missing = [
    ...classes.flatMap((each) => each.courses).filter((id) => !known(courses).has(id)),
    ...classes.flatMap(({movesTo = []}) => movesTo).filter((id) => !known(classes).has(id)),
    ...goods.flatMap(({classID}) => classID ?? []).filter((id) => !known(classes).has(id)),
    ...[...packages.flatMap((each) => each.goods), ...samplePurchases.map(([, id]) => id)].filter((id) => !known(goods).has(id)),
    ...courses.filter((course) => !lessonsOf(course).length).map(({id}) => id),
  ];
  expect(missing).toEqual([]);
  // A set drops duplicates, so equal sizes mean that no two goods share an ID.
  expect(known(goods).size).toBe(goods.length);
});

// Each row holds the student, the access expected for the three subjects in the order asked below,
// his classes, and the codes for entering the running live and for reserving the one in
// `LIVE.notBought`.
test.each([
  ['1001', 3, 0, 3, [CLASS, OTHER_CLASS.intermediate, OTHER_CLASS.closed], 200, 406],
  ['1002', 0, 0, 0, [], 406, 406],
  ['1003', 1, 0, 0, [OTHER_CLASS.partner], 406, 406],
])('what student %s may do follows from his purchases', async (uid, accounting, economicLaw, lastYear, own, running, notBought) => {
  signInAs(useSchool(), uid);
  const access = (subjectID: number) => tikuApi.checkSubjectAccess({subjectID});
  expect(await Promise.all([SUBJECT.accounting, SUBJECT.economicLaw, SUBJECT.finance2025].map(access))).toEqual([accounting, economicLaw, lastYear]);
  // A refusal becomes its code, so `resource` is either a number or the student's classes.
  const resource = await userApi.studyResource().catch(({code: refusal}: {code: number}) => refusal);
  // A student without classes is refused with 404 instead of getting an empty list. Both sides are
  // sorted because the order of the classes does not matter here.
  expect(typeof resource === 'number' ? resource : resource.class?.map(({id}) => id).toSorted()).toEqual(own.length ? own.toSorted() : 404);
  expect(await code(liveApi.appEnterLiveRoom({id: LIVE.running}))).toBe(running);
  expect(await code(liveApi.liveSubscribe({id: LIVE.notBought}))).toBe(notBought);
  // The free live lets in all three students, even 1002, who has no class.
  expect(await code(liveApi.appEnterLiveRoom({id: LIVE.freeRunning}))).toBe(200);
});

test('a purchase opens its class at once', async () => {
  const school = useSchool();
  signInAs(school, '1002');
  expect(await code(courseApi.checkClassAccess(CLASS))).toBe(403);
  // The purchase is written straight into the state, and the student does not sign in again. The
  // same check must go from 403 to 200 on the next request.
  school.state.purchases.push({uid: '1002', goodsID: GOODS.juniorClass, time: ''});
  expect(await code(courseApi.checkClassAccess(CLASS))).toBe(200);
  const {live, normal, train, subjectList} = await classApi.postLearnInfo({exam_type_id: CATEGORY.junior, subject_id: SUBJECT.accounting});
  expect([live.length > 0, normal.map(({id}) => id), train.length, subjectList.map(({id}) => id)]).toEqual([true, [COURSE.accounting], 1, [SUBJECT.accounting]]);
});

test('lives follow the clock', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const state = async (id: number) => (await liveTransitionApi.liveTransition({id})).realLiveStatus;
  const named = [LIVE.tomorrow, LIVE.soon, LIVE.running, LIVE.over];
  // Status 1 is for tomorrow's live, 2 for the one that is soon, 3 for the running one and 5 for
  // the one that is over.
  expect(await Promise.all(named.map(state))).toEqual([1, 2, 3, 5]);

  const running = school.state.lives.find(({id}) => id === LIVE.running)!;
  // Moving the end a minute into the past finishes the live without waiting. Its status becomes 4,
  // not the 5 of `LIVE.over`. It can then no longer be reserved, leaves the list of coming lives
  // and stands first among the class's replays.
  running.end = Date.now() - 60_000;
  expect(await state(LIVE.running)).toBe(4);
  expect(await code(liveApi.liveSubscribe({id: LIVE.running}))).toBe(400);
  expect((await liveApi.getPrevueLive({isAllLive: 1})).map(({mediaId}) => mediaId)).not.toContain(LIVE.running);
  const [newest] = await liveApi.getPlaybackLive({page: 1, pageSize: 10, sortCourse: 0, sortClassroom: CLASS, isAllLive: 1});
  expect(newest?.mediaId).toBe(LIVE.running);
});

test('a reservation shows wherever the live does', async () => {
  signInAs(useSchool(), '1001');
  // Reads the reservation from three places: the class page and the live's own status for
  // `LIVE.soon`, and the advert on Home for `LIVE.free`. The last entry is the number of
  // reservations for `LIVE.soon`.
  const marks = async () => {
    const {live} = await classApi.learnInfoV2({id: CLASS, isLiveAll: 1});
    const {ads} = await advertApi.getAdvert({position_ids: '4', exam_id: CATEGORY.junior});
    const {reserveStatus, reserveCount} = await liveTransitionApi.liveTransition({id: LIVE.soon});
    const onHome = ads[0]?.advert_list.find(({id}) => id === LIVE.free)?.relate_info?.isSubscribe;
    return [live.find(({mediaId}) => mediaId === LIVE.soon)?.subscribeStatus, onHome, reserveStatus, Number(reserveCount)];
  };
  const before = await marks();
  expect(before.slice(0, 3)).toEqual([0, 0, 0]);
  // `LIVE.soon` is reserved twice on purpose. The count may rise by one only, say from 40 to 41,
  // so a repeated request must not count again.
  for (const id of [LIVE.soon, LIVE.soon, LIVE.free]) await liveApi.liveSubscribe({id});
  expect(await marks()).toEqual([1, 1, 1, Number(before[3]) + 1]);
});

test('courses show what the student has watched', async () => {
  signInAs(useSchool(), '1001');
  const {courseInfo} = await classApi.getMyCourseByClassId({id: CLASS});
  const {subjectList = []} = await studyCourseApi.getCourseListGroupBySubject({
    ...{classroomID: CLASS, courseTypeList: ['live'], examYear: -1, isMustLearn: -1, subjectID: SUBJECT.accounting, classroomType: 1},
  });
  const {list} = await legacyUserApi.getStudyRecord();
  expect(courseInfo.map(({id, progress}) => [id, progress])).toEqual([[COURSE.accounting, 37], [COURSE.law, 25]]);
  expect(subjectList[0]?.courseList).toMatchObject([{courseID: COURSE.accountingLive, lessonSum: 16, recentStudyLessonTitle: '会计凭证、账簿与财产清查'}]);
  // A lesson's ID is its course's ID times 100 plus a number, so this is number 7 of the
  // accounting course.
  expect(list[0]?.course[0]).toMatchObject({course_id: COURSE.accounting, last_learn_lesson: COURSE.accounting * 100 + 7});
});

test('a replay that was watched is learned, what is watched again counts once, and a live that was left has its name', async () => {
  const school = useSchool();
  localStorage.setItem('phone-token', signInAs(school, '1001'));
  const live = school.state.lives.find(({id}) => id === LIVE.over)!;
  const replay = async () => {
    const {list = []} = await liveRecordApi.getLiveRecordLessonList({id: live.courseID, isMustLearn: -1, classroomType: 1, classroomID: CLASS});
    return list.find(({mediaId}) => mediaId === live.id);
  };
  const progress = async () => (await userApi.getUserCourses({topId: 0})).courseInfo.map((course) => course.progress);
  const before = await progress();
  expect(await replay()).toMatchObject({isNew: true, isAchieved: false});
  // Neither call is awaited, as what matters is the report that each one sends.
  void LiveShow.LiveCCShow?.({MediaId: live.id, RecordId: 'record'});
  void NativeRecordLesson.enterRecordLesson?.({lessonID: COURSE.accounting * 100 + 1});
  // Both reports must have reached the school before the replay and the progress are read again;
  // otherwise the old state could be compared.
  await waitFor(() => expect(school.sent('/client/watched')).toHaveLength(2));
  expect(await screen.findByText(lessonOf(COURSE.accounting * 100 + 1).title)).toBeVisible();
  expect(await replay()).toMatchObject({isNew: false, isAchieved: true});
  // Progress stays as it was, because watching a lesson again must not add to it.
  expect(await progress()).toEqual(before);

  // The record is given no title here, so the name in the answer has to come from the live's
  // lesson.
  await studyRecordApi.addRecord(liveLessonRecord(live.id, {}));
  expect(await studyRecordApi.continueLearning()).toMatchObject({resourceName: lessonOf(live.lessonID).title});
});

test('a course on Home opens the lesson that it names', async () => {
  signInAs(useSchool(), '1001');
  const {list} = await freeLessonApi.getHasFreeLessonCourseListByPage({examTypeID: CATEGORY.junior, page: 1, pageSize: 2});
  // `lastWatchTime` carries a lesson's title in this list, not a time, and it must be the title of
  // the lesson that `lessonID` opens.
  expect(list.map(({lessonID}) => lessonOf(lessonID).title)).toEqual(list.map(({lastLearnLesson}) => lastLearnLesson.lastWatchTime));
});

test('a class opens with its notice and its picture once for each student', async () => {
  const school = useSchool();
  const news = () => Promise.all([code(classApi.getNewsDialog({id: CLASS})), code(popupApi.getPopup({classroom_id: OTHER_CLASS.intermediate, plat: 2}))]);
  // The second student must get both answers although the first has already seen them, so what was
  // shown has to be kept for each student.
  for (const uid of ['1001', '1002']) {
    signInAs(school, uid);
    expect(await news()).toEqual([200, 200]);
    // Sets every remembered showing a minute back, so that the next request counts as a later one
    // without a wait.
    for (const what of Object.keys(school.state.shown)) school.state.shown[what]! -= MINUTE;
    expect(await news()).toEqual([404, 404]);
  }
});

test('the weekly report tells the same as the list of reviews', async () => {
  signInAs(useSchool(), '1001');
  const {cat_info = []} = (await eduApi.getStudyReportRemind())!;
  const lastWeek = async (cat_id: number) => (await eduApi.getUserReviewList({page: 1, page_size: 1, cat_id})).list![0]!;
  const reviews = await Promise.all(cat_info.map(({cat_id}) => lastWeek(cat_id)));
  // `question_rate` in the report and `right_rate` in the review are the same figure under two
  // names.
  expect(cat_info.map((each) => [each.course_duration, each.question_rate])).toEqual(reviews.map((each) => [each.course_duration, each.right_rate]));
  // Without this, two zeros would agree and the comparison above would prove nothing.
  expect(reviews[0]?.course_duration).toBeGreaterThan(0);
});

test('Home, the shop, and the pages of a product and its class name one price, and as many students', async () => {
  useSchool();
  const {classes: own, sources} = await homeApi.recommendList({categoryID: 0, size: 9});
  const listed = await goodsApi.goodLesson({id: 0, pageSize: 99});
  const prices = await Promise.all(
    [...own, ...sources].map(async ({id, goodsId, minSalePrice}) => {
      const {goods} = await goodsApi.getProductInfoById({id: goodsId});
      // The list is searched by product ID, the product's page by goods ID. A price that is
      // missing on one side is undefined and counts as a different one.
      const prices = [minSalePrice, listed.find((product) => product.id === id)?.salePrice, goods.find((each) => each.id === goodsId)?.salePrice];
      // One distinct value means that the three places agree.
      return {id, prices: [...new Set(prices)].length};
    }),
  );
  // Makes sure that enough products were compared, since an empty list would pass the next check.
  expect(prices.length).toBeGreaterThan(5);
  expect(prices.filter(({prices}) => prices !== 1)).toEqual([]);
  const {classroomInfo} = await classApi.getClassroomInfo({id: CLASS});
  const product = listed.find(({id}) => id === PRODUCT.juniorClass)!;
  expect(classroomInfo.discountPrice).toBe(Number(product.salePrice));
  // The class page splits the number that the shop shows as one: a start of 1200 and 35 students
  // must appear there as 1235.
  expect(classroomInfo.memberStart + classroomInfo.studentNum).toBe(product.saleNum);
});

test('the ways on Home lead to what they name', async () => {
  const school = useSchool();
  // Asks anew at each call, because the same entry leads elsewhere after signing in.
  const ways = async () => {
    const {list} = await advertApi.postHomeDiamondData({cat_id: CATEGORY.junior});
    return Object.fromEntries(list.map(({title, app_resource_params: page}) => [title, page!]));
  };
  const {学习计划: introduction, 教材讲义: books} = await ways();
  // The link's `type` is a position in `filterList`, and the filter found there must select the
  // type of the books product.
  const kind = filterList[(books!.params as {type: 0}).type];
  expect(products.find(({id}) => id === PRODUCT.books)?.type).toBe(kind.productType);
  signInAs(school, '1001');
  // `introduction` was read before the sign-in, so the visitor gets the page about the plan and
  // the student the plan itself.
  expect([introduction!.action, (await ways()).学习计划!.action]).toEqual(['AboutStudyPlan', 'StudyPlan']);
});

test('the shop knows which combination of a product is which goods', async () => {
  useSchool();
  const {attributes, goods} = await goodsApi.getProductInfoById({id: GOODS.economicLawBank});
  const names = ({values}: (typeof goods)[number]) => values.map(({name}) => name).join(' ');
  expect(attributes.map(({values}) => values.length)).toEqual([2, 3]);
  // The goods' values are joined with a space, so this ties the ID to one exact pair of a year and
  // a subject.
  expect(goods.map((each) => [each.id, names(each)])).toContainEqual([GOODS.economicLawBank, '2026 中级经济法']);
});

// The prices are compared as exact strings; the package saves 1179.5 - 1128 = 51.5.
test('a package costs less than what it holds does today', async () => {
  useSchool();
  // While a discount runs.
  await expect(goodsApi.getPackagesByID({id: PACKAGE.junior})).resolves.toMatchObject({originPrice: '1179.5', price: '1128'});
});
