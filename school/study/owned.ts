import {classes, courses, products, type Course, type Goods, type Product, type StudyClass} from '../data/catalogue.ts';
import type {Asked} from '../endpoint.ts';

type Who = Pick<Asked, 'state' | 'student'>;

const allGoods = products.flatMap(({goods}) => goods);

/** What a student has bought; everything that is open to him follows from it. */
export const goodsOf = ({state, student}: Who): Goods[] =>
  state.purchases.filter(({uid}) => uid === student?.info.uid).flatMap(({goodsID}) => allGoods.filter(({id}) => id === goodsID));

/** Where a student of a closed class has gone. */
export const movedTo = ({state, student}: Who, {id}: StudyClass): StudyClass | undefined => {
  const move = state.moves.find(({uid, from}) => uid === student?.info.uid && from === id);
  return classes.find((one) => one.id === move?.to);
};

export function classesOf(who: Who): StudyClass[] {
  const moves = who.state.moves.filter(({uid}) => uid === who.student?.info.uid);
  const ids = [...goodsOf(who).map(({classID}) => classID), ...moves.map(({to}) => to)];
  return classes.filter(({id}) => ids.includes(id));
}

export function coursesOf(who: Who): Course[] {
  const ids = classesOf(who).flatMap((each) => each.courses);
  return courses.filter(({id}) => ids.includes(id));
}
export const mayWatch = (who: Who, course: Course): boolean => Boolean(course.isFree) || coursesOf(who).includes(course);

/** How much of a question bank is open: 0 nothing, 1 all but the VIP papers, 3 everything. */
export function accessTo(who: Who, subjectID: unknown): number {
  const id = Number(subjectID);
  const byClass = classesOf(who).flatMap(({subjects, access}) => (subjects.includes(id) ? [access] : []));
  return Math.max(0, ...byClass, goodsOf(who).some((goods) => goods.subjectID === id) ? 3 : 0);
}

/** What opens a course to a student who hasn't got it, and its product. */
export function offerOf({id}: Course): {goods: Goods; product: Product} | undefined {
  const teaching = classes.filter((each) => each.courses.includes(id)).map((each) => each.id);
  const offers = products.filter(({type}) => type > 0).flatMap((product) => product.goods.map((goods) => ({goods, product})));
  return offers.find(({goods}) => teaching.includes(goods.classID ?? 0));
}
/** The question bank that a student without the subject is offered. */
export const goodsOpening = (subjectID: unknown): Goods | undefined => allGoods.find((goods) => goods.subjectID === Number(subjectID));
