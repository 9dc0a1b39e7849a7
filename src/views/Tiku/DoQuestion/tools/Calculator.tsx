/*
 * Draws a calculator's display and keys but does no arithmetic itself. Each key carries a Change,
 * a press hands it to the memory, and useStore redraws the display from the calculation kept
 * there. The one key without a Change calls the page's handler to put the sheet away.
 */
import {useEffect, useState} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../../components/createStyles';
import {shades} from '../../../../components/shades';
import Touchable from '../../../../components/Touchable';
import {useStore} from '../../../../utils/Store';
import {clearValue, deleteLast, display, doMath, setCalcFunction, setDisplayValue, toggleNegative, type Calculation, type Change, type Operator} from './calculation';
import {CalculatorMemory} from './CalculatorMemory';
import {ToolIcon, type ToolIconName} from './ToolIcon';

interface CalculatorProps {
  handleToggleVisible: () => void;
}

interface Key {
  label: string;
  /** In place of the label. */
  icon?: ToolIconName;
  /**
   * Names an entry of useStyles below, since the key looks its style up by this word.
   */
  look?: 'quiet' | 'equal';
  /** Without one the key puts the calculator away. */
  change?: Change;
}

/**
 * The label is also what gets entered, which is why the decimal point can be made here too.
 */
const digit = (label: string): Key => ({label, change: setDisplayValue(label)});
const operator = (label: Operator): Key => ({label, look: 'quiet', change: setCalcFunction(label)});
/**
 * Built once when the module loads, as the keys hold no state. Labels must differ within a row,
 * because they serve as React keys, and they are what a screen reader says for the icon keys.
 */
const rows: Key[][] = [
  [
    {label: 'C', look: 'quiet', change: clearValue},
    {label: '删除', icon: 'backspace', look: 'quiet', change: deleteLast},
    {label: '正负号', icon: 'negative', look: 'quiet', change: toggleNegative},
    operator('÷'),
  ],
  [digit('7'), digit('8'), digit('9'), operator('×')],
  [digit('4'), digit('5'), digit('6'), operator('-')],
  [digit('1'), digit('2'), digit('3'), operator('+')],
  [{label: '收起', icon: 'down'}, digit('0'), digit('.'), {label: '=', look: 'equal', change: doMath}],
];

/** A plain calculator beside a question. */
export default function Calculator({handleToggleVisible}: CalculatorProps) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // The initialiser runs once per mounted calculator. A memory made on every render would lose the
  // calculation.
  const [memory] = useState(() => new CalculatorMemory());
  // "void" drops the result of load, since an effect may return nothing but a clean-up function.
  useEffect(() => void memory.load(), [memory]);

  return (
    <View style={[styles.sheet, {paddingBottom: Math.max(8, bottom)}]}>
      <CalculatorDisplay calculation={useStore(memory, (calculation) => calculation)} />
      {rows.map((keys, index) => (
        <View key={index} style={styles.row}>
          {keys.map(({label, icon, look, change}) => (
            <Touchable
              key={label}
              aria-label={label}
              activeOpacity={0.5}
              style={[styles.key, look && styles[look]]}
              onPress={() => (change ? memory.press(change) : handleToggleVisible())}
            >
              {icon ? <ToolIcon name={icon} size={22} /> : <Text style={[styles.label, look === 'equal' && styles.equalLabel]}>{label}</Text>}
            </Touchable>
          ))}
        </View>
      ))}
    </View>
  );
}

function CalculatorDisplay({calculation}: {calculation: Calculation}) {
  const styles = useStyles();
  // The smaller line above comes first, then the large value.
  const [above, value] = display(calculation);
  return (
    <View role="status" aria-label="计算结果" style={styles.display}>
      <Text numberOfLines={1} style={styles.above}>
        {above}
      </Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The display's lines have fixed heights, so an empty upper line still takes its 20 and the keys
 * do not jump. The rows share the remaining height equally.
 */
const useStyles = createStyles({
  sheet: {
    flex: 1,
    gap: 6,
    paddingTop: 10,
    paddingHorizontal: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: shade('#EEF1F6', '#262626'),
  },
  display: {paddingHorizontal: 12},
  above: {height: 20, fontSize: 15, lineHeight: 20, textAlign: 'right', color: shades.quietText},
  value: {height: 34, fontSize: 25, lineHeight: 34, fontWeight: '500', textAlign: 'right', color: shades.text},
  row: {flex: 1, flexDirection: 'row', gap: 6},
  key: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: shade('#FFFFFF', '#444444')},
  quiet: {backgroundColor: shade('#DDE3EE', '#363636')},
  equal: {backgroundColor: '#FF8A3D'},
  label: {fontSize: 20, color: shades.text},
  equalLabel: {fontWeight: '600', color: '#FFFFFF'},
});
