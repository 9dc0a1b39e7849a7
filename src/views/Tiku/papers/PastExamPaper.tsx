/*
 * Lists a subject's past papers; without a gate, a press goes straight to `openPaper`.
 */
import {ExamType} from '../../../services/examEnums';
import {SubjectPapers} from './SubjectPapers';

export default function PastExamPaper() {
  const empty = {title: '暂无真题卷', subTitle: '暂无新的真题卷，等待老师给你添加吧..'};
  return <SubjectPapers examType={ExamType.PastPaper} title="真题卷" empty={empty} />;
}
