/*
 * Shows the page frame with a header button, scrolling content and a fixed foot, then as an empty
 * page and while loading. Each Page sits in a box of fixed height, since it is made to fill a
 * screen and the gallery scrolls.
 */
import {Text} from 'react-native';

import {Card} from '../../components/Card';
import {useShade} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {HeaderButton} from '../../components/HeaderButton';
import {Page} from '../../components/Page';
import {PageLoading} from '../../components/PageLoading';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {State} from '../State';

/**
 * Resolves after 1500 ms without saving anything; the header button and the foot button share it
 * to show their wait.
 */
const save = () => new Promise((resolve) => setTimeout(resolve, 1500));

export default function PageEntry() {
  const color = useShade(shades.text);
  return (
    <>
      <State name="标题、右侧按钮、内容和底部操作" style={{height: 420}}>
        <Page title="我的地址" action={<HeaderButton label="保存" onPress={save} />} foot={<WideButton label="保存" onPress={save} />}>
          <Card>
            <Text style={{color}}>内容可以滚动，底部操作保持不动。</Text>
          </Card>
        </Page>
      </State>
      <State name="空页面" style={{height: 440}}>
        <Page title="编辑地址">
          <EmptyTip text="还没有添加地址哦~" />
          <WideButton label="添加地址" />
        </Page>
      </State>
      <State name="正在加载" style={{height: 240}}>
        <Page title="编辑地址">
          <PageLoading />
        </Page>
      </State>
    </>
  );
}
