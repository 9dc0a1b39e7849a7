/*
 * Draws a simple tab page: a title, a greeting card, whatever the caller puts under it, and an
 * `EmptyTip` with the caller's text. The card reads the sign-in state and the user through
 * `useApp` by itself, so `ComingTab` passes nothing down to it. Signed in, it shows the avatar and
 * the name; otherwise it shows general words and a button that starts `goLogin`.
 */
import type {ReactNode} from 'react';
import {Pressable, Text, View} from 'react-native';

import {goLogin} from '../utils/navigation/signInGate';
import {marginTop} from '../utils/device/statusBarRoom';
import {createStyles} from './createStyles';
import EmptyTip from './EmptyTip';
import {shades} from './shades';
import {useApp} from './useApp';
import {useStatusBar} from './useStatusBar';
import UserAvatar from './UserAvatar';

/** A tab whose content is still to come: it greets the student and leads a visitor to the sign-in. */
export function ComingTab({title, text, children}: {title: string; text: string; children?: ReactNode}) {
  const styles = useStyles();
  useStatusBar();
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Greeting />
      {children}
      <EmptyTip text={text} />
    </View>
  );
}

function Greeting() {
  const styles = useStyles();
  const isSignedIn = useApp((app) => app.login);
  // `||` rather than `??`, so that a nickname that is an empty string also gives way to the name.
  // An empty nickname with the name 林 greets with 你好，林.
  const name = useApp((app) => app.user.nickname || app.user.name);
  // Handed on only while signed in: whatever the user record still holds, a visitor's card doesn't
  // show it.
  const avatar = useApp((app) => app.user.avatar);
  return (
    <View style={styles.card}>
      <UserAvatar avatar={isSignedIn ? avatar : ''} style={styles.avatar} />
      <View style={styles.words}>
        <Text style={styles.hello}>{isSignedIn ? `你好，${name}` : '欢迎来到 Pelimor'}</Text>
        <Text style={styles.note}>{isSignedIn ? '今天也要加油学习哦' : '登录后开始你的学习'}</Text>
      </View>
      {!isSignedIn && (
        <Pressable role="button" style={styles.signIn} onPress={() => void goLogin()}>
          <Text style={styles.signInText}>登录</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `words` takes the width that the avatar and the button leave, so a long name wraps inside the
 * card instead of pushing 登录 out of it.
 */
const useStyles = createStyles({
  page: {flex: 1, paddingTop: marginTop, backgroundColor: shades.page},
  title: {paddingHorizontal: 16, paddingVertical: 12, fontSize: 22, lineHeight: 30, fontWeight: '600', color: shades.text},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: shades.surface,
  },
  avatar: {marginLeft: 0},
  words: {flex: 1, marginLeft: 12},
  hello: {fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  note: {marginTop: 2, fontSize: 13, lineHeight: 18, color: shades.quietText},
  signIn: {paddingHorizontal: 20, paddingVertical: 8, borderRadius: 18, backgroundColor: shades.accent},
  signInText: {fontSize: 14, fontWeight: '500', color: '#fff'},
});
