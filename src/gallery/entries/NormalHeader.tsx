/*
 * Shows the page header with different backgrounds, with dark mode switched off, with content on
 * the right, and with a middle of its own.
 */
import {Text} from 'react-native';

import Icon from '../../components/Icon';
import NormalHeader from '../../components/NormalHeader';
import {State} from '../State';

export default function NormalHeaderEntry() {
  // The long title stands beside an icon to show how the two share the width. The last header
  // drops the arrow and passes middleComponent instead of a title.
  return (
    <>
      <State name="默认">
        <NormalHeader title="章节练习" arrowColor="white" />
      </State>
      <State name="白色">
        <NormalHeader title="设置" bgColor="white" />
      </State>
      <State name="不跟随深色模式">
        <NormalHeader title="登录" bgColor="white" needDark={false} />
      </State>
      <State name="右侧内容和过长的标题">
        <NormalHeader title="2026年中级会计职称考试财务管理模拟试卷" bgColor="#fff">
          <Icon type="Ionicons" name="settings-outline" style={{marginRight: 16, fontSize: 20, color: '#7A818D'}} />
        </NormalHeader>
      </State>
      <State name="没有箭头，标题换成自己的内容">
        <NormalHeader bgColor="black" showArrow={false} middleComponent={() => <Text style={{color: '#FFB02E'}}>★ 名师直播</Text>} />
      </State>
    </>
  );
}
