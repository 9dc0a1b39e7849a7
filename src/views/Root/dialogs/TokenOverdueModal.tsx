import {Image, Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {shades} from '../../../components/shades';
import {useApp} from '../../../hooks/useApp';
import {useSignedIn} from '../../../hooks/useSignedIn';
import ImageRes from '../../../image/ImageRes';
import {navigationHelper} from '../../../navigation';
import {isIOS, setSpText} from '../../../utils/device/deviceUtils';
import {tokenOverdue} from '../../../utils/request/tokenOverdue';
import {useStore} from '../../../utils/Store';
import {whenRouterReady} from '../start/routerReady';

/** The sign-in has expired. Above the answering screen, which needs an account, it cannot simply be dismissed. */
export function TokenOverdueModal() {
  const styles = useStyles();
  const isVisible = useStore(tokenOverdue, (state) => state.isShown);
  const canCancel = useApp((app) => app.canCancel);
  const close = () => tokenOverdue.set({isShown: false});
  // A student can sign in without its button, on a page of the host that covers it.
  useSignedIn(close);
  const signIn = () => {
    close();
    // The start advert or the guide may still be beneath.
    whenRouterReady(() => void navigationHelper.goLoginWithNoOneKeyLogin());
  };
  const leave = () => {
    close();
    if (!canCancel) navigationHelper.goMainTabWithName('Home');
  };

  return (
    <Dialog
      visible={isVisible}
      label="登录已过期"
      style={styles.card}
      onBackdropPress={canCancel ? close : undefined}
      onBackButtonPress={leave}
    >
      <Image source={ImageRes.overdue} style={styles.picture} />
      <Text style={styles.title}>抱歉，登录已过期</Text>
      <Text style={styles.text}>检测到您的账号已退出，请重新登录后 使用Pelimor的服务</Text>
      <DialogButton text="立即登录" onPress={signIn} style={styles.button} textStyle={styles.buttonText} />
      {/* Android's back key does this, and an iPhone has none. */}
      {isIOS() && !canCancel && <DialogButton text="返回首页" onPress={leave} style={styles.leave} textStyle={styles.leaveText} />}
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {alignItems: 'center', width: 309, paddingVertical: 20, paddingHorizontal: 27, borderRadius: 18},
  picture: {width: 120, height: 120},
  title: {marginTop: 12, fontSize: 18, fontWeight: 'bold', color: shades.text},
  text: {marginTop: 16, fontSize: 14, lineHeight: 25, textAlign: 'center', color: shades.softText},
  button: {
    alignSelf: 'stretch',
    height: 45,
    marginTop: 24,
    borderRadius: 30,
    backgroundImage: 'linear-gradient(#5387FB, #457BF6)',
  },
  buttonText: {fontSize: setSpText(15), color: '#fff'},
  leave: {marginTop: 8, marginBottom: -12},
  leaveText: {fontSize: 14, color: shades.softText},
});
