/*
 * Draws a pressable card for a knowledge point: its name on one line, its importance as a row of
 * stars, and the go picture at the end. A press hands the point's id to the redirect callback, so
 * the card itself knows nothing of navigation. The star row is a component of its own, left out
 * when the importance is undefined while its label stays.
 */
import {Image, Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import type {KnowledgePoint} from '../../../services/tikuRecords';
import {isPad, scaleSize} from '../../../utils/device/deviceUtils';
import {GoIcon} from './GoIcon';
import {emptyStar, fullStar} from './pictures';

interface Props {
  /** On the question bank's home, "tkIndexPage", a dot leads the name. */
  scene: 'tkIndexPage' | 'knowledgeListPage';
  data: KnowledgePoint;
  redirect: (id: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A knowledge point and how much it matters in the exam. */
export function KnowledgeItem({scene, data: {id, name, importance}, redirect, style}: Props) {
  const styles = useStyles();
  return (
    <Touchable style={[styles.card, style]} onPress={() => redirect(id)}>
      {scene === 'tkIndexPage' && <View style={styles.dot} />}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <View style={styles.row}>
          <Text style={styles.label}>重要性</Text>
          {importance !== undefined && <Stars importance={importance} />}
        </View>
      </View>
      <GoIcon size={36} style={styles.go} />
    </Touchable>
  );
}

const MOST = 5;

function Stars({importance}: Pick<KnowledgePoint, 'importance'>) {
  const isDark = useDarkMode();
  // MOST is the least number of places, not a cap. Importance 3 gives five places, of which 0, 1
  // and 2 are full; 0 gives five empty ones, and 7 gives seven full ones.
  const stars = Array.from({length: Math.max(importance, MOST)}, (_, place) => place < importance);
  return (
    <View role="img" aria-label={`${importance}星`} style={{flexDirection: 'row'}}>
      {stars.map((isFull, place) => (
        <Image key={place} source={isFull ? fullStar : isDark ? emptyStar.night : emptyStar.day} style={starSize} />
      ))}
    </View>
  );
}

const starSize = {width: scaleSize(14), height: scaleSize(14)};
/**
 * On a phone the row is aligned to its top, so the dot, 6 high, needs a margin of 8 to sit midway
 * in the name's first line of 22: (22 - 6) / 2. On a pad the row is centred and the margin falls
 * to 0.
 */
const useStyles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: isPad ? 'center' : 'flex-start',
    minHeight: 90,
    marginHorizontal: 15,
    marginVertical: 7,
    padding: 20,
    paddingRight: 16,
    borderRadius: 12,
    backgroundColor: shades.surface,
  },
  dot: {width: 6, height: 6, marginTop: isPad ? 0 : 8, marginRight: 10, borderRadius: 3, backgroundColor: shades.accent},
  texts: {flex: 1, marginRight: 12},
  name: {fontSize: 15, lineHeight: 22, fontWeight: '500', color: shades.text},
  row: {flexDirection: 'row', alignItems: 'center', marginTop: 8},
  label: {marginRight: 8, fontSize: 12, color: shades.quietText},
  go: {alignSelf: 'center'},
});
