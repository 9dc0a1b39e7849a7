import {ComingTab} from '../../components/ComingTab';

export default function QELTAUser() {
  return <ComingTab title="我的" text="个人中心正在准备中" />;
}
