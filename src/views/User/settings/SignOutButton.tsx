/*
 * Shows the sign-out card and runs the given action through useOnePress, whose busy flag swaps the
 * text while it works.
 */
import {Text} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useOnePress} from '../../../hooks/useOnePress';
import {harmless} from '../../../utils/harmless';

export function SignOutButton({onPress}: {onPress: () => Promise<void>}) {
  const styles = useStyles();
  // The catch hands a failed sign-out to `harmless` instead of passing the rejection on to
  // useOnePress.
  const {isBusy, press} = useOnePress(() => onPress().catch(harmless));
  return (
    <Card style={styles.card} onPress={press}>
      <Text style={styles.text}>{isBusy ? '正在退出…' : '安全退出'}</Text>
    </Card>
  );
}

const useStyles = createStyles({
  card: {alignItems: 'center'},
  text: {fontSize: 15, lineHeight: 22, color: shades.wrong},
});
