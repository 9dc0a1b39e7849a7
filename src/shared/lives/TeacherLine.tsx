/*
 * Draws one line with a small portrait and the teacher's name, followed by a bar, an icon and a
 * word when there is a handout.
 */
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import UserAvatar from '../../components/UserAvatar';
import ImageRes from '../../image/ImageRes';

interface Props {
  teacher?: string;
  avatar?: string | number;
  /**
   * Any truthy value counts. It is made a boolean before `&&`, because a bare 0 or "" would itself
   * be rendered, and React Native allows text only inside `Text`.
   */
  hasFile: unknown;
}

/** The foot of a live's row: who teaches it, and whether it has a handout. */
export function TeacherLine({teacher, avatar = ImageRes.user_default, hasFile}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <UserAvatar avatar={avatar} style={styles.face} />
      <Text numberOfLines={1} style={styles.text}>
        {teacher}
      </Text>
      {Boolean(hasFile) && (
        <>
          <View style={styles.bar} />
          <Image source={ImageRes.pdf_icon} style={styles.file} />
          <Text style={styles.text}>讲义</Text>
        </>
      )}
    </View>
  );
}

/**
 * `flexShrink` lets a long name be cut short instead of widening the row.
 */
const useStyles = createStyles({
  line: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 20},
  face: {width: 18, height: 18, marginLeft: 0, borderRadius: 9},
  text: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: shades.quietText},
  bar: {width: 1, height: 12, marginHorizontal: 4, backgroundColor: shades.border},
  file: {width: 14, height: 14},
});
