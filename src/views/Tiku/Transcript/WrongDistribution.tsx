/*
 * Lists the sections that hold wrong answers, each with its count and a bar for its share of all
 * the mistakes in the paper. The total comes from the record and the rows from the section list,
 * so the bars are relative to the whole paper and not to the worst section.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import type {RecordSummary} from '../../../services/tikuRecords';
import {ProgressBar} from '../components/tikuComponents';

interface Props {
  /**
   * Narrowed to the one field needed, the total that the shares are divided by.
   */
  recordInfo: Pick<RecordSummary['recordInfo'], 'wrongQuestion'>;
  wrongSections: RecordSummary['wrongSectionList'];
}

/** In which sections the wrong answers lie. */
export function WrongDistribution({recordInfo: {wrongQuestion}, wrongSections}: Props) {
  const styles = useStyles();
  // A total of 0 is passed on as 0 percent, which avoids dividing by it. Otherwise the share is
  // rounded down: 3 of 8 mistakes give 37.
  return (
    <View>
      <View style={styles.row}>
        <Text style={[styles.section, styles.head]}>错题分布</Text>
        <Text style={styles.head}>数量</Text>
      </View>
      {wrongSections.map(({id, name, questionCount}) => (
        <View key={id} style={styles.row}>
          <View style={styles.section}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <ProgressBar notAllRadius percent={wrongQuestion && Math.floor((questionCount * 100) / wrongQuestion)} />
          </View>
          <Text style={styles.count}>{questionCount}</Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'center', gap: 24, paddingVertical: 8},
  section: {flex: 1, gap: 8},
  head: {fontSize: 13, lineHeight: 18, color: shades.quietText},
  name: {fontSize: 13, lineHeight: 18, color: shades.text},
  count: {minWidth: 26, fontSize: 15, fontWeight: '600', textAlign: 'center', color: shades.text},
});
