import {Text} from 'react-native';

import {createStyles} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';

/** A task that is done elsewhere: the app only names it. */
export default function Practical() {
  const styles = useStyles();
  return <Text style={styles.name}>实务操作</Text>;
}

const useStyles = createStyles({name: {fontSize: 16, lineHeight: 24, color: shades.text}});
