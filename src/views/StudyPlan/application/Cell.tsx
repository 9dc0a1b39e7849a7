/*
 * Draws the rows of the two form pages: a starred title above either a chosen answer or a text
 * field. The rows keep no state. Values come in through the props, and taps and typing go out
 * through the callbacks, so a new answer shows only once the calling form passes it back in. Both
 * kinds of row share the label and the styles.
 */
import type {ReactNode} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

interface Props {
  title: string;
  /** "" shows what to do. */
  value?: string;
  /** Several answers, each on a mark of its own. */
  chips?: string[];
  /**
   * ChoiceCell adds no guard against a second tap; the forms send the openers of their wheels
   * through `useTapGate` for that.
   */
  onPress: () => void;
}

/** A question with the answer that was chosen. */
export function ChoiceCell({title, value, chips, onPress}: Props) {
  const styles = useStyles();
  // Chips win over `value`. An empty list counts as no answer, so with no value either, the hint
  // shows.
  return (
    <Touchable style={styles.cell} onPress={onPress}>
      <Label title={title} />
      <View style={styles.answer}>
        {chips?.length ? <Chips words={chips} /> : <Text style={value ? styles.value : styles.hint}>{value || '请选择'}</Text>}
        <Icon type="EvilIcons" name="chevron-right" style={styles.chevron} />
      </View>
    </Touchable>
  );
}

interface TextProps {
  title: string;
  value: string;
  /**
   * False locks the field, and its value stays readable.
   */
  isOpen: boolean;
  onChangeText: (text: string) => void;
  /**
   * ParticularsForm saves here; `onChangeText` alone sends nothing.
   */
  onBlur: () => void;
}

/** A question that is answered in words. */
export function TextCell({title, value, isOpen, onChangeText, onBlur}: TextProps) {
  const styles = useStyles();
  return (
    <View style={styles.cell}>
      <Label title={title} />
      <NoScaleTextInput
        aria-label={title}
        placeholder="请输入"
        returnKeyType="next"
        editable={isOpen}
        value={value}
        style={styles.input}
        onChangeText={onChangeText}
        onBlur={onBlur}
      />
    </View>
  );
}

/**
 * The star is nested in the title's text behind a no-break space, so it flows with the title and
 * doesn't wrap onto a line by itself.
 */
function Label({title}: {title: string}) {
  const styles = useStyles();
  return (
    <Text style={styles.title}>
      {title}
      <Text style={styles.must}>{'\u00A0*'}</Text>
    </Text>
  );
}

/** Words side by side. */
export function Chips({words}: {words: readonly string[]}) {
  // The index is part of the key, so a word that is given twice still makes two distinct keys.
  const styles = useStyles();
  return (
    <View style={styles.chips}>
      {words.map((word, index) => (
        <Text key={`${index} ${word}`} style={styles.chip}>
          {word}
        </Text>
      ))}
    </View>
  );
}

export function Notice({children}: {children: ReactNode}) {
  const styles = useStyles();
  return <Text style={styles.notice}>{children}</Text>;
}

/**
 * `flex: 1` on value, hint and chips pushes the chevron to the right edge. A chip's radius of 13
 * is half its line height of 26, which rounds its ends fully.
 */
const useStyles = createStyles({
  cell: {gap: 8, paddingVertical: 14, borderBottomWidth: 1, borderColor: shades.line},
  title: {fontSize: 13, lineHeight: 19, color: shades.quietText},
  must: {color: shades.wrong},
  answer: {flexDirection: 'row', alignItems: 'center', gap: 8},
  value: {flex: 1, fontSize: 15, lineHeight: 22, color: shades.text},
  hint: {flex: 1, fontSize: 15, lineHeight: 22, color: shades.quietText},
  input: {height: 30, padding: 0, fontSize: 15, color: shades.text},
  chevron: {marginRight: -6, fontSize: 26, color: shades.quietText},
  chips: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {maxWidth: '100%', paddingHorizontal: 10, borderRadius: 13, fontSize: 12, lineHeight: 26, overflow: 'hidden', color: shades.accentText, backgroundColor: shades.paleAccent},
  notice: {fontSize: 13, lineHeight: 20, color: shades.softText},
});
