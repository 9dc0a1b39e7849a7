import {useState} from 'react';

import type {LinkageColumn} from '../../../components/linkage';
import {useRequest} from '../../../hooks/useRequest';
import {tikuApi} from '../../../services/tikuApi';
import type {Subject} from '../../../services/tikuRecords';
import {editionsOf} from '../editions';

/** The year and subject of an exam that the student has chosen: at first the given one, else the first of the newest year. */
export function useSubjectChoice(examID = 0, given = 0, enabled = false) {
  const [chosenID = given, choose] = useState<number>();
  const subjects = useRequest(async () => (await tikuApi.getSubjects({subjectID: examID})).subjects ?? [], [examID], {enabled, quiet: true});
  const all = subjects.data ?? [];
  const editions = editionsOf(all);
  const ofYear = (asked: number) => editions.find(({year}) => year === asked)?.subjects ?? [];
  const subject: Subject | undefined = all.find(({id}) => id === chosenID) ?? editions[0]?.subjects[0];

  const columns: LinkageColumn[] = subject
    ? [
        {value: subject.year, list: editions.map(({year}) => ({name: String(year), value: year}))},
        {value: subject.id, title: `${subject.year}${subject.shortName ?? ''}`, list: ofYear(subject.year).map(({id, shortName}) => ({name: shortName, value: id}))},
      ]
    : [];
  return {
    subjects,
    subject,
    /** For the filters above a list: the years, and the subjects of the chosen one. */
    menus: {
      dataList: columns,
      updateData: (_: unknown, {index, value}: {index: number; value: number}) => choose(index === 0 ? ofYear(value)[0]?.id : value),
    },
  };
}
