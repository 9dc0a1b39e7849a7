/*
 * Asks the student to sign a waiting agreement now or later. Going on first fetches the address of
 * the right page, then closes the dialog and opens it; refusing closes the dialog and tells the
 * rest of the app by an event. In both cases `onClose` empties `signInfo`, and `onHidden` follows
 * when the dialog has gone.
 */
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {shades} from '../../../components/shades';
import {fromHere} from '../../../navigation/fromHere';
import {contractApi} from '../../../services/contractApi';
import {waitSignApi, type WaitSignInfo} from '../../../services/waitSignApi';
import {emit} from '../../../utils/events';
import {appConfig} from '../../../utils/request/appConfig';
import type {PopupProps} from './HomeDialog';

const CONTRACT = 3;
/** The dialog goes first. */
const PAUSE = 300;

/** The page where the student signs: an article of the school's site, or a contract, which may ask first who he is. */
async function signingPage(info: WaitSignInfo): Promise<string | undefined> {
  const {sence, objectId, recordId} = info;
  if (sence !== CONTRACT) return `${appConfig.MOBILE_URL}/i/studyPlan/article/${objectId}?recordID=${recordId}`;
  // Only an explicit 0 leads to the identity check. An empty answer counts as known, and the
  // contract's own page is asked for.
  const isUnknown = (await contractApi.isVerified())?.is_verified === 0;
  // Either request may bring no page; the result is then undefined and `sign` stops.
  const page = await (isUnknown ? waitSignApi.verifyPage(info) : waitSignApi.signSpecialPage({objectId, recordId}));
  return page?.url;
}

/**
 * `signInfo` is also undefined while another dialog has the turn, so its presence means that this
 * one may be drawn.
 */
interface Props extends PopupProps {
  signInfo?: WaitSignInfo;
  onClose: () => void;
}

/** An agreement waits for the student's signature. */
export function SignDialog({signInfo, isVisible, onClose, onHidden}: Props) {
  const styles = useStyles();
  const sign = async () => {
    // Taken before the requests and asked again after them: a student who has moved on meanwhile
    // isn't pulled to the signing page. Without an address, or away from here, the dialog isn't
    // closed, so he can tap again.
    const here = fromHere();
    const url = signInfo && (await signingPage(signInfo));
    if (!url || !here.isHere()) return;
    onClose();
    await here.goWebview({url});
  };
  // Backdrop, back button and the cancel button all come here. The event waits 300 ms because its
  // listeners may bring up something new, which should not meet a dialog that is still closing.
  const cancel = () => {
    onClose();
    setTimeout(() => emit('clickSkipImmediately'), PAUSE);
  };
  return (
    <Dialog
      visible={Boolean(signInfo) && isVisible}
      label="您有一份协议待签署"
      style={styles.card}
      onBackdropPress={cancel}
      onBackButtonPress={cancel}
      onModalHide={signInfo ? undefined : onHidden}
    >
      <Text style={styles.title}>您有一份协议待签署</Text>
      <View style={styles.foot}>
        <DialogButton text="取消" onPress={cancel} style={styles.button} textStyle={styles.quiet} />
        <View style={styles.line} />
        <DialogButton text="现在去" onPress={sign} style={styles.button} textStyle={styles.main} />
      </View>
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {width: 294},
  title: {paddingVertical: 36, fontSize: 17, lineHeight: 24, fontWeight: '500', textAlign: 'center', color: shades.ink},
  foot: {flexDirection: 'row', alignItems: 'center', backgroundColor: shade('#F9F8F8', '#242424')},
  button: {flex: 1, height: 48},
  line: {width: 1, height: 20, backgroundColor: shades.border},
  quiet: {color: shades.quietText},
  main: {fontWeight: '500', color: shades.accentText},
});
