import {useParams} from '../../../hooks/useParams';
import {Entry} from '../../../services/questionEnums';
import {openPaper} from './openPaper';
import {PaperList} from './PaperList';

/** The papers that the school put together for a class. The question bank's home brings them along. */
export default function CustomTestPaper() {
  const {name, examList = [], subjectID = 0, questionConfigId = 0} = useParams<'CustomTestPaper'>();
  return (
    <PaperList
      key={questionConfigId}
      title={name ?? ''}
      empty={{title: '暂无试卷', subTitle: '暂无新的试卷，等待老师给你添加吧..'}}
      papers={{data: examList, loading: false, reload: () => Promise.resolve(examList)}}
      handleOpen={(paper) => openPaper(paper, {entry: Entry.ExamMock, type: paper.examType, subjectID, questionConfigId})}
    />
  );
}
