import {View} from 'react-native';

import LoadingView from '../../components/LoadingView';
import {State} from '../State';

export default function LoadingViewEntry() {
  return (
    <State name="默认和自己的文字" style={{flexDirection: 'row', height: 220}}>
      <View style={{flex: 1}}>
        <LoadingView />
      </View>
      <View style={{flex: 1}}>
        <LoadingView text="生成预览图中..." />
      </View>
    </State>
  );
}
