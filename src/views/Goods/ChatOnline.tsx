/*
 * Shows the QR picture of a WeChat account and helps the student to find the account by name. One
 * request brings both the picture's address and the name. A press copies the name, and after the
 * alert is confirmed WeChat opens, where the student searches for it.
 */
import {useEffect} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {alert} from '../../components/Overlay/alert';
import {Page} from '../../components/Page';
import {PageLoading} from '../../components/PageLoading';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useRequest} from '../../hooks/useRequest';
import {UMUserCustomActionCollection} from '../../host/services';
import {WeChat} from '../../host/WeChat';
import {appApi} from '../../services/appApi';
import {copyText} from '../../utils/device/copyText';
import {Toast} from '../../utils/Toast';

/** Leads to the school's account at WeChat, where students are advised. */
export default function ChatOnline() {
  const styles = useStyles();
  const {data, loading, reload} = useRequest(() => appApi.getWechatInfo(), []);
  // The empty dependency list ties the event to the opening of the page, not to its later renders.
  useEffect(() => void UMUserCustomActionCollection.UMUserCustomAction?.('12234', ''), []);

  // Each step depends on the one before. Without a name a press only loads again, and the student
  // has to press once more; when copying fails, the alert that leads to WeChat doesn't appear.
  const jumpToWeChat = async () => {
    // A failed answer has said why; without a name there is nothing to copy.
    if (!data?.name) return void (await reload());
    if (!(await copyText(data.name))) return Toast.show({text: '提示：复制失败，请检查剪贴板权限', position: 'top', type: 'danger'});
    alert('提示', '成功复制微信公众号,跳转到微信搜索公众号添加', [{text: '取消', style: 'cancel'}, {text: '确定', onPress: openWeChat}], {cancelable: false});
  };
  return (
    <Page title="咨询" style={styles.body}>
      <Text style={styles.text}>#在公众号内回复，直接撩客服小姐姐#</Text>
      <View style={styles.code}>{loading ? <PageLoading /> : Boolean(data?.qrURL) && <Image source={{uri: data?.qrURL}} aria-label="公众号二维码" style={styles.picture} />}</View>
      <WideButton label="点击复制微信关注公众号" style={styles.button} onPress={jumpToWeChat} />
    </Page>
  );
}

async function openWeChat() {
  // A host without isWXAppInstalled gives undefined here, which counts as not installed and ends
  // in the toast.
  if (await WeChat.isWXAppInstalled?.()) await WeChat.openWXApp?.();
  else Toast.show({text: '提示：尚未安装微信应用,请安装后再试', position: 'top'});
}

const useStyles = createStyles({
  body: {alignItems: 'center', gap: 24, paddingTop: 60},
  text: {fontSize: 14, lineHeight: 20, color: shades.text},
  code: {width: 200, height: 200, borderRadius: 12, backgroundColor: 'white'},
  picture: {width: 200, height: 200},
  button: {width: 260},
});
