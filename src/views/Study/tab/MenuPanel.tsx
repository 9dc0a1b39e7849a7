/*
 * Lays out a heading with a close button above either the caller's rows or an empty state with a
 * button to the shop. The caller decides which by isEmpty and owns both the rows and the state of
 * their reading. Whether onClose is given settles how the panel may be left: by closing it, or by
 * the way out that useWayOut offers.
 */
import type {ReactNode} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import EmptyTip from '../../../components/EmptyTip';
import Icon from '../../../components/Icon';
import {LoadState} from '../../../components/LoadState';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useBackKey} from '../../../hooks/useBackKey';
import {navigate} from '../../../navigation';
import {marginTop} from '../../../utils/device/statusBarRoom';
import type {Reading} from './sections';
import {useWayOut} from './useWayOut';

interface Props {
  title: string;
  /** Without it the student has to choose first, or leave. */
  onClose?: () => void;
  listing: Reading;
  onRetry: () => void;
  isEmpty: boolean;
  children: ReactNode;
}

/** The frame of what stands in the drawer: all that the student may study, or the way to the shop. */
export function MenuPanel({title, onClose, listing, onRetry, isEmpty, children}: Props) {
  const styles = useStyles();
  const goBack = useWayOut();
  // The button closes the panel if that is allowed and otherwise leaves the page. With neither way
  // there is no button at all, and its label follows the same choice.
  const close = onClose ?? goBack;
  // The key is taken over only while the panel can be closed. Returning true follows React
  // Native's convention that the press has been dealt with, so it does not also leave the page.
  useBackKey(() => {
    onClose?.();
    return true;
  }, Boolean(onClose));
  const goBuy = () => navigate('GoodList', {examId: 0});
  // The state of the reading matters only while there are no rows: LoadState then gets it together
  // with the retry and the empty tip. Once rows exist they stay in view, even if a later reading
  // fails.
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {close && (
          <Touchable aria-label={onClose ? '关闭' : '返回'} style={styles.close} onPress={close}>
            <Icon type="Ionicons" name="close" style={styles.cross} />
          </Touchable>
        )}
      </View>
      {isEmpty ? (
        <LoadState {...listing} reload={onRetry}>
          <EmptyTip text="尚未购买任何课程，请前去购买~" button={{label: '去购买', onPress: goBuy}} />
        </LoadState>
      ) : (
        <ScrollView contentContainerStyle={styles.list}>{children}</ScrollView>
      )}
    </View>
  );
}

const useStyles = createStyles({
  panel: {flex: 1, paddingTop: marginTop},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 60, paddingLeft: 16},
  title: {fontSize: 18, fontWeight: '500', color: shades.text},
  close: {alignItems: 'center', justifyContent: 'center', width: 54, height: 60},
  cross: {fontSize: 24, color: shades.softText},
  list: {gap: 14, paddingHorizontal: 16, paddingBottom: 24},
});
