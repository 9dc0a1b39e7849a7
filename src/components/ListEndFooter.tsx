import {Text} from 'react-native';

import {createStyles} from './createStyles';
import {shades} from './shades';

/** Stands under the last row of a list. */
export function ListEndFooter({text = '没有更多内容了啦~'}) {
  const styles = useStyles();
  return <Text style={styles.text}>{text}</Text>;
}

const useStyles = createStyles({
  text: {paddingVertical: 16, fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
});
