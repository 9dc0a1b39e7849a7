/*
 * Draws a calendar icon for page headers that opens the reservations; the way there goes through
 * `checkLogin`, so the screens that use it needn't check themselves.
 */
import {Image} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import ImageRes from '../../image/ImageRes';
import {checkLogin} from '../../navigation';

/** Leads from a header to what the student has reserved. */
export function ReserveButton() {
  const styles = useStyles();
  return (
    <Touchable aria-label="我的预约" style={styles.button} onPress={() => void checkLogin({routeName: 'MyReserve'})}>
      <Image source={ImageRes.riLi} style={styles.icon} />
    </Touchable>
  );
}

/**
 * The area to press, 52 by 44, is much larger than the icon of 24.
 */
const useStyles = createStyles({
  button: {alignItems: 'center', justifyContent: 'center', width: 52, height: 44},
  icon: {width: 24, height: 24, tintColor: shades.text},
});
