import {hostModule} from './hostModule';

export const AMapLocation = hostModule<{
  /** JSON text with `lng` and `lat`, also as `longitude` and `latitude`; nothing when there is no position. */
  startLocation(): Promise<string | undefined>;
}>('AMapLocation');
