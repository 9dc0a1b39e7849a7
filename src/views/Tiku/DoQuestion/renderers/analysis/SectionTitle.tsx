/*
 * Draws a heading with a coloured bar, the title and optional children. The ref ends up on the
 * outer row, so a parent can reach the whole heading and not just its text.
 */
import type {ComponentRef, ReactNode, Ref} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../../../components/createStyles';
import {shades} from '../../../../../components/shades';

interface Props {
  title: string;
  ref?: Ref<ComponentRef<typeof View>>;
  /** Stands at the right. */
  children?: ReactNode;
}

export function SectionTitle({title, ref, children}: Props) {
  const styles = useStyles();
  return (
    <View ref={ref} style={styles.line}>
      <View style={styles.bar} />
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * The title's flex of 1 takes the free width; that is what pushes the children to the right edge.
 */
const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  bar: {width: 4, height: 16, borderRadius: 2, backgroundColor: shades.accent},
  title: {flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
});
