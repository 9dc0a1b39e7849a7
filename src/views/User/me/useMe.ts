import {useEffect, useEffectEvent, useState} from 'react';

import {useApp} from '../../../hooks/useApp';
import {useRequest} from '../../../hooks/useRequest';
import {useReturn} from '../../../hooks/useReturn';
import {useStatusBar} from '../../../hooks/useStatusBar';
import {userApi} from '../../../services/userApi';
import {useAppEvent} from '../../../utils/events';
import {goWebview} from '../../../navigation';
import {appConfig} from '../../../utils/request/appConfig';
import {checkUpdate} from './checkUpdate';

/** Opens a page of the school's site; who is signed out signs in first. */
export const jumpToWebView = (path: string): Promise<void> =>
  goWebview({needLogin: true, video: true, url: `${appConfig.BASE_URL}${path}`});

/** A code for a recorded lesson opens in the scanner's own way. */
const COURSE_CODE = 'page/redirect/toCourseMedia/bookId/';

interface Options {
  /** Loads again what the edition shows beside. */
  reload: () => unknown;
  /** Runs each time the tab comes into sight. */
  onSight?: () => unknown;
}

/** What both editions of "我的" do: they are fresh whenever the student comes back, and offer newcomers a gift. */
export function useMe({reload, onSight}: Options) {
  const isSignedIn = useApp((app) => app.login);
  const [refreshing, setRefreshing] = useState(false);
  useStatusBar();

  const info = useRequest(() => userApi.getUserInfo(), [], {enabled: isSignedIn, quiet: true});
  const offers = useRequest(() => userApi.getNewComers(), [], {quiet: true});
  const isNew = useRequest(
    () =>
      userApi.checkNewComers().then(
        () => true,
        () => false,
      ),
    [],
    {enabled: isSignedIn},
  );

  const look = () => {
    void checkUpdate().catch(() => undefined);
    onSight?.();
  };
  const refresh = async () => {
    look();
    void reload();
    void offers.reload();
    void isNew.reload();
    await info.reload();
  };
  const first = useEffectEvent(look);
  useEffect(() => first(), []);
  useReturn(refresh);
  useAppEvent('onCameraAnalyzeSuccess', (text) => {
    if (text && !text.includes(COURSE_CODE)) void goWebview({url: text});
  });

  return {
    isSignedIn,
    info: info.data,
    hasGift: (!isSignedIn || isNew.data === true) && Boolean(offers.data?.list?.length),
    refreshing,
    async pull() {
      setRefreshing(true);
      await refresh();
      setRefreshing(false);
    },
  };
}
