import type {ComponentProps} from 'react';
import {View} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {AlertCard} from '../../../../components/Overlay/AlertCard';
import {shades} from '../../../../components/shades';
import {reopen} from '../engine/moves';
import type {PanelName} from '../engine/Panels';
import {useSession} from '../engine/useSession';
import {Panel} from './Panel';

interface Props extends ComponentProps<typeof AlertCard> {
  name: PanelName;
  onClose?: () => void;
}

/** A short notice in the middle of the screen. */
function Notice({name, onClose, ...card}: Props) {
  const styles = useStyles();
  return (
    <Panel name={name} onClose={onClose} justifyContent="center" childrenStyle={styles.frame}>
      <View style={styles.card}>
        <AlertCard {...card} />
      </View>
    </Panel>
  );
}

/** Why a multiple choice of a paper doesn't let the student go. */
export function CheckMultipleTip() {
  const {panels} = useSession();
  return (
    <Notice name="oneChoice" title="信息提示" message="多选题至少需要两个答案！" buttons={[{text: '返回作答', onPress: () => panels.close()}]} />
  );
}

/** Another device has opened the paper. The student decides where to go on. */
export function MultilateralDialog() {
  const session = useSession();
  const leave = () => {
    // What the school hasn't got from this phone yet stays here for later, while the student goes on with the other device.
    session.leave();
    session.panels.close(session.here.goBack);
  };
  return (
    <Notice
      name="otherDevice"
      onClose={() => undefined}
      title="检测到其它设备答题"
      message="检测到你账号在其它设备上进行当前试 卷答题，可切换回当前设备继续答题.."
      buttons={[
        {text: '使用新设备', style: 'cancel', onPress: leave},
        {text: '切换至此设备答题', onPress: () => reopen(session)},
      ]}
    />
  );
}

const useStyles = createStyles({
  frame: {alignItems: 'center'},
  card: {overflow: 'hidden', borderRadius: 14, backgroundColor: shades.surface},
});
