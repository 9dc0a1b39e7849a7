import type {PaperListItem} from '../../../services/tikuRecords';

type Half = 0 | 1;

/** Asks for the done papers and for the others at the same time, and joins them. A half that fails has no papers. */
export async function doneFirst(load: (hasDone: Half) => Promise<PaperListItem[]>): Promise<PaperListItem[]> {
  const half = async (hasDone: Half) => {
    const papers = await load(hasDone).catch(() => []);
    return (papers ?? []).map((paper) => ({...paper, hasDone}));
  };
  return (await Promise.all([half(1), half(0)])).flat();
}
