/*
 * Lays out up to three pressable pictures from the `multi` tiles of the first advert; further
 * adverts are ignored. A tile is found by its `poss_type`, which must equal the place it fills: 1
 * takes the left half, 2 and 3 share the right. A press first reports the tile's id and place,
 * then opens the tile.
 */
import {Image, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Touchable from '../../../components/Touchable';
import type {AdvertItem, AdvertTile} from '../../../services/advertApi';
import {isPad} from '../../../utils/device/deviceUtils';
import {useAdvertPress} from '../adverts';
import {useHomeReport, visits} from '../reports';

/** Up to three pictures: one at the left, two at the right. */
export function ExclusiveAdView({adverts}: {adverts: AdvertItem[]}) {
  const styles = useStyles();
  const {tell} = useHomeReport();
  const open = useAdvertPress();
  const tileAt = (place: number) => adverts[0]?.multi?.find(({poss_type}) => poss_type === place);
  // With no tile for any place the whole block goes, margin included. The return stands after the
  // hooks, because React needs the same hooks on each render.
  if (![1, 2, 3].some(tileAt)) return null;

  const renderTile = (place: number) => {
    const tile: AdvertTile | undefined = tileAt(place);
    // A missing tile leaves no gap beside its neighbour: without place 3, the `flex: 1` of place 2
    // fills the right half.
    if (!tile) return null;
    const press = () => {
      tell(visits.tile(tile.id, place));
      open(tile);
    };
    return (
      <Touchable aria-label={`专属活动${place}`} style={styles.tile} onPress={press}>
        <Image source={{uri: isPad ? tile.pad_url : tile.image_url}} style={styles.picture} />
        <View style={styles.veil} />
      </Touchable>
    );
  };
  return (
    <View style={styles.block}>
      <View style={styles.half}>{renderTile(1)}</View>
      <View style={styles.half}>
        {renderTile(2)}
        {renderTile(3)}
      </View>
    </View>
  );
}

const useStyles = createStyles({
  block: {flexDirection: 'row', gap: 10, aspectRatio: isPad ? 768 / 170 : 375 / 170, marginBottom: 12, paddingHorizontal: 15},
  half: {flex: 1, gap: 10},
  tile: {flex: 1, overflow: 'hidden', borderRadius: 8, backgroundColor: '#DCE3F3'},
  picture: {width: '100%', height: '100%', resizeMode: 'stretch'},
  veil: {position: 'absolute', inset: 0, backgroundColor: shade('transparent', '#00000033')},
});
