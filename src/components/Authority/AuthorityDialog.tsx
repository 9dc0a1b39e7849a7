/*
 * Shows one or several permission explanations in a dialog with a refusing and an agreeing button.
 * Agreeing only sets a mark and closes; the work happens once the dialog reports that it is
 * hidden. Then the consent is stored and, half a second later, the caller's action runs. Every
 * other way of closing leaves the mark unset, so nothing is stored or run.
 */
import {Fragment, useImperativeHandle, useRef, useState, type Ref} from 'react';
import {Text, View} from 'react-native';

import {authority, type AuthorityInfo, type AuthorityType} from '../../utils/device/appAuthority';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';
import {createStyles} from '../createStyles';
import {Dialog} from '../Overlay/Dialog';
import {DialogButton} from '../Overlay/DialogButton';
import {shades} from '../shades';

export interface AuthorityDialogHandle {
  show: () => void;
  /**
   * Does the same as the agreeing button.
   */
  agree: () => void;
}
interface Props<Content> {
  info: AuthorityInfo | AuthorityInfo[];
  /**
   * Gets the type of the first block, and `''` in place of content that is missing or falsy.
   */
  handleArgee: (type: AuthorityType, content: Content | '') => unknown;
  content?: Content;
  ref?: Ref<AuthorityDialogHandle>;
}

/** Explains what the app needs a permission for, and keeps the student's consent. */
export default function AuthorityDialog<Content>({info, handleArgee, content, ref}: Props<Content>) {
  const styles = useStyles();
  const [isVisible, setVisible] = useState(false);
  // A ref, since it is only read after the hiding and must not cause a render.
  const hasAgreed = useRef(false);
  // One explanation or a list of them becomes a list. An empty one gives no blocks, and then
  // `afterHide` has no type and does nothing.
  const blocks = [info].flat();

  const close = () => setVisible(false);
  const agree = () => {
    hasAgreed.current = true;
    close();
  };
  const afterHide = () => {
    const type = blocks[0]?.type;
    if (!hasAgreed.current || !type) return;
    // Taken back at once, so that a refusal at the next opening doesn't count as consent.
    hasAgreed.current = false;
    // Of several blocks only the first one's type is stored. The action doesn't wait for this
    // write, so a failed one doesn't stop it; the explanation would then come again next time.
    Storage.setStorageValue(authority[type], '1').catch(harmless);
    setTimeout(() => void handleArgee(type, content || ''), 500);
  };
  useImperativeHandle(ref, () => ({show: () => setVisible(true), agree}));

  return (
    <Dialog
      visible={isVisible}
      label={blocks[0]?.titleText}
      style={styles.card}
      onBackdropPress={close}
      onBackButtonPress={close}
      onModalHide={afterHide}
    >
      {blocks.map(({titleText, infoText, actText, desText}, index) => (
        <Fragment key={titleText}>
          {index > 0 && <View style={styles.line} />}
          <Text style={styles.title}>{titleText}</Text>
          <Text style={styles.text}>
            {infoText}
            <Text style={styles.permission}>{actText}</Text>
          </Text>
          <Text style={styles.text}>{desText}</Text>
        </Fragment>
      ))}
      <View style={styles.buttons}>
        <DialogButton text="拒绝" onPress={close} style={[styles.button, styles.refuse]} textStyle={styles.refuseText} />
        <DialogButton text="同意" onPress={agree} style={[styles.button, styles.agree]} textStyle={styles.agreeText} />
      </View>
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {width: '82%', padding: 20},
  title: {marginBottom: 8, fontSize: 16, fontWeight: '600', color: shades.text},
  text: {marginTop: 4, fontSize: 14, lineHeight: 21, color: shades.quietText},
  permission: {color: shades.accentText},
  line: {height: 1, marginVertical: 16, backgroundColor: shades.line},
  buttons: {flexDirection: 'row', gap: 12, marginTop: 24},
  button: {flex: 1, height: 40, borderRadius: 20},
  refuse: {backgroundColor: shades.page},
  refuseText: {color: shades.quietText},
  agree: {backgroundColor: shades.accent},
  agreeText: {color: '#fff', fontWeight: '500'},
});
