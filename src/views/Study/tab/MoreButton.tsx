import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import type {StudyTour} from './StudyTour';

/** Leads to all of a section. */
export function MoreButton({name, tour, onPress}: {name: string; tour?: StudyTour; onPress: () => unknown}) {
  const styles = useStyles();
  return (
    <View ref={tour?.at(6)} collapsable={false}>
      <Touchable style={styles.button} onPress={() => void onPress()}>
        <Text style={styles.word}>{`更多${name}`}</Text>
        <Icon type="Entypo" name="chevron-small-right" style={styles.arrow} />
      </Touchable>
    </View>
  );
}

const useStyles = createStyles({
  button: {flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 8},
  word: {fontSize: 12, color: shades.quietText},
  // As wide before the font has come: the tour points at what it finds.
  arrow: {width: 18, fontSize: 18, color: shades.quietText},
});
