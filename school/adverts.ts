import type {AdvertItem, AdvertResponse, AdvertTarget} from '../src/services/advertApi.ts';
import {examOfCategory} from './bank/catalog.ts';
import {classes, courses, products, teachers} from './data/catalogue.ts';
import {CATEGORY} from './data/ids.ts';
import type {Asked, Endpoints} from './endpoint.ts';
import {coverOf, lessonOf, lessonsOf} from './study/lessons.ts';
import {publicLive} from './study/liveRecords.ts';
import {isOver} from './study/timetable.ts';

const APP_PAGE = 3;
const opens = (id: number, action: string, params: object, needsSignIn = false): AdvertTarget => ({
  id,
  jump_type: APP_PAGE,
  link_url: '',
  app_resource_params: {need_login: needsSignIn, action, params},
});

/** What stands at a place of the app, for an exam category; 0 stands for all. */
type Place = (asked: Asked, isOf: (category: number) => boolean) => AdvertItem[];

const banners: Place = ({root, query}) => {
  const category = Number(query.exam_id) || CATEGORY.junior;
  const banner = (picture: string) => ({ad_image: `${root}/static/pictures/${picture}.png`, ad_pad_image: `${root}/static/pictures/${picture}.png`});
  return [
    {...opens(1, 'HomeDaily', {examId: examOfCategory[category]}, true), name: '每日一练 打卡有礼', ...banner('banner1')},
    {...opens(2, 'MockTestCompetition', {id: category}), name: '模考大赛 开始报名', ...banner('banner2')},
  ];
};
const recommendedTeachers: Place = ({root}, isOf) =>
  teachers.flatMap((teacher) => {
    const product = products.find(({type, category, teachers: own}) => type > 0 && isOf(category) && own.includes(teacher.id));
    if (!product) return [];
    const target = opens(teacher.id, 'GoodsDetail', {goodId: product.goods[0]?.id, productId: product.id});
    return [{...target, name: `${teacher.name.charAt(0)}老师`, comment: teacher.comment, ad_image: `${root}/static/pictures/teacher-${teacher.picture}-card.png`}];
  });
const experienceClasses: Place = ({root}, isOf) =>
  classes
    .filter(({category, isManaged, movesTo}) => isOf(category) && !movesTo && !isManaged)
    .map((one) => ({...opens(one.id, 'StudyClassroom', {classID: one.id}), name: one.title, comment: one.subtitle, ad_image: coverOf(one, root)}));
/** Free lives: first what can still be watched live. */
const freeLives: Place = (asked, isOf) =>
  courses
    .filter(({isFree, category}) => isFree && isOf(category))
    .flatMap((course) => asked.state.lives.filter(({lessonID}) => lessonsOf(course).some(({id}) => id === lessonID)))
    .toSorted((one, other) => Number(isOver(one)) - Number(isOver(other)) || one.start - other.start)
    .map((live) => {
      const {title, courseID} = lessonOf(live.lessonID);
      const cover = coverOf(courses.find(({id}) => id === courseID)!, asked.root);
      return {...opens(live.id, 'LiveTransition', {item: {mediaId: live.id}}), name: title, ad_image: cover, relate_info: publicLive(asked, live)};
    });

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
};

export const adverts: Endpoints = {
  'GET /api/v1/ads/advert'(asked): AdvertResponse {
    const exam = Number(asked.query.exam_id ?? 0);
    const ids = (asked.query.position_ids ?? '').split(',').map(Number);
    const ads = ids.map((id) => ({position_id: id, advert_list: places[id]?.(asked, (category) => !exam || category === exam) ?? []}));
    return {ads};
  },
};
