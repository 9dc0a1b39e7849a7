import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

import {apiLevel} from '../utils/device/deviceUtils';
import {Sheet, type SheetProps} from './Overlay/Sheet';

const listen = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};
const isActive = () => AppState.currentState === 'active';
const isAlways = () => true;
const listenToNothing = () => () => undefined;

export interface SafeModalProps extends Omit<SheetProps, 'isVisible'> {
  visible: boolean;
}

/** A modal sheet that Android 7 may not show in the background: it goes with the app and comes back with it. */
export default function SafeModal({visible, onModalHide, ...sheet}: SafeModalProps) {
  const mustHide = visible && (apiLevel() === 24 || apiLevel() === 25);
  const mayShow = useSyncExternalStore(mustHide ? listen : listenToNothing, mustHide ? isActive : isAlways);
  return <Sheet {...sheet} isVisible={visible && mayShow} onModalHide={visible ? undefined : onModalHide} />;
}
