/*
 * Draws a journal entry as a table: in each row two cells that ask for a choice and one field for
 * the amount. It keeps no state. The rows come in as props, and an edit leaves through a callback
 * with the index of its row, so the table changes only when the parent passes new rows. An amount
 * has to pass isAmount before it is reported. isReadOnly switches off each control, the one for
 * adding a row included.
 */
import {Pressable, Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../../components/createStyles';
import Icon from '../../../../components/Icon';
import NoScaleTextInput from '../../../../components/NoScaleTextInput';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {Toast} from '../../../../utils/Toast';
import {Column, isAmount, type JournalRow} from './journal';

/**
 * Here row is the index from 0; the labels count from 1, so row 0 is read out as 第1行.
 */
interface Actions {
  isReadOnly: boolean;
  onChoose: (row: number, column: Column.Direction | Column.Account) => void;
  onAmount: (row: number, amount: string) => void;
  onDelete: (row: number) => void;
}

/** The table of a journal entry: a line of it reads as in the books, credits stand a little to the right. */
export function JournalTable({rows, onAdd, ...actions}: Actions & {rows: JournalRow[]; onAdd: () => void}) {
  const styles = useStyles();
  // The first two rows stay.
  const canDelete = rows.length > 2;
  // With more than two rows, the head and each row get the narrow delete column, or the other
  // columns would not line up. In rows 0 and 1 its button is transparent and disabled. With three
  // rows only index 2 can go, and once it has gone the whole column goes as well.
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.title, styles.direction]}>借贷</Text>
        <Text style={[styles.title, styles.account]}>科目</Text>
        <Text style={[styles.title, styles.amount]}>金额</Text>
        {canDelete && <View style={styles.delete} />}
      </View>
      {rows.map((cells, row) => (
        <View key={row} style={styles.row}>
          <Cells {...actions} cells={cells} row={row} />
          {canDelete && (
            <Touchable
              aria-label={`删除第${row + 1}行`}
              disabled={actions.isReadOnly || row < 2}
              style={[styles.delete, row < 2 && styles.hidden]}
              onPress={() => actions.onDelete(row)}
            >
              <Icon type="Ionicons" name="remove-circle" style={styles.minus} />
            </Touchable>
          )}
        </View>
      ))}
      <Touchable disabled={actions.isReadOnly} style={styles.add} onPress={onAdd}>
        <Icon type="Ionicons" name="add" style={styles.plus} />
        <Text style={styles.addText}>添加一行</Text>
      </Touchable>
    </View>
  );
}

/**
 * The cells of one row, in a fragment, so that they stand directly in the row's flex line beside
 * the delete button and share its width.
 */
function Cells({cells, row, isReadOnly, onChoose, onAmount}: Omit<Actions, 'onDelete'> & {cells: JournalRow; row: number}) {
  const styles = useStyles();
  // placeholderTextColor is a prop and not a style, so the colour for the current theme is needed
  // here as a plain value.
  const faint = useShade(shade('#B4BCCB', '#777777'));
  // An empty string means not filled in yet: the first two cells then show a prompt in place of a
  // value, and the amount its placeholder.
  const [direction, account, amount] = cells;
  // Moves the account in, from 10 to 26 on the left. A direction that is neither empty nor 贷 is
  // coloured as a debit.
  const isCredit = direction === '贷';
  const name = `第${row + 1}行`;

  // Refused text is not reported. As value still holds the old amount, the field goes back to it,
  // and the toast says why.
  const onChangeText = (text: string) => {
    if (isAmount(text)) onAmount(row, text);
    else Toast.showError('请输入数字');
  };
  return (
    <>
      <Pressable
        role="button"
        aria-label={`${name}借贷 ${direction}`}
        disabled={isReadOnly}
        style={[styles.cell, styles.direction]}
        onPress={() => onChoose(row, Column.Direction)}
      >
        <Text style={[styles.side, direction !== '' && (isCredit ? styles.credit : styles.debit)]}>{direction || '借/贷'}</Text>
      </Pressable>
      <Pressable
        role="button"
        aria-label={`${name}科目 ${account}`}
        disabled={isReadOnly}
        style={[styles.cell, styles.account, isCredit && styles.indented]}
        onPress={() => onChoose(row, Column.Account)}
      >
        <Text style={[styles.text, !account && {color: faint}]}>{account || '选择科目'}</Text>
      </Pressable>
      <NoScaleTextInput
        aria-label={`${name}金额`}
        value={amount}
        onChangeText={onChangeText}
        readOnly={isReadOnly}
        keyboardType="numeric"
        placeholder="0.00"
        placeholderTextColor={faint}
        style={[styles.cell, styles.text, styles.amount, styles.figures]}
      />
    </>
  );
}

/**
 * Direction, amount and delete have fixed widths and account takes the rest; head and rows share
 * these styles, which keeps the columns in line. debit and credit come after side in the style
 * list, so their size of 15 replaces its 13.
 */
const useStyles = createStyles({
  table: {marginTop: 12, borderWidth: 1, borderColor: shades.border, borderRadius: 8, overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'stretch', minHeight: 50, borderBottomWidth: 1, borderColor: shades.line},
  head: {alignItems: 'center', minHeight: 38, backgroundColor: shades.box},
  title: {fontSize: 13, lineHeight: 18, color: shades.quietText},
  cell: {justifyContent: 'center', paddingVertical: 8},
  direction: {width: 66, textAlign: 'center', alignItems: 'center', borderRightWidth: 1, borderColor: shades.line},
  account: {flex: 1, paddingHorizontal: 10},
  indented: {paddingLeft: 26},
  amount: {width: 104, paddingHorizontal: 10, textAlign: 'right', borderLeftWidth: 1, borderColor: shades.line},
  text: {fontSize: 15, lineHeight: 21, color: shades.text},
  figures: {fontVariant: ['tabular-nums']},
  side: {minWidth: 30, borderRadius: 6, textAlign: 'center', fontSize: 13, lineHeight: 28, color: shade('#B4BCCB', '#777777')},
  debit: {fontSize: 15, fontWeight: '600', color: shades.accentText, backgroundColor: shade('#E8F0FF', '#2C3A5C')},
  credit: {fontSize: 15, fontWeight: '600', color: shade('#E8752A', '#F0A878'), backgroundColor: shade('#FFF0E5', '#54392A')},
  delete: {width: 34, alignItems: 'center', justifyContent: 'center'},
  hidden: {opacity: 0},
  minus: {fontSize: 18, color: '#F75345'},
  add: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 44},
  plus: {fontSize: 17, color: shades.accentText},
  addText: {fontSize: 14, color: shades.accentText},
});
