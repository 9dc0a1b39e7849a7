import {useEffect, useEffectEvent} from 'react';

import {SendCodeButton, useSendCode} from '../../../components/SendCode';
import {loginApi} from '../../../services/loginApi';

/** Sends a code as it appears. Each checked number has its own, so that none waits for the one before. */
export function CodeSender({mobile, label}: {mobile: string; label?: string}) {
  const sending = useSendCode(() => loginApi.sendCode({mobile}));
  const sendFirst = useEffectEvent(sending.onPressSendCode);
  useEffect(() => sendFirst(), []);
  return <SendCodeButton {...sending} label={label} />;
}
