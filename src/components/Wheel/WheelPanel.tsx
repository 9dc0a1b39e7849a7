/*
 * Draws the bar with title and buttons above one wheel for each column. It keeps no choice of its
 * own: turns go up with the column's index, and the owner hands down new columns, which may refill
 * the wheels or change their number.
 */
import {Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useTurned} from '../../hooks/useTurned';
import {createStyles} from '../createStyles';
import {shades} from '../shades';
import type {WheelColumn} from './columns';
import {Wheel} from './Wheel';

interface Props {
  title?: string;
  confirmText?: string;
  cancelText?: string;
  /**
   * Left out, the wheel's own default of 40 applies.
   */
  rowHeight?: number;
  columns: WheelColumn[];
  onTurn: (column: number, row: number) => void;
  /**
   * Carries no column, as the picker keeps one timer for all its wheels.
   */
  onMove: () => void;
  /**
   * May not close the panel at once: the picker first waits for a wheel that still runs.
   */
  onConfirm: () => void;
  /**
   * Serves both the button and `useTurned`; the picker ignores a call that comes after closing.
   */
  onCancel: () => void;
}

export function WheelPanel({title, confirmText = '确定', cancelText = '取消', rowHeight, columns, onTurn, onMove, onConfirm, onCancel}: Props) {
  const styles = useStyles();
  // Added to the panel's padding of 12, so an inset of 34 leaves 46 below the wheels.
  const {bottom} = useSafeAreaInsets();
  // The page below is laid out anew.
  useTurned(onCancel);

  return (
    <View style={[styles.panel, {paddingBottom: 12 + bottom}]}>
      <View style={styles.bar}>
        <Pressable role="button" style={styles.button} onPress={onCancel}>
          <Text style={styles.cancel}>{cancelText}</Text>
        </Pressable>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Pressable role="button" style={styles.button} onPress={onConfirm}>
          <Text style={styles.confirm}>{confirmText}</Text>
        </Pressable>
      </View>
      <View style={styles.wheels}>
        {columns.map(({names, row}, index) => (
          <Wheel key={index} names={names} row={row} rowHeight={rowHeight} onTurn={(next) => onTurn(index, next)} onMove={onMove} />
        ))}
      </View>
    </View>
  );
}

const useStyles = createStyles({
  panel: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: shades.surface,
  },
  bar: {flexDirection: 'row', alignItems: 'center', height: 54, borderBottomWidth: 1, borderColor: shades.line},
  button: {height: '100%', justifyContent: 'center', paddingHorizontal: 18},
  title: {flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '600', color: shades.text},
  cancel: {fontSize: 16, color: shades.quietText},
  confirm: {fontSize: 16, fontWeight: '600', color: shades.accentText},
  wheels: {flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 8},
});
