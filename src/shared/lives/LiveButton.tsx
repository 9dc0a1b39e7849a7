import {StyleSheet, Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';

interface Props {
  state: 'reserve' | 'reserved' | 'watch';
  /** A live that can be watched soon: its word stands in the colour of a reservation. */
  isAhead?: boolean;
  onPress: () => void;
}

const words = {reserve: '预约', reserved: '已预约', watch: '观看'};

/** What a live's card offers: to reserve it, or to go in. */
export function LiveButton({state, isAhead = false, onPress}: Props) {
  const styles = useStyles();
  return (
    <Touchable style={[styles.button, styles[state]]} onPress={onPress}>
      <Text style={[styles.word, (state === 'reserved' || isAhead) && styles.amber]}>{words[state]}</Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  button: {alignItems: 'center', justifyContent: 'center', minWidth: 48, height: 28, paddingHorizontal: 10, borderRadius: 14},
  reserve: {backgroundColor: '#FEBA2C'},
  reserved: {minWidth: 60, borderWidth: StyleSheet.hairlineWidth, borderColor: '#FEBA1F'},
  watch: {backgroundColor: shades.accent},
  word: {fontSize: 12, fontWeight: '500', color: 'white'},
  amber: {color: '#FEBA1F'},
});
