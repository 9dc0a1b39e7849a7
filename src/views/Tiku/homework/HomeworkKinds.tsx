import Linkage from '../../../components/linkage';
import {HomeworkType} from '../../../services/examEnums';

const list = [
  {name: '全部', value: HomeworkType.All},
  {name: '班级作业', value: HomeworkType.Class},
  {name: '个性化作业', value: HomeworkType.Personalized},
];

/** The menu of homework kinds. The list of a class holds them all and has no place for it yet. */
export const HomeworkKinds = ({kind, onChange}: {kind: HomeworkType; onChange: (kind: HomeworkType) => void}) => (
  <Linkage dataList={[{value: kind, list}]} updateData={(_, {value}) => onChange(value)} />
);
