/*
 * Lays out the frame of the student's tab: a header with avatar and greeting, a scrolling body for
 * the owner's content, and the gift floating above both. The data comes in through `me`, while
 * avatar and nickname are read from the app's state. Pulling the body down calls `me.pull`, and
 * `me.refreshing` drives the spinner.
 */
import {useState, type ReactNode} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {RefreshControl} from '../../../components/RefreshControl';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useApp} from '../../../hooks/useApp';
import ImageRes from '../../../image/ImageRes';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {jumpToWebView, type useMe} from './useMe';

const gift = require('../image/gift.png') as number;

interface Props {
  /**
   * The owner calls the hook and hands its result in, so that the frame and the content it passes
   * as children can work from one state.
   */
  me: ReturnType<typeof useMe>;
  /** Under the greeting. */
  note?: ReactNode;
  /** At the right of the header. */
  mark?: ReactNode;
  /**
   * Without it the header is disabled and carries no button role.
   */
  onPressHeader?: () => void;
  children: ReactNode;
}

/** The student at the top, the tab's content, and the gift for newcomers above it. */
export function MePage({me, note, mark, onPressHeader, children}: Props) {
  const styles = useStyles();
  // An empty avatar falls back to a stock picture, an empty nickname to 学员. Signed out, the
  // greeting is an invitation to sign in, whatever the nickname.
  const avatar = useApp((app) => app.user.avatar);
  const nickname = useApp((app) => app.user.nickname);
  // Closing the gift is remembered by this component alone: a pull does not bring it back, but a
  // newly mounted page shows it again while `me.hasGift` holds.
  const [isHideComer, setHideComer] = useState(false);
  return (
    <View style={styles.page}>
      <Touchable role={onPressHeader && 'button'} disabled={!onPressHeader} style={styles.header} onPress={onPressHeader}>
        <UserAvatar needBorder avatar={avatar || ImageRes.user_gift} style={styles.avatar} />
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.hello}>
            {me.isSignedIn ? `Hi，${nickname || '学员'}` : '立即登录'}
          </Text>
          {note}
        </View>
        {mark}
      </Touchable>
      <ScrollView
        contentContainerStyle={styles.body}
        refreshControl={<RefreshControl refreshing={me.refreshing} onRefresh={() => void me.pull()} />}
      >
        {children}
      </ScrollView>
      {me.hasGift && !isHideComer && (
        <View style={styles.gift}>
          <Touchable aria-label="新人礼包" onPress={() => void jumpToWebView('/i/activity/couple/gift')}>
            <Image source={gift} style={styles.giftPicture} />
          </Touchable>
          <Touchable aria-label="关闭新人礼包" hitSlop={10} style={styles.close} onPress={() => setHideComer(true)}>
            <Icon type="Ionicons" name="close-circle" style={styles.closeIcon} />
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The gift is placed against the page and stands outside the scroll view, so it stays where it is
 * while the content moves. Its closing cross reaches past the picture's corner by 12 and 8, and
 * `hitSlop` widens its touch area further.
 */
const useStyles = createStyles({
  page: {flex: 1, paddingTop: marginTop, backgroundColor: shades.page},
  header: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14},
  avatar: {width: 56, height: 56, marginLeft: 0, borderRadius: 28},
  words: {flex: 1, gap: 4},
  hello: {fontSize: 19, lineHeight: 27, fontWeight: '600', color: shades.text},
  body: {gap: 12, padding: 16, paddingTop: 4, paddingBottom: 32},
  gift: {position: 'absolute', right: 16, bottom: 24},
  giftPicture: {width: 64, height: 64},
  close: {position: 'absolute', top: -12, right: -8},
  closeIcon: {fontSize: 20, color: shades.quietText},
});
