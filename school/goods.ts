/*
 * Describes and prices the shop's products, the goods inside them and the packages that bundle
 * goods. Endpoints pick catalogue records by id or category and hand them to a small builder for
 * the shape the answer needs. Prices of goods come from priceOf at the moment of the request, so a
 * discount in the state shows at once, while a package has a price of its own. Goods and products
 * have separate ids, and productOf leads from goods to the product that holds them.
 */
import type {AttributeValue, GoodsEntry, PackageInfo, ProductDetail, ProductListItem} from '../src/services/goodsRecords.ts';
import type {RecommendedGoods} from '../src/services/homeApi.ts';
import {timeText} from './clock.ts';
import {packages, products, teachers, type Goods, type Product} from './data/catalogue.ts';
import {coupons} from './data/offers.ts';
import {refuse, type Asked, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import type {SchoolState} from './state.ts';
import {courseOf, coverOf, portraitOf} from './study/lessons.ts';
import {goodsOpening, offerOf} from './study/owned.ts';

/** An attribute's values are numbered through the product: the second of product 51 is 5102. */
const valuesOf = ({id, attributes}: Product): AttributeValue[] =>
  attributes.flatMap(({values}) => values).map((name, index) => ({id: id * 100 + index + 1, name}));

/** While a discount runs, it is the price. */
export const priceOf = (state: SchoolState, {id, salePrice}: Goods): string => {
  const now = timeText();
  // Times are compared as text, so start and end must be written as timeText writes them. The
  // start is included and the end is not: at the very end the ordinary salePrice is back. The
  // first matching discount wins.
  return state.discounts.find(({goodsID, start, end}) => goodsID === id && start <= now && now < end)?.price ?? salePrice;
};

/**
 * The values are taken from valuesOf and not numbered anew, so their ids agree with those the
 * detail page lists under its attributes.
 */
const entry = (product: Product, goods: Goods, {root, state}: Asked): GoodsEntry => ({
  id: goods.id,
  price: goods.price,
  salePrice: priceOf(state, goods),
  picture: coverOf(product, root),
  values: valuesOf(product).filter(({name}) => goods.values.includes(name)),
});
/**
 * Searches by the id of goods, not of the product. Text from a path is accepted, and an unknown id
 * is refused with 404.
 */
const productOf = (goodsID: unknown): Product =>
  products.find(({goods}) => goods.some(({id}) => id === Number(goodsID))) ?? refuse(404, '商品不存在');
/**
 * priceOf gives text; numbers are needed to find the lowest and highest price.
 */
const prices = ({goods}: Product, state: SchoolState) => goods.map((each) => Number(priceOf(state, each)));
const teachersOf = (product: Product) => teachers.filter(({id}) => product.teachers.includes(id));

/**
 * The first goods stand for the whole product: its price, its discount and the goods checked at
 * the start. A product without goods gets zeros.
 */
const listItem = (product: Product, {root, state}: Asked): ProductListItem => {
  const {id, name, feature, buyers, type, goods} = product;
  return {
    id,
    name,
    feature,
    teacherList: teachersOf(product).map((teacher) => ({faceUrl: portraitOf(teacher, root), teacherName: teacher.name})),
    saleNum: buyers,
    price: goods[0]?.price ?? 0,
    salePrice: goods[0] ? priceOf(state, goods[0]) : 0,
    goodsNum: goods.length,
    checkedGoods: goods[0]?.id ?? 0,
    hasDiscount: state.discounts.some(({goodsID, end}) => goodsID === goods[0]?.id && end > timeText()),
    hasCoupon: coupons.some(({products: included}) => included.includes(id)),
    productType: type,
  };
};
/** Category 0 stands for all. */
const offered = (category: unknown): Product[] =>
  products.filter((product) => product.type > 0 && [0, product.category].includes(Number(category ?? 0)));

const entriesOf = (goods: number[], asked: Asked): GoodsEntry[] =>
  goods.map((id) => {
    const product = productOf(id);
    // Can't be missing, as productOf found the product by this very id.
    const single = product.goods.find((each) => each.id === id)!;
    return {...entry(product, single, asked), name: product.name, buyNumber: product.buyers};
  });
/**
 * Adds in whole hundredths, so fractions don't pile up: "0.1" and "0.2" become 10 + 20 and give
 * "0.3", not 0.30000000000000004. Trailing zeros are lost, so "99.50" alone gives "99.5".
 */
const sum = (entries: GoodsEntry[]) => String(entries.reduce((total, {salePrice}) => total + Math.round(Number(salePrice) * 100), 0) / 100);

function packageItem({id, name, feature, price, goods}: (typeof packages)[number], asked: Asked): ProductListItem {
  const entries = entriesOf(goods, asked);
  // The entries carry ids of goods, which is what productOf expects.
  const includes = entries.map((each) => productOf(each.id));
  const list = includes.flatMap(teachersOf).map((teacher) => ({faceUrl: portraitOf(teacher, asked.root), teacherName: teacher.name}));
  // The least bought product sets the number: 300 and 120 buyers give 120. A package needs at
  // least one goods, since the minimum of nothing is Infinity.
  const buyers = Math.min(...includes.map((product) => product.buyers));
  const marks = {hasDiscount: false, hasCoupon: false, productType: 3};
  // price is what the goods would cost singly now, running discounts included; salePrice is the
  // package's own.
  return {id, name, feature, teacherList: list, saleNum: buyers, price: sum(entries), salePrice: price, goodsNum: goods.length, checkedGoods: goods[0] ?? 0, ...marks};
}
const packageOf = (id: unknown) => packages.find((each) => each.id === Number(id)) ?? refuse(404, '套餐不存在');

const recommended = (product: Product, {root, state}: Asked): RecommendedGoods => ({
  id: product.id,
  goodsId: product.goods[0]?.id ?? 0,
  productId: product.id,
  productType: product.type,
  name: product.name,
  feature: product.feature,
  teacherList: teachersOf(product).map((teacher) => ({id: teacher.id, teacherPicture: portraitOf(teacher, root), nickname: teacher.name})),
  // Of the goods that open, as in the shop's list.
  minSalePrice: product.goods[0] ? priceOf(state, product.goods[0]) : '0',
  minPrice: product.goods[0]?.price ?? '0',
});

/**
 * body.id is a category, with 0 or none for all. Sorting makes a copy, so the catalogue keeps its
 * order, and the cut comes after it to keep the most bought. Without a pageSize the whole list is
 * returned.
 */
const popular = (asked: Asked): ProductListItem[] =>
  offered(asked.body.id)
    .toSorted((one, other) => other.buyers - one.buyers)
    .slice(0, asked.body.pageSize)
    .map((product) => listItem(product, asked));

/** Products, single goods and packages. */
export const goodsEndpoints: Endpoints = {
  'GET /api/v1/subjects/:subjectID/getOrderGoodID': ({path}): number =>
    goodsOpening(path.subjectID)?.id ?? refuse(404, '该科目没有可购买的商品'),
  'GET /api/v1/subjects/:subjectID/classroom'({path}): {productID: number; id: number} {
    const {id} = goodsOpening(path.subjectID) ?? refuse(404, '该科目没有可购买的班级');
    // goodsOpening gives goods, so the product has to be looked up from them.
    return {productID: productOf(id).id, id};
  },

  'GET /api/v1/orders/product/:id/info'(asked): ProductDetail {
    const {path, root, state} = asked;
    // The id in this path belongs to goods, though the whole product is described.
    const product = productOf(path.id);
    const {name, feature, about, buyers, attributes, goods} = product;
    // Numbered once for the product, then shared out among the attributes by name. Two attributes
    // of one product must therefore not use the same value name, or each would list both ids.
    const values = valuesOf(product);
    return {
      info: {
        name,
        feature,
        desc: feature,
        about,
        picture: [coverOf(product, root), ...teachersOf(product).map((teacher) => portraitOf(teacher, root).replace('.png', '-card.png'))],
        headVideoUrl: product.type === 1 ? `${root}/static/video/lesson.mp4` : '',
        detailVideoUrl: product.type === 1 ? `${root}/static/video/lesson.mp4` : '',
        minSalePrice: Math.min(...prices(product, state)),
        maxSalePrice: Math.max(...prices(product, state)),
        buyNumber: buyers,
      },
      attributes: attributes.map((attribute, index) => ({
        id: product.id * 10 + index + 1,
        name: attribute.name,
        multipleChoice: attribute.isMultiple ? 1 : 0,
        values: values.filter((value) => attribute.values.includes(value.name)),
      })),
      goods: goods.map((each) => entry(product, each, asked)),
    };
  },
  'POST /api/v1/orders/product/list': (asked): {list: ProductListItem[]} => ({
    list: offered(asked.body.examId)
      .filter(({type}) => type === Number(asked.body.productType))
      .map((product) => listItem(product, asked)),
  }),
  'POST /api/v1/orders/product/goodLesson': popular,
  'POST /api/v1/orders/product/goodLessons': popular,
  'POST /api/v1/orders/packages/list': (asked): {list: ProductListItem[]} => ({
    list: packages.filter(({category}) => [0, category].includes(Number(asked.body.categoryID))).map((each) => packageItem(each, asked)),
  }),
  'GET /api/v1/orders/packages/:id/info'(asked): PackageInfo {
    const {id, name, feature, price, goods} = packageOf(asked.path.id);
    // originPrice adds up these entries as packageItem does, so the list and this page agree.
    const entries = entriesOf(goods, asked);
    return {id, name, description: feature, originPrice: sum(entries), price, goods: entries};
  },
  'GET /api/v1/orders/lesson/recommendList'(asked): {classes: RecommendedGoods[]; sources: RecommendedGoods[]} {
    // The size limits each type by itself: with the default of 4 an answer holds up to four
    // classes and four sources.
    const ofType = (wanted: number) => offered(asked.query.categoryID).filter(({type}) => type === wanted).slice(0, Number(asked.query.size ?? 4));
    return {classes: ofType(1).map((product) => recommended(product, asked)), sources: ofType(2).map((product) => recommended(product, asked))};
  },

  /** Where a live leads that the student hasn't bought. */
  'GET /i/goodsBuy/:courseID'({path, state}) {
    const {goods, product} = offerOf(courseOf(path.courseID)) ?? refuse(404, '该课程暂不销售');
    return page(product.name, `<div class="card"><strong>${product.name}</strong><p>${product.feature}</p><div class="blue">¥${priceOf(state, goods)}</div></div>`);
  },
};
