import {useState} from 'react';

import {usePagedList} from '../../../hooks/usePagedList';
import {eduApi} from '../../../services/eduApi';

const PAGE_SIZE = 20;

/** What all students say of the lesson behind a question, and the teacher's rating. */
export function useEvaluations(questionId: number) {
  const [star, setStar] = useState(0);
  const evaluations = usePagedList(
    async (page) => {
      const {userEvaluateList: list = [], count, ...answer} = await eduApi.getEvaluateAllList({resourceId: questionId, type: '2', page, pageSize: PAGE_SIZE});
      if (list.length || page === 1) setStar(answer.star);
      return {list, count};
    },
    [questionId],
    {quiet: true},
  );
  return {evaluations, star};
}
