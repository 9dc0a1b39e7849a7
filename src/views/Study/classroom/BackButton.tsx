/*
 * Draws a round button that floats over whatever its parent shows and hands each tap to the
 * caller, which decides where back leads.
 */
import {StyleSheet} from 'react-native';

import Icon from '../../../components/Icon';
import Touchable from '../../../components/Touchable';
import {marginTop} from '../../../utils/device/statusBarRoom';

/** The way back over a picture. */
export const BackButton = ({onPress}: {onPress: () => void}) => (
  <Touchable aria-label="返回" style={styles.button} onPress={onPress}>
    <Icon type="MaterialIcons" name="arrow-back" style={styles.icon} />
  </Touchable>
);

/**
 * The top adds 6 to the status bar room, which keeps the circle below the bar.
 */
const styles = StyleSheet.create({
  button: {position: 'absolute', top: marginTop + 6, left: 10, alignItems: 'center', justifyContent: 'center', width: 32, height: 32, borderRadius: 16, backgroundColor: '#414141'},
  icon: {fontSize: 18, color: 'white'},
});
