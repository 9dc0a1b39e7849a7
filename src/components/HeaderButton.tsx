import {Text, type StyleProp, type TextStyle} from 'react-native';

import {createStyles, shade} from './createStyles';
import {useOnePress} from './useOnePress';
import Touchable from './Touchable';

interface Props {
  label: string;
  onPress: () => unknown;
  style?: StyleProp<TextStyle>;
}

/** A word at the right of a header, such as "保存". */
export function HeaderButton({label, onPress, style}: Props) {
  const styles = useStyles();
  const {press} = useOnePress(onPress);
  return (
    <Touchable style={styles.button} onPress={press}>
      <Text style={[styles.label, style]}>{label}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  button: {justifyContent: 'center', height: '100%', paddingLeft: 4, paddingRight: 16},
  label: {fontSize: 16, color: shade('#333', '#8D8D92')},
});
