/*
 * Serves what surrounds buying and draws the pages that confirm an order. goodsOf resolves a goods
 * id to its product and variant, goodsLine makes a name, note and price of them, and order prints
 * such lines with a total. Prices are strings in yuan and are added up in cents. Taking a coupon
 * writes a key to state.coupons, from which the coupon list reads whether the student has it.
 */
import type {DiscountActivity, GoodsCoupon, ProductComment, TimetableCourse} from '../src/services/goodsRecords.ts';
import {timeText} from './clock.ts';
import {classes, courses, packages, products} from './data/catalogue.ts';
import {coupons, productComments} from './data/offers.ts';
import {refuse, signedIn, type Endpoints} from './endpoint.ts';
import {priceOf} from './goods.ts';
import {page} from './page.ts';
import type {SchoolState} from './state.ts';
import {coverOf, lessonsOf} from './study/lessons.ts';

/**
 * Ids come from paths or JSON, as strings or numbers, so they are compared as numbers. An unknown
 * id is refused with 404, which is why the second search surely finds its goods.
 */
const goodsOf = (id: unknown) => {
  const product = products.find(({goods}) => goods.some((each) => each.id === Number(id))) ?? refuse(404, '商品不存在');
  return {product, goods: product.goods.find((each) => each.id === Number(id))!};
};
/**
 * 1990 cents become "19.9": no zeros are filled in.
 */
const yuan = (cents: number) => String(cents / 100);
/**
 * Each amount is rounded to whole cents before adding, so that fractions of floating-point numbers
 * don't pile up: "19.9" and "0.1" are 1990 + 10 = 2000 cents, or "20". No amounts give "0".
 */
const sum = (amounts: string[]) => yuan(amounts.reduce((total, amount) => total + Math.round(Number(amount) * 100), 0));

/** Where an order is confirmed: what it holds, and what it costs. */
function order(lines: {name: string; note: string; price: string}[], total = sum(lines.map(({price}) => price))) {
  const cards = lines.map(({name, note, price}) => `<div class="card"><strong>${name}</strong><div class="row"><span class="quiet">${note}</span><span>¥${price}</span></div></div>`);
  return page('确认订单', `${cards.join('')}<div class="card row"><span>应付</span><strong class="blue">¥${total}</strong></div>`);
}
const goodsLine = (state: SchoolState, id: unknown) => {
  const {product, goods} = goodsOf(id);
  // Goods without values of their own show the product's feature instead.
  return {name: product.name, note: goods.values.join(' · ') || product.feature, price: priceOf(state, goods)};
};

/** What belongs to a purchase beside the products: discounts, coupons, timetables, comments, orders. */
export const shop: Endpoints = {
  'POST /api/v1/orders/goods/discountActivity'({state, body}): DiscountActivity | undefined {
    const ids = (body.goodsIDList as unknown[]).map(Number);
    // A discount counts only for goods asked for alone; two ids make this false, and the answer is
    // undefined.
    const found = ids.length === 1 && state.discounts.find(({goodsID}) => goodsID === ids[0]);
    if (!found) return undefined;
    return {activityStartTime: found.start, activityEndTime: found.end, discountPrice: found.price, salePrice: goodsOf(found.goodsID).goods.salePrice};
  },
  'GET /api/v1/orders/product/:id/coupon': ({state, student, path}): GoodsCoupon[] =>
    coupons
      .filter((coupon) => coupon.products.includes(Number(path.id)))
      .map(({products: _products, isGone: _isGone, ...coupon}) => ({
        ...coupon,
        availableStartTime: timeText(3),
        availableEndTime: timeText(-27),
        receiverStatus: state.coupons.has(`${student?.info.uid} ${coupon.id}`) ? 1 : 0,
      })),
  'POST /api/v1/orders/goods/couponReceive'(asked): string {
    const {uid} = signedIn(asked).info;
    const coupon = coupons.find(({id}) => id === Number(asked.body.id)) ?? refuse(404, '优惠券不存在');
    // This comes before the check for a second taking, so a coupon that is gone is refused as gone
    // even to a student who has it.
    if (coupon.isGone) refuse(41010, '优惠券已被领完');
    // The coupon list builds the same key, as "1001 801"; both must change together.
    const key = `${uid} ${coupon.id}`;
    if (asked.state.coupons.has(key)) refuse(41011, '您已经领取过该优惠券');
    asked.state.coupons.add(key);
    return '领取成功';
  },
  'POST /api/v1/orders/goods/courseList'({body, root}): TimetableCourse[] {
    const chosen = (body.goodsIDList as unknown[]).map((id) => goodsOf(id).goods);
    // Goods with a class bring the courses of that class, the others the normal courses of their
    // subject. A class that the catalogue lacks brings none.
    const ids = chosen.flatMap(({classID, subjectID}) =>
      classID ? (classes.find(({id}) => id === classID)?.courses ?? []) : courses.filter((course) => course.kind === 'normal' && course.subjectID === subjectID).map(({id}) => id),
    );
    // Goods can share courses: [1, 2] and [2, 3] become 1, 2, 3, in the order of first appearance.
    return [...new Set(ids)].map((id) => {
      const course = courses.find((each) => each.id === id)!;
      const lessons = lessonsOf(course);
      return {
        id,
        title: course.title,
        picture: coverOf(course, root),
        lessonNum: lessons.length,
        studentNum: course.learners,
        likeNum: Math.round(course.learners / 7),
        lessonList: lessons.slice(0, 5).map((lesson) => ({
          id: lesson.id,
          title: lesson.title,
          number: lesson.number,
          videoDuration: lesson.duration,
          learnUserNumber: Math.round(course.learners / (lesson.number + 1)),
        })),
      };
    });
  },
  'POST /api/v1/edu/course/comment': ({body}): {list: ProductComment[]} => ({list: productComments[Number(body.courseId)] ?? []}),

  'GET /i/order/confirm/goods/id/:id': ({state, path}) => order([goodsLine(state, path.id)]),
  'GET /i/order/confirm/group/id/:id': ({state, query}) => order((JSON.parse(query.idList ?? '[]') as unknown[]).map((id) => goodsLine(state, id))),
  'GET /i/order/confirm/package/id/:id'({state, path}) {
    const {name, feature, price, goods} = packages.find(({id}) => id === Number(path.id)) ?? refuse(404, '套餐不存在');
    // The line shows what the goods cost one by one, while the amount due is the package's own
    // price, passed in place of the sum.
    return order([{name, note: feature, price: sum(goods.map((id) => goodsLine(state, id).price))}], price);
  },
  'GET /i/goods/id/:id'({state, path}) {
    const {name, note, price} = goodsLine(state, path.id);
    return page(name, `<div class="card"><strong>${name}</strong><p>${note}</p><div class="blue">¥${price}</div></div>`);
  },
};
