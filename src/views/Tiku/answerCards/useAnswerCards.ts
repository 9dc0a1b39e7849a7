import {useState} from 'react';

import type {LinkageColumn} from '../../../components/linkage';
import {usePagedList} from '../../../hooks/usePagedList';
import {useRequest} from '../../../hooks/useRequest';
import {useWebPageClosed} from '../../../hooks/useWebPageClosed';
import {examApi} from '../../../services/examApi';
import type {PaperSubjectNode} from '../../../services/tikuRecords';

const ALL = -1;
const PAGE_SIZE = 10;
const allSubjects = {id: ALL, name: '全部(科目)'};

/** All categories together in front of each by itself. */
const filterOf = (categories: PaperSubjectNode[]): PaperSubjectNode[] => [
  {id: ALL, name: '全部(品类)', children: [allSubjects, ...categories.flatMap(({children}) => children ?? [])]},
  ...categories,
];
const optionsOf = (all: {id: number; name: string}[]) => all.map(({id, name}) => ({name, value: id}));

/** The answer cards that a student has handed in, of one category and subject or of all. */
export function useAnswerCards() {
  const [categoryID, chooseCategory] = useState(ALL);
  // Each category keeps its own choice.
  const [subjects, setSubjects] = useState<Record<number, number>>({});
  const tree = useRequest(() => examApi.subject(), [], {quiet: true});
  const filter = filterOf(tree.data ?? []);
  const category = filter.find(({id}) => id === categoryID) ?? filter[0]!;
  const parentID = category.id;
  const subject = category.children?.find(({id}) => id === subjects[parentID]) ?? allSubjects;

  const list = usePagedList((page) => examApi.list({parentID, subjectID: subject.id, page, pageSize: PAGE_SIZE}), [parentID, subject.id]);
  const reload = async () => {
    await Promise.all([list.reload(), tree.reload()]);
  };
  // A card that was filled in on a web page stands here afterwards.
  useWebPageClosed(reload);

  const columns: LinkageColumn[] = [
    {value: parentID, list: optionsOf(filter)},
    {value: subject.id, title: subject.name, list: optionsOf(category.children ?? [])},
  ];
  return {
    list: {...list, reload},
    menus: {
      dataList: columns,
      updateData(_: unknown, {index, value}: {index: number; value: number}) {
        if (index === 0) chooseCategory(value);
        else setSubjects({...subjects, [parentID]: value});
      },
    },
    /** The student has no card at all: other than a filter without a match, or a failure. */
    hasNone: !list.loading && !list.error && !list.rows.length && parentID === ALL && subject.id === ALL,
  };
}

export type AnswerCards = ReturnType<typeof useAnswerCards>;
