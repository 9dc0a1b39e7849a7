import dayjs from 'dayjs';

import {useApp} from '../../hooks/useApp';
import {useLastPress} from '../../hooks/useLastPress';
import {mayLocate, reportPlace} from '../../shared/places/reportPlace';
import {readTime} from '../../utils/dates/serverTime';
import {harmless} from '../../utils/harmless';
import {Storage} from '../../utils/storage/Storage';

const LAST_ASKED = 'LAST_TIME_SHOW_LOCATION_DIALOG';
const DAYS = 10;
const PAUSE = 1500;

/** More than ten whole days lie between the last time and the beginning of today. */
export const isLongAgo = (last: string | null, now = dayjs()): boolean => last === null || !(now.startOf('day').diff(readTime(last), 'day') <= DAYS);

/**
 * Tells the school where the student is when he leaves Home and when he comes back. Where the phone may not say it,
 * `onAsked` leads on to Home's next dialogs. Once in ten days it doesn't: that return is kept free for asking him.
 */
export function useLocationReport(onAsked: () => void) {
  const isSignedIn = useApp((app) => app.login);
  const submitLocationInfo = useLastPress(() => (isSignedIn ? reportPlace('visit').catch(harmless) : undefined), PAUSE);

  async function ask() {
    if (!isSignedIn) return;
    submitLocationInfo();
    if (await mayLocate()) return;
    if (!isLongAgo(await Storage.getStorageValue(LAST_ASKED))) return onAsked();
    await Storage.setStorageValue(LAST_ASKED, dayjs().format('YYYY-MM-DD HH:mm:ss'));
  }
  const setLocation = useLastPress(() => ask().catch(harmless), PAUSE);
  return {submitLocationInfo, setLocation};
}
