import {Image, Text, View} from 'react-native';

import ImageRes from '../image/ImageRes';
import {createStyles, shade} from './createStyles';
import {useDarkMode} from './useDarkMode';

/** What a list or page shows while it has nothing. */
export default function EmptyTip({text, img}: {text?: string; img?: number}) {
  const styles = useStyles();
  const isDark = useDarkMode();
  return (
    <View style={styles.box}>
      <Image source={img ?? (isDark ? ImageRes.new_dark_empty : ImageRes.new_empty)} style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const useStyles = createStyles({
  box: {flex: 1, alignItems: 'center', paddingTop: '16%'},
  picture: {width: 180, height: 180},
  text: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: shade('#7A818D', '#5A5A5A')},
});
