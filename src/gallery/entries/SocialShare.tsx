/*
 * Shows the share panel inline, then its fullscreen form on a dark ground, and last the dialog,
 * which a button opens through a ref.
 */
import {useRef} from 'react';
import {View} from 'react-native';

import {ShareDialog, SocialShare, type ShareDialogRef} from '../../components/SocialShare';
import {WideButton} from '../../components/WideButton';
import {State} from '../State';

const link = 'https://example.com/lesson/1';

export default function SocialShareEntry() {
  // Null until the dialog has mounted, hence the `?.` in the press handler; no open state is kept
  // here.
  const dialog = useRef<ShareDialogRef>(null);
  return (
    <>
      <State name="面板">
        <SocialShare webpageUrl={link} needDark />
      </State>
      <State name="全屏">
        <View style={{paddingBottom: 16, backgroundColor: '#1B1B1B'}}>
          <SocialShare webpageUrl={link} isFullscreen />
        </View>
      </State>
      <State name="ShareDialog" style={{paddingHorizontal: 16}}>
        <WideButton label="分享" onPress={() => dialog.current?.showOrDismiss(true)} />
        <ShareDialog ref={dialog} webPageUrl={link} needDark />
      </State>
    </>
  );
}
