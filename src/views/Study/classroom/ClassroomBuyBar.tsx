/*
 * Lays out a bar for the foot of a page with share, chat and buy buttons. Sharing opens a dialog
 * that the bar holds itself through a ref, chat goes to its own screen, and buying is left wholly
 * to the caller.
 */
import {useRef} from 'react';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import {ShareDialog, type ShareDialogRef} from '../../../components/SocialShare';
import Touchable from '../../../components/Touchable';
import {navigate} from '../../../navigation';

/**
 * The result of onBuy is dropped, even if it is a promise, so the caller has to deal with its
 * failures. A price of exactly 0 turns the button green, while the label still reads "购买￥0".
 */
interface Props {
  price: number;
  onBuy: () => unknown;
}

/** For who has not bought the class or course yet: share it, ask about it, buy it. */
export function ClassroomBuyBar({price, onBuy}: Props) {
  const styles = useStyles();
  // Added as padding inside the bar, so the buttons stay clear of the system's bottom area while
  // the bar's colour fills it.
  const {bottom} = useSafeAreaInsets();
  const share = useRef<ShareDialogRef>(null);
  return (
    <View style={[styles.bar, {paddingBottom: bottom}]}>
      <Touchable style={styles.side} onPress={() => share.current?.showOrDismiss(true)}>
        <Icon type="Entypo" name="export" style={styles.icon} />
        <Text style={styles.word}>分享</Text>
      </Touchable>
      <Touchable style={styles.side} onPress={() => navigate('ChatOnline')}>
        <Icon type="MaterialCommunityIcons" name="comment-text-outline" style={styles.icon} />
        <Text style={styles.word}>咨询</Text>
      </Touchable>
      <Touchable style={[styles.buy, price === 0 && styles.free]} onPress={() => void onBuy()}>
        <Text style={styles.buyText}>{`购买￥${price}`}</Text>
      </Touchable>
      <ShareDialog ref={share} needDark />
    </View>
  );
}

/**
 * The flex shares are 1, 1 and 2, so the buy button takes half of the width.
 */
const useStyles = createStyles({
  bar: {flexDirection: 'row', backgroundColor: shades.surface, boxShadow: shade('0 -2px 10px #1B3A7A14', 'none')},
  side: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 52},
  icon: {fontSize: 18, color: shades.softText},
  word: {marginTop: 2, fontSize: 11, lineHeight: 15, color: shades.text},
  buy: {flex: 2, alignItems: 'center', justifyContent: 'center', height: 52, backgroundColor: '#D63E10'},
  free: {backgroundColor: '#0F7F50'},
  buyText: {fontSize: 16, fontWeight: '600', color: 'white'},
});
