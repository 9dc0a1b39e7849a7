/*
 * Draws a small red pill over an icon, which widens and moves outwards as its text grows.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {scaleSize, setSpText} from '../../utils/device/deviceUtils';

/** The number of unread messages over the corner of an icon; nothing for none. */
export function UnreadBadge({count}: {count: number}) {
  const styles = useStyles();
  // Written as a negation so that NaN, too, draws nothing; `count <= 0` would let it through.
  if (!(count > 0)) return null;
  // One step for each length of text: 9 gives [-2, 0], 10 gives [-6, 2] and 100 gives [-8, 2].
  const [right, room] = count > 99 ? [-8, 2] : count > 9 ? [-6, 2] : [-2, 0];
  return (
    <View style={[styles.badge, {right: scaleSize(right), paddingHorizontal: scaleSize(room)}]}>
      <Text style={styles.count}>{count > 99 ? '99+' : count}</Text>
    </View>
  );
}

const useStyles = createStyles({
  badge: {
    position: 'absolute',
    top: scaleSize(1),
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scaleSize(12),
    height: scaleSize(12),
    borderRadius: scaleSize(12),
    borderWidth: scaleSize(1),
    borderColor: shades.surface,
    backgroundColor: '#FE6464',
  },
  count: {fontSize: setSpText(8), fontWeight: '600', letterSpacing: -1, color: '#fff', textAlign: 'center'},
});
