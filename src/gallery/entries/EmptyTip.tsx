import EmptyTip from '../../components/EmptyTip';
import {State} from '../State';

export default function EmptyTipEntry() {
  return (
    <State name="列表没有内容" style={{height: 300}}>
      <EmptyTip text="暂无数据" />
    </State>
  );
}
