import {View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

interface Props<Value> {
  value: Value;
  checked: boolean;
  /** Told the state that was shown: the caller turns it round. */
  handleChange: (value: Value, checked: boolean) => void;
  /** What is chosen, for those who can't see the row. */
  label?: string;
}

/** Chooses a row of a list. */
export function CheckCircle<Value>({value, checked, handleChange, label = '选择'}: Props<Value>) {
  const styles = useStyles();
  return (
    <Touchable role="checkbox" aria-label={label} aria-checked={checked} style={styles.area} onPress={() => handleChange(value, checked)}>
      <View style={[styles.ring, checked && styles.ringChecked]}>{checked && <View style={styles.dot} />}</View>
    </Touchable>
  );
}

const useStyles = createStyles({
  area: {alignItems: 'center', justifyContent: 'center', width: 39, height: 39, marginLeft: 20},
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 17,
    height: 17,
    borderWidth: 1,
    borderRadius: 8.5,
    borderColor: shade('#C3CBD9', '#7A7A7A'),
  },
  ringChecked: {borderColor: shades.accent},
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: shades.accent},
});
