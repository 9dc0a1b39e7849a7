/*
 * Lists the tallies it is given as a striped table under a fixed header, one row for each tally in
 * the order received.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import type {DailyTypeTally} from '../../../services/questionRecords';
import {typeNames} from './grades';

/** Right and wrong answers of a day by question type. */
export function TypeTable({tallies}: {tallies: DailyTypeTally[]}) {
  const styles = useStyles();
  // An empty list leaves just the header. Rows are keyed by place, so two tallies of the same type
  // don't clash, and a type without a name shows '--'. Striping starts with `even`, as the first
  // place is 0.
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <Text style={styles.head}>题型</Text>
        <Text style={[styles.head, styles.right]}>答对</Text>
        <Text style={[styles.head, styles.wrong]}>答错</Text>
      </View>
      {tallies.map(({question_type, right, wrong}, place) => (
        <View key={place} style={[styles.row, place % 2 === 0 ? styles.even : styles.odd]}>
          <Text style={styles.cell}>{typeNames[question_type] ?? '--'}</Text>
          <Text style={styles.cell}>{right}</Text>
          <Text style={styles.cell}>{wrong}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The table hides its overflow so that the coloured rows are cut to its rounded corners. Equal
 * flex in `head` and `cell` keeps the columns in line.
 */
const useStyles = createStyles({
  table: {borderRadius: 8, overflow: 'hidden'},
  row: {flexDirection: 'row', alignItems: 'center', height: 40},
  even: {backgroundColor: shade('#E2E5F0', '#454B5A')},
  odd: {backgroundColor: shades.surface},
  head: {flex: 1, fontSize: 13, fontWeight: '600', textAlign: 'center', color: shades.softText},
  right: {color: shades.right},
  wrong: {color: shade('#C63D20', '#F6887A')},
  cell: {flex: 1, fontSize: 14, textAlign: 'center', color: shades.text},
});
