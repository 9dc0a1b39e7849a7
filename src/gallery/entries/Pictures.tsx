import {Image, Text, View, type ImageURISource} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import ImageRes from '../../image/ImageRes';

const largest = 80;

/** Every named picture, small ones at their own size. */
export default function Pictures() {
  const styles = useStyles();
  return (
    <View style={styles.sheet}>
      {Object.entries(ImageRes).map(([name, picture]) => (
        <View key={name} style={styles.cell}>
          <View style={styles.frame}>
            <Image source={picture} resizeMode="contain" style={shownSize(picture)} />
          </View>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** In the browser, where the gallery runs, a picture tells its size: three pixels to the point. */
function shownSize(picture: number) {
  const {width = 0, height = 0} = picture as ImageURISource;
  const scale = Math.min(1 / 3, largest / width, largest / height);
  return {width: width * scale, height: height * scale};
}

const useStyles = createStyles({
  sheet: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16},
  cell: {width: largest, alignItems: 'center'},
  frame: {height: largest, justifyContent: 'center'},
  name: {marginTop: 2, fontSize: 9, textAlign: 'center', color: shades.quietText},
});
