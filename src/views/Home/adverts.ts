import {goWebview, openNativeModule} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {openMiniProgram} from '../../navigation/miniProgram';
import {openPage} from '../../navigation/openModule';
import {fromOutside} from '../../navigation/outside';
import {goLogin} from '../../navigation/signInGate';
import type {AdvertItem, AdvertResponse, AdvertTarget} from '../../services/advertApi';
import {isIOS} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {loginStore} from '../../utils/storage/stores';
import {visits, useHomeReport} from './reports';

/** The school's numbers of the places for adverts: Android's, then the iPhone's. */
const AdPosition = {
  banner: [1, 5],
  teacherRecommendation: [2, 6],
  experienceClass: [3, 7],
  freePublicClass: [4, 8],
  exclusive: [42, 43],
} as const;
type Place = keyof typeof AdPosition;

const {exclusive, ...lists} = AdPosition;
const own = () => (isIOS() ? 1 : 0);
export const positionIDs = () => Object.values(lists).map((ids) => ids[own()]).join(',');
export const exclusiveIDs = () => String(exclusive[own()]);

/** The adverts of each place. Free classes of several blocks add up; of any other place the last block counts. */
export function distribute({ads = []}: Partial<AdvertResponse>): Record<Place, AdvertItem[]> {
  const blocks = (place: Place) =>
    ads.filter(({position_id}) => (AdPosition[place] as readonly number[]).includes(position_id)).map(({advert_list}) => advert_list ?? []);
  const last = (place: Place) => blocks(place).at(-1) ?? [];
  return {
    banner: last('banner'),
    teacherRecommendation: last('teacherRecommendation'),
    experienceClass: last('experienceClass'),
    freePublicClass: blocks('freePublicClass').flat(),
    exclusive: last('exclusive'),
  };
}

const WEB_PAGE = 1;
const MINI_PROGRAM = 2;
const APP_PAGE = 3;

/** Opens what an advert leads to: a page of the site, a mini program, a screen of the app or a page of the host. */
export async function openAdvert({jump_type, link_url: url, wx_mini_id, app_resource_params: page}: AdvertTarget): Promise<void> {
  if (!page) return;
  if (jump_type === WEB_PAGE) return goWebview({url});
  if (jump_type === MINI_PROGRAM) return void (await openMiniProgram(wx_mini_id ?? '', url));
  if (jump_type !== APP_PAGE) return;

  const {need_login: needLogin, action, native_params: call} = page;
  const isHosts = Boolean(page.is_native_page);
  const params = page.params && fromOutside(page.params);
  const here = fromHere();
  const token = await loginStore.get().catch(harmless);
  // Adverts of earlier editions name a screen that is gone, and no host page.
  if (!call || token === undefined) return here.goWebview({url, needLogin});
  const screen = action && params ? {routeName: action, params} : undefined;
  if (!isHosts && !screen) return here.goWebview({url, needLogin});
  const request = {nativeModuleName: call.native_module_name, moduleFun: call.module_fun, routeParams: call.route_params, needLogin};
  if (needLogin && !token) return goLogin(isHosts ? request : {routeName: action, pageParams: params});
  if (isHosts) return openNativeModule(request);
  if (screen && here.isHere()) openPage(screen.routeName, screen.params);
}

/** A tap on an advert, or on anything that opens like one. */
export function useAdvertPress() {
  const {tell} = useHomeReport();
  return (item: AdvertTarget) => {
    tell(visits.advert(item.id));
    void openAdvert(item);
  };
}
