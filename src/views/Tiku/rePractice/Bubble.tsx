/*
 * Gives the frames in which the turns of the conversation are drawn: a bubble beside the teacher's
 * picture, and a centred title over a line of text with a small icon. Both only lay out what they
 * are given and share one set of styles.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

/** What the teacher says. */
export function TeacherBubble({children}: {children: ReactNode}) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Image source={require('../image/teacher.png') as number} style={styles.teacher} />
      <View style={styles.bubble}>{children}</View>
    </View>
  );
}

/** Stands between two questions, before the first and after the last. */
export function Interlude({title, text}: {title: string; text: string}) {
  const styles = useStyles();
  return (
    <View style={styles.interlude}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.line}>
        <Image source={require('../image/tip.png') as number} style={styles.tip} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * `bubble` takes the width that the picture leaves, so long content wraps inside it. `text` may
 * only shrink: a short line stays centred together with its icon, and a long one wraps instead of
 * pushing past the edge. The corner of 2 overrides the radius of 14 on the picture's side.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', gap: 10, paddingRight: 24},
  teacher: {width: 40, height: 40},
  bubble: {flex: 1, gap: 10, padding: 14, borderRadius: 14, borderTopLeftRadius: 2, backgroundColor: shades.surface},
  interlude: {gap: 6, paddingVertical: 6, paddingHorizontal: 14},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: shades.text},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6},
  tip: {width: 18, height: 18},
  text: {flexShrink: 1, fontSize: 13, lineHeight: 20, color: shades.softText},
});
