/*
 * Draws a card of fixed width: a picture from the item's address, an optional marker over its
 * corner, then name, stars and comment below. The caller supplies the data and handles the press.
 */
import {Image, Text, View} from 'react-native';

import {localPicture} from '../../utils/device/pictureFiles';
import {createStyles} from '../createStyles';
import {shades} from '../shades';
import Touchable from '../Touchable';

const star = require('./star.png') as number;

interface Props {
  item: {ad_image: string; name: string; comment?: string};
  /**
   * Place in the row: card 0 gets no left margin, later ones stand 12 from their neighbour.
   */
  index: number;
  /** Path of the festival's corner picture, when there is one. */
  cornerMarkerBg?: string;
  onPress: () => void;
}

/** Home's card of a recommended teacher. */
export function TeachersRecommendedItem({item, index, cornerMarkerBg, onPress}: Props) {
  const styles = useStyles();
  // The marker comes after the main picture, so it lies on top of it. Without a path no marker is
  // drawn. The five stars are the same on each card, as nothing in the item feeds them.
  return (
    <Touchable style={[styles.card, index > 0 && styles.next]} onPress={() => onPress()}>
      <Image source={{uri: item.ad_image}} style={styles.picture} />
      {cornerMarkerBg ? <Image source={{uri: localPicture(cornerMarkerBg)}} style={styles.corner} /> : null}
      <Text numberOfLines={1} style={styles.name}>
        {item.name}
      </Text>
      <View style={styles.stars}>
        {[1, 2, 3, 4, 5].map((each) => (
          <Image key={each} source={star} style={styles.star} />
        ))}
      </View>
      <Text numberOfLines={1} style={styles.comment}>
        {item.comment}
      </Text>
    </Touchable>
  );
}

const useStyles = createStyles({
  card: {width: 210},
  next: {marginLeft: 12},
  picture: {width: 210, height: 120, borderRadius: 10, backgroundColor: shades.line},
  corner: {position: 'absolute', top: 0, left: 0, width: 76, height: 20},
  name: {marginTop: 10, fontSize: 15, fontWeight: '600', color: shades.text},
  stars: {flexDirection: 'row', gap: 3, marginTop: 6},
  star: {width: 14, height: 14},
  comment: {marginTop: 6, fontSize: 12, color: shades.quietText},
});
