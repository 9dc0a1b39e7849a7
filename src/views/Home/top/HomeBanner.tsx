/*
 * Shows the adverts in a carousel over an optional background picture, or the built-in picture
 * alone when there are none. Each slide stacks the advert's picture on the built-in one, so a
 * slow, failed or missing download still leaves something to see. A press hands the whole item to
 * the shared advert opener.
 */
import {Image, StyleSheet, View} from 'react-native';

import {Carousel} from '../../../components/Carousel';
import Touchable from '../../../components/Touchable';
import type {AdvertItem} from '../../../services/advertApi';
import {isPad, scaleSize} from '../../../utils/device/deviceUtils';
import {useAdvertPress} from '../adverts';

/** The school's own picture, until an advert's has come. */
const own = isPad ? (require('../img/banner-pad.png') as number) : (require('../img/banner.png') as number);
/**
 * Used for the carousel and for the lone picture alike, so the page below does not jump when the
 * first adverts arrive.
 */
const HEIGHT = isPad ? 180 : scaleSize(140);
const PAUSE = 4000;

/** The adverts at the top, one after the other. */
export function HomeBanner({items, background}: {items: AdvertItem[]; background: string}) {
  const open = useAdvertPress();
  return (
    <View style={styles.banner}>
      {Boolean(background) && <Image source={{uri: background}} style={styles.background} />}
      {items.length === 0 ? (
        <Image source={own} style={styles.alone} />
      ) : (
        <Carousel
          slides={items}
          height={HEIGHT}
          interval={PAUSE}
          dots="over"
          renderSlide={(item) => {
            // An empty address renders no second image, and the built-in picture beneath stays
            // visible.
            const picture = isPad ? item.ad_pad_image : item.ad_image;
            return (
              <Touchable activeOpacity={1} aria-label={item.name || '活动'} style={styles.slide} onPress={() => open(item)}>
                <Image source={own} style={styles.picture} />
                {Boolean(picture) && <Image source={{uri: picture}} style={styles.picture} />}
              </Touchable>
            );
          }}
        />
      )}
    </View>
  );
}

/**
 * The order of the layers comes from the order of rendering: `background` and `picture` are
 * absolutely placed, so what is rendered later covers them.
 */
const styles = StyleSheet.create({
  banner: {paddingTop: 14, paddingBottom: isPad ? 15 : 20},
  background: {...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch'},
  alone: {width: '100%', height: HEIGHT, resizeMode: 'stretch'},
  slide: {flex: 1, marginHorizontal: 15, overflow: 'hidden', borderRadius: 10},
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%', resizeMode: 'stretch'},
});
