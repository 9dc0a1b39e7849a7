import {Children, Fragment, type ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {Card} from './Card';
import {createStyles} from './createStyles';
import Icon from './Icon';
import {shades} from './shades';
import Touchable from './Touchable';

/** One card of rows with a thin line between them. */
export function Rows({children}: {children: ReactNode}) {
  const styles = useStyles();
  return (
    <Card style={styles.rows}>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          {row}
        </Fragment>
      ))}
    </Card>
  );
}

interface RowProps {
  /** Stands before the label, 24 points wide. */
  picture?: number;
  label: string;
  /** Small print under the label. */
  note?: string;
  value?: ReactNode;
  /** A row that can be pressed has a chevron. */
  onPress?: () => void;
  /** Takes the place of the chevron. */
  end?: ReactNode;
}

/** A setting or a fact: its name at the left, its value at the right. */
export function Row({picture, label, note, value, onPress, end}: RowProps) {
  const styles = useStyles();
  const isText = typeof value === 'string';
  const Line = onPress ? Touchable : View;
  return (
    <Line style={styles.row} {...(onPress && {activeOpacity: 0.6, onPress})}>
      {picture && <Image source={picture} style={styles.picture} />}
      <View style={[styles.names, !isText && styles.shrinking]}>
        <Text style={styles.label}>{label}</Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      {isText ? (
        <Text numberOfLines={2} style={styles.value}>
          {value}
        </Text>
      ) : (
        value
      )}
      {end ?? (onPress && <Icon type="EvilIcons" name="chevron-right" style={styles.chevron} />)}
    </Line>
  );
}

const useStyles = createStyles({
  rows: {padding: 0, overflow: 'hidden'},
  line: {height: StyleSheet.hairlineWidth, marginLeft: 16, backgroundColor: shades.line},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 12, paddingHorizontal: 16},
  picture: {width: 24, height: 24},
  names: {flexGrow: 1},
  /** Beside a switch or nothing the name gives way. */
  shrinking: {flexShrink: 1},
  label: {fontSize: 15, color: shades.text},
  note: {marginTop: 4, fontSize: 12, lineHeight: 17, color: shades.quietText},
  value: {flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: shades.quietText},
  chevron: {marginHorizontal: -8, fontSize: 26, color: shades.quietText},
});
