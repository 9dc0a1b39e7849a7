/*
 * Shows the given picture in a round frame, or the app's user icon when avatar is missing, empty
 * or 0.
 */
import {Image, StyleSheet, View, type ImageProps, type ViewProps} from 'react-native';

import {useDarkMode} from '../hooks/useDarkMode';
import ImageRes from '../image/ImageRes';

interface Props {
  /** An address, or a picture of the app. */
  avatar?: string | number;
  needBorder?: boolean;
  style?: ImageProps['style'];
}

/** The round picture of a student or teacher. */
export default function UserAvatar({avatar, needBorder = false, style}: Props) {
  const isDark = useDarkMode();
  // Later entries win. As borderless stands after style, a border width passed in style has no
  // effect unless needBorder is set.
  const look = [styles.avatar, needBorder && isDark && styles.dimmed, style, !needBorder && styles.borderless];
  if (!avatar) return <Image source={ImageRes.icon_user} style={look} />;
  return (
    <View style={style as ViewProps['style']}>
      <Image source={typeof avatar === 'string' ? {uri: avatar} : avatar} style={look} />
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: {width: 44, height: 44, marginLeft: 10, borderWidth: 2, borderRadius: 22, borderColor: '#E5EFFF', overflow: 'hidden'},
  dimmed: {opacity: 0.8},
  borderless: {borderWidth: 0},
});
