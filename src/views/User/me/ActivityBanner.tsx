/*
 * Shows the activities as a carousel that moves on every six seconds, or a still picture when
 * there are none. A press hands the activity to the owner, who decides what opens.
 */
import {Image, StyleSheet} from 'react-native';

import {Carousel} from '../../../components/Carousel';
import {OnPicture} from '../../../components/OnPicture';
import Touchable from '../../../components/Touchable';
import type {ActivityBannerItem} from '../../../services/shareQuestionApi';
import {screenW} from '../../../utils/device/deviceUtils';

/**
 * Serves twice: alone for an empty list, and beneath each activity's own picture.
 */
const banner = require('../image/banner.png') as number;
/** The pictures' own shape, however wide the screen is. */
const height = Math.round((134 * (screenW - 30)) / 690);

interface Props {
  items: readonly ActivityBannerItem[];
  onPress: (item: ActivityBannerItem) => void;
}

/** What goes on at the school; each activity has a page of its own. */
export function ActivityBanner({items, onPress}: Props) {
  if (!items.length) return <Image source={banner} style={styles.page} />;
  return (
    <Carousel
      dots="over"
      slides={items}
      interval={6000}
      height={height}
      renderSlide={(item, index) => (
        <Touchable aria-label={`活动${index + 1}`} style={styles.page} onPress={() => onPress(item)}>
          <OnPicture source={banner} style={styles.page}>
            <Image source={{uri: item.picture}} style={styles.picture} />
          </OnPicture>
        </Touchable>
      )}
    />
  );
}

/**
 * The height is worked out once, when the module loads: a screen 375 wide gives 134 * 345 / 690 =
 * 67. Carousel and pages share it.
 */
const styles = StyleSheet.create({
  page: {width: '100%', height, overflow: 'hidden', borderRadius: 8},
  picture: {width: '100%', height: '100%'},
});
