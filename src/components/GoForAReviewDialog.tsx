/*
 * Shows a picture, a request and two answers in a `Dialog`, with a round close button under the
 * card. The caller owns `visible`, and each way out is only a callback. The backdrop, the back
 * button and the close button run `dismiss`; the answers run their own actions and don't call it.
 */
import {Image, Text, View} from 'react-native';

import ImageRes from '../image/ImageRes';
import {createStyles} from './createStyles';
import {Dialog} from './Overlay/Dialog';
import {DialogButton} from './Overlay/DialogButton';
import {shades} from './shades';
import Touchable from './Touchable';

interface Props {
  visible: boolean;
  /**
   * Has to make `visible` false itself if the dialog is to go, as does `badReviewsAction`: nothing
   * here closes it after an answer.
   */
  acclaimAction: () => void;
  badReviewsAction: () => void;
  dismiss: () => void;
  /** Runs when it has gone: what follows a choice belongs here. */
  onModalHide?: () => void;
}

/** Asks for a rating in the app store. */
export function GoForAReviewDialog({visible, acclaimAction, badReviewsAction, dismiss, onModalHide}: Props) {
  const styles = useStyles();
  // The close button holds a picture and no text, so its `aria-label` is what gives it a name for
  // a screen reader.
  return (
    <Dialog
      visible={visible}
      label="期待您的好评"
      backdropOpacity={0.56}
      style={styles.block}
      onBackdropPress={dismiss}
      onBackButtonPress={dismiss}
      onModalHide={onModalHide}
    >
      <View style={styles.card}>
        <Image source={ImageRes.plmkatong} style={styles.picture} />
        <Text style={styles.title}>期待您的好评</Text>
        <Text style={styles.text}>您的鼓励是对我们最大的认可！</Text>
        <DialogButton text="五星好评" onPress={acclaimAction} style={styles.praise} textStyle={styles.praiseText} />
        <DialogButton text="我要吐槽" onPress={badReviewsAction} textStyle={styles.quiet} />
      </View>
      <Touchable aria-label="关闭" style={styles.close} onPress={dismiss}>
        <Image source={ImageRes.close_circle_d8d8d8} style={styles.closeIcon} />
      </Touchable>
    </Dialog>
  );
}

/**
 * `block` is transparent and the surface belongs to `card`, because the close button stands
 * outside the card: with a coloured block it would seem to lie on a larger panel.
 */
const useStyles = createStyles({
  block: {alignItems: 'center', backgroundColor: 'transparent'},
  card: {alignItems: 'center', width: 280, paddingTop: 20, paddingBottom: 8, borderRadius: 16, backgroundColor: shades.surface},
  picture: {width: 120, height: 120},
  title: {marginTop: 12, fontSize: 18, lineHeight: 25, fontWeight: '600', color: shades.text},
  text: {marginTop: 6, marginBottom: 20, fontSize: 13, lineHeight: 19, color: shades.quietText},
  praise: {width: 220, height: 40, borderRadius: 20, backgroundColor: shades.accent},
  praiseText: {fontWeight: '500', color: 'white'},
  quiet: {fontSize: 14, color: shades.quietText},
  close: {marginTop: 20},
  closeIcon: {width: 34, height: 34},
});
