import {ComingTab} from '../../components/ComingTab';

export default function User() {
  return <ComingTab title="我的" text="个人中心正在准备中" />;
}
