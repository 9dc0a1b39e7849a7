import type {ReactNode} from 'react';
import {Text, View} from 'react-native';

import {screenH, screenW} from '../utils/device/deviceUtils';
import {createStyles, shade} from './createStyles';
import {shades} from './shades';

/** The header of the sign-in pages lies on the page's own ground. */
export const plainHeader = {bgColor: '#F6F9FE', textColor: '#333', darkBgColor: '#1F1F1F'};

/** Of the fields. Turning the phone doesn't stretch them. */
export const formWidth = Math.min(screenW, screenH) - 60;

/** A card to fill in. It is a form to the browser as well, so that it offers and keeps passwords. */
export function Form({title, note, children}: {title: string; note?: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View role="form" aria-label={title} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {note && <Text style={styles.note}>{note}</Text>}
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const PADDING = 18;

const useStyles = createStyles({
  card: {
    width: formWidth + 2 * PADDING,
    padding: PADDING,
    paddingVertical: 24,
    borderRadius: 20,
    backgroundColor: shades.surface,
    boxShadow: shade('0 8px 28px #1B3A7A14', 'none'),
  },
  title: {fontSize: 24, lineHeight: 32, fontWeight: '600', color: shades.text},
  note: {marginTop: 4, fontSize: 13, lineHeight: 18, color: shades.quietText},
  body: {marginTop: 20},
});
