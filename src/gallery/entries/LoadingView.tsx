/*
 * Shows LoadingView with its default and with its own text, each in half of a row, and then the
 * Loading of a whole page.
 */
import {View} from 'react-native';

import Loading from '../../components/loading';
import LoadingView from '../../components/LoadingView';
import {State} from '../State';

export default function LoadingViewEntry() {
  return (
    <>
      <State name="默认和自己的文字" style={{flexDirection: 'row', height: 220}}>
        <View style={{flex: 1}}>
          <LoadingView />
        </View>
        <View style={{flex: 1}}>
          <LoadingView text="生成预览图中..." />
        </View>
      </State>
      <State name="整页等待" style={{height: 140}}>
        <Loading isVisible />
      </State>
    </>
  );
}
