import {useRequest} from '../../../hooks/useRequest';
import {goMainTabWithName} from '../../../navigation/tabs';
import {dailyPracticeExamIds} from '../../../shared/study/dailyPracticeExamIds';
import {harmless} from '../../../utils/harmless';
import {categoryStore} from '../../../utils/storage/stores';
import {Toast} from '../../../utils/Toast';
import type {HomeDailyParams} from '../params';

async function ofChosenCategory(): Promise<Required<HomeDailyParams>> {
  const {id = 0, simpleName = ''} = (await categoryStore.get().catch(harmless)) || {};
  if (!id) return Promise.reject({msg: '请选择品类'});
  const examId = dailyPracticeExamIds[id];
  return examId ? {examId, simpleName} : Promise.reject({msg: '当前品类暂无每日一练'});
}

/** Whose daily practice shows: what the opener names, else that of the category chosen last. Without one the student is sent home. */
export function useDailyExam({examId, simpleName = ''}: HomeDailyParams): Partial<HomeDailyParams> {
  const chosen = useRequest(ofChosenCategory, [], {
    enabled: !examId,
    onError(failure) {
      Toast.showError(failure);
      goMainTabWithName('Home');
    },
  });
  return examId ? {examId, simpleName} : (chosen.data ?? {});
}
