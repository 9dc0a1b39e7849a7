/*
 * Shows EmptyTip with its text alone, then with a note and a button, each in a box of fixed
 * height.
 */
import EmptyTip from '../../components/EmptyTip';
import {State} from '../State';

export default function EmptyTipEntry() {
  return (
    <>
      <State name="列表没有内容" style={{height: 300}}>
        <EmptyTip text="暂无数据" />
      </State>
      <State name="第二行和按钮" style={{height: 380}}>
        <EmptyTip text="抱歉，暂无直播" note="当前班级暂无直播预告" button={{label: '查看全部直播', onPress: () => undefined}} />
      </State>
    </>
  );
}
