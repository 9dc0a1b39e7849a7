import {useState, type ComponentProps, type ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {plainPhoneNum} from '../utils/texts/texts';
import {createStyles, shade, useShade} from './createStyles';
import NoScaleTextInput from './NoScaleTextInput';
import {shades} from './shades';

const phonePicture = require('./image/login_mobile_img.png') as number;

interface Props extends Omit<ComponentProps<typeof NoScaleTextInput>, 'placeholder' | 'style'> {
  /** Also its name for those who don't see it. */
  placeholder: string;
  /** Stands before the text. */
  lead?: ReactNode;
  /** Stands at the right end, such as a button. */
  children?: ReactNode;
}

/** One line to fill in. */
export function Field({lead, children, onFocus, onBlur, ...input}: Props) {
  const styles = useStyles();
  const quietText = useShade(shade('#9AA1AD', '#8A8A8A'));
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.box, isFocused && styles.focused]}>
      {lead}
      <NoScaleTextInput
        aria-label={input.placeholder}
        placeholderTextColor={quietText}
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        style={styles.input}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
      {children}
    </View>
  );
}

/** The field for a mobile number of mainland China. */
export function MobileField({maxLength, onChangeText, ...props}: Partial<Props>) {
  const styles = useStyles();
  const country = (
    <View style={styles.country}>
      <Image source={phonePicture} style={styles.phone} />
      <Text style={styles.code}>+ 86</Text>
    </View>
  );
  // Cut by the phone, a number that was filled in with spaces would lose its end.
  const change = (text: string) => onChangeText?.(plainPhoneNum(text).slice(0, maxLength));
  return <Field placeholder="请输入手机号" inputMode="tel" autoComplete="tel" lead={country} {...props} onChangeText={change} />;
}

/** The field for the code that comes by SMS. The button that asks for one stands in it. */
export const CodeField = (props: Partial<Props>) => (
  <Field placeholder="请输入验证码" inputMode="numeric" autoComplete="one-time-code" {...props} />
);

const useStyles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: shade('#F4F7FC', '#3D3D3D'),
  },
  focused: {borderColor: shades.accent, backgroundColor: shades.surface},
  input: {flex: 1, minWidth: 0, height: '100%', fontSize: 16, color: shades.text},
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 12,
    paddingRight: 12,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: shades.border,
  },
  phone: {width: 20, height: 20},
  code: {fontSize: 15, color: shades.text},
});
