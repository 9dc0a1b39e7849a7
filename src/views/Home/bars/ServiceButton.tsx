/*
 * Draws a button at the right edge and slides it sideways whenever `way` changes: 'first' and
 * 'down' push it out by ASIDE, 'up' brings it to 8 left of its place.
 */
import {useEffect, useState} from 'react';
import {Animated, Image, StyleSheet} from 'react-native';

import Touchable from '../../../components/Touchable';
import {goCustomer} from '../../../navigation';
import {scaleSize} from '../../../utils/device/deviceUtils';

const picture = require('../img/service.png') as number;
const ASIDE = scaleSize(40);
const SLIDE = 300;
const FIRST_SLIDE = 700;

/** Leads to customer service. It makes room while the student reads on, and comes back when he turns. */
export function ServiceButton({way}: {way: 'none' | 'first' | 'down' | 'up'}) {
  // One value for the component's whole life, so each slide starts from where the last one ended.
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (way === 'none') return;
    const move = Animated.timing(shift, {
      toValue: way === 'up' ? -8 : ASIDE,
      duration: way === 'first' ? FIRST_SLIDE : SLIDE,
      useNativeDriver: false,
    });
    move.start();
    // Stops a slide under way before the next one starts, and on unmounting.
    return () => move.stop();
  }, [shift, way]);
  return (
    <Animated.View style={[styles.place, {transform: [{translateX: shift}]}]}>
      <Touchable aria-label="在线客服" onPress={() => void goCustomer({pageUrl: '/page/home', pageTitle: '首页'})}>
        <Image source={picture} style={styles.picture} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', right: 0, bottom: 62},
  picture: {width: 64, height: 64},
});
