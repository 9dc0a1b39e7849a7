import {useEffect, useEffectEvent, useState} from 'react';

import {useFresh} from '../../../hooks/useFresh';
import {useLastPress} from '../../../hooks/useLastPress';
import {useRequest} from '../../../hooks/useRequest';
import {useReturn} from '../../../hooks/useReturn';
import {tikuApi} from '../../../services/tikuApi';
import {askAccess} from '../../../shared/study/access';
import {Toast} from '../../../utils/Toast';
import {afterAnswers} from '../afterAnswers';
import {experienceNumber, freeTrialNumber} from '../freeTrial';
import type {ChapterParams} from '../params';
import {ChapterCards} from './ChapterCards';

/** The chapters of a subject or of a curated set, with what the student did there last. */
export function useChapters({subjectID, niceChapterConfigId, isFreeTrial: isOpenedFree = false}: ChapterParams) {
  const access = useRequest(() => askAccess(subjectID), [subjectID], {enabled: isOpenedFree, quiet: true});
  // The student may buy the subject on the way that begins on this page, or in another app.
  useFresh(access.reload);
  const isFreeTrial = isOpenedFree && !access.data;
  const chapters = useRequest(
    () =>
      afterAnswers(() => (niceChapterConfigId ? tikuApi.getNiceChapters({subjectID, niceChapterConfigId}) : tikuApi.chapterList({subjectID}))),
    [subjectID, niceChapterConfigId],
    {quiet: true},
  );
  const statistic = useRequest(() => tikuApi.getSubjectStatistic({subjectID}), [subjectID], {quiet: true});
  const free = useRequest(() => freeTrialNumber(subjectID), [subjectID], {enabled: isFreeTrial});
  const tried = useRequest(() => experienceNumber(subjectID), [subjectID], {enabled: isFreeTrial, quietLater: true});

  const newCards = (isReady?: Promise<void>) =>
    new ChapterCards(async (chapterID) => {
      await isReady;
      return niceChapterConfigId ? tikuApi.niceSectionsList({chapterID, niceChapterConfigId}) : tikuApi.sectionList({chapterID});
    });
  const [cards, setCards] = useState(newCards);

  // On a slow line the answers given last reach the school only after the first load.
  const reloadSoon = useLastPress(chapters.reload, 1000);
  const onOpen = useEffectEvent(reloadSoon);
  useEffect(() => onOpen(), []);
  useReturn(() => {
    setCards(newCards());
    void chapters.reload();
    reloadSoon();
    void statistic.reload();
    void tried.reload();
  });

  const reloadCleaned = useLastPress(chapters.reload, 500);
  /** Sections that are asked for meanwhile wait, so that none shows what is being cleared. */
  const clean = () => {
    const {checkedSections} = cards.state;
    const cleaning = tikuApi.batchCleanSectionRecord({sectionIDList: checkedSections, type: 1}).then(() => undefined, Toast.showError);
    setCards(newCards(cleaning));
    void cleaning.then(reloadCleaned);
  };

  return {
    chapters,
    cards,
    isFreeTrial,
    lastPractice: statistic.data?.practiceRecord,
    trial: {experienceNumber: tried.data ?? 0, freeTrialNumber: free.data},
    clean,
  };
}
