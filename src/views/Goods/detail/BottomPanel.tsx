/*
 * Lays out a sheet with a titled head, a scrolling body and an optional foot, all inside a Mask.
 * It holds no state of its own: the caller owns `visible`, and pressing the cross merely calls
 * `onClose`, so the sheet stays until the caller changes `visible`. CouponDialog and
 * InsuredPriceDialog both build on it.
 */
import type {ReactNode} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import Mask from '../../../components/Mask';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

interface Props {
  visible: boolean;
  title: string;
  onClose: () => void;
  /**
   * Handed to Mask as `handleHide`, apart from `onClose`; CouponDialog puts off its sign-in step
   * until this call.
   */
  onHidden?: () => void;
  /** Stays below the list. */
  foot?: ReactNode;
  children: ReactNode;
}

/** A sheet over the lower part of a product's page. */
export function BottomPanel({visible, title, onClose, onHidden, foot, children}: Props) {
  const styles = useStyles();
  // Added to the foot's own 12, so an inset of 34 gives a bottom padding of 46.
  const {bottom} = useSafeAreaInsets();
  return (
    <Mask visible={visible} width="100%" height="70%" childrenStyle={styles.panel} handleToggleVisible={onClose} handleHide={onHidden} moreProps={{label: title}}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Touchable aria-label="关闭" style={styles.close} onPress={onClose}>
          <Icon type="Ionicons" name="close" style={styles.closeIcon} />
        </Touchable>
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {foot && <View style={[styles.foot, {paddingBottom: 12 + bottom}]}>{foot}</View>}
    </Mask>
  );
}

/**
 * The cross is placed absolutely, so it takes no room in the head and the title stays centred.
 */
const useStyles = createStyles({
  panel: {overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  head: {alignItems: 'center', justifyContent: 'center', height: 52},
  title: {fontSize: 16, fontWeight: '600', color: shades.text},
  close: {position: 'absolute', right: 0, alignItems: 'center', justifyContent: 'center', width: 52, height: 52},
  closeIcon: {fontSize: 22, color: shades.quietText},
  list: {flex: 1},
  content: {gap: 12, paddingHorizontal: 15, paddingBottom: 20},
  foot: {paddingTop: 12, paddingHorizontal: 15},
});
