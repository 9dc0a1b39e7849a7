import type {PreparationCategory} from '../../../services/studyPlanRecords';

/** The junior exam: its subjects are taken together. */
export const JUNIOR = 2;

/** What a student prepares for, each in the order of the taps. */
export interface Choice {
  selectList: PreparationCategory[];
  selectItem: number[];
}

const ids = ({children}: PreparationCategory) => (children ?? []).map(({id}) => id);

export function toggleCategory({selectList, selectItem}: Choice, category: PreparationCategory): Choice {
  const own = ids(category);
  if (selectList.some(({id}) => id === category.id)) {
    return {selectList: selectList.filter(({id}) => id !== category.id), selectItem: selectItem.filter((id) => !own.includes(id))};
  }
  return {selectList: [...selectList, category], selectItem: category.id === JUNIOR ? [...selectItem, ...own] : selectItem};
}

export function toggleSubject({selectList, selectItem}: Choice, subject: number, category: number): Choice {
  if (category === JUNIOR) return {selectList, selectItem};
  const isChosen = selectItem.includes(subject);
  return {selectList, selectItem: isChosen ? selectItem.filter((id) => id !== subject) : [...selectItem, subject]};
}

/** A choice that was stored holds the chosen subjects alone; the school's list has them all. */
export const withAllSubjects = (choice: Choice, categories: readonly PreparationCategory[]): Choice => ({
  ...choice,
  selectList: choice.selectList.map((each) => categories.find(({id}) => id === each.id) ?? each),
});

/** The exam without a subject that has to be seen to first. */
export const withoutSubject = ({selectList, selectItem}: Choice): PreparationCategory | undefined =>
  selectList.find((category) => category.children?.length && !ids(category).some((id) => selectItem.includes(id)));

/** The chosen subjects, exam by exam, as "初级·经济法基础". */
export const chosenSubjects = ({selectList, selectItem}: Choice): {id: number; title: string; label: string}[] =>
  selectList.flatMap(({shortName = '', children}) =>
    (children ?? []).filter(({id}) => selectItem.includes(id)).map(({id, name}) => ({id, title: name, label: `${shortName}·${name ?? ''}`})),
  );

/** The choice as the school keeps it. */
export const storedChoice = (exams: PreparationCategory[] = []): Choice => ({selectList: exams, selectItem: exams.flatMap(ids)});
