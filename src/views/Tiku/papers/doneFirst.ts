import type {PaperListItem} from '../../../services/tikuRecords';

type Half = 0 | 1;

/** Asks for the done papers and for the others at the same time, and joins them. A half that fails has no papers, unless both do. */
export async function doneFirst<Paper extends PaperListItem>(load: (hasDone: Half) => Promise<Paper[] | undefined>): Promise<Paper[]> {
  const half = async (hasDone: Half) => ((await load(hasDone)) ?? []).map((paper) => ({...paper, hasDone}));
  const halves = await Promise.allSettled([half(1), half(0)]);
  if (halves.every(({status}) => status === 'rejected')) throw (halves[0] as PromiseRejectedResult).reason;
  return halves.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
}
