/*
 * Lists the editions in a small menu laid over the whole parent, with a tick at the chosen one. A
 * touch outside the panel or the back key calls `onClose`, and a touch on a row reports its place
 * through `onChoose`. The component keeps no state, so its owner decides when it is shown.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useBackKey} from '../../../components/useBackKey';
import {headerHeight} from './Header';

interface Props {
  /** Newest first. */
  years: number[];
  /**
   * A position in `years`, not a year: with 2025 and 2024 in the list, 1 stands for 2024.
   * `onChoose` reports the same kind of number.
   */
  chosen: number;
  onChoose: (place: number) => void;
  onClose: () => void;
}

/** The exam's editions, in a panel under the year button. */
export function YearPicker({years, chosen, onChoose, onClose}: Props) {
  const styles = useStyles();
  useBackKey(() => {
    onClose();
    // By React Native's convention for the back key, true marks the press as handled.
    return true;
  });
  return (
    <Pressable aria-label="关闭" style={StyleSheet.absoluteFill} onPress={onClose}>
      <View role="menu" style={styles.panel}>
        {years.map((year, place) => (
          <Touchable key={year} role="menuitem" style={[styles.row, place > 0 && styles.divided]} onPress={() => onChoose(place)}>
            <Text style={[styles.year, place === chosen && styles.chosen]}>{year}版题库</Text>
            {place === chosen && <Icon type="Ionicons" name="checkmark-circle" style={styles.check} />}
          </Touchable>
        ))}
      </View>
    </Pressable>
  );
}

const useStyles = createStyles({
  panel: {
    position: 'absolute',
    top: headerHeight + 4,
    right: 20,
    width: 120,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: shade('#FFFFFF', '#5A5A5A'),
    backgroundColor: shades.paper,
    boxShadow: '0 4px 20px #00000033',
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 36, paddingHorizontal: 12},
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: shades.line},
  year: {fontSize: 12, color: shade('#2B2B2B', '#B7B7B7')},
  chosen: {color: shades.accentText},
  check: {fontSize: 14, color: '#3ECB6D'},
});
