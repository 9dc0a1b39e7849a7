import {fromHere} from '../../../navigation/fromHere';
import {harmless} from '../../../utils/harmless';
import {categoryStore} from '../../../utils/storage/stores';

/** Filters of the shop. */
export const COURSES = 0;
export const PAPERS = 1;

/** Opens the shop on the exam category that the student chose last. */
export async function buy(type: number): Promise<void> {
  const here = fromHere();
  const category = await categoryStore.get().catch(harmless);
  here.navigate('GoodList', {...(category && {examId: category.id}), type});
}
