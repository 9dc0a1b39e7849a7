import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

interface Props<Cell> {
  /** Whole weeks. */
  cells: readonly Cell[];
  renderDay: (cell: Cell) => ReactNode;
  rowStyle?: StyleProp<ViewStyle>;
}

/** Days in rows of seven: a month, or a single week. Its parent gives the height. */
export function MonthGrid<Cell extends {momentDate: string}>({cells, renderDay, rowStyle}: Props<Cell>) {
  const weeks = Array.from({length: cells.length / 7}, (_, week) => cells.slice(week * 7, week * 7 + 7));
  return weeks.map((days) => (
    <View key={days[0]!.momentDate} style={[styles.row, rowStyle]}>
      {days.map((cell) => (
        <Fragment key={cell.momentDate}>{renderDay(cell)}</Fragment>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({row: {flex: 1, flexDirection: 'row'}});
