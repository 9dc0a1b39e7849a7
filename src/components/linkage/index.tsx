import {useRef, useState, type ComponentRef} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {useBackKey} from '../../hooks/useBackKey';
import {useInFront} from '../../hooks/useInFront';
import {scaleSize} from '../../utils/device/deviceUtils';
import {createStyles} from '../createStyles';
import {measureBox} from '../measureBox';
import {Overlay} from '../Overlay/Overlay';
import {shades} from '../shades';
import Touchable from '../Touchable';

/** One filter: its options and the value of the chosen one. */
export interface LinkageColumn {
  value: number;
  list: {name: string; value: number}[];
  /** What the header shows in place of the chosen option's name. */
  title?: string;
}

interface Props<Column extends LinkageColumn> {
  dataList?: Column[];
  /** Gets a copy of all columns with the new value, and what was chosen. */
  updateData: (columns: Column[], chosen: {index: number; value: number}) => void;
  /** What a column shows before a choice; "" for none. */
  placeholderTextArr?: string[];
  align?: 'left';
  /** Opens the list so far above the bar in place of right under it. */
  height?: number;
}

const BAR = scaleSize(46);
const ROW = scaleSize(57);
const MOST_ROWS = 6;

/** The filters above a list. The list below them is covered while one is open; the caller keeps the values. */
export default function Linkage<Column extends LinkageColumn>({dataList = [], updateData, placeholderTextArr, align, height}: Props<Column>) {
  const styles = useStyles();
  const bar = useRef<ComponentRef<typeof View>>(null);
  const [top, setTop] = useState(0);
  const [open, setOpen] = useState<number>();
  const [selectIndex, setSelectIndex] = useState(0);
  // A link or a notice can open another screen meanwhile: there the list doesn't show.
  const isInFront = useInFront();
  const column = isInFront && open !== undefined ? dataList[open] : undefined;
  const close = () => setOpen(undefined);

  const toggle = async (index: number) => {
    if (index === open) return close();
    // The bar may have moved since it was laid out.
    const box = await measureBox(bar.current);
    setTop(box?.y ?? 0);
    setOpen(index);
  };
  const choose = (index: number, position: number, value: number) => {
    const columns = dataList.map((each) => ({...each, list: each.list.map((option) => ({...option}))}));
    columns[index]!.value = value;
    updateData(columns, {index, value});
    setSelectIndex(position);
    close();
  };

  return (
    <View ref={bar} style={styles.bar}>
      {dataList.map((each, index) => (
        <Touchable
          key={index}
          aria-expanded={index === open}
          style={[styles.header, align === 'left' && styles.atLeft]}
          onPress={() => toggle(index)}
        >
          <Text numberOfLines={1} style={[styles.title, index === open && styles.chosen]}>
            {findTitle(dataList, index, selectIndex, placeholderTextArr)}
          </Text>
          <View style={[styles.triangle, index === open && styles.turned]} />
        </Touchable>
      ))}
      {column && (
        <Overlay>
          <DropDown
            column={column}
            top={height === undefined ? top + BAR : top - height}
            onChoose={(position, value) => choose(open!, position, value)}
            onClose={close}
          />
        </Overlay>
      )}
    </View>
  );
}

interface DropDownProps {
  column: LinkageColumn;
  top: number;
  onChoose: (position: number, value: number) => void;
  onClose: () => void;
}

function DropDown({column, top, onChoose, onClose}: DropDownProps) {
  const styles = useStyles();
  const count = column.list.length;
  useBackKey(() => {
    onClose();
    return true;
  });
  return (
    <View style={[styles.dropDown, {top}]}>
      <ScrollView bounces={false} style={[styles.options, {height: count > MOST_ROWS ? MOST_ROWS * ROW + 30 : count * ROW}]}>
        {column.list.map(({name, value}, position) => (
          <Touchable key={value} role="radio" aria-checked={value === column.value} style={styles.option} onPress={() => onChoose(position, value)}>
            <Text numberOfLines={1} style={[styles.title, value === column.value && styles.chosen]}>
              {name}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <Pressable aria-label="关闭筛选" role="button" style={styles.dim} onPress={onClose} />
    </View>
  );
}

/**
 * What a column's header shows. `selectIndex` is the position of the option chosen last, in whichever column:
 * while it is the first, every column that has a placeholder shows it.
 */
function findTitle(columns: LinkageColumn[], index: number, selectIndex: number, placeholders: string[] = []) {
  const placeholder = placeholders.length === columns.length && placeholders[index];
  if (selectIndex === 0 && placeholder) return placeholder;
  const {value, list, title} = columns[index]!;
  return title ?? list.find((option) => option.value === value)?.name;
}

const useStyles = createStyles({
  bar: {flexDirection: 'row', height: BAR, backgroundColor: shades.surface},
  header: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 8},
  atLeft: {justifyContent: 'flex-start', paddingLeft: scaleSize(20)},
  title: {flexShrink: 1, fontSize: 14, color: shades.text},
  chosen: {fontWeight: '500', color: shades.accentText},
  triangle: {
    borderTopWidth: 5,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: '#B0B6C0',
  },
  turned: {transform: [{rotate: '180deg'}]},
  dropDown: {position: 'absolute', right: 0, bottom: 0, left: 0},
  options: {flexGrow: 0, backgroundColor: shades.surface},
  option: {height: ROW, justifyContent: 'center', paddingHorizontal: 20, borderTopWidth: StyleSheet.hairlineWidth, borderColor: shades.line},
  dim: {flex: 1, backgroundColor: '#00000080'},
});
