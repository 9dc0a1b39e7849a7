import {hostModule} from './hostModule';

export const AMapLocation = hostModule<{
  /** JSON text {lng, lat}, or nothing. */
  startLocation(): Promise<string | undefined>;
}>('AMapLocation');
