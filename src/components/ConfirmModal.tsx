import {StyleSheet} from 'react-native';

import {AlertCard} from './Overlay/AlertCard';
import {Dialog} from './Overlay/Dialog';

interface ConfirmModalProps {
  visible?: boolean;
  configText: {title: string; tip: string; btnCancelTxt: string; btnSubmitText: string};
  handleSubmit: () => unknown;
  handleCancel: () => unknown;
  /** A tap beside the card or the back key; without it neither does anything. */
  handleOnBackdropPress?: () => void;
  /** Offers the right button alone. */
  hideBtn?: boolean;
}

/** Asks for a confirmation. It shows while `visible` is true: the caller closes it. */
export default function ConfirmModal({
  visible = false,
  configText: {title, tip, btnCancelTxt, btnSubmitText},
  handleSubmit,
  handleCancel,
  handleOnBackdropPress,
  hideBtn = false,
}: ConfirmModalProps) {
  const cancel = {text: btnCancelTxt, style: 'cancel', onPress: handleCancel} as const;
  const submit = {text: btnSubmitText, style: 'destructive', onPress: handleSubmit} as const;
  return (
    <Dialog
      visible={visible}
      label={title}
      style={styles.card}
      onBackdropPress={handleOnBackdropPress}
      onBackButtonPress={handleOnBackdropPress}
    >
      <AlertCard title={title} message={tip} buttons={hideBtn ? [submit] : [cancel, submit]} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  /** A little above the middle of the screen. */
  card: {marginTop: -70},
});
