/*
 * Draws one task as a rounded line whose colours follow its tone. The week uses the full form,
 * with a dot, up to two lines of text, an info line and a check mark at the end. The small form
 * for a month cell drops the dot and the info, keeps the text to one line and moves the check mark
 * to the front.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import ImageRes from '../../../image/ImageRes';
import type {Chip} from './chips';

/** A task as a coloured line, in the month a very small one. */
export function TaskChip({chip: {text, info, tone, dot, isChecked}, isSmall = false}: {chip: Chip; isSmall?: boolean}) {
  const styles = useStyles();
  // Later styles win, so the order matters: small overrides the chip's measures, and checked comes
  // last to replace the tone's colour with grey. Boolean(info) keeps an empty string from being
  // rendered straight into a View.
  return (
    <View style={[styles.chip, styles[`${tone}Ground`], isSmall && styles.small]}>
      {isChecked && isSmall && <Image source={ImageRes.ok_select} style={styles.smallCheck} />}
      {dot && !isSmall && <View style={[styles.dot, dot === 'practice' ? styles.practice : styles.homework]} />}
      <View style={styles.texts}>
        <Text numberOfLines={isSmall ? 1 : 2} style={[styles.text, styles[tone], isSmall && styles.smallText, isChecked && styles.checked]}>
          {text}
        </Text>
        {!isSmall && Boolean(info) && <Text style={[styles.text, styles.info]}>{info}</Text>}
      </View>
      {isChecked && !isSmall && <Image source={ImageRes.ok_select} style={styles.check} />}
    </View>
  );
}

/**
 * The tone picks two entries by name, one for the text and one with "Ground" added: "live" uses
 * live and liveGround. A new tone needs both. In the small form the least height falls from 26 to
 * 15, so that several tasks fit into one day.
 */
const useStyles = createStyles({
  chip: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 26, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 6},
  paperGround: {backgroundColor: shade('#F2FBF5', '#2F4434')},
  studyGround: {backgroundColor: shade('#FFF8F0', '#453A2C')},
  liveGround: {backgroundColor: shade('#F2F6FF', '#2E3A55')},
  paper: {color: shade('#3ECB6D', '#8FD8AE')},
  study: {color: shade('#FF9B1A', '#F0BE7A')},
  live: {color: shade(shades.accent, '#A9C4FF')},
  texts: {flex: 1},
  text: {fontSize: 12, lineHeight: 17, fontWeight: '500'},
  info: {color: shade(shades.accent, '#A9C4FF'), fontWeight: '400'},
  checked: {color: shade('#686F7B', '#B0B0B0')},
  dot: {width: 6, height: 6, borderRadius: 3},
  practice: {backgroundColor: shade('#FF9B1A', '#B9751B')},
  homework: {backgroundColor: shade(shades.accent, '#4772C6')},
  check: {width: 16, height: 16},
  small: {gap: 1, minHeight: 15, marginTop: 2, paddingVertical: 0, paddingHorizontal: 2, borderRadius: 3},
  smallText: {fontSize: 9, lineHeight: 15},
  smallCheck: {width: 8, height: 8},
});
