import {ComingTab} from '../../components/ComingTab';

export default function QELTAStudy() {
  return <ComingTab title="学习" text="课程和练习正在准备中" />;
}
