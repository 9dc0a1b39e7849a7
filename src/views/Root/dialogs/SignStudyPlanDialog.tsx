/*
 * Shows a full-page dialog while agreements wait in the store and the router is ready, and leads
 * either on to the study plan or past it. Whether it is visible follows from the number waiting
 * and the number last answered; nothing else opens or closes it. Its parts also suit the status
 * bar and the lower button to the phone while the dialog stands.
 */
import {useEffect, useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {DialogButton} from '../../../components/Overlay/DialogButton';
import SafeModal from '../../../components/SafeModal';
import {shades} from '../../../components/shades';
import {useApp} from '../../../hooks/useApp';
import ImageRes from '../../../image/ImageRes';
import {navigate} from '../../../navigation';
import {isIphoneX, isPad} from '../../../utils/device/deviceUtils';
import {StatusBar} from '../../../utils/device/StatusBar';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {emit} from '../../../utils/events';

const background = isPad ? ImageRes.pad_signStudyPlanBg : ImageRes.signStudyPlanBg;

/** Agreements of the study plan wait for the student. Once answered, it returns only when their number has changed. */
export function SignStudyPlanDialog({isReady}: {isReady: boolean}) {
  // For a partner's student the number is always 0, so the dialog never opens.
  const waiting = useApp((app) => (app.user.isQELTA ? 0 : app.unAgreedArticleList.length));
  // Holds the number that was waiting at the answer, with 0 for no answer. That is unambiguous,
  // since the dialog shows only for a number above 0.
  const [answered, setAnswered] = useState(0);
  // Set while drawing, so React draws again at once with the new value. Skipped at 2, the dialog
  // stays away while 2 wait; when a third comes, 2 differs from 3, the answer is dropped and the
  // dialog returns.
  if (answered && answered !== waiting) setAnswered(0);

  const skip = () => {
    setAnswered(waiting);
    // Only skipping is announced, 300 ms after the dialog was told to close; signing navigates
    // instead.
    setTimeout(() => emit('clickSkipImmediately'), 300);
  };
  const sign = () => {
    setAnswered(waiting);
    navigate('StudyPlan');
  };
  // Signing needs navigation, so the dialog waits for the router even when agreements are already
  // known.
  return (
    <SafeModal visible={isReady && waiting > 0 && !answered} label="签署学习计划协议" animation="fade" style={styles.page}>
      <DarkSigns />
      <Image source={background} resizeMode="contain" style={styles.background} />
      <DialogButton text="跳过" onPress={skip} style={styles.skip} textStyle={styles.skipText} />
      <SignButton onPress={sign} />
    </SafeModal>
  );
}

/** Within the dialog, which alone knows of the phone's own bar. */
function SignButton({onPress}: {onPress: () => void}) {
  const {bottom} = useSafeAreaInsets();
  // The first case has a fixed distance and ignores the inset. Otherwise the inset is added: a bar
  // of 24 gives 64.
  const marginBottom = isIphoneX() ? 84 : 40 + bottom;
  return <DialogButton text="立即签署" onPress={onPress} style={[styles.sign, {marginBottom}]} textStyle={styles.signText} />;
}

/** The dialog's ground is light by night, too. */
function DarkSigns() {
  useEffect(() => {
    // The style is read before it is changed, so that unmounting gives back what the screen below
    // had set.
    const {barStyle} = StatusBar.state;
    StatusBar.setBarStyle('dark-content');
    return () => StatusBar.setBarStyle(barStyle);
  }, []);
  return null;
}

const styles = StyleSheet.create({
  page: {justifyContent: 'space-between', margin: 0, backgroundColor: '#C3DBFF'},
  background: {position: 'absolute', width: '100%', height: '100%'},
  skip: {alignSelf: 'flex-end', marginTop, paddingHorizontal: 16},
  skipText: {fontSize: 14, fontWeight: '500', color: '#999999'},
  sign: {
    alignSelf: 'center',
    width: 220,
    borderRadius: 26,
    backgroundColor: shades.accent,
    boxShadow: '0 6px 8px #003BAF80',
  },
  signText: {fontSize: 16, fontWeight: '500', color: '#fff'},
});
