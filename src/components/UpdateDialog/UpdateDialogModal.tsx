/*
 * Checks for a newer version on mounting and whenever the owner calls checkUpdate through the ref,
 * and offers it in a dialog that goes through useQueuedDialog. Both ways meet in show, which
 * stores the version and asks for the dialog. A button does not act at once: close keeps its
 * action in next and hides the dialog, and afterHide runs the action when the dialog has gone.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {useQueuedDialog} from '../../hooks/useQueuedDialog';
import {DownloadApk} from '../../host/DownloadApk';
import {Upgrade} from '../../host/Upgrade';
import type {AppVersionInfo} from '../../services/appApi';
import {isIOS} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {createStyles} from '../createStyles';
import {Dialog} from '../Overlay/Dialog';
import {DialogButton} from '../Overlay/DialogButton';
import {shades} from '../shades';
import {downloadApk} from './downloadApk';
import {findUpdate} from './findUpdate';

const nothing = () => undefined;

export interface UpdateDialogHandle {
  /** Shows the dialog when the school has a newer version; resolves with whether it has. */
  checkUpdate: () => Promise<boolean>;
}
interface Props {
  /** The check on mounting may open the dialog. */
  isNeedShow: boolean;
  ref?: Ref<UpdateDialogHandle>;
}

/** Offers the ways to a newer version of the app. */
export default function UpdateDialogModal({isNeedShow, ref}: Props) {
  const styles = useStyles();
  const {visible, ask, hide, release} = useQueuedDialog('updateDialog');
  const [newest, setNewest] = useState<AppVersionInfo>();
  // Before a check has found anything the defaults let the hidden dialog render. The empty
  // downloadURL also keeps install from starting a download.
  const {updateDescription = '', mustInstall = false, downloadURL = ''} = newest ?? {};
  // A ref is enough, as only afterHide reads it and nothing on the screen depends on it.
  const next = useRef(nothing as () => unknown);

  const show = (update: AppVersionInfo) => {
    setNewest(update);
    ask();
  };
  // Sees isNeedShow as it is when the answer arrives, so the effect can do without dependencies
  // and does not check again when the prop changes.
  const onFirstCheck = useEffectEvent((update?: AppVersionInfo) => {
    if (update && isNeedShow) show(update);
  });
  useEffect(() => {
    findUpdate().then((update) => onFirstCheck(update), harmless);
  }, []);
  useImperativeHandle(ref, () => ({
    // Does not look at isNeedShow. A failed check rejects for the caller, while the one on
    // mounting passes its failure to harmless.
    async checkUpdate() {
      const update = await findUpdate();
      if (update) show(update);
      return Boolean(update);
    },
  }));

  // Without an argument next goes back to nothing, so putting the dialog off does not repeat an
  // action chosen at an earlier showing.
  const close = (then = nothing as () => unknown) => {
    next.current = then;
    hide();
  };
  const install = () => {
    if (isIOS()) void Upgrade.openAPPStore?.(appConfig.IOS_APP_ID);
    else if (downloadURL) downloadApk(downloadURL).catch(harmless);
  };
  const openBrowser = () => DownloadApk.startDownloadWebView?.(downloadURL);
  // The release comes before the action, so an action that throws cannot prevent it.
  const afterHide = () => {
    release();
    void next.current();
  };

  // With mustInstall a press on the backdrop does nothing and 稍后 is left out, so the buttons that
  // remain all lead to the update.
  return (
    <Dialog
      visible={visible}
      label="更新通知"
      style={styles.card}
      onBackdropPress={() => mustInstall || close()}
      onModalHide={afterHide}
    >
      <Text style={styles.title}>更新通知</Text>
      <ScrollView style={styles.notes} contentContainerStyle={styles.notesContent}>
        <Text style={styles.text}>{updateDescription}</Text>
      </ScrollView>
      <View style={styles.buttons}>
        {!mustInstall && <DialogButton text="稍后" onPress={() => close()} style={styles.button} textStyle={styles.quiet} />}
        <DialogButton
          text={isIOS() ? 'AppStore更新' : '本地更新'}
          onPress={() => close(install)}
          style={[styles.button, styles.update]}
          textStyle={styles.updateText}
        />
        {!isIOS() && <DialogButton text="浏览器更新" onPress={() => close(openBrowser)} style={styles.button} textStyle={styles.quiet} />}
      </View>
    </Dialog>
  );
}

const useStyles = createStyles({
  card: {alignSelf: 'stretch', maxHeight: '70%', margin: 10, paddingVertical: 10, borderRadius: 4},
  title: {height: 30, fontSize: 18, lineHeight: 30, textAlign: 'center', color: shades.text},
  notes: {flexGrow: 0, flexShrink: 1},
  notesContent: {paddingHorizontal: 10},
  text: {fontSize: 14, lineHeight: 21, textAlign: 'center', color: shades.softText},
  buttons: {flexDirection: 'row', gap: 10, marginTop: 10, paddingHorizontal: 10},
  button: {flex: 1, height: 40, borderWidth: 1, borderRadius: 4, borderColor: shades.line},
  quiet: {fontSize: 14, color: shades.softText},
  update: {borderColor: shades.accent, backgroundColor: shades.accent},
  updateText: {fontSize: 14, color: '#fff'},
});
