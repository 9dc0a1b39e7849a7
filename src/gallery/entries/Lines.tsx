/*
 * Shows the section title with and without its link text, the divider, and dashed lines in several
 * lengths, including a vertical one.
 */
import {View} from 'react-native';

import DashLine from '../../components/DashLine';
import Divider from '../../components/Divider';
import HeaderTitle from '../../components/HeaderTitle';
import {shades} from '../../components/shades';
import {State} from '../State';

export default function LinesEntry() {
  // This padding comes on top of State's own, so the state names start 32 from the edge and the
  // samples 16.
  return (
    <View style={{paddingHorizontal: 16}}>
      <State name="HeaderTitle">
        <HeaderTitle title="名师推荐" visible subTitle="查看更多" />
        <HeaderTitle title="我的课程" justLeft />
      </State>
      <State name="Divider">
        <Divider />
      </State>
      <State name="DashLine" style={{flexDirection: 'row', alignItems: 'center', gap: 20}}>
        <DashLine sWidth={200} />
        <DashLine sWidth={100} cell={6} dottedBgColor={shades.accent} />
        <DashLine sWidth={32} isVer />
      </State>
    </View>
  );
}
