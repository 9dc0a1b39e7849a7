/*
 * Lists a subject's predicted papers; a press goes to `openPaper` without a gate.
 */
import {ExamType} from '../../../services/examEnums';
import {SubjectPapers} from './SubjectPapers';

export default function TopSecretPaper() {
  const empty = {title: '暂无押题卷', subTitle: '暂无新的押题卷，等待老师给你添加吧..'};
  return <SubjectPapers examType={ExamType.SecertPaper} title="班级押题卷" empty={empty} />;
}
