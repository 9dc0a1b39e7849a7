import {appApi} from '../../services/appApi';
import {harmless} from '../../utils/harmless';
import {readHomeAhead} from '../Home/content';

let advert: ReturnType<typeof appApi.getAdvertising> | undefined;

/**
 * Asks for what the student waits to see: the start advert, and Home behind it. On a slow line that goes out before
 * everything that the app wants to know for itself.
 */
export function readAhead(): void {
  advert = appApi.getAdvertising();
  advert.catch(harmless);
  readHomeAhead().catch(harmless);
}

/** The start advert; one that was asked for ahead serves once. */
export function advertAhead() {
  const asked = advert ?? appApi.getAdvertising();
  advert = undefined;
  return asked;
}
