import type {ReactNode} from 'react';
import {Text, View, type StyleProp, type ViewStyle} from 'react-native';

import {createStyles} from '../components/createStyles';
import {shades} from '../components/shades';

interface Props {
  name: string;
  /** Such as a height, for what fills its parent. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One state of a component, under its name. */
export function State({name, style, children}: Props) {
  const styles = useStyles();
  return (
    <>
      <Text style={styles.name}>{name}</Text>
      <View style={style}>{children}</View>
    </>
  );
}

const useStyles = createStyles({
  name: {marginTop: 12, marginBottom: 6, paddingHorizontal: 16, fontSize: 12, color: shades.quietText},
});
