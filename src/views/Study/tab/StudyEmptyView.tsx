/*
 * Fills the place of an empty section with a centred card: a main line, and below it a quieter
 * line and a button where they are given.
 */
import {Text} from 'react-native';

import {Card} from '../../../components/Card';
import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

interface Props {
  /**
   * The default stands in for a missing text, not for an empty one.
   */
  text?: string;
  /** A second, quieter line. */
  exp?: string;
  btnText?: string;
  /**
   * The button needs both this and `btnText`; with one of them alone it is left out.
   */
  onPress?: () => void;
}

/** A section of the study tab without content, in as little room as a card takes. */
export function StudyEmptyView({text = '暂无数据', exp, btnText, onPress}: Props) {
  const styles = useStyles();
  return (
    <Card style={styles.box}>
      <Text style={styles.text}>{text}</Text>
      {exp && <Text style={styles.exp}>{exp}</Text>}
      {btnText && onPress && (
        <Touchable style={styles.button} onPress={onPress}>
          <Text style={styles.label}>{btnText}</Text>
        </Touchable>
      )}
    </Card>
  );
}

/**
 * The height is a minimum, so long texts let the card grow. Both lines and the button with their
 * gaps take 21 + 6 + 18 + 6 + 6 + 33 = 90, which stays within 103 before any padding of the card.
 */
const useStyles = createStyles({
  box: {alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 103, marginHorizontal: 15, marginBottom: 20},
  text: {fontSize: 15, lineHeight: 21, fontWeight: '500', color: shades.text},
  exp: {fontSize: 12, lineHeight: 18, color: shades.quietText},
  button: {justifyContent: 'center', height: 33, marginTop: 6, paddingHorizontal: 20, borderRadius: 17, backgroundColor: shades.accent},
  label: {fontSize: 13, fontWeight: '500', color: 'white'},
});
