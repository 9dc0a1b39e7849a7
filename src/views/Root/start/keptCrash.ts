import {AppSet} from '../../../host/AppSet';
import {sendCrash} from '../../../services/crashReport';

interface Crash {
  version?: string;
  msg: string;
  time?: string;
}

function read(text: string): Crash {
  try {
    const crash = JSON.parse(text) as Crash | null;
    return typeof crash === 'object' && crash ? crash : {msg: text};
  } catch {
    return {msg: text};
  }
}

/** Sends the report that the host kept from the last crash; the host forgets it only once it has arrived. */
export async function saveCrash(): Promise<void> {
  const text = await AppSet.getCrashText?.();
  if (!text) return;
  const {msg, version = '', time = ''} = read(text);
  await sendCrash(msg, version, time);
  void AppSet.removeCrash?.();
}
