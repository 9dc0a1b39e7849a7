/*
 * Draws a pressable card with one line for the subject and the days left until the deadline below
 * it, between two pictures that follow dark mode. It keeps no state of its own: the subject, the
 * deadline and the press handler all come from the caller, and the whole card is the button.
 */
import {Image, Text, View} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import {DaysLeft} from '../../../shared/courses/DaysLeft';

interface Props {
  /**
   * The short name wins, and an empty one counts as missing because the label uses `||`. With
   * neither name, the label ends after its colon.
   */
  item: {name?: string; shortName?: string};
  /** Of the class. */
  deadline?: string;
  onPress: () => void;
}

/** The question bank of a subject. */
export function StudyTikuCard({item: {name = '', shortName}, deadline, onPress}: Props) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <Card style={styles.card} onPress={onPress}>
      <Image source={isDark ? ImageRes.question_bank_title_image_dark : ImageRes.question_bank_title_image} style={styles.sign} />
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>{`科目：${shortName || name}`}</Text>
        <DaysLeft deadline={deadline} />
      </View>
      <Image source={isDark ? ImageRes.question_bank_pencil_dark : ImageRes.question_bank_pencil} style={styles.pencil} />
    </Card>
  );
}

const useStyles = createStyles({
  card: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, marginHorizontal: 15, marginBottom: 12, paddingVertical: 10, paddingHorizontal: 14},
  sign: {width: 24, height: 24},
  facts: {flex: 1},
  name: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  pencil: {width: 37, height: 37},
});
