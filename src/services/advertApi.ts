import {xhr} from '../utils/request/clients';
import {get} from '../utils/request/service';
import type {PublicLiveItem} from './liveRecords';
import type {Flag} from './questionRecords';

/** What a tap on an advert opens. */
export interface AdvertTarget {
  id: number;
  /** 1 a web page, 2 a WeChat mini program, 3 a page of the app. */
  jump_type: number;
  /** The web address, or the mini program's page. */
  link_url: string;
  wx_mini_id?: string;
  app_resource_params: {
    need_login?: Flag;
    /** The page belongs to the host app. */
    is_native_page?: Flag;
    /** A route, opened with `params`. */
    action?: string;
    params?: object;
    native_params?: {native_module_name: string; module_fun: string; route_params?: unknown};
  };
}
export interface AdvertTile extends AdvertTarget {
  /** 1 left, 2 upper right, 3 lower right. */
  poss_type: number;
  image_url: string;
  pad_url: string;
}
export interface AdvertItem extends AdvertTarget {
  name: string;
  comment?: string;
  ad_image: string;
  ad_pad_image?: string;
  /** The live behind an advert for a free class. */
  relate_info?: PublicLiveItem;
  multi?: AdvertTile[];
}
/** An entry of Home's second menu row. */
export interface HomeDiamondItem extends AdvertTarget {
  title: string;
  icon_url: string;
}
export interface AdvertResponse {
  ads: {position_id: number; advert_list: AdvertItem[]}[];
}

const getAdvert = get<AdvertResponse, {position_ids: string; exam_id: number}>(xhr, '/ads/advert', ['position_ids', 'exam_id']);

/** Adverts by their position ("1,2") and exam category. */
export const advertApi = {
  getAdvert,
  getExclusiveAdData: getAdvert,
  postHomeDiamondData: get<{list: HomeDiamondItem[]}, {cat_id: number}>(xhr, '/app/icon/getList', ['cat_id']),
};
