/*
 * Keeps a WebSocket open while a watched paper is on the screen and calls the session's giveWay
 * when the message of a takeover arrives. The hook decides when a line is needed, watch opens one
 * and returns the function that ends it, and isTakenOver filters the messages.
 */
import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

import {useApp} from '../../../hooks/useApp';
import {AppSet} from '../../../host/AppSet';
import {isIOS} from '../../../utils/device/deviceUtils';
import {harmless} from '../../../utils/harmless';
import {appConfig} from '../../../utils/request/appConfig';
import {loginStore} from '../../../utils/storage/stores';
import {isWatched} from './engine/entries';
import type {Session} from './engine/Session';

const TAKEN_OVER = 'show_exam_device_changed_popup';

function isTakenOver(message: unknown): boolean {
  try {
    // The text "null" parses without an error, hence the optional access; text that is no JSON
    // ends in the catch.
    return (JSON.parse(String(message)) as {op?: string} | null)?.op === TAKEN_OVER;
  } catch {
    return false;
  }
}

/** Hears when another device of the student opens the same paper. */
export function useOtherDevice({params, giveWay}: Session): void {
  const isSignedIn = useApp((app) => app.login);
  // Reads the current sign-in and giveWay at each message, so a change of either doesn't reopen
  // the line.
  const onMessage = useEffectEvent((message: unknown) => {
    if (isSignedIn && isTakenOver(message)) giveWay();
  });
  const isOn = isWatched(params);

  useEffect(() => {
    if (!isOn) return undefined;
    let stop = watch((message) => onMessage(message));
    // An iPhone closes the line of an app in the background.
    const states = AppState.addEventListener('change', (state) => {
      if (!isIOS() || state !== 'active') return;
      // The old line ends first, or two would deliver the same message.
      stop();
      stop = watch((message) => onMessage(message));
    });
    return () => {
      states.remove();
      stop();
    };
  }, [isOn]);
}

/** Answers how to end it, also before the line is open. */
function watch(onMessage: (message: unknown) => void): () => void {
  let socket: WebSocket | undefined;
  let hasEnded = false;
  const open = async () => {
    const [device, token] = await Promise.all([AppSet.getPushDeviceInfo?.(), loginStore.get()]);
    // The screen may have closed during the wait; a socket opened now would have nobody left to
    // close it.
    if (hasEnded || !device || !token) return;
    const query = new URLSearchParams({uuid: device.uuid, token});
    socket = new WebSocket(`${appConfig.BASE_WS_URL}/ws/v1?${query.toString()}`);
    socket.onmessage = ({data}) => onMessage(data);
  };
  open().catch(harmless);
  return () => {
    hasEnded = true;
    socket?.close();
  };
}
