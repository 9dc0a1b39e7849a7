import type {PaperListItem} from '../../../services/tikuRecords';
import {afterAnswers} from '../afterAnswers';

type Half = 0 | 1;

/** Asks for the done papers and for the others at the same time, and joins them. One half alone would look like all there is. */
export async function doneFirst<Paper extends PaperListItem>(load: (hasDone: Half) => Promise<Paper[] | undefined>): Promise<Paper[]> {
  const half = async (hasDone: Half) => ((await load(hasDone)) ?? []).map((paper) => ({...paper, hasDone}));
  return (await afterAnswers(() => Promise.all([half(1), half(0)]))).flat();
}
