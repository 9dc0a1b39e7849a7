/*
 * Lays a short tour of pictures over the messages until it has been closed once. On mounting it
 * asks the storage whether the tour was seen, and only the answer can make it visible. Swipes and
 * taps move through the same page state, and the ways out meet in close, which hides the tour and
 * stores the mark.
 */
import {useEffect, useState} from 'react';
import {Image, Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import Mask from '../../../components/Mask';
import {Pager} from '../../../components/Pager/Pager';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {StatusBar} from '../../../utils/device/StatusBar';
import {harmless} from '../../../utils/harmless';
import {Storage} from '../../../utils/storage/Storage';

/**
 * The mark is stored under this name; with another name the tour would show again to those who
 * have seen it.
 */
const KEY = 'IMHelpStep';
/**
 * Pictures and words belong together by index, so both lists need the same length and order.
 */
const pages = [require('./help_1.png') as number, require('./help_2.png') as number];
const words = ['长按会话，可以把它置顶', '点右上角，一次读完所有消息'];

/** Shows once on a phone what can be done among the messages. */
export function IMHelpStep() {
  const {width, height} = useWindowDimensions();
  // The words and the way out stay in sight on a tablet that lies on its side.
  const side = Math.min(width - 74, height / 2);
  // Starts hidden, so that nothing flashes up for a student who has seen the tour while the
  // storage is still being read.
  const [isVisible, setVisible] = useState(false);
  const [page, setPage] = useState(0);
  const isLast = page === pages.length - 1;

  useEffect(() => {
    // If the storage can't be read, the tour is shown: seeing it twice costs less than missing it.
    Storage.get(KEY).then((seen) => setVisible(!seen), () => setVisible(true));
  }, []);
  // The bar goes back to dark signs here, as showing the mask made them light. Should the mark
  // fail to be written, the tour comes again next time.
  const close = () => {
    setVisible(false);
    StatusBar.setBarStyle('dark-content');
    Storage.set(KEY, 'true').catch(harmless);
  };

  // A tap on a page leads to the next one and on the last page closes; the button below closes
  // from any page.
  return (
    <Mask visible={isVisible} justifyContent="center" width="100%" height="100%" handleToggleVisible={close} handleShow={() => StatusBar.setBarStyle('light-content')} moreProps={{label: '消息帮助', backdropOpacity: 0.85}}>
      <Pager
        count={pages.length}
        index={page}
        onChange={setPage}
        renderPage={(index) => (
          <Pressable style={styles.page} onPress={() => (index === pages.length - 1 ? close() : setPage(index + 1))}>
            <Image source={pages[index]} resizeMode="contain" style={{width: side, height: side}} />
            <Text style={styles.words}>{words[index]}</Text>
          </Pressable>
        )}
      />
      <View style={styles.foot}>
        <View style={styles.dots}>
          {pages.map((_, index) => (
            <View key={index} style={[styles.dot, index === page && styles.current]} />
          ))}
        </View>
        <Touchable style={[styles.button, isLast && styles.wide]} onPress={close}>
          <Text style={styles.buttonText}>{isLast ? '进入APP' : '跳过'}</Text>
        </Touchable>
      </View>
    </Mask>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24},
  words: {fontSize: 17, lineHeight: 24, fontWeight: '500', color: 'white'},
  foot: {alignItems: 'center', gap: 24, paddingBottom: 60},
  dots: {flexDirection: 'row', gap: 7},
  dot: {width: 7, height: 7, borderRadius: 4, backgroundColor: 'white'},
  current: {width: 12, backgroundColor: shades.accent},
  button: {alignItems: 'center', justifyContent: 'center', width: 62, height: 33, borderWidth: StyleSheet.hairlineWidth, borderColor: '#B7B7B7', borderRadius: 17},
  wide: {width: 87},
  buttonText: {fontSize: 13, color: '#D1D1D1'},
});
