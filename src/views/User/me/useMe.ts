import {useEffect, useEffectEvent, useState} from 'react';

import {useApp} from '../../../hooks/useApp';
import {useUnlessRefused} from '../../../hooks/useFailure';
import {useBackInApp} from '../../../hooks/useFresh';
import {useHostEvent} from '../../../hooks/useHostEvent';
import {useInFront} from '../../../hooks/useInFront';
import {useRequest} from '../../../hooks/useRequest';
import {useStatusBar} from '../../../hooks/useStatusBar';
import {AppSet} from '../../../host/AppSet';
import {goWebview} from '../../../navigation';
import {bonusPointApi} from '../../../services/bonusPointApi';
import {shareQuestionApi} from '../../../services/shareQuestionApi';
import {userApi} from '../../../services/userApi';
import {useAppEvent} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {checkUpdate} from './checkUpdate';

/** Opens a page of the school's site; who is signed out signs in first. */
export const jumpToWebView = (path: string): Promise<void> =>
  goWebview({needLogin: true, video: true, url: `${appConfig.BASE_URL}${path}`});

/** A code for a recorded lesson opens in the scanner's own way. */
const COURSE_CODE = 'page/redirect/toCourseMedia/bookId/';

const finishedDownloads = async () => parseInt(String(await AppSet.getDownloadFinishTotalCount?.()), 10) || 0;

/**
 * What both editions of "我的" do: they read anew whenever the student comes back, and offer newcomers a gift. While
 * another tab shows they ask for nothing.
 * `onSight` runs each time the tab comes into sight.
 */
export function useMe(onSight?: () => unknown) {
  const isSignedIn = useApp((app) => app.login);
  const known = useApp((app) => app.user);
  const isSeen = useInFront();
  const [refreshing, setRefreshing] = useState(false);
  useStatusBar();

  const ofAll = {enabled: isSeen, quiet: true};
  const ofStudent = {enabled: isSeen && isSignedIn, quiet: true};
  const info = useRequest(() => userApi.getUserInfo(), [], ofStudent);
  const points = useRequest(() => bonusPointApi.myBonusPoint(), [], ofStudent);
  const activities = useRequest(() => shareQuestionApi.list(), [], ofAll);
  const offers = useRequest(() => userApi.getNewComers(), [], ofAll);
  // The school refuses who is none.
  const isNew = useRequest(() => userApi.checkNewComers().then(() => true), [], ofStudent);
  const knownActivities = useUnlessRefused(activities);
  const isKnownAsNew = useUnlessRefused(isNew) === true;
  const balance = useRequest(() => userApi.getBalance(), [], ofStudent);
  const downloads = useRequest(finishedDownloads, [], ofAll);
  const coupons = useRequest(() => userApi.getAvailabelCoupon({page: 1, pageSize: 100}), [], ofStudent);

  const look = () => {
    void checkUpdate().catch(harmless);
    onSight?.();
  };
  const readAnew = async () => {
    const isFresh = info.reload();
    for (const {reload} of [points, activities, offers, isNew, balance, downloads, coupons]) void reload();
    await isFresh;
  };
  const lookAgain = useEffectEvent(look);
  useEffect(() => {
    if (isSeen) lookAgain();
  }, [isSeen]);
  useHostEvent('PLMBonusPointMall', 'bonusPointMallBack', points.reload);
  useHostEvent('AppSet', 'downLoadBack', downloads.reload);
  // He buys coins, pays orders and takes gifts on pages of the phone or of the school's site, which lie over this tab.
  useBackInApp(readAnew);
  useAppEvent('onCameraAnalyzeSuccess', (text) => {
    if (text && !text.includes(COURSE_CODE)) void goWebview({url: text});
  });

  return {
    isSignedIn,
    // What has not come yet is unknown, not 0.
    info: info.data ?? (known.uid ? known : undefined),
    points: isSignedIn ? points.data : 0,
    balance: balance.data,
    activities: knownActivities ?? [],
    downloads: downloads.data ?? 0,
    hasGift: (!isSignedIn || isKnownAsNew) && Boolean(offers.data?.list?.length),
    refreshing,
    async pull() {
      setRefreshing(true);
      look();
      await readAnew();
      setRefreshing(false);
    },
  };
}
