import BackArrowSvg from './BackArrowSvg';
import {createStyles, useShade} from './createStyles';
import {shades} from './shades';
import Touchable from './Touchable';

/** The way back of a header whose page decides what going back means. */
export function BackArrow({onPress}: {onPress: () => void}) {
  const styles = useStyles();
  const color = useShade(shades.text);
  return (
    <Touchable aria-label="返回" style={styles.back} onPress={onPress}>
      <BackArrowSvg width={23} height={23} color={color} />
    </Touchable>
  );
}

const useStyles = createStyles({back: {justifyContent: 'center', width: 85, height: '100%', paddingLeft: 10}});
