import type {ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles, shade} from './createStyles';
import {shades} from './shades';
import Touchable, {type TouchableProps} from './Touchable';

interface Props {
  onPress?: () => void;
  /** "link" for a card with buttons of its own: a button can't hold another one. */
  role?: TouchableProps['role'];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A soft surface on the page for what belongs together. */
export function Card({onPress, role, style, children}: Props) {
  const styles = useStyles();
  const look = [styles.card, style];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Touchable role={role ?? 'button'} style={look} onPress={onPress}>
      {children}
    </Touchable>
  );
}

const useStyles = createStyles({
  card: {padding: 16, borderRadius: 12, backgroundColor: shades.surface, boxShadow: shade('0 2px 10px #1B3A7A0D', 'none')},
});
