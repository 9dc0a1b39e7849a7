import {useEffect, useState} from 'react';

import {useApp} from '../../../hooks/useApp';
import {useFresh} from '../../../hooks/useFresh';
import {getContinueStudyUrl, goWebview} from '../../../navigation';
import {goMainTabWithName} from '../../../navigation/tabs';
import {useAppEvent} from '../../../utils/events';
import {appConfig} from '../../../utils/request/appConfig';
import type {TikuParams} from '../params';
import {useWayBack} from '../useWayBack';
import {TikuHome} from './TikuHome';

/** The page's state, kept fresh while the page is open. */
export function useTikuHome(params: TikuParams): TikuHome {
  const uid = useApp((app) => app.user.uid);
  const [home] = useState(() => new TikuHome(params));
  useEffect(() => home.open(uid), [home, uid]);
  useFresh(home.refresh);
  useAppEvent('changeCategory', home.refresh);

  // A notice or a practice may lead back to the open page, with another subject.
  const asked = Number(params.subjectID) || 0;
  useEffect(() => {
    if (asked && asked !== home.state.subjectID) void home.show(asked);
  }, [home, asked, params]);
  return home;
}

/** Opens the practice that the params name, above the page. */
export function useContinuedPractice({examInfo}: TikuParams): void {
  useEffect(() => {
    const path = examInfo && getContinueStudyUrl(examInfo, true);
    if (path) void goWebview({url: appConfig.BASE_URL + path, needLogin: true, video: true});
  }, [examInfo]);
}

/** Who came by "继续" goes back to the study tab. */
export function useWayToStudy({fromContinueLearning}: TikuParams): void {
  useWayBack({isReopened: fromContinueLearning, lead: () => goMainTabWithName('Study')});
}
