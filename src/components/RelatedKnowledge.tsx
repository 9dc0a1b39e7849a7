/*
 * Lists knowledge points as rows that lead to their detail screens, with a toggle below that
 * unfolds and folds the list. A single number in state, `shown`, drives both: it cuts the list and
 * tells the toggle which way it stands.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import ImageRes from '../image/ImageRes';
import {navigate} from '../navigation';
import type {KnowledgePointLink} from '../services/questionRecords';
import {createStyles} from './createStyles';
import {FoldToggle} from './FoldToggle';
import {shades} from './shades';
import Touchable from './Touchable';

/**
 * Doubles as the mark of the folded state: the toggle compares `shown` with it, so both must use
 * the same constant.
 */
const FIRST = 3;

/** The knowledge points to revise, the first three until more are asked for. */
export function RelatedKnowledge({knowledges}: {knowledges: KnowledgePointLink[]}) {
  const styles = useStyles();
  // A count, not a flag: with 8 points a press sets it to 8 and the next one back to 3. A list
  // shorter than the count is simply shown whole.
  const [shown, setShown] = useState(FIRST);
  return (
    <View>
      <Text style={styles.title}>相关知识点巩固</Text>
      {knowledges.slice(0, shown).map(({id, name}) => (
        <Touchable key={id} style={styles.row} onPress={() => navigate('KnowledgeDetail', {id})}>
          <View style={styles.dot} />
          <Text style={styles.name}>{name}</Text>
          <Image source={ImageRes.arrow_right} style={styles.arrow} />
        </Touchable>
      ))}
      {knowledges.length > 1 && (
        <FoldToggle isFolded={shown === FIRST} onPress={() => setShown(shown === FIRST ? knowledges.length : FIRST)} />
      )}
    </View>
  );
}

const useStyles = createStyles({
  title: {marginBottom: 6, fontSize: 15, lineHeight: 22, fontWeight: '600', color: shades.text},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    marginTop: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: shades.box,
  },
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: shades.accent},
  name: {flex: 1, fontSize: 14, lineHeight: 20, color: shades.text},
  arrow: {width: 12, height: 12},
});
