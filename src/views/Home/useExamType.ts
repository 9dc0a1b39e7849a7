import {useEffect, useEffectEvent, useState} from 'react';

import {useApp, useAppDispatch} from '../../hooks/useApp';
import type {ExamCategory} from '../../models/app/types';
import {harmless} from '../../utils/harmless';
import {categoryStore} from '../../utils/storage/stores';
import {everything, idOf, useChooseCategory, useTellExamType} from './category';

/** The school's categories may still be on their way. */
const PATIENCE = 500;
const readKept = () => categoryStore.get().catch(() => '' as const);

/** The exam category that Home shows: chosen here, or on another screen, which only keeps it. */
export function useExamType() {
  const [examtype, setExamtype] = useState<number | null>(null);
  /** The page waits for its content under a cover, but not when the student comes back to it. */
  const [isCovered, setCovered] = useState(true);
  const hasCategories = useApp((app) => app.category.length > 0);
  const dispatch = useAppDispatch();
  const tellExamType = useTellExamType();
  const chooseCategory = useChooseCategory();

  /** The first start of a phone without a network finds none. */
  const needCategories = () => {
    if (!hasCategories) dispatch({type: 'app/getCategory'}).catch(harmless);
  };
  const adopt = async (kept: ExamCategory | '') => {
    const id = idOf(kept);
    if (id === examtype) return;
    setCovered(examtype === null);
    setExamtype(id);
    tellExamType(id);
    if (!kept && !hasCategories) await categoryStore.set(everything).catch(harmless);
  };

  const start = useEffectEvent(adopt);
  const ask = useEffectEvent(needCategories);
  useEffect(() => {
    void readKept().then((kept) => start(kept));
    const timer = setTimeout(() => ask(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return {
    examtype,
    isCovered,
    needCategories,
    readExamType: async () => adopt(await readKept()),
    choose(category: ExamCategory) {
      setCovered(true);
      setExamtype(category.id);
      chooseCategory(category).catch(harmless);
    },
  };
}
