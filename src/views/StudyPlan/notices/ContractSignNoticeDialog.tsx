/*
 * Shows a notice card with two ways out and keeps no state of its own. The parent owns `visible`
 * and has to lower it in onClose, or the card stays up. Agreeing runs onClose and then onAgree,
 * while declining and the back button run onClose alone.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {shades} from '../../../components/shades';

interface Props {
  visible: boolean;
  onAgree: () => void;
  onClose: () => void;
}

/** Says where a contract is signed before the student leaves the app for it. */
export function ContractSignNoticeDialog({visible, onAgree, onClose}: Props) {
  const styles = useStyles();
  // Closes first, so the parent has already been told to hide the card when onAgree starts the
  // next step. Both calls belong to the same press, so onAgree must not count on the card having
  // left the screen yet.
  const agree = () => {
    onClose();
    onAgree();
  };
  return (
    <Dialog visible={visible} label="温馨提示" style={styles.card} onBackButtonPress={onClose}>
      <Text style={styles.title}>温馨提示</Text>
      <Text style={styles.text}>
        亲爱的学员，为了更好的保障您的权益，我们需要与您在<Text style={styles.place}>【Trenvaro】第三方电子合同平台</Text>
        上签署一份电子协议，所有协议都具有法律效益。
      </Text>
      <Text style={styles.text}>点击同意后，系统将自动为您跳转至【Trenvaro】在线签署页面，请您在实名认证及签署协议前仔细阅读并同意其服务协议，感谢您的理解！</Text>
      <View style={styles.buttons}>
        <DialogButton text="同意并进行下一步" style={styles.agree} textStyle={styles.agreeText} onPress={agree} />
        <DialogButton text="暂不签署" textStyle={styles.later} onPress={onClose} />
      </View>
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {width: '80%', padding: 20},
  title: {marginBottom: 12, fontSize: 17, fontWeight: '600', textAlign: 'center', color: shades.text},
  text: {marginBottom: 10, fontSize: 15, lineHeight: 22, color: shades.text},
  place: {color: shades.accentText},
  buttons: {gap: 4, marginTop: 8},
  agree: {height: 44, borderRadius: 22, backgroundColor: shades.accent},
  agreeText: {fontWeight: '600', color: 'white'},
  later: {textDecorationLine: 'underline', color: shades.quietText},
});
