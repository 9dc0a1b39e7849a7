import {ComingTab} from '../../components/ComingTab';

export default function Tim() {
  return <ComingTab title="消息" text="还没有新的消息" />;
}
