/*
 * Builds the records of visits and taps on Home and sends them with the exam category in which
 * they happened. `visits` holds fixed records and functions for those that need an id or a
 * category; `useHomeReport` takes one, adds what Home's context knows and passes it to
 * `reportVisit`.
 */
import type {ExamCategory} from '../../models/app/types';
import {reportVisit, type Visit} from '../../services/reportVisit';
import {everything} from './category';
import {useHomePlace} from './place';

/**
 * `more` is spread last, so it can replace the usual path: `diamond` sends `home` where `goods`
 * sends `home/`.
 */
const jump = (title: string, area_id: string, more?: Partial<Visit>): Visit => ({event_type: 'jump', url_path: 'home/', title, area_id, ...more});
/**
 * A category without `seoName` gives plain `home/`.
 */
const pathOf = ({seoName = ''}: ExamCategory) => `home/${seoName}`;

/** What the school's statistics hear from Home. The spellings are theirs. */
export const visits = {
  back: {event_type: 'tab', url_path: 'home/', title: '首页'},
  // Without a short name this falls back to the title of Home, whereas `category` falls back to
  // the full name.
  launch: (category: ExamCategory): Visit => ({event_type: 'tab', url_path: pathOf(category), title: category.simpleName || '首页', pl_id: category.id}),
  category: (category: ExamCategory): Visit => ({event_type: 'click', url_path: pathOf(category), title: category.simpleName || category.name, pl_id: category.id}),

  goods: jump('精选好课', '4'),
  practice: jump('每日一练', '4'),
  news: jump('考试资讯', '4'),
  contest: jump('模考大赛', '4'),
  diamond: (id: number) => jump('金刚位', '4', {url_path: 'home', params: id}),

  advert: (id: number) => jump('banner', '3', {url_path: 'home/banner', params: id}),
  // `place` is the tile's position and goes out beside its id, so the same tile can be told apart
  // in different spots.
  tile: (id: number, place: number) => jump('运营位', '5', {url_path: 'home', area_item: place, params: id}),

  scan: jump('首页-扫一扫', '2', {url_path: 'home/qrcodescanning', area_item: '1'}),
  redeem: jump('首页-课程兑换', '2', {url_path: 'home/courseredemption', area_item: '2'}),
  questions: jump('首页-常见问题', '2', {url_path: 'home/faq', area_item: '3'}),
} satisfies Record<string, Visit | ((...about: never[]) => Visit)>;

/**
 * The order is part of what is sent: `tellCard` reports index plus one, so '视频课' goes out as '2'.
 * Moving an entry changes the numbers of the others.
 */
const sections = ['免费公开课', '视频课', '智能题库', '精品课程', '名师推荐', '热点资讯'] as const;

/** Tells of a tap on Home. It goes out before the tap does anything. */
export function useHomeReport() {
  const {examtype, categories} = useHomePlace();
  // The visit comes last, so a `pl_id` of its own wins over the current category, as in `launch`
  // and `category`. `examtype` may still be null here.
  const tell = (visit: Visit) => reportVisit({pl_id: examtype, ...visit});
  // Until the category is known, or if the list doesn't hold it, `everything` lends its short name
  // to the card's title.
  const category = categories.find(({id}) => id === examtype) ?? everything;
  return {
    tell,
    /** A card of one of the sections. */
    tellCard: (section: (typeof sections)[number], {id, name}: {id: number; name: string}) =>
      tell(jump(`${category.simpleName}-${section}-${name}`, '6', {area_item: String(sections.indexOf(section) + 1), params: id})),
  };
}
