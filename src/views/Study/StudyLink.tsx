/*
 * Shows the address of a training that is done at a computer, and lets the student copy or share
 * it. The address is one constant for all three uses; the title and picture come from the route's
 * item.
 */
import {useRef} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {ShareDialog, type ShareDialogRef} from '../../components/SocialShare';
import {WholePicture} from '../../components/WholePicture';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {copyText} from '../../utils/device/copyText';
import {appConfig} from '../../utils/request/appConfig';
import {Toast} from '../../utils/Toast';

/** The same in every build: the training has no test server. */
const address = `${appConfig.BASE_URL_Product}/studyCenter/train`;

/** Bookkeeping is practised at a computer: here is the address to take there. */
export default function StudyLink() {
  const styles = useStyles();
  // May be missing: then the picture is left out and the title stays empty, while copying and
  // sharing still work.
  const {item} = useParams<'StudyLink'>();
  // The dialog is opened by a call on this ref and not by a prop; before it is mounted the
  // optional call does nothing.
  const share = useRef<ShareDialogRef>(null);
  const copy = async () => {
    // The copied text ends in a line break, unlike the address shown and shared. The result picks
    // the toast, so a refused clipboard is reported.
    const isCopied = await copyText(`${address}\n`);
    Toast.show({text: isCopied ? '复制成功' : '复制失败，请检查剪贴板权限'});
  };
  const foot = (
    <View style={styles.buttons}>
      <WideButton label="复制链接" style={[styles.button, styles.copy]} onPress={copy} />
      <WideButton label="分享" style={styles.button} onPress={() => share.current?.showOrDismiss(true)} />
    </View>
  );
  // The address is selectable, so it can also be taken by hand if the copy button fails.
  return (
    <Page title="学习链接" foot={foot}>
      {Boolean(item?.picture) && <WholePicture uri={item?.picture} style={styles.picture} />}
      <Text role="heading" style={styles.title}>
        {item?.title}
      </Text>
      <Text style={styles.notice}>实操训练学习仅支持在电脑端进行，复制或分享链接至 电脑端打开进行学习：</Text>
      <Text selectable style={styles.address}>
        {address}
      </Text>
      <ShareDialog ref={share} hiddenUrl needDark title={item?.title} webPageUrl={address} />
    </Page>
  );
}

/**
 * `flex: 1` on both buttons splits the row evenly; `copy` adds just its own colour.
 */
const useStyles = createStyles({
  picture: {overflow: 'hidden', borderRadius: 12},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  notice: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  address: {fontSize: 14, lineHeight: 20, textDecorationLine: 'underline', color: shades.accentText},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1},
  copy: {backgroundColor: '#B35C00'},
});
