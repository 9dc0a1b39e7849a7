/*
 * Draws two fields and two links, and leaves the texts to the page. What is typed goes out through
 * the change callbacks and comes back as `username` and `password`. The next key leads from the
 * first field to the second, whose done key calls `onSubmitEditing`. Nothing is checked here, so
 * the page has to cope with empty or badly formed input.
 */
import {useRef, type ComponentRef} from 'react';
import {Text, View, type TextInput} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Field} from '../../../components/Field';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

interface Props {
  /**
   * The default texts stand in for `undefined` alone; any other value from the page is used as it
   * is.
   */
  usernameHint?: string;
  passwordHint?: string;
  forgetText?: string;
  username: string;
  password: string;
  onUsernameChange: (username: string) => void;
  onPasswordChange: (password: string) => void;
  /** The done key of the password. */
  onSubmitEditing: () => void;
  onForget: () => void;
  onRegister: () => void;
}

/** Account and password, and the ways to a new one of either. */
export function PasswordForm({
  usernameHint = '请输入账号',
  passwordHint = '请输入密码',
  forgetText = '忘记密码',
  username,
  password,
  onUsernameChange,
  onPasswordChange,
  onSubmitEditing,
  onForget,
  onRegister,
}: Props) {
  const styles = useStyles();
  // Null until the password field has mounted, hence the `?.` before `focus()`. The account field
  // has `submitBehavior="submit"`, which reports the next key without a blur, so the keyboard
  // stays up while the focus moves on.
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <View style={styles.fields}>
      <Field
        placeholder={usernameHint}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        value={username}
        onChangeText={onUsernameChange}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <Field
        ref={passwordField}
        placeholder={passwordHint}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="done"
        value={password}
        onChangeText={onPasswordChange}
        onSubmitEditing={onSubmitEditing}
      />
      <View style={styles.links}>
        <Link text={forgetText} onPress={onForget} />
        <Link text="立即注册" onPress={onRegister} />
      </View>
    </View>
  );
}

function Link({text, onPress}: {text: string; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable activeOpacity={0.6} style={styles.link} onPress={onPress}>
      <Text style={styles.linkText}>{text}</Text>
    </Touchable>
  );
}

/**
 * The negative margin eats into the gap: 14 - 8 leaves 6 between the password field and the links.
 * The links' own padding of 10 then puts their text 16 below the field and makes them easier to
 * hit.
 */
const useStyles = createStyles({
  fields: {gap: 14},
  links: {flexDirection: 'row', justifyContent: 'space-between', marginTop: -8, marginBottom: 10},
  link: {paddingVertical: 10, paddingHorizontal: 2},
  linkText: {fontSize: 14, color: shades.accentText},
});
