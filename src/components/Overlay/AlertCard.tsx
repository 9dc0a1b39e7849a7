/*
 * Lays out a question with its answers and leaves closing to the caller. Each button passes its
 * handler's result on to DialogButton, which ignores further presses while a returned promise is
 * under way.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../createStyles';
import {shades} from '../shades';
import {DialogButton} from './DialogButton';

export interface AlertButton {
  /**
   * Also serves as the React key, so two buttons of one card need different texts.
   */
  text: string;
  onPress?: () => unknown;
  /**
   * Picks the style entry of the same name for the label; a button without it gets the default
   * one.
   */
  style?: 'cancel' | 'default' | 'destructive';
}

interface Props {
  title: string;
  /**
   * An absent or empty message draws no line and leaves no gap.
   */
  message?: string;
  /**
   * The buttons share the row evenly: two get 147 each of the card's 294.
   */
  buttons: AlertButton[];
}

/** A title, a text and a row of buttons: what a short question looks like. */
export function AlertCard({title, message, buttons}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      {Boolean(message) && <Text style={styles.message}>{message}</Text>}
      <View style={styles.buttons}>
        {buttons.map(({text, onPress, style = 'default'}, index) => (
          <DialogButton
            key={text}
            text={text}
            onPress={() => onPress?.()}
            style={[styles.button, index > 0 && styles.divided]}
            textStyle={styles[style]}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The last three entries are looked up by AlertButton's style, so their names must match its
 * values.
 */
const useStyles = createStyles({
  card: {width: 294, paddingTop: 30},
  title: {paddingHorizontal: 20, fontSize: 17, fontWeight: '600', textAlign: 'center', color: shades.text},
  message: {marginTop: 10, paddingHorizontal: 20, fontSize: 14, lineHeight: 20, textAlign: 'center', color: shades.softText},
  buttons: {flexDirection: 'row', marginTop: 23, borderTopWidth: 1, borderColor: shades.line},
  button: {flex: 1, height: 50},
  divided: {borderLeftWidth: 1, borderColor: shades.line},
  cancel: {color: '#999'},
  default: {color: shades.accentText},
  destructive: {color: shade('#F75345', '#AE3A30')},
});
