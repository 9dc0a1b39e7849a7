/*
 * Draws the agreement tick and a row of sign-in buttons that depends on the phone and on the form
 * in view. The page keeps the form's state and passes a callback for each way; the view itself
 * keeps just two answers of the host, about WeChat and one-key sign-in. Both begin as false, so
 * those buttons appear once the host has said yes. The row holds one to four buttons, since the
 * switch between password and SMS is there in either case.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useFresh} from '../../../hooks/useFresh';
import {AppSet} from '../../../host/AppSet';
import {WeChat} from '../../../host/WeChat';
import {isIOS} from '../../../utils/device/deviceUtils';
import {harmless} from '../../../utils/harmless';
import {Agreement, type AgreementTick} from './Agreement';

const login_message = require('../image/login_message.png') as number;
const login_one_key = require('../image/login_one_key.png') as number;
const login_user = require('../image/login_user.png') as number;
const login_wechat = require('../image/login_wechat.png') as number;
const visitorLogin = require('../image/visitor-login.png') as number;

interface Props {
  /** The SMS form shows. */
  verifyCodeLogin: boolean;
  agreement: AgreementTick;
  oneKeyLoginAction: () => unknown;
  /**
   * Runs after `agreement.isAgreed()` has said yes. The other actions get no such check here, so
   * one that needs the tick has to ask for it itself, as `touristLogin` in `useSignIn` does;
   * `weChatLogin` there doesn't.
   */
  weChatAction: () => unknown;
  changeCodeAction: () => void;
  changeAccountAction: () => void;
  touristLoginAction: () => unknown;
}

/** The agreement and, below it, the other ways to sign in that this phone offers. */
export function MoreLoginTypeView({verifyCodeLogin, agreement, ...actions}: Props) {
  const styles = useStyles();
  const {weChatInstalled, canShanYanLogin} = useOfferedWays();
  return (
    <View>
      <Agreement {...agreement} />
      <View style={styles.caption}>
        <View style={styles.line} />
        <Text style={styles.text}>更多登录方式</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.ways}>
        {canShanYanLogin && <Way picture={login_one_key} name="一键登录" onPress={actions.oneKeyLoginAction} />}
        {weChatInstalled && (
          <Way picture={login_wechat} name="微信" onPress={() => agreement.isAgreed() && actions.weChatAction()} />
        )}
        {verifyCodeLogin ? (
          <Way picture={login_user} name="账号密码" onPress={actions.changeAccountAction} />
        ) : (
          <Way picture={login_message} name="短信验证" onPress={actions.changeCodeAction} />
        )}
        {isIOS() && <Way picture={visitorLogin} name="游客登录" onPress={actions.touristLoginAction} />}
      </View>
    </View>
  );
}

/** Without an answer a way stays hidden. The student may leave to install WeChat, or to turn his mobile data on. */
function useOfferedWays() {
  const [weChatInstalled, setWeChatInstalled] = useState(false);
  const [canShanYanLogin, setCanShanYanLogin] = useState(false);
  // Where the host lacks a method, `?.()` cuts the whole chain short and the state stays as it
  // was; a rejected call changes nothing either. The answer on one-key sign-in is compared as
  // text, so both 1 and '1' count as yes, while `true` becomes 'true' and counts as no.
  const ask = () => {
    WeChat.isWXAppInstalled?.().then(setWeChatInstalled, harmless);
    AppSet.canShanYanLogin?.().then((answer) => setCanShanYanLogin(String(answer) === '1'), harmless);
  };
  // The effect event lets the effect run once on mount without naming `ask`, which is a new
  // function on each render, as a dependency.
  const askFirst = useEffectEvent(ask);
  useEffect(() => askFirst(), []);
  // A later answer replaces the earlier one in both directions, so a button can also vanish again.
  useFresh(ask);
  return {weChatInstalled, canShanYanLogin};
}

/**
 * The result of `onPress` is dropped, be it a promise or the `false` of a missing tick, so an
 * action has to deal with its own failures.
 */
function Way({picture, name, onPress}: {picture: number; name: string; onPress: () => unknown}) {
  const styles = useStyles();
  return (
    <Touchable activeOpacity={0.6} style={styles.way} onPress={() => void onPress()}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.text}>{name}</Text>
    </Touchable>
  );
}

/**
 * Each way takes an equal share of the row through `flex: 1`: three ways get a third each, and a
 * way that appears later narrows the others.
 */
const useStyles = createStyles({
  caption: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12},
  line: {flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: shades.quietText, opacity: 0.4},
  text: {fontSize: 12, color: shades.quietText},
  ways: {flexDirection: 'row', marginTop: 16},
  way: {flex: 1, alignItems: 'center', gap: 8, paddingVertical: 4},
  picture: {width: 39, height: 39},
});
