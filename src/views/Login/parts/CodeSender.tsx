import {useEffect, useEffectEvent} from 'react';

import {SendCodeButton, useSendCode} from '../../../components/SendCode';
import {loginApi} from '../../../services/loginApi';

interface Props {
  mobile: string;
  label?: string;
  onSent: () => void;
}

/** Sends a code as it appears. Each checked number has its own, so that none waits for the one before. */
export function CodeSender({mobile, label, onSent}: Props) {
  const sending = useSendCode(() => loginApi.sendCode({mobile}), onSent);
  const sendFirst = useEffectEvent(sending.onPressSendCode);
  useEffect(() => sendFirst(), []);
  return <SendCodeButton {...sending} label={label} />;
}
