import {Text} from 'react-native';

import {createStyles, shade} from './createStyles';
import {useOnePress} from './useOnePress';
import Touchable from './Touchable';

interface Props {
  label: string;
  onPress: () => unknown;
}

/** A word at the right of a header, such as "保存". */
export function HeaderButton({label, onPress}: Props) {
  const styles = useStyles();
  const {press} = useOnePress(onPress);
  return (
    <Touchable style={styles.button} onPress={press}>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  button: {justifyContent: 'center', height: '100%', paddingHorizontal: 16},
  label: {fontSize: 16, color: shade('#333', '#8D8D92')},
});
