/*
 * Shows WideButton in its plain, disabled and waiting states, then Button and Touchable side by
 * side with the same text colour.
 */
import {Text, View} from 'react-native';

import {Button} from '../../components/Button';
import {useShade} from '../../components/createStyles';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {State} from '../State';

export default function ButtonsEntry() {
  // The colour is resolved by a hook because the labels below use inline styles instead of
  // createStyles.
  const color = useShade(shades.text);
  // The last WideButton returns a promise that resolves after 2000 ms, so its wait after a press
  // lasts long enough to be seen.
  return (
    <>
      <State name="WideButton：普通、不可用、等待中、按下后等待" style={{gap: 12, paddingHorizontal: 16}}>
        <WideButton label="保存" />
        <WideButton label="保存" disabled />
        <WideButton label="保存" waitingFor="正在保存…" />
        <WideButton label="按一下试试" onPress={() => new Promise((resolve) => setTimeout(resolve, 2000))} />
      </State>
      <State name="Button 和 Touchable">
        <View style={{flexDirection: 'row', gap: 24, paddingHorizontal: 16}}>
          <Button>
            <Text style={{color}}>Button</Text>
          </Button>
          <Touchable>
            <Text style={{color}}>Touchable</Text>
          </Touchable>
        </View>
      </State>
    </>
  );
}
