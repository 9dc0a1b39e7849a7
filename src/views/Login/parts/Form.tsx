import type {ReactNode} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';

/** The header of the sign-in pages lies on the page's own ground. */
export const plainHeader = {bgColor: '#F6F9FE', textColor: '#333', darkBgColor: '#1F1F1F'};

/** A form to the browser as well, so that it offers and keeps passwords. */
export function Form({title, note, children}: {title: string; note?: string; children: ReactNode}) {
  const styles = useStyles();
  return (
    <View role="form" aria-label={title}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {note && <Text style={styles.note}>{note}</Text>}
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const useStyles = createStyles({
  title: {fontSize: 24, lineHeight: 32, fontWeight: '600', color: shades.text},
  note: {marginTop: 4, fontSize: 13, lineHeight: 18, color: shades.quietText},
  body: {marginTop: 20},
});
