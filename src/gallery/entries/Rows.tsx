/*
 * Shows setting rows with different mixes of value, note and press handler, one with an address
 * long enough to try the width; the switch moves because `setOn` feeds the state behind its
 * `value`.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {Row, Rows} from '../../components/Rows';
import {Toggle} from '../../components/Toggle';
import {State} from '../State';

export default function RowsEntry() {
  const [isOn, setOn] = useState(true);
  return (
    <State name="设置和资料">
      <View style={{paddingHorizontal: 16}}>
        <Rows>
          <Row label="主题设置" value="跟随系统" onPress={() => undefined} />
          <Row label="开启消息提醒" note="及时收到开课和答疑的提醒" value={<Toggle aria-label="开启消息提醒" value={isOn} onValueChange={setOn} />} />
          <Row label="手机号" value="138****1001" />
          <Row label="地址管理" value="北京市海淀区中关村大街二十七号院三号楼" onPress={() => undefined} />
        </Rows>
      </View>
    </State>
  );
}
