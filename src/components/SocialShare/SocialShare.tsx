/*
 * Builds one link card from the props, then offers it through a row of items whose labels also
 * select their icon and action. WeChat items hand the card to the share functions; the copy item
 * first runs the caller's callback, then writes the address to the clipboard and reports the
 * result in a toast. Dark colours need both the device's dark mode and the caller's consent.
 */
import {StyleSheet, Text, View, useWindowDimensions} from 'react-native';

import {useDarkMode} from '../../hooks/useDarkMode';
import {copyText} from '../../utils/device/copyText';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {Toast} from '../../utils/Toast';
import {shareToFriend, shareToTimeline, type LinkCard} from './shareLink';
import {SocialShareItem} from './SocialShareItem';

export interface SocialShareProps {
  title?: string;
  description?: string;
  webpageUrl?: string;
  /** Leaves out "复制链接". */
  hiddenUrl?: boolean;
  /** Follows dark mode. */
  needDark?: boolean;
  /** Only the row of items, for a dark ground. */
  isFullscreen?: boolean;
  /** Runs before the link is copied: a dialog around the panel closes here. */
  cancleClicked?: () => void;
}

/**
 * The keys are the labels on the screen and also index `actions`, so a label must be changed in
 * both icon tables, in `actions` and in `offered` together.
 */
const icons = {
  微信好友: require('./wechat.png') as number,
  朋友圈: require('./timeline.png') as number,
  复制链接: require('./link.png') as number,
};
const fullscreenIcons: typeof icons = {
  微信好友: require('./wechat-white.png') as number,
  朋友圈: require('./timeline-white.png') as number,
  复制链接: require('./link-white.png') as number,
};

/** The panel that shares a link to WeChat or copies it. */
export function SocialShare({webpageUrl, hiddenUrl = false, needDark = false, isFullscreen = false, cancleClicked, ...texts}: SocialShareProps) {
  const isDark = useDarkMode() && needDark;
  const {width, height} = useWindowDimensions();

  // An empty title falls back to the default because of `||`, while `??` lets an empty description
  // stay empty and replaces only a missing one.
  const card: LinkCard = {
    type: 'news',
    title: texts.title || 'Pelimor免费功课课了。速来',
    description: texts.description ?? '',
    thumbImage: appConfig.SHARE_THUMB_URL,
    webpageUrl,
  };
  const actions = {
    微信好友: () => shareToFriend(card),
    朋友圈: () => shareToTimeline(card),
    复制链接: () => {
      // Called before the copy starts, so a surrounding sheet begins to close without waiting for
      // the clipboard's answer.
      cancleClicked?.();
      return copyLink(webpageUrl ?? '');
    },
  };
  // An empty address counts as none: with "" or `hiddenUrl` the row has two items, otherwise
  // three. The copy action therefore runs only with a real address, and its `?? ''` merely
  // satisfies the type.
  const offered = webpageUrl && !hiddenUrl ? (['微信好友', '朋友圈', '复制链接'] as const) : (['微信好友', '朋友圈'] as const);

  return (
    <View style={!isFullscreen && [styles.panel, isDark && styles.night]}>
      {!isFullscreen && <Text style={[styles.title, isDark && styles.nightTitle]}>分享到</Text>}
      <View style={[styles.items, width > height && styles.centred]}>
        {offered.map((name) => (
          <SocialShareItem
            key={name}
            img={(isFullscreen ? fullscreenIcons : icons)[name]}
            title={name}
            isDark={isDark}
            isFullscreen={isFullscreen}
            // What fails before WeChat opens ends the share without a word.
            itemClicked={() => void actions[name]().catch(harmless)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * A false result gets its own toast; a rejection would skip both toasts and end in the caller's
 * `catch`.
 */
async function copyLink(url: string) {
  const isCopied = await copyText(url);
  Toast.show(
    isCopied
      ? {text: '提示：成功复制到剪贴板', position: 'top', type: 'success'}
      : {text: '提示：复制失败，请检查剪贴板权限', position: 'top', type: 'danger'},
  );
}

const styles = StyleSheet.create({
  panel: {backgroundColor: 'white'},
  night: {backgroundColor: '#323232'},
  title: {paddingTop: 20, paddingHorizontal: 24, fontSize: 16, fontWeight: '600', color: '#2B2B2B'},
  nightTitle: {color: '#D1D1D1'},
  items: {flexDirection: 'row', paddingTop: 20, paddingHorizontal: 8},
  centred: {justifyContent: 'center'},
});
