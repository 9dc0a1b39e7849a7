/*
 * Draws a card that names another exam category and how many of its contests are running. A press
 * anywhere on it replaces the current contest page with the same page for that category, so moving
 * between categories does not pile up screens.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {replace} from '../../../navigation';
import type {OtherMockItem} from '../../../services/mockActivityApi';
import {categoryNames} from './activity';

/** Another category with contests; they take the place of these. */
export function OtherMockCard({item: {examTypeID, name, count}}: {item: OtherMockItem}) {
  // The tab's text is looked up by id in categoryNames, while the sentence below uses the name
  // that came with the item.
  const styles = useStyles();
  return (
    <Touchable style={styles.card} onPress={() => replace('MockTestCompetition', {id: examTypeID})}>
      <Text style={styles.tab}>{categoryNames[examTypeID]}</Text>
      <View style={styles.row}>
        <Text style={styles.text}>
          <Text style={styles.mark}>{name}</Text>等<Text style={styles.mark}>{count}</Text>场模考正在进行中...
        </Text>
        <Text style={styles.button}>查看</Text>
      </View>
    </Touchable>
  );
}

/**
 * The button is only a Text without a press handler of its own; the whole card takes the press.
 * Its line height of 30 with a radius of 15 gives the pill shape.
 */
const useStyles = createStyles({
  card: {overflow: 'hidden', borderRadius: 14, backgroundColor: shades.surface},
  tab: {
    alignSelf: 'flex-start',
    paddingHorizontal: 14,
    borderBottomRightRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    fontWeight: '500',
    color: shade('#7A3E08', '#FFD9A8'),
    backgroundColor: shade('#FFE0BF', '#56463A'),
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  text: {flex: 1, fontSize: 13, lineHeight: 20, color: shades.softText},
  mark: {fontWeight: '600', color: shades.accentText},
  button: {paddingHorizontal: 16, borderRadius: 15, overflow: 'hidden', fontSize: 13, lineHeight: 30, fontWeight: '500', color: 'white', backgroundColor: shades.accent},
});
