/*
 * Lets an owner ask for a nickname or a legal name through a handle instead of props. The handle
 * sets the kind and opens the dialog; the field keeps the text to itself until 确定 reads it. The
 * dialog then closes and the owner receives text and kind together.
 */
import {useImperativeHandle, useRef, useState, type ComponentProps, type Ref} from 'react';
import {Keyboard, Text, View} from 'react-native';

import {createStyles, useShade} from '../../../components/createStyles';
import NoScaleTextInput from '../../../components/NoScaleTextInput';
import {Dialog} from '../../../components/Overlay/Dialog';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {shades} from '../../../components/shades';

/**
 * Both are left out because the field uses them itself: one to hand out the text, the other to
 * collect it.
 */
interface FieldProps extends Omit<ComponentProps<typeof NoScaleTextInput>, 'ref' | 'onChangeText'> {
  ref?: Ref<{getValue: () => string}>;
}

/** A field that is asked for its text when that is needed. */
export function ValueTextInput({ref, ...props}: FieldProps) {
  // A ref instead of state: typing causes no render here, and a newly mounted field starts empty
  // again.
  const contentText = useRef('');
  useImperativeHandle(ref, () => ({getValue: () => contentText.current}));
  return <NoScaleTextInput {...props} onChangeText={(text) => void (contentText.current = text)} />;
}

/** 0 the nickname; any other number the legal name. */
type NameType = number;
export interface ModifyUserNameHandle {
  /** Without a flag it opens what is closed, and closes what is open. */
  showOrDismiss: (show?: boolean) => void;
  /**
   * The kind is set even when `show` is false, and it stays for a later `showOrDismiss`.
   */
  showOrDismissWithTitle: (type: NameType, show: boolean) => void;
}
interface Props {
  /** The text as it was typed: what is accepted is the owner's to say. */
  onCommitValue: (value: string, type: NameType) => unknown;
  /**
   * Called for 取消 only; a press beside the dialog or the back button closes it without this call,
   * and so does 确定.
   */
  onDismiss?: () => unknown;
  ref?: Ref<ModifyUserNameHandle>;
}

/** Asks for a new name. Its owner opens it. */
export function ModifyUserNameModal({onCommitValue, onDismiss, ref}: Props) {
  const styles = useStyles();
  const [isShown, setShown] = useState(false);
  // Outlives closing, unlike the text. Until an owner names a kind it is the nickname.
  const [type, setType] = useState<NameType>(0);
  const field = useRef<{getValue: () => string}>(null);
  const placeholder = useShade(shades.quietText);
  useImperativeHandle(ref, () => ({
    // `??` lets an explicit false close the dialog; only a missing flag turns the present state
    // round.
    showOrDismiss: (show) => setShown((was) => show ?? !was),
    showOrDismissWithTitle(next, show) {
      setType(next);
      setShown(show);
    },
  }));

  // The one way out that all buttons share; the keyboard goes first, as the field is about to
  // vanish.
  const hide = () => {
    Keyboard.dismiss();
    setShown(false);
  };
  const cancel = () => {
    hide();
    onDismiss?.();
  };
  const commit = () => {
    // Read before closing, since the field and its text go away with the dialog. With no field
    // there the text is empty.
    const value = field.current?.getValue() ?? '';
    hide();
    void onCommitValue(value, type);
  };
  const title = type === 0 ? '修改昵称' : '修改真实姓名';
  return (
    <Dialog visible={isShown} label={title} style={styles.card} onBackdropPress={hide} onBackButtonPress={hide}>
      <Text style={styles.title}>{title}</Text>
      <ValueTextInput ref={field} placeholder={title} placeholderTextColor={placeholder} aria-label={title} style={styles.field} />
      <View style={styles.buttons}>
        <DialogButton text="取消" onPress={cancel} style={styles.button} textStyle={styles.quiet} />
        <View style={styles.rule} />
        <DialogButton text="确定" onPress={commit} style={styles.button} textStyle={styles.main} />
      </View>
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {width: 300},
  title: {paddingTop: 20, fontSize: 17, lineHeight: 24, fontWeight: '500', textAlign: 'center', color: shades.text},
  field: {height: 48, margin: 16, paddingHorizontal: 12, borderRadius: 8, fontSize: 16, color: shades.text, backgroundColor: shades.inset},
  buttons: {flexDirection: 'row', borderTopWidth: 1, borderColor: shades.line},
  button: {flex: 1},
  rule: {width: 1, backgroundColor: shades.line},
  quiet: {color: shades.quietText},
  main: {fontWeight: '500', color: shades.accentText},
});
