import {useStore} from 'react-redux';

import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useRequest} from '../../hooks/useRequest';
import type {AppModelState} from '../../models/app/state';
import type {ExamCategory} from '../../models/app/types';
import {userApi} from '../../services/userApi';
import {emit} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {soundAnswer} from '../../utils/request/soundAnswer';
import {Storage} from '../../utils/storage/Storage';
import {categoryStore} from '../../utils/storage/stores';

const KEY = 'CATEGORY_LIST';

/** The tab that stands for all exams. */
export const everything: ExamCategory = {simpleName: '首页', id: 0, name: '首页'};

/** Of the category that was kept; without one, all exams. */
export const idOf = (kept: ExamCategory | ''): number => Number(kept && kept.id) || everything.id;

/** The first root's children are what a student chooses from. */
const categoriesOf = (tree?: readonly ExamCategory[]): ExamCategory[] => tree?.[0]?.children ?? [];

/** Those of the last run. An earlier edition of the app wrote the text as JSON once more, and kept the ids as texts. */
async function keptCategories(): Promise<ExamCategory[]> {
  const kept = await Storage.get<ExamCategory[] | string>(KEY);
  return categoriesOf(soundAnswer(typeof kept === 'string' ? (JSON.parse(kept) as ExamCategory[]) : kept));
}

/** The exam categories as they were kept, else as the school has them now. */
export async function readCategories(): Promise<ExamCategory[]> {
  const kept = await keptCategories().catch(harmless);
  if (kept?.length) return kept;
  const tree = await userApi.getOemExamTypeList();
  await Storage.setStorageValue(KEY, JSON.stringify(tree)).catch(harmless);
  return categoriesOf(tree);
}

const none: ExamCategory[] = [];

/** The exam categories to choose from: until the school has answered, those of the last run. */
export function useCategories(): ExamCategory[] {
  const current = useApp((app) => app.category[0]?.children) ?? none;
  const {data: kept = none} = useRequest(keptCategories, [], {quiet: true});
  return kept.length > current.length ? kept : current;
}
/** Writes the category into the student's record, from which the other tabs read it. */
export function useTellExamType() {
  const dispatch = useAppDispatch();
  const store = useStore<{app: AppModelState}>();
  // The record may have come meanwhile: the one of the last drawing won't do.
  return (id: number) => void dispatch({type: 'app/updateExamType', payload: {...store.getState().app.user, current_exam_type: id}});
}

/** Makes a category the student's. It is kept before anybody hears of it, for whoever hears of it reads it there. */
export function useChooseCategory() {
  const tellExamType = useTellExamType();
  return async (category: ExamCategory) => {
    const {id} = category;
    if (id !== everything.id) {
      userApi.setUserExamType({id}).catch(harmless);
      Storage.setStorageValue('EXAMID', String(id)).catch(harmless);
    }
    await categoryStore.set(category).catch(harmless);
    tellExamType(id);
    emit('changeCategory');
  };
}
