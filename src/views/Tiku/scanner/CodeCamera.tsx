/*
 * Shows the back camera and passes on the QR codes it sees, once permission and reader are there.
 * The permission is asked for when its state is first known, and a grant starts `prepareReader`;
 * the picture appears after both. A refusal or a failure puts a note in place of the children.
 */
import {Camera, CameraView, useCameraPermissions} from 'expo-camera';
import {useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import Touchable from '../../../components/Touchable';
import {useAppReturn} from '../../../hooks/useAppReturn';
import {jumpToAppSetting} from '../../../utils/device/appAuthority';
import {harmless} from '../../../utils/harmless';
import {prepareReader} from './reader';

interface Props {
  /** Called again and again while a code is in sight. */
  onBarCodeRead: (code: {data?: string}) => void;
  /**
   * Turns `active` off and also takes the scan callback away, so no code is reported during a
   * pause.
   */
  isPaused: boolean;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** What the back camera sees. A phone that has none, or may not use it, says so. */
export function CodeCamera({onBarCodeRead, isPaused, children}: Props) {
  const [permission, request, readAgain] = useCameraPermissions();
  const [isReady, setReady] = useState(false);
  const [isMissing, setMissing] = useState(false);
  const isGranted = permission?.granted === true;

  // An effect event sees the latest `permission`, while the effect that calls it runs again just
  // when `isKnown` changes.
  const ask = useEffectEvent(() => {
    // Once the system no longer lets the app ask, the note with the way to the settings is what
    // remains.
    if (permission && !isGranted && permission.canAskAgain) request().catch(() => setMissing(true));
  });
  const lookAgain = async () => {
    // Asks the system first and renews the hook's state only if the camera is now allowed.
    if (!isGranted && (await Camera.getCameraPermissionsAsync()).granted) await readAgain();
  };
  // The student may have allowed it in the phone's settings.
  useAppReturn(() => lookAgain().catch(harmless));
  const isKnown = permission !== null;
  useEffect(() => ask(), [isKnown]);
  useEffect(() => {
    // A reader that can't be loaded ends in the same note as a phone without a camera.
    if (isGranted) prepareReader().then(() => setReady(true), () => setMissing(true));
  }, [isGranted]);

  // While the permission is still undecided this is false, so the children show without a picture.
  const isRefused = isMissing || (permission?.status === 'denied' && !isGranted);
  return (
    <View style={styles.camera}>
      {isGranted && isReady && !isMissing && (
        <CameraView
          active={!isPaused}
          facing="back"
          mute
          flash="on"
          barcodeScannerSettings={qrCodes}
          onBarcodeScanned={isPaused ? undefined : onBarCodeRead}
          onMountError={() => setMissing(true)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isRefused ? (
        <View style={styles.refused}>
          <Text style={styles.text}>{isMissing ? '没有找到可用的摄像头' : '没有摄像头权限，无法扫码'}</Text>
          {!isMissing && (
            <Touchable style={styles.button} onPress={jumpToAppSetting}>
              <Text style={styles.text}>去设置</Text>
            </Touchable>
          )}
        </View>
      ) : (
        children
      )}
    </View>
  );
}

const qrCodes = {barcodeTypes: ['qr' as const]};

const styles = StyleSheet.create({
  camera: {flex: 1, overflow: 'hidden'},
  refused: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
  text: {fontSize: 15, lineHeight: 22, color: 'white'},
  button: {paddingVertical: 9, paddingHorizontal: 28, borderWidth: 1, borderRadius: 21, borderColor: 'white'},
});
