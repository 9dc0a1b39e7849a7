/*
 * Shows the empty study view twice, with its defaults and with both texts and a button given.
 */
import {StudyEmptyView} from '../../views/Study/tab/StudyEmptyView';
import {State} from '../State';

export default function StudySections() {
  return (
    <State name="StudyEmptyView：没有内容、第二行和按钮">
      <StudyEmptyView />
      <StudyEmptyView text="抱歉，暂无直播" exp="当前班级暂无直播预告" btnText="查看全部直播" onPress={() => undefined} />
    </State>
  );
}
