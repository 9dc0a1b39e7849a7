/*
 * Lays out the tiles for members' papers and for the student's class, with placeholders until the
 * subject's info is there. The tile functions decide what exists and what a press does; this
 * component adds the picture for the current mode and the width. A press on a locked tile comes
 * back through a callback and opens a dialog, whose confirmation leads to the shop. Pads get one
 * row that scrolls sideways, phones a wrapped grid of two columns.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import TikuTypeNew from '../../../components/TikuTypeNew';
import {useDarkMode} from '../../../hooks/useDarkMode';
import {navigate} from '../../../navigation';
import {isPad} from '../../../utils/device/deviceUtils';
import {ConfirmModal} from '../components/tikuComponents';
import type {Shown} from './shown';
import {Soft} from './Soft';
import {classTiles, goodsCategory, memberTiles} from './tiles';

const vipFlag = require('../../../components/image/vipFlag.png') as number;

/** Papers and homework for members, and what the student's class has. */
export function TikuTypes(shown: Shown) {
  const styles = useStyles();
  const isDark = useDarkMode();
  const [isLocked, setLocked] = useState(false);
  // Must stay a six-digit hex colour, because the gradient appends 00 to it for its transparent
  // ends.
  const ground = isDark ? '#1F1F1F' : '#FFFFFF';
  // Stays undefined without info, and only then do the placeholders show. An empty list of tiles
  // would show nothing instead.
  const tiles = shown.info && [...memberTiles(shown, () => setLocked(true)), ...classTiles(shown, shown.info)];
  const row = tiles?.map(({picture, ...tile}, place) => (
    <TikuTypeNew key={place} {...tile} img={isDark ? picture.night : picture.day} vipFlagImg={vipFlag} styles={{width}} />
  ));

  // The dialog is closed first, as its state outlives the navigation and it would still be open on
  // return.
  const openShop = () => {
    setLocked(false);
    navigate('GoodList', {examId: goodsCategory(shown.examID)});
  };
  return (
    <View style={styles.section}>
      <LinearGradient colors={[`${ground}00`, ground, ground, `${ground}00`]} style={StyleSheet.absoluteFill} />
      <Text role="heading" style={styles.title}>
        题库类型
      </Text>
      {isPad ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {row ?? waiting}
        </ScrollView>
      ) : (
        <View style={[styles.tiles, styles.wrapped]}>{row ?? waiting}</View>
      )}
      <ConfirmModal
        visible={isLocked}
        configText={{
          title: '暂未解锁',
          tip: '本题库为VIP专享，开通后即可解锁立即使用',
          btnCancelTxt: '取消',
          btnSubmitText: '前去开通',
        }}
        handleCancel={() => setLocked(false)}
        handleSubmit={openShop}
      />
    </View>
  );
}

/** On a phone two stand side by side, however wide it is. */
const width = isPad ? 168 : '48.7%';
/** As many rows as most students have. */
const waiting = Array.from({length: 6}, (_, place) => <Soft key={place} width={width} height={82} radius={9} />);

/**
 * Two phone tiles take 97.4% of the row and `space-between` puts the remaining 2.6% between them.
 * In a row of 345 that is about 9, so the column gap of 10 from `tiles` would push the second tile
 * down; `columnGap: 0` prevents this and keeps the gap between rows.
 */
const useStyles = createStyles({
  section: {marginTop: 4, paddingVertical: 16},
  title: {marginBottom: 12, paddingHorizontal: 15, fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  tiles: {gap: 10, paddingHorizontal: 15},
  wrapped: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 0},
});
