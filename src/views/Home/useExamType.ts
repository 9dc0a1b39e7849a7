import {useEffect, useEffectEvent, useState} from 'react';

import {useApp, useAppDispatch} from '../../components/useApp';
import type {ExamCategory} from '../../models/app/types';
import {categoryStore} from '../../utils/storage/stores';
import {everything, useChooseCategory, useTellExamType} from './category';

/** The school's categories may still be on their way. */
const PATIENCE = 500;
const nothing = () => undefined;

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
    if (!hasCategories) dispatch({type: 'app/getCategory'}).catch(nothing);
  };
  const readExamType = async () => {
    const kept = await categoryStore.get().catch(() => '' as const);
    const id = Number(kept && kept.id) || everything.id;
    if (id === examtype) return;
    setCovered(examtype === null);
    setExamtype(id);
    tellExamType(id);
    if (!kept && !hasCategories) await categoryStore.set(everything).catch(nothing);
  };

  const start = useEffectEvent(readExamType);
  const ask = useEffectEvent(needCategories);
  useEffect(() => {
    void start();
    const timer = setTimeout(() => ask(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return {
    examtype,
    isCovered,
    needCategories,
    readExamType,
    choose(category: ExamCategory) {
      setCovered(true);
      setExamtype(category.id);
      chooseCategory(category).catch(nothing);
    },
  };
}
