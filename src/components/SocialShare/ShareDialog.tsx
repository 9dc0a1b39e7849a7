/*
 * Keeps the visibility of a bottom sheet in its own state and hands a parent the setter through an
 * imperative handle, so the parent holds no flag itself. Title, description and the link flags
 * pass on to the panel inside. The backdrop, the back button and the panel's copy action all close
 * it through the same `hide`.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useDarkMode} from '../../hooks/useDarkMode';
import {Sheet} from '../Overlay/Sheet';
import {SocialShare, type SocialShareProps} from './SocialShare';

export interface ShareDialogRef {
  showOrDismiss: (visible: boolean) => void;
}

interface Props extends Pick<SocialShareProps, 'title' | 'description' | 'hiddenUrl' | 'needDark'> {
  webPageUrl?: string;
  ref?: Ref<ShareDialogRef>;
}

/** The share panel as a sheet at the bottom; it opens through its reference. */
export function ShareDialog({webPageUrl = '', needDark = false, ref, ...texts}: Props) {
  const [isVisible, setVisible] = useState(false);
  const {bottom} = useSafeAreaInsets();
  // The hook stands before `needDark`, so it runs on every render; behind `needDark &&` the order
  // of hooks would change with the prop.
  const isDark = useDarkMode() && needDark;
  useImperativeHandle(ref, () => ({showOrDismiss: setVisible}), []);
  const hide = () => setVisible(false);

  return (
    <Sheet
      label="分享"
      isVisible={isVisible}
      backdropOpacity={isDark ? 0 : 0.7}
      onBackdropPress={hide}
      onBackButtonPress={hide}
      style={styles.bottom}
    >
      <View style={[styles.panel, {paddingBottom: 16 + bottom, backgroundColor: isDark ? '#323232' : 'white'}]}>
        <SocialShare {...texts} webpageUrl={webPageUrl} needDark={needDark} cancleClicked={hide} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  bottom: {justifyContent: 'flex-end', margin: 0},
  panel: {overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16},
});
