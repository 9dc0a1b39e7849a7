import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {useFootRoom} from '../hooks/useFootRoom';
import {useKeyboardSpace} from '../hooks/useKeyboardSpace';
import {createStyles} from './createStyles';
import {FieldScroll} from './FieldScroll';
import NormalHeader, {type NormalHeaderProps} from './NormalHeader';
import {shades} from './shades';

interface Props {
  title?: string;
  /** Stands at the right of the header, such as a `HeaderButton`. */
  action?: ReactNode;
  /** What else the header takes: colours, another way back. */
  header?: NormalHeaderProps;
  /** Stays at the bottom while the body scrolls, and above the keyboard. */
  foot?: ReactNode;
  /** The body is a list or a pager that scrolls by itself and fills the page. */
  isFixed?: boolean;
  /** Style of the body. A fixed one ends above the phone's own bar: `paddingBottom: 0` is for who sees to that himself. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page as most screens have it: a white header, a body that scrolls, and perhaps a foot. */
export function Page({title, action, header, foot, isFixed = false, style, children}: Props) {
  const styles = useStyles();
  const keyboardSpace = useKeyboardSpace();
  const room = useFootRoom();
  return (
    <View style={[styles.page, !isFixed && {paddingBottom: keyboardSpace}]}>
      <NormalHeader title={title} bgColor="white" {...header}>
        {action}
      </NormalHeader>
      {isFixed ? (
        <View style={[styles.fill, {paddingBottom: foot ? 0 : room}, style]}>{children}</View>
      ) : (
        <FieldScroll style={styles.fill} contentContainerStyle={[styles.body, {paddingBottom: foot ? SPACE : SPACE + room}, style]}>
          {children}
        </FieldScroll>
      )}
      {foot && <View style={[styles.foot, {paddingBottom: 12 + room}]}>{foot}</View>}
    </View>
  );
}

const SPACE = 16;

const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  fill: {flex: 1},
  body: {flexGrow: 1, gap: 12, padding: SPACE},
  foot: {
    paddingTop: 12,
    paddingHorizontal: SPACE,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: shades.line,
    backgroundColor: shades.surface,
  },
});
