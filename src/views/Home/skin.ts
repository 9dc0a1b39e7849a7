import {Dress} from '../../shared/festival/Dress';
import {
  GetActivityCornerMarkerConfig,
  GetHomeSwiperBgConfig,
  GetHomeTopAdvertConfig,
  GetHomeTopConfig,
  GetNavBgColor,
} from '../../shared/festival/HomeConfigUtils';
import {localPicture} from '../../utils/device/pictureFiles';

/** How a festival dresses Home. What it leaves out is empty. */
const plain = {
  /** The entries of the menu, by their titles. */
  menu: {} as Record<string, {picture: string; fontColor?: string}>,
  /** A strip over the menu, and the page that it opens. */
  advertBg: '',
  advertBgUrl: '',
  swiperBg: '',
  /** Lies over the corner of the cards of courses: a path. */
  cornerMarkerBg: '',
  /** The colour of the header. */
  navBgColor: '',
};
export type ThemeConfig = typeof plain;

async function readTheme(): Promise<ThemeConfig> {
  const top = await GetHomeTopConfig();
  const advert = await GetHomeTopAdvertConfig();
  const banner = await GetHomeSwiperBgConfig();
  const corner = await GetActivityCornerMarkerConfig();
  const entries = (top?.festivalConfigArray ?? []).flatMap(({name, localUrl}) =>
    name && localUrl ? [[name, {picture: localPicture(localUrl), fontColor: top?.fontColor}] as const] : [],
  );
  const first = (section: typeof top) => section?.festivalConfigArray?.[0]?.localUrl ?? '';
  return {
    menu: Object.fromEntries(entries),
    advertBg: first(advert) && localPicture(first(advert)),
    advertBgUrl: advert?.url ?? '',
    swiperBg: first(banner) && localPicture(first(banner)),
    cornerMarkerBg: first(corner),
    navBgColor: (await GetNavBgColor()) ?? '',
  };
}

export const homeDress = new Dress(readTheme, plain);
