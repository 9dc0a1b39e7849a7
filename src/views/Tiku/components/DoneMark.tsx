import {Image, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

const done = require('../image/done.png') as number;

/** Leads a row: a tick once it is done, until then a grey dot. */
export function DoneMark({isDone}: {isDone: boolean}) {
  const styles = useStyles();
  return isDone ? <Image source={done} aria-label="已完成" style={styles.done} /> : <View style={styles.dot} />;
}

const useStyles = createStyles({
  done: {width: 16, height: 16},
  dot: {width: 8, height: 8, marginHorizontal: 4, borderRadius: 4, backgroundColor: shades.border},
});
