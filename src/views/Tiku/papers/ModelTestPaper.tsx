/*
 * Lists a subject's mock papers and puts a purchase check before each opening. The access answer
 * is requested here and refreshed through `useFresh`, while loading and showing the papers is left
 * to SubjectPapers.
 */
import {useFresh} from '../../../hooks/useFresh';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {ExamType} from '../../../services/examEnums';
import {askAccess, openIfBought} from '../../../shared/study/access';
import {SubjectPapers} from './SubjectPapers';
import {useHideFree} from './useHideFree';

/**
 * Passed as the access until the school has answered; papers open meanwhile.
 */
const NOT_KNOWN = -1;

export default function ModelTestPaper() {
  const {subjectID = 0} = useParams<'ModelTestPaper'>();
  const access = useRequest(() => askAccess(subjectID), [subjectID], {quiet: true});
  useFresh(access.reload);
  useHideFree();

  return (
    <SubjectPapers
      examType={ExamType.ModelPaper}
      title="模拟试卷"
      empty={{title: '暂无模拟试卷', subTitle: '暂无新的模拟试卷，等待老师给你添加吧..'}}
      gate={(open) => openIfBought({subjectID, access: access.data ?? NOT_KNOWN}, open)}
    />
  );
}
