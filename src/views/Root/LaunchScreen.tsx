/*
 * Shows the splash picture while the advert is awaited, then the advert with a countdown, and then
 * leaves for good. An answer without a picture, a failed request, the time limit, a press on the
 * advert, the skip button and the end of the countdown all lead to `startApp`. Several of these
 * can happen in one launch, so the first one wins and the rest do nothing.
 */
import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import ImageRes from '../../image/ImageRes';
import {appApi, type LaunchAdvert} from '../../services/appApi';
import {isPad} from '../../utils/device/deviceUtils';
import {StatusBar} from '../../utils/device/StatusBar';
import {globalFlags} from '../../utils/globalFlags';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import {advertAhead} from './ahead';
import RCTSplashView from './RCTSplashView';

const SHOWN_SECONDS = 4;
/**
 * Milliseconds from mounting, not from the advert's arrival. An advert that comes after 3000 has
 * its full four seconds and ends at about 7000; one that comes after 6500 is cut off after 1500.
 */
const LONGEST_WAIT = 8000;

/** The start advert, if the school has one, for at most four seconds; then the guide or the tabs. */
export default function LaunchScreen() {
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const [advert, setAdvert] = useState<LaunchAdvert>();
  // A ref changes at once, whereas state would wait for the next render and let a second caller
  // through. It is set before the first `await` for the same reason.
  const hasStarted = useRef(false);

  async function startApp() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    StatusBar.setHidden(false);
    // A failed read counts as not seen: the guide may then show twice, but it is never skipped by
    // mistake.
    const hasSeenGuide = (await Storage.getStorageValue('isLoadWelcome').catch(() => null)) === '1';
    // `replace` takes this screen off the stack, so the back key can't return to it.
    navigation.replace(hasSeenGuide ? 'AppNavigator' : 'Welcome');
  }

  const start = useEffectEvent(() => void startApp());
  useEffect(() => {
    const latest = setTimeout(() => start(), LONGEST_WAIT);
    advertAhead().then(
      (answer) => (answer?.picture ? setAdvert(answer) : start()),
      () => start(),
    );
    // Stops the limit from firing after the screen has gone.
    return () => clearTimeout(latest);
  }, []);

  function openAdvert({id = 0, url}: LaunchAdvert) {
    // Nobody waits for the report and its failure is swallowed, so it can't hold up the start. An
    // advert without an id falls back to 0 and isn't reported.
    if (id > 0) appApi.clickAdvertising({id}).catch(harmless);
    // The navigator that holds the app's pages isn't mounted yet, so the target is left in
    // `globalFlags` rather than opened here. It has to be there before `startApp` brings that
    // navigator up.
    if (url) globalFlags.set({LaunchScreenParams: {action: 'webview', params: {resourceValue: url}}});
    void startApp();
  }

  if (!advert) return <RCTSplashView style={StyleSheet.absoluteFill} />;
  return <Advert advert={advert} onPress={() => openAdvert(advert)} onSkip={() => void startApp()} />;
}

interface AdvertProps {
  advert: LaunchAdvert;
  onPress: () => void;
  onSkip: () => void;
}

/**
 * Being a component of its own, it starts to count when the advert has arrived and not when the
 * launch screen opens.
 */
function Advert({advert, onPress, onSkip}: AdvertProps) {
  const [seconds, setSeconds] = useState(SHOWN_SECONDS);
  const onEnd = useEffectEvent(onSkip);

  useEffect(() => {
    // The effect runs once and would see the first value, 4, for ever; the function form gets the
    // current one.
    const timer = setInterval(() => setSeconds((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, []);
  useEffect(() => {
    // Four ticks bring 4 down to 0 after about 4000 ms. The interval runs on until the screen
    // goes, so `seconds` can fall to -1 while the storage is read; the exact comparison ends the
    // advert once, and `Math.max` keeps the label at 1.
    if (seconds === 0) onEnd();
  }, [seconds]);

  return (
    <View style={styles.page}>
      <Pressable
        role="link"
        aria-label="查看活动详情"
        onPress={onPress}
        style={({pressed}) => [styles.picture, pressed && styles.pressed]}
      >
        <Image source={{uri: advert.picture}} style={styles.picture} resizeMode={isPad ? 'contain' : 'cover'} />
      </Pressable>
      <View style={styles.strip}>
        <Image source={ImageRes.logo_green} style={styles.logo} resizeMode="contain" />
      </View>
      <Pressable role="button" onPress={onSkip} style={styles.skip}>
        <Text style={styles.skipText} numberOfLines={1} adjustsFontSizeToFit>
          <Text style={styles.seconds}>{Math.max(seconds, 1)}</Text> 跳过
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#fff'},
  picture: {flex: 1},
  pressed: {opacity: 0.9},
  strip: {height: 100, alignItems: 'center', justifyContent: 'center'},
  logo: {width: 160, height: 48},
  skip: {
    position: 'absolute',
    top: 40,
    right: 20,
    width: 60,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: '#00000099',
    opacity: 0.8,
  },
  skipText: {fontSize: 12, color: '#fff'},
  seconds: {fontWeight: '700', color: '#FECD43'},
});
