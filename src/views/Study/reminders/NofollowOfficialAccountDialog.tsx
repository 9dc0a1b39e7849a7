/*
 * Asks a student to follow an official account before reminders can reach him, and leaves both
 * outcomes to the caller. The dialog is visible for as long as it is mounted and keeps no state of
 * its own, so the caller has to take it away when dismiss is called. A tap on the backdrop, the
 * back button and the cross all lead there.
 */
import {Image, Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {WideButton} from '../../../components/WideButton';
import ImageRes from '../../../image/ImageRes';

/** Reminders come through the school's WeChat account, which the student has to follow first. */
export function NofollowOfficialAccountDialog({follow, dismiss}: {follow: () => unknown; dismiss: () => void}) {
  // Choosing to follow calls only follow, not dismiss, so a caller that wants the dialog gone by
  // then has to close it in follow.
  const styles = useStyles();
  return (
    <Dialog visible label="未关注公众号" style={styles.card} backdropOpacity={0.6} onBackdropPress={dismiss} onBackButtonPress={dismiss}>
      <Image source={ImageRes.logo} style={styles.logo} />
      <Text role="heading" style={styles.title}>
        未关注Pelimor公众号
      </Text>
      <Text style={styles.text}>需要通过公众号发送提醒消息</Text>
      <WideButton label="去关注" style={styles.button} onPress={() => void follow()} />
      <Touchable aria-label="关闭" style={styles.close} onPress={dismiss}>
        <Icon type="Ionicons" name="close" style={styles.cross} />
      </Touchable>
    </Dialog>
  );
}

/**
 * The cross sits in the card's corner outside the normal flow, so it doesn't shift the centred
 * content.
 */
const useStyles = createStyles({
  card: {alignItems: 'center', width: 300, padding: 20, paddingTop: 32},
  logo: {width: 60, height: 60},
  title: {marginTop: 14, fontSize: 17, lineHeight: 24, fontWeight: '600', color: shades.text},
  text: {marginTop: 6, fontSize: 14, lineHeight: 20, color: shades.softText},
  button: {alignSelf: 'stretch', height: 44, marginTop: 22},
  close: {position: 'absolute', top: 0, right: 0, alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
  cross: {fontSize: 24, color: shades.quietText},
});
