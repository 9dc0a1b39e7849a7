import {xhr, xhr2} from '../utils/request/clients';
import {get, getList, type Ids} from '../utils/request/service';
import type {CountedLives} from './publicLiveApi';

/** A column of the school's news. */
export interface NewsColumn {
  id: number;
  title: string;
}
export interface NewsItem {
  id: number;
  title: string;
  column_title: string;
  /** The column's part of the article's address. */
  column_url: string;
  created_at: string;
  /** A path of the site; "" without a picture. */
  cover: string;
  isTop?: number | boolean;
}
/** The articles of a column. */
export interface NewsGroup {
  cat_id: number;
  data?: NewsItem[];
}

/** `column_id` and `type` are the exam category. */
export const infoApi = {
  wapColumnsList: getList<NewsColumn, {column_id: number}>(xhr2, '/info/api/wapColumnsList', ['column_id']),
  wapIndexNewList: get<NewsGroup[] | undefined, {type: number}>(xhr2, '/info/api/wapIndexNewList', ['type']),
};

type RecommendInfo = Ids<'examType' | 'infoSize' | 'guidSize' | 'freeSize' | 'accountingSize' | 'financeTaxSize' | 'isIndex'>;

export const examInfoApi = {
  recommendInfo: get<unknown, RecommendInfo>(xhr, '/edu/exam/recommendInfo', [
    'examType',
    'infoSize',
    'guidSize',
    'freeSize',
    'accountingSize',
    'financeTaxSize',
    'isIndex',
  ]),
  hotNews: get<unknown, Ids<'examType'>>(xhr, '/edu/exam/hotNews', ['examType']),
  /** The lives that the student has reserved. */
  mySubscribe: get<CountedLives, {page: number; size: number}>(xhr, '/live/public/mySubscribe', ['page', 'size']),
};
