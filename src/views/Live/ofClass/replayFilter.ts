import type {LinkageColumn} from '../../../components/linkage';
import type {CourseListOptions} from '../../../services/classRecords';
import type {Named} from '../../../services/userApi';
import {ALL, lessonKinds} from '../lessonKinds';

const optionsOf = (list: readonly Named[]) => list.map(({id, name}) => ({name, value: id}));

/** What can be chosen above the replays; nothing when the school has no years or subjects. */
export function replayColumns(options: CourseListOptions | undefined, fromStudyPlan: boolean, year?: number): LinkageColumn[] {
  const {examYearList = [], subjectList = [], showMustLearnSelection} = options ?? {};
  const [firstYear, firstSubject] = [examYearList[0], subjectList[0]];
  if (!firstYear || !firstSubject) return [];
  const columns = [
    {value: year || firstYear.id, list: optionsOf(examYearList)},
    {value: firstSubject.id, list: optionsOf(subjectList)},
  ];
  if (fromStudyPlan || !showMustLearnSelection) return columns;
  return [...columns, {value: ALL, list: lessonKinds}];
}

/** What a choice asks for. Before the student has chosen, a value of 0 stands for all. */
export function replayChoice(columns: readonly LinkageColumn[], hasChosen: boolean, fromStudyPlan: boolean, hasKinds: boolean) {
  const [year = 0, subject = 0, kind = ALL] = columns.map(({value}) => value);
  const asked = (value: number) => (hasChosen ? value : value || ALL);
  return {examYear: asked(year), subjectID: asked(subject), isMustLearn: hasKinds ? (fromStudyPlan ? 1 : kind) : ALL};
}
