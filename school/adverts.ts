/*
 * Builds the adverts and the row of shortcuts for an exam category. A request for adverts names
 * numbered positions, and a table leads from each number to a function that makes its items from
 * the catalogue and the open lives. Adverts and shortcuts share one form of target, which says
 * what page of the app a tap opens and with what params. The answer keeps the order of the
 * positions asked for, and a number that isn't in the table gets an empty list.
 */
import type {AdvertItem, AdvertResponse, AdvertTarget, HomeDiamondItem} from '../src/services/advertApi.ts';
import {examOfCategory, subjects} from './bank/catalog.ts';
import {classes, products, teachers} from './data/catalogue.ts';
import {CATEGORY} from './data/ids.ts';
import type {Asked, Endpoints} from './endpoint.ts';
import {courseOf, coverOf, lessonOf} from './study/lessons.ts';
import {openLives, publicLive} from './study/liveRecords.ts';

/**
 * The kind of jump that goes by `action` and `params`, not by `link_url`.
 */
const APP_PAGE = 3;
/**
 * Applied after the lives are listed, so their order decides which ones are seen.
 */
const MOST_LIVES = 3;
/** The place of the kind in the shop's catalogue. */
const BANKS_AND_BOOKS = 1;
/**
 * Callers spread the result and add name and picture after it. Sign-in is asked for only where the
 * fourth argument says so, as for the daily questions or the notebook.
 */
const opens = (id: number, action: string, params: object, needsSignIn = false): AdvertTarget => ({
  id,
  jump_type: APP_PAGE,
  link_url: '',
  app_resource_params: {need_login: needsSignIn, action, params, native_params: {native_module_name: '', module_fun: ''}},
});

/** The plan itself, or where it stands; a visitor reads what it is. */
const planPage = ({student}: Asked, id: number): AdvertTarget => (student ? opens(id, 'StudyPlan', {}, true) : opens(id, 'AboutStudyPlan', {}));

/** What stands at a place of the app, for an exam category; 0 stands for all. */
type Place = (asked: Asked, isOf: (category: number) => boolean) => AdvertItem[];

const banners: Place = ({root, query}) => {
  // A missing category gives NaN and "all" gives 0; both fall back to the junior one, since a
  // banner needs a definite category to open.
  const category = Number(query.exam_id) || CATEGORY.junior;
  // "banner1" becomes banner1.png and, for tablets, banner1-pad.png.
  const banner = (picture: string) => ({ad_image: `${root}/static/pictures/${picture}.png`, ad_pad_image: `${root}/static/pictures/${picture}-pad.png`});
  return [
    {...opens(1, 'HomeDaily', {examId: examOfCategory[category]}, true), name: '每日一练 打卡有礼', ...banner('banner1')},
    {...opens(2, 'MockTestCompetition', {id: category}), name: '模考大赛 开始报名', ...banner('banner2')},
  ];
};
const recommendedTeachers: Place = ({root}, isOf) =>
  teachers.flatMap((teacher) => {
    // Takes the first product in catalogue order that has a type above 0, fits the category and
    // lists this teacher. A teacher without one yields an empty list, which `flatMap` makes
    // vanish.
    const product = products.find(({type, category, teachers: own}) => type > 0 && isOf(category) && own.includes(teacher.id));
    if (!product) return [];
    // The first of the product's goods is named along with it; if there is none, `goodId` stays
    // undefined.
    const target = opens(teacher.id, 'GoodsDetail', {goodId: product.goods[0]?.id, productId: product.id});
    return [{...target, name: `${teacher.name.charAt(0)}老师`, comment: teacher.comment, ad_image: `${root}/static/pictures/teacher-${teacher.picture}-card.png`}];
  });
/**
 * A class shows only if it fits the category, has no `movesTo` and isn't managed.
 */
const experienceClasses: Place = ({root}, isOf) =>
  classes
    .filter(({category, isManaged, movesTo}) => isOf(category) && !movesTo && !isManaged)
    .map((one) => ({...opens(one.id, 'StudyClassroom', {classID: one.id}), name: one.title, comment: one.subtitle, ad_image: coverOf(one, root)}));
/**
 * Hands the category over as a number, with 0 for a missing one, because `openLives` does the
 * choosing here and not `isOf`.
 */
const freeLives: Place = (asked) =>
  openLives(asked, Number(asked.query.exam_id ?? 0))
    .slice(0, MOST_LIVES)
    .map((live) => {
      // A live knows only its lesson: the title comes from there, and the cover from the course
      // the lesson belongs to.
      const {title, courseID} = lessonOf(live.lessonID);
      const cover = coverOf(courseOf(courseID), asked.root);
      return {...opens(live.id, 'LiveTransition', {item: {mediaId: live.id}}), name: title, ad_image: cover, relate_info: publicLive(asked, live)};
    });

/** Three pictures side by side. */
const exclusive: Place = (asked) => {
  const {root, query} = asked;
  const category = Number(query.exam_id) || CATEGORY.junior;
  // The first subject under the category's exam. If none is found, the tile for the bank still
  // appears, with an undefined `subjectID`.
  const subject = subjects.find(({parentID}) => parentID === examOfCategory[category]);
  const tile = (poss_type: number, picture: string, target: AdvertTarget) => {
    // "plan" leads to tile-plan.png and tile-plan-pad.png.
    const url = `${root}/static/pictures/tile-${picture}`;
    return {...target, poss_type, image_url: `${url}.png`, pad_url: `${url}-pad.png`};
  };
  const multi = [
    tile(1, 'plan', planPage(asked, 81)),
    tile(2, 'bank', opens(82, 'Tiku', {subjectID: subject?.id, categoryID: category}, true)),
    tile(3, 'live', opens(83, 'OpenClassList', {examID: category})),
  ];
  // One advert that holds three: the pictures and their own targets are in `multi`.
  return [{...opens(80, 'Study', {}), name: '专属活动', ad_image: '', multi}];
};

/** Android and iPhones ask for places of their own. */
const places: Record<number, Place> = {
  1: banners,
  5: banners,
  2: recommendedTeachers,
  6: recommendedTeachers,
  3: experienceClasses,
  7: experienceClasses,
  4: freeLives,
  8: freeLives,
  42: exclusive,
  43: exclusive,
};

const ways = (asked: Asked): HomeDiamondItem[] => {
  // This request names its category `cat_id`, while the adverts use `exam_id`.
  const category = Number(asked.query.cat_id) || CATEGORY.junior;
  const subjectID = subjects.find(({parentID}) => parentID === examOfCategory[category])?.id;
  const way = (title: string, icon: string, target: AdvertTarget) => ({...target, title, icon_url: `${asked.root}/static/pictures/way-${icon}.png`});
  return [
    way('学习计划', 'plan', planPage(asked, 91)),
    way('模拟试卷', 'papers', opens(92, 'ModelTestPaper', {subjectID, type: 1}, true)),
    way('教材讲义', 'books', opens(93, 'GoodList', {examId: category, type: BANKS_AND_BOOKS})),
    way('我的笔记', 'notes', opens(94, 'NoteBook', {subjectID, categoryID: category}, true)),
  ];
};

export const adverts: Endpoints = {
  'GET /api/v1/app/icon/getList': (asked): {list: HomeDiamondItem[]} => ({list: ways(asked)}),
  'GET /api/v1/ads/advert'(asked): AdvertResponse {
    const exam = Number(asked.query.exam_id ?? 0);
    const ids = (asked.query.position_ids ?? '').split(',').map(Number);
    // With exam 0 the test passes every category. "5,42" gives the banners and then the three
    // tiles, each under its own number.
    const ads = ids.map((id) => ({position_id: id, advert_list: places[id]?.(asked, (category) => !exam || category === exam) ?? []}));
    return {ads};
  },
};
