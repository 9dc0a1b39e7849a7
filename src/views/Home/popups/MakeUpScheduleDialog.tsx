/*
 * Offers one form as a sheet at the bottom, with a picture that opens it. `dismiss` and `openLink`
 * both end in the owner clearing `item`; the sheet then hides and `onHidden` lets the chain go on.
 * `is_close` decides whether the sheet has any way out besides the picture.
 */
import {Image, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles} from '../../../components/createStyles';
import SafeModal from '../../../components/SafeModal';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useDarkMode} from '../../../hooks/useDarkMode';
import ImageRes from '../../../image/ImageRes';
import type {FormTask} from '../../../services/homeApi';
import type {PopupProps} from './HomeDialog';

interface Props extends PopupProps {
  item?: FormTask;
  dismiss: () => void;
  openLink: () => void;
}

/** Offers a form. Some forms can't be refused: their sheet goes only by way of the picture. */
export function MakeUpScheduleDialog({item, isVisible, dismiss, openLink, onHidden}: Props) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const isDark = useDarkMode();
  // Without an item there is no link to read, so the empty object leaves title and cover undefined
  // while the sheet is hidden.
  const {link_desc: title, cover_url: cover} = item?.form.form_link ?? {};
  // With any value but 1 this is undefined: backdrop and back button do nothing, and the cross
  // below isn't drawn either. The three must agree, or a form that has to be opened could be
  // closed.
  const leave = item?.is_close === 1 ? dismiss : undefined;
  return (
    <SafeModal
      visible={Boolean(item) && isVisible}
      label={title}
      animation="fade"
      backdropOpacity={0.6}
      style={styles.bottom}
      onBackdropPress={leave}
      onBackButtonPress={leave}
      onModalHide={item ? undefined : onHidden}
    >
      <View style={[styles.sheet, {paddingBottom: 24 + bottom}]}>
        <View style={styles.header}>
          <Image source={ImageRes.logo} style={styles.logo} />
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {item?.is_close === 1 && (
            <Touchable aria-label="关闭" style={styles.close} onPress={dismiss}>
              <Image source={ImageRes.close_circle} style={styles.cross} />
            </Touchable>
          )}
        </View>
        <Touchable aria-label="去填写" style={styles.cover} onPress={openLink}>
          <Image source={cover ? {uri: cover} : ImageRes.new_empty} style={[styles.picture, !cover && styles.empty, isDark && styles.dimmed]} />
        </Touchable>
      </View>
    </SafeModal>
  );
}

/**
 * The negative margin of `close` undoes the sheet's padding of 15, so its 54 wide touch area
 * reaches the edge while the cross of 22 sits 16 away from it. The cover keeps its ratio at any
 * width: on a screen 375 wide, 345 remain and it is 140 high. `empty` must follow `picture` in the
 * style list, as its `contain` replaces `stretch`.
 */
const useStyles = createStyles({
  bottom: {justifyContent: 'flex-end', margin: 0},
  sheet: {paddingHorizontal: 15, borderTopLeftRadius: 14, borderTopRightRadius: 14, backgroundColor: shades.surface},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 54},
  logo: {width: 22, height: 22},
  title: {flex: 1, fontSize: 16, fontWeight: '500', color: shades.text},
  close: {alignItems: 'center', justifyContent: 'center', width: 54, height: 54, marginRight: -15},
  cross: {width: 22, height: 22},
  cover: {aspectRatio: 345 / 140, overflow: 'hidden', borderRadius: 8, backgroundColor: shades.line},
  picture: {width: '100%', height: '100%', resizeMode: 'stretch'},
  empty: {resizeMode: 'contain'},
  dimmed: {opacity: 0.8},
});
