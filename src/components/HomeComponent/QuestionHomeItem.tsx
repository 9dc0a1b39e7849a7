/*
 * Draws one pressable tile: a picture with a single line of text on it, spaced from the tile
 * before it.
 */
import {StyleSheet, Text} from 'react-native';

import {scaleSize} from '../../utils/device/deviceUtils';
import {OnPicture} from '../OnPicture';
import Touchable from '../Touchable';

/**
 * The tile's index picks from this list and wraps round: index 5 gives 5 % 4 = 1, the second
 * picture. The index must be a whole number from 0 up, as -1 would find none.
 */
const backgrounds = [
  require('./subject1.png') as number,
  require('./subject2.png') as number,
  require('./subject3.png') as number,
  require('./subject4.png') as number,
];

interface Props {
  item: {name: string};
  index: number;
  onPress: () => void;
}

/** Home's tile of a question-bank subject. */
export function QuestionHomeItem({item, index, onPress}: Props) {
  return (
    <Touchable style={index > 0 && styles.next} onPress={() => onPress()}>
      <OnPicture source={backgrounds[index % backgrounds.length]} style={styles.tile}>
        <Text numberOfLines={1} style={styles.name}>
          {item.name}
        </Text>
      </OnPicture>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  next: {marginLeft: scaleSize(12)},
  tile: {width: 158, height: 114, padding: 14},
  name: {fontSize: 17, fontWeight: '600', color: 'white'},
});
