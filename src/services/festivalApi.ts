import {xhr} from '../utils/request/clients';
import {get} from '../utils/request/service';

export interface FestivalSkinEntry {
  /** The menu title or tab label that the entry dresses. */
  name?: string;
  picture?: string;
  /** The selected tab's picture. */
  pictureSelect?: string;
  /** Paths of the downloaded pictures, in the copy that the app keeps. */
  localUrl?: string;
  localUrlSelect?: string;
}

export interface FestivalSkinSection {
  name?: string;
  festivalConfigArray?: FestivalSkinEntry[];
  fontColor?: string;
  fontColorSelect?: string;
  nightFontColor?: string;
  nightFontColorSelect?: string;
  /** The colour of Home's header. */
  color?: string;
  /** What a tap on the advert strip opens. */
  url?: string;
}

export type FestivalSection =
  | 'homeTop'
  | 'homeTopBg'
  | 'homeSwiperBg'
  | 'homeTopAdvert'
  | 'bottomNavigation'
  | 'activityCornerMarker';
export type FestivalSkinConfig = Partial<Record<FestivalSection, FestivalSkinSection>>;

export const festivalApi = {
  homeConfig: get<FestivalSkinConfig | undefined, {def?: string; type: 'pad' | 'mobile'}>(xhr, '/app/festival/homeConfig', ['def', 'type']),
};
