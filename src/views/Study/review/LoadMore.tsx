/*
 * Draws a text button that starts the caller's load on each tap. The promise is dropped, so
 * onPress has to handle its own failures, and taps are not held back while a load runs.
 */
import {Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

/** Stands under a list that has more. */
export function LoadMore({onPress}: {onPress: () => Promise<void>}) {
  const styles = useStyles();
  return (
    <Touchable style={styles.button} onPress={() => void onPress()}>
      <Text style={styles.text}>点击加载更多</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  button: {alignItems: 'center', justifyContent: 'center', height: 44},
  text: {fontSize: 13, color: shades.accentText},
});
