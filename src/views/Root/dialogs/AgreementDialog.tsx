/*
 * Decides at the start whether consent must be asked for, and tells the host when its libraries
 * may start. The start is first held back, then the stored consent is read: with it the hold is
 * lifted without a dialog, without it the dialog joins the queue. Agreeing closes the dialog,
 * stores the consent, reports it to the server and starts the libraries; refusing leaves the app.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';

import {Dialog} from '../../../components/Overlay/Dialog';
import {useQueuedDialog} from '../../../hooks/useQueuedDialog';
import {useWebPageClosed} from '../../../hooks/useWebPageClosed';
import {exitApp} from '../../../host/backKey';
import {PermissionsRequestTool} from '../../../host/PermissionsRequestTool';
import {WeChat} from '../../../host/WeChat';
import {goWebview, navigationHelper} from '../../../navigation';
import {consentAgreementApi} from '../../../services/consentAgreementApi';
import {isIOS} from '../../../utils/device/deviceUtils';
import {emit} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {Storage} from '../../../utils/storage/Storage';
import {PrivacyConsentView, type LinkedArticle} from './PrivacyConsentView';

/** The privacy policy and the terms of service. */
const articleIds = [500, 12];

/**
 * Lifts the hold first, then starts the libraries.
 */
function startLibraries() {
  void PermissionsRequestTool.removeDelayInitSDK?.();
  void PermissionsRequestTool.initAllLibarySDK?.();
}

/** Asks for the consent to the school's terms before the first use. Until then the host starts none of its SDKs. */
export function AgreementDialog() {
  const {visible, ask, hide, release} = useQueuedDialog('agreementDialog');
  // Hides the dialog while an article is open, without giving up its visible state, so that it
  // stands there again when the page is closed.
  const [isReading, setReading] = useState(false);
  const lastPress = useRef<ReturnType<typeof setTimeout>>(undefined);

  const start = useEffectEvent(async () => {
    // Must come before the storage is read, since reading takes time in which the host could
    // otherwise begin.
    void PermissionsRequestTool.openDelayInitSDK?.();
    const consent = await Storage.getStorageValue('Agreement').catch(harmless);
    // Only a stored "1" counts as consent; a first run or any other value leads to the question.
    if (consent !== '1') return ask();
    try {
      await consentAgreementApi.isConsentAgreement({articleIds});
      void PermissionsRequestTool.removeDelayInitSDK?.();
    } catch {
      startLibraries();
    }
  });
  useEffect(() => void start(), []);

  useWebPageClosed(() => setReading(false), isReading);

  const read = ({url, title}: LinkedArticle) => {
    setReading(true);
    if (isIOS()) void goWebview({url});
    else navigationHelper.goAndroidWebviewForXiaoMi({url, title});
  };

  const agree = () => {
    hide();
    // The place in the queue is given up, and the consent announced, only half a second after the
    // dialog was told to hide.
    setTimeout(() => {
      release();
      emit('agreement');
    }, 500);
    Storage.setStorageValue('Agreement', '1').catch(harmless);
    WeChat.registerApp?.(appConfig.WECHAT_APP_ID).catch(harmless);
    // The failure is caught before `then`, so the libraries start after the request has ended
    // either way, also for a student without a connection.
    consentAgreementApi.consentAgreement({articleIds}).catch(harmless).then(startLibraries, harmless);
  };
  /** Several presses are one consent. */
  const pressAgree = () => {
    // Each press starts the wait anew: with presses at 0 and 300 ms, `agree` runs once, at 800 ms,
    // and the event follows at 1,300 ms.
    clearTimeout(lastPress.current);
    lastPress.current = setTimeout(agree, 500);
  };

  return (
    <Dialog visible={visible && !isReading} label="隐私政策" style={styles.card}>
      <PrivacyConsentView onPress={pressAgree} goToServer={read} onRefuse={exitApp} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {width: '75%', minHeight: '55%', maxHeight: '80%', padding: 25, borderRadius: 12},
});
