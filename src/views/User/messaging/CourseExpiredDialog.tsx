/*
 * Shows a dialog for as long as a class is passed in, and names its exam and class. It keeps no
 * state of its own: a tap beside it or the back button calls dismiss, and the dialog goes only
 * when its owner takes the model away.
 */
import {StyleSheet, Text} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import {WideButton} from '../../../components/WideButton';
import type {UnRenewClass} from '../../../services/imApi';

interface Props {
  /** The class that has run out; without one nothing shows. */
  model?: UnRenewClass;
  dismiss: () => void;
  /**
   * The button calls this alone and not dismiss, so the dialog stays open until the model is
   * cleared.
   */
  contactCustomerService: () => unknown;
}

/** Stands in the way to a teacher whose class has run out, and leads to who can prolong it. */
export function CourseExpiredDialog({model, dismiss, contactCustomerService}: Props) {
  const styles = useStyles();
  return (
    <Dialog visible={model !== undefined} label="课程已过期" style={styles.card} onBackdropPress={dismiss} onBackButtonPress={dismiss}>
      <Text role="heading" style={styles.title}>
        课程已过期
      </Text>
      <Text style={styles.text}>
        同学，您的
        <Text style={styles.name}>{`${model?.exam_name ?? ''}${model?.class_name ?? ''}`}</Text>
        课程已到期若需要查询是否符合续学条件，请联系我们的客服，我们将第一时间为您解决。
      </Text>
      <WideButton label="联系客服" style={layout.button} onPress={contactCustomerService} />
    </Dialog>
  );
}

/**
 * Plain sizes for the button, the same by day and by night.
 */
const layout = StyleSheet.create({button: {width: 250, height: 40, borderRadius: 20}});
const useStyles = createStyles({
  card: {alignItems: 'center', gap: 16, width: 310, padding: 24},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  text: {fontSize: 14, lineHeight: 22, color: shades.softText},
  name: {color: shades.accentText},
});
