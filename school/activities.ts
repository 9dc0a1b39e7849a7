/*
 * Answers for points, coupons, the newcomers' gift and the sharing of question banks, and draws
 * the few small pages that belong to them. Many answers are fixed samples. The others depend on
 * who asks: student 1001 has points and rewards, the classes a student owns decide the ends of the
 * banks, and the coupons come from the shared state. No handler here writes to that state itself.
 */
import type {ActivityBannerItem, TiKuShareBank, TiKuShareReward} from '../src/services/shareQuestionApi.ts';
import {timeText} from './clock.ts';
import {CATEGORY} from './data/ids.ts';
import {coupons} from './data/offers.ts';
import {refuse, signedIn, type Endpoints} from './endpoint.ts';
import {page} from './page.ts';
import {classesOf} from './study/owned.ts';

/**
 * The index gives each row a date of its own, from `timeText(1)` to `timeText(5)`, and the first
 * ten characters keep the day without the hour. The defaults in the pattern serve the types, as
 * each row has both texts.
 */
const rewards: TiKuShareReward[] = [
  ['林小夏', '初级精品题库'],
  ['zhangyu2026', '中级精品题库'],
  ['周一鸣', '初级精品题库'],
  ['shen_jn', '税务师精品题库'],
  ['陈晨', '注会精品题库'],
].map(([useName = '', title = ''], index) => ({picture: '', useName, title, date: timeText(index + 1).slice(0, 10)}));

/**
 * Takes markup as well as plain text: the page for exchange codes passes an input element, which
 * would show as text if this escaped it.
 */
const form = (words: string) => `<div class="card">${words}</div>`;

/** What the school does for its students beside teaching: points, offers, activities. */
export const activities: Endpoints = {
  'GET /api/v1/users/balance': (asked): number => (signedIn(asked).info.uid === '1001' ? 68 : 0),
  'GET /api/v1/users/coupon/availabel': (): {list: unknown[]} => ({list: []}),
  'GET /api/v1/bonusPoint/detail/myBonusPoint': (asked): number => (signedIn(asked).info.uid === '1001' ? 320 : 0),
  'GET /api/v1/activity/newComers/getNewComers': (): {list: {id: number}[]} => ({list: [{id: 1}]}),
  /** Who has bought something is no newcomer. */
  'GET /api/v1/activity/newComers/checkNewComers': (asked) =>
    void (classesOf({...asked, student: signedIn(asked)}).length && refuse(400, '您已不是新用户')),

  'GET /api/v1/activity/shareQuestion/list': ({root}): ActivityBannerItem[] => [
    {id: 1, picture: `${root}/static/pictures/activity-share.png`, url: '', activityType: 1},
    {id: 2, picture: `${root}/static/pictures/activity-gift.png`, url: `${root}/i/activity/couple/gift`, activityType: 2},
  ],
  'GET /api/v1/activity/shareQuestion/click': () => undefined,
  /** An end has only what the student owns. */
  'GET /api/v1/activity/shareQuestion/info'(asked): TiKuShareBank[] {
    // Several classes of one category count once, as only the category decides.
    const owned = new Set(classesOf(asked).map(({category}) => category));
    // The days are an offset from now: -90 for the junior bank and 20 for the intermediate one.
    // The year 0001 stands for a bank without an end, as the last two rows have it for everyone.
    const end = (category: number, days: number) => (owned.has(category) ? timeText(days) : '0001-01-01 00:00:00');
    return [
      {id: 11, title: '初级题库', deadLine: end(CATEGORY.junior, -90)},
      {id: 12, title: '中级题库', deadLine: end(CATEGORY.intermediate, 20)},
      {id: 13, title: '注会题库', deadLine: '0001-01-01 00:00:00'},
      {id: 14, title: '税务师题库', deadLine: '0001-01-01 00:00:00'},
    ];
  },
  'POST /api/v1/activity/shareQuestion/share'(asked): {id: number} {
    // Called for its refusal of visitors; the student it returns isn't needed.
    signedIn(asked);
    // Derived from the bank and not counted up: sharing bank 11 gives 711, and gives it again the
    // next time.
    return {id: 700 + Number(asked.body.resourceId)};
  },
  'POST /api/v1/activity/shareQuestion/shareList/:type'(asked): TiKuShareReward[] {
    // Stands before the check for a student, so visitors can read this list too. Values from the
    // path are text, hence the quotes.
    if (asked.path.type === '2') return rewards;
    // The second to the fourth row, three in all; other students get an empty list.
    return signedIn(asked).info.uid === '1001' ? rewards.slice(1, 4) : [];
  },

  'GET /i/activity/couple/gift': () => page('新人礼包', form('注册即可领取 7 天题库体验和 50 元优惠券。')),
  'GET /i/activities/shareTiku/receive/:id': () => page('好友赠礼', form('注册即可获取 30 天有效期。')),
  'GET /i/user/coupon': ({state, student}) =>
    page(
      '我的优惠券',
      coupons
        .filter(({id}) => state.coupons.has(`${student?.info.uid} ${id}`))
        .map(({name, description}) => `<div class="card"><strong>${name}</strong><div class="quiet">${description}</div></div>`)
        .join('') || '<p class="quiet empty">还没有可用的优惠券</p>',
    ),
  'GET /i/user/userExchangeCode': () => page('兑换码', form('<input placeholder="请输入兑换码" aria-label="兑换码" style="box-sizing:border-box;width:100%;padding:12px">')),
};
