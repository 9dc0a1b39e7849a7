import type {ExamCategory} from '../../../models/app/types';
import {tikuApi} from '../../../services/tikuApi';
import {userApi} from '../../../services/userApi';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';
import {categoryStore} from '../../../utils/storage/stores';
import {tikuSubjectStore} from '../../../utils/storage/tikuStores';

const JUNIOR = 2;

/** The exams that a subject belongs to; without a subject, those of the category that this phone was last used for. */
async function getExamList(subjectID: number, categories: readonly ExamCategory[], onLost?: (failure: unknown) => void): Promise<{id: number}[]> {
  if (subjectID > 0) {
    const {info} = await tikuApi.getSubjectInfo({subjectID});
    const exam = await tikuApi.getSubjectInfo({subjectID: info.parentID}).catch((failure) => {
      onLost?.(failure);
      throw failure;
    });
    return [exam.info];
  }
  const examType = Number(await Storage.getStorageValue('EXAMID')) || JUNIOR;
  const category = categories[0]?.children?.find(({id}) => id === examType);
  if (category) categoryStore.set(category).catch(harmless);
  return userApi.getDistributeSubject({examType});
}

interface TikuType {
  examID: number;
  /** The subject that was asked for, else the one chosen last, else the first. */
  subjectID: number;
  /** Its name, when the exam has it. */
  name?: string;
}

/** The subject under whose name the last practice goes on. `onLost` hears when its exam cannot be found. */
export async function getTikuType(
  subjectID: number,
  categories: readonly ExamCategory[],
  onLost?: (failure: unknown) => void,
): Promise<TikuType | undefined> {
  const [exam] = await getExamList(subjectID, categories, onLost);
  if (!exam) return undefined;
  const {subjects = []} = await tikuApi.getSubjects({subjectID: exam.id});
  const wanted = subjectID || (await tikuSubjectStore.get(exam.id)) || subjects[0]?.id || 0;
  return {examID: exam.id, subjectID: wanted, name: subjects.find(({id}) => id === wanted)?.name};
}
