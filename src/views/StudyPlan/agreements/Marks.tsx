/*
 * Small pieces for showing a paper: its kind and title, its state as a round stamp, and a labelled
 * fact. They hold no state; the words and colours of kinds and states come from `states`, the rest
 * from the props.
 */
import {Text, View} from 'react-native';

import {createStyles, shade, useShade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import {AGREEMENT, kindOf, stateOf} from './states';

/** What a paper is, before its title. */
export function PaperTitle({type, title}: {type: number; title: string}) {
  // Agreements get a background of their own; any other type keeps the common one of `kind`.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={[styles.kind, type === AGREEMENT && styles.agreement]}>{kindOf(type)}</Text>
      <Text style={styles.title}>{title}</Text>
    </View>
  );
}

/** How it stands, stamped on its card. */
export function Stamp(paper: {type: number; status?: number}) {
  const styles = useStyles();
  const state = stateOf(paper);
  // Called before the early return with an empty string as fallback, because a hook may not be
  // skipped when there is no state. Without one no stamp is drawn.
  const colour = useShade(state?.colour ?? '');
  if (!state) return null;
  return (
    <View style={[styles.stamp, {borderColor: colour}]}>
      <Text style={[styles.word, {color: colour}]}>{state.word}</Text>
    </View>
  );
}

/** A fact of the paper. */
export function Fact({label, value}: {label: string; value?: string}) {
  // A missing value leaves its place empty, while the label stays.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * `stamp` is laid over the lower right corner of what contains it, and its `pointerEvents` let a
 * touch through to what lies beneath. Its radius of 31 is half of 62, which makes it a circle:
 * change width, height and radius together.
 */
const useStyles = createStyles({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  kind: {paddingHorizontal: 6, borderRadius: 4, fontSize: 11, lineHeight: 20, overflow: 'hidden', color: 'white', backgroundColor: shade('#0F7F50', '#0F7F50')},
  agreement: {backgroundColor: '#C23B30'},
  title: {flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '600', color: shades.text},
  label: {width: 72, fontSize: 13, lineHeight: 20, color: shades.quietText},
  value: {flex: 1, fontSize: 13, lineHeight: 20, color: shades.softText},
  stamp: {
    position: 'absolute',
    right: 14,
    bottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 62,
    height: 62,
    borderWidth: 2,
    borderRadius: 31,
    transform: [{rotate: '-18deg'}],
    pointerEvents: 'none',
  },
  word: {fontSize: 14, fontWeight: '600'},
});
