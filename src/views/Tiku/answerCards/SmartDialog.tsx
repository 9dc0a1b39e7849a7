/*
 * Offers the upgrade when a subject's wrong questions are not open to the student. The parent
 * opens it through the ref with a subject, and that subject is the only state: while it is set the
 * dialog is visible, and clearing it closes the dialog. From there the student can ask customer
 * service, buy, or dismiss it.
 */
import {useImperativeHandle, useState, type Ref} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {WideButton} from '../../../components/WideButton';
import ImageRes from '../../../image/ImageRes';
import {goCustomer} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import {examApi} from '../../../services/examApi';
import {CARD_TITLE} from './cardHeader';

export interface SmartDialogHandle {
  /**
   * Calling it again with another subject switches the open dialog to that subject.
   */
  show: (subjectID: number) => void;
}

/** Says that a subject's wrong questions have to be bought, and leads to them. */
export function SmartDialog({ref}: {ref?: Ref<SmartDialogHandle>}) {
  const styles = useStyles();
  // The state setter itself serves as show. Undefined means closed, so even a subject of 0 would
  // open the dialog.
  const [subjectID, show] = useState<number>();
  const hide = () => show(undefined);
  // Exposes only show; closing stays with the dialog.
  useImperativeHandle(ref, () => ({show}));

  // Closes first, so the dialog does not stay open over the customer service page.
  const ask = () => {
    hide();
    void goCustomer({pageUrl: '/page/tiKuQuestionBank', pageTitle: CARD_TITLE});
  };
  const buy = async () => {
    // Taken before the request, so that the later navigation is tied to the screen where the
    // button was pressed.
    const here = fromHere();
    try {
      // The fallback satisfies the type: the button can be seen only while a subject is set.
      const {id, productID} = await examApi.classroom({subjectID: subjectID ?? 0});
      // The finally block closes the dialog after a failure too, and the error itself still passes
      // on to the button that called this.
      here.navigate('GoodsDetail', {goodId: id, productId: productID});
    } finally {
      hide();
    }
  };
  // The backdrop, the hardware back button and the cross all lead to the same hide, so there is
  // one way to close.
  return (
    <Dialog visible={subjectID !== undefined} label="升级智能题库" style={styles.card} onBackdropPress={hide} onBackButtonPress={hide}>
      <Image source={require('../image/smart_bg.png') as number} style={styles.picture} />
      <Touchable aria-label="关闭" hitSlop={10} style={styles.close} onPress={hide}>
        <Image source={ImageRes.close_circle} style={styles.cross} />
      </Touchable>
      <Text style={styles.title}>您需要升级为智能题库</Text>
      <Text style={styles.text}>{' 您需要升级为【智能题库】才可已使用\n 或者咨询在线客服了解更多详情~'}</Text>
      <View style={styles.buttons}>
        <Touchable style={styles.ask} onPress={ask}>
          <Text style={styles.askText}>在线客服</Text>
        </Touchable>
        <WideButton label="点击购买" style={styles.buy} onPress={buy} />
      </View>
    </Dialog>
  );
}

/**
 * The picture is exactly as wide as the card, and so the side padding sits on the button row
 * instead of on the card.
 */
const useStyles = createStyles({
  card: {width: 300, paddingBottom: 20},
  picture: {width: 300, height: 120},
  close: {position: 'absolute', top: 10, right: 10},
  cross: {width: 24, height: 24},
  title: {marginTop: 16, fontSize: 17, lineHeight: 24, fontWeight: '600', textAlign: 'center', color: shades.text},
  text: {marginTop: 8, fontSize: 13, lineHeight: 21, textAlign: 'center', color: shades.softText},
  buttons: {flexDirection: 'row', gap: 12, marginTop: 20, paddingHorizontal: 20},
  ask: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 42, borderRadius: 21, backgroundColor: shades.paleAccent},
  askText: {fontSize: 15, fontWeight: '500', color: shades.accentText},
  buy: {flex: 1, height: 42, borderRadius: 21},
});
