/** "None passed": it stands alone. */
const NONE = -2;

/** The passed exams after a tap on one of them. */
export function toggleExam(chosen: readonly number[], id: number): number[] {
  if (chosen.includes(id)) return chosen.filter((each) => each !== id);
  return id === NONE ? [NONE] : [...chosen.filter((each) => each !== NONE), id];
}
