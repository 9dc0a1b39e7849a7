import {xhr, xhr2} from '../utils/request/clients';
import {get, getList, post, type Ids} from '../utils/request/service';

/** A product that Home recommends. */
export interface RecommendedGoods {
  id: number;
  goodsId: number;
  productId: number;
  /** 3: a study package; as number or text. */
  productType: number;
  name: string;
  feature: string;
  teacherList: {id: number; teacherPicture: string; nickname: string}[];
  /** What it costs, and what it cost before. */
  minSalePrice: string;
  minPrice: string;
}

/** A teacher whom the school presents. */
export interface FamousTeacher {
  ID: number;
  teacherName: string;
  about: string;
  faceURL: string;
}

/** A picture that Home shows over itself, and the page that it opens. */
export interface WindowPopPicture {
  picture: string;
  url: string;
}
export interface WindowPopInfo {
  pop?: WindowPopPicture;
  examReminder?: WindowPopPicture;
}

/** An order, as far as Home reminds of it. */
export interface OrderToPay {
  /** One of `OrderStatus`. */
  status: number;
  /** Until when it can be paid. */
  deadTime: string;
}

/** A form that the student is asked to fill in. */
export interface FormTask {
  id: number;
  form_id: number;
  /** Only 1 is shown. */
  task_type: number;
  /** Days until it shows again; 0: every time. */
  push_num: number;
  /** 1: the student may close it. */
  is_close: number;
  form: {
    /** 3: the form for make-up lessons. */
    form_type: number;
    form_link: {
      /** 1 a web page, 2 a WeChat mini program. */
      link_type: number;
      link_url: string;
      link_desc: string;
      cover_url: string;
      app_original_id: string;
    };
  };
}

/** Whether the student is asked to review the app. */
export interface AppMarketEvaluation {
  isPop?: boolean;
  popId: number;
}
const evaluate = post<AppMarketEvaluation, {latestTime?: number}>(xhr2, '/api/v1/app/appMarket/evaluate', ['latestTime']);

export const homeApi = {
  recommendList: get<{classes: RecommendedGoods[]; sources: RecommendedGoods[]}, {categoryID: number; size: number}>(
    xhr,
    '/orders/lesson/recommendList',
    ['categoryID', 'size'],
  ),
  getMakeupScheduleList: get<{list: FormTask[]}>(xhr2, '/form/api/v1/web/form/task/list'),
  /** `is_write`: 1 the student opened the form, 2 he closed it. */
  postSetUserFormStatus: post<unknown, {form_id: number; task_id: number; is_write: 1 | 2}>(
    xhr2,
    '/form/api/v1/web/form/task/setUserFormStatus',
    ['form_id', 'task_id', 'is_write'],
  ),
  /** `latestTime`: when the student last decided, in seconds. */
  postAppMarketEvaluate: evaluate,
  postAppMarketEvaluateID: () => evaluate({}),
  getRecordWindowPopData: get<unknown, Ids<'popId'>>(xhr, '/pop/recordWindowPopData', ['popId']),
};

export const windowPopApi = {
  getWindowPopInfo: get<WindowPopInfo | undefined, {categoryId: number; isExamReminder: number}>(xhr, '/pop/getWindowPopInfo', [
    'categoryId',
    'isExamReminder',
  ]),
};
export const userOrderApi = {
  getUserOrders: get<{list?: OrderToPay[]}, {orderStatus: number; page: number; pageSize: number}>(xhr, '/users/orders', [
    'orderStatus',
    'page',
    'pageSize',
  ]),
};
export const famousRecommendApi = {famousRecommend: get<unknown, Ids<'examID'>>(xhr, '/distribute/famousRecommend', ['examID'])};
export const teacherApi = {recommendedList: getList<FamousTeacher>(xhr, '/edu/teacher/recommendedList')};
