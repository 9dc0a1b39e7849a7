/** The subjects of one year. */
interface Edition<Subject> {
  year: number;
  subjects: Subject[];
}

/** The newest edition first; inside an edition the subjects keep their order. */
export function editionsOf<Subject extends {year: number}>(subjects: Subject[]): Edition<Subject>[] {
  const years = [...new Set(subjects.map(({year}) => year))].sort((one, other) => other - one);
  return years.map((year) => ({year, subjects: subjects.filter((subject) => subject.year === year)}));
}
