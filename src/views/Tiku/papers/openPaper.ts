import {navigate} from '../../../navigation';
import type {PaperListItem} from '../../../services/tikuRecords';
import type {RecordParams} from '../params';

type Paper = Pick<PaperListItem, 'id' | 'answerType' | 'name'>;

/** Opens a paper or a homework in the way that its answer mode allows; a mode that nobody knows opens nothing. */
export function openPaper({id, answerType = 0, name}: Paper, source: Omit<RecordParams, 'id'>): void {
  const params = {id, ...source};
  if (answerType <= 0 || answerType === 2) navigate('Record', params);
  else if (answerType === 1) navigate('SelectMode', {...params, name});
  else if (answerType === 3) navigate('DoQuestion', {...params, startPracticingMode: true, titleOfPracticeMode: name});
}
