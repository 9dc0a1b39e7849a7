/*
 * Shows a few full-page pictures to turn over, with bars below that mark the current page. The
 * page index lives in the screen: the pager reports a change, the screen stores it, and both the
 * pager and the bars are drawn from it. Each page has one button, and all of them leave by the
 * same function.
 */
import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import {Pager} from '../../components/Pager/Pager';
import ImageRes from '../../image/ImageRes';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';

/**
 * In the order of showing. The number of pages, the bars and the last page all follow from this
 * list, so a picture added here needs no other change.
 */
const pictures = [ImageRes.welcome01, ImageRes.welcome02, ImageRes.welcome03, ImageRes.welcome04];

/** The guide of the first run. Whoever leaves it, at whatever page, does not see it again. */
export default function Welcome() {
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const [index, setIndex] = useState(0);

  function leave() {
    // Replaces the guide instead of opening the app above it, so that the back key does not lead
    // into it again. The note in the storage is written without waiting, and a failure there does
    // not hold the student up.
    navigation.replace('AppNavigator');
    Storage.setStorageValue('isLoadWelcome', '1').catch(harmless);
  }

  return (
    <View style={styles.page}>
      <Pager
        count={pictures.length}
        index={index}
        onChange={setIndex}
        renderPage={(page) => <WelcomePage src={pictures[page]!} isLast={page === pictures.length - 1} onLeave={leave} />}
      />
      <View style={styles.bars}>
        {pictures.map((_, page) => (
          <View key={page} style={[styles.bar, page === index && styles.currentBar]} />
        ))}
      </View>
    </View>
  );
}

/**
 * With four pictures, pages 0 to 2 show the small button for skipping at the top, and page 3 the
 * wide one for entering at the bottom. They differ only in look and text.
 */
function WelcomePage({src, isLast, onLeave}: {src: number; isLast: boolean; onLeave: () => void}) {
  return (
    <>
      <Image source={src} style={styles.picture} resizeMode="contain" />
      <Pressable role="button" onPress={onLeave} style={isLast ? styles.enter : styles.skip}>
        <Text style={isLast ? styles.enterText : styles.skipText}>{isLast ? '立即进入' : '跳过'}</Text>
      </Pressable>
    </>
  );
}

/**
 * The bars lie over the picture and take no touches, so a swipe that begins on them still reaches
 * the pager.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#fff'},
  picture: {width: '100%', height: '100%'},
  skip: {position: 'absolute', top: 40, right: 20, height: 40, justifyContent: 'center'},
  skipText: {fontSize: 14, color: '#C7D6FD'},
  enter: {
    position: 'absolute',
    bottom: 60,
    alignSelf: 'center',
    width: '80%',
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#6C9CFB',
  },
  enterText: {fontSize: 18, color: '#fff'},
  bars: {position: 'absolute', bottom: 20, alignSelf: 'center', flexDirection: 'row', pointerEvents: 'none'},
  bar: {width: 20, height: 4, marginLeft: 6, borderRadius: 2, backgroundColor: '#EAEFFB'},
  currentBar: {width: 40, backgroundColor: '#6C9CFB'},
});
